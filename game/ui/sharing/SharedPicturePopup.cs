using System.Collections;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Sharing;

/// <summary>Has the restaurant photographed with nothing before it, and says where the picture lies.</summary>
public sealed class SharedPicturePopupViewModel(
    ScreenCapturer capturer, IGuiController guiController, IScreenBlocker screenBlocker, IInternalTimer internalTimer, IAudioManager audioManager)
    : InfoPopupViewModel(audioManager)
{
    private const string Frame = "UI/photo_frame";
    private const float FadingSeconds = .2f;

    /// <summary>The player sees what is going to be on the picture.</summary>
    private const float SecondsToLook = .6f;

    /// <summary>Whatever goes wrong, the interface comes back.</summary>
    private static readonly TimeSpan LongestCapture = TimeSpan.FromSeconds(10);

    private readonly Subject<Unit> sharedSubject = new();

    /// <summary>A picture of the restaurant lies ready to be sent.</summary>
    public IObservable<Unit> SharedStream => sharedSubject.AsObservable();

    /// <summary>The picture that the popup shows.</summary>
    public CapturedScreen? Captured { get; private set; }

    /// <summary>Takes the place of a popup. That one and all below it stay open meanwhile, so that nobody else comes, but they aren't seen.</summary>
    public void ShareInPlaceOf(BasePopupViewModel popup) => CoroutineRunner.Start(Share(popup));

    public void OpenPopup(CapturedScreen captured)
    {
        Captured = captured;
        OpenPopup();
    }

    /// <summary>Without a picture there is nothing to show.</summary>
    public override void OpenPopup()
    {
        if (Captured is not null)
            base.OpenPopup();
    }

    private IEnumerator Share(BasePopupViewModel popup)
    {
        using var blocked = screenBlocker.Block();
        for (var passed = 0f; passed < FadingSeconds; passed += Stage.Current.Time.UnscaledDelta)
        {
            guiController.Opacity = 1 - passed / FadingSeconds;
            yield return null;
        }
        guiController.Opacity = 0;
        yield return Wait.RealSeconds(SecondsToLook);

        // The file's name is for the player, who has another midnight than the server.
        capturer.Initialize($"Sizzlecrest {internalTimer.CurrentDateTime.ToLocalTime():yyyy-MM-dd HH.mm.ss}.png", Frame, new(652, 1000), new(74, 126));
        var picture = Wait.For(capturer.ScreenCapturedStream.TakeUntil(Observable.Timer(LongestCapture, Stage.Current.Scheduler)).Take(1));
        capturer.Capture();
        yield return picture;

        guiController.Opacity = 1;
        if (picture.Value is not { } captured)
            yield break;
        OpenPopup(captured);
        popup.HidePopup();
        if (captured.File is not null)
            sharedSubject.OnNext(Unit.Default);
    }
}

public sealed class SharedPicturePopupView : InfoPopupView<SharedPicturePopupViewModel>
{
    private const string FlashClips = """
        { "clips": { "flash": { "time": 0.45, "keys": { ".": { "alpha": [[0, 1], [0.45, 0, "out"]] } } } }, "layers": [{ "start": "flash", "states": { "flash": {} } }] }
        """;

    private Label titleLabel = null!;
    private Label descriptionLabel = null!;
    private Label fileLabel = null!;
    private Image picture = null!;
    private SceneObject place = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title),
            Box(Box(Box().With<Image>(out var picture).Filling(20, 20, 20, 20)).On("UI/text_field").Sized(472, 715).At(Align.Centre).Turned(-2)).Sized(516, 740),
            Label(out var description, Theme.Story),
            Column(Label(out var file, Theme.Body with { Size = 40 }).With<Label>(path => path.HasTags = false).Growing())
                .Painted("UI/inset").Padded((36, 20)).Growing().As(out var place),
            Buttons(Button(out var okay, Look.Buy, ScriptLocalization.GENERAL.OKAY)))
        .Holding(Box().Named("Flash").With<Image>().Filling().With<ObjectFigure>(figure => figure.Use(FlashClips)).With<Animator>())
        .With<SharedPicturePopupView>(view =>
        {
            (view.titleLabel, view.descriptionLabel, view.fileLabel) = (title, description, file);
            (view.picture, view.place, view.ConfirmButton) = (picture, place, okay);
        });

    protected override void ShowContents()
    {
        var captured = ViewModel.Captured!;
        picture.Picture = captured.Picture;
        titleLabel.Text = captured.File is null ? ScriptLocalization.POPUP_SHARED.TITLE_FAILED : ScriptLocalization.POPUP_SHARED.TITLE;
        descriptionLabel.Text = captured.File is null ? ScriptLocalization.POPUP_SHARED.FAILED : ScriptLocalization.POPUP_SHARED.DESCRIPTION;
        fileLabel.Text = captured.File ?? "";
        place.SetActive(captured.File is not null);
    }
}
