/*
 * Shows a purchase as a piñata to be broken, in steps that are chained by the ends of animations.
 * Once the popup has faded in, ShowPiniata hangs a piñata and the prompt asks for taps. When it is
 * destroyed the prompt closes, and the end of that brings the summary with the button. Hiding
 * closes prompt and summary first, and the end of the summary's animation starts the fade of the
 * whole popup. TakeAway clears up after that and before each opening, so the same view serves one
 * purchase after another.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>The piñata over the dimmed restaurant: first asks for taps, then names what fell out.</summary>
public sealed class PiniataPopupView : InfoPopupView<PiniataPopupViewModel>
{
    private const int PiniataTextSize = 190;
    private const int NameSize = 130;

    /// <summary>
    /// The keys are the names that Build gives the objects, and the clip's name is the one
    /// SetupAnimations passes on; rename them together.
    /// </summary>
    private const string FadeClips = """
        {
          "clips": { "FadeIn": { "time": 0.3, "keys": { "Backdrop": { "alpha": [[0, 0], [0.3, 1]] }, "Stage": { "alpha": [[0, 0], [0.1, 1]] } } } },
          "layers": [{ "states": { "FadeIn": { "speed": "Visible" } } }]
        }
        """;

    /// <summary>
    /// The words wait for half a second, since ShowPiniata starts this clip just before it lets the
    /// piñata appear.
    /// </summary>
    private const string PromptClips = """
        {
          "clips": { "ShowTapPiniataTitle": { "time": 0.9, "keys": {
            "Title": { "alpha": [[0, 0], [0.5, 0], [0.6, 1]], "y": [[0, 60], [0.5, 60], [0.72, -8, "out"], [0.85, 0]] },
            "Info": { "alpha": [[0, 0], [0.55, 0], [0.65, 1]], "y": [[0, 80], [0.55, 80], [0.78, -10, "out"], [0.9, 0]] } } } },
          "layers": [{ "start": "ShowTapPiniataTitle", "states": { "ShowTapPiniataTitle": { "speed": "Visible" } } }]
        }
        """;

    /// <summary>
    /// Title, name and buttons start 0.14 seconds apart, and each grows a little beyond its size
    /// before it settles at 1.
    /// </summary>
    private const string SummaryClips = """
        {
          "clips": { "ShowSummaryPiniataTitle": { "time": 0.6, "keys": {
            "Title": { "alpha": [[0, 0], [0.12, 1]], "sx": [[0, 0.6], [0.2, 1.08, "out"], [0.34, 1]], "sy": [[0, 0.6], [0.2, 1.08, "out"], [0.34, 1]] },
            "Name": { "alpha": [[0, 0], [0.14, 0], [0.24, 1]], "sx": [[0, 0.6], [0.14, 0.6], [0.34, 1.08, "out"], [0.46, 1]], "sy": [[0, 0.6], [0.14, 0.6], [0.34, 1.08, "out"], [0.46, 1]] },
            "Buttons": { "alpha": [[0, 0], [0.28, 0], [0.36, 1]], "sx": [[0, 0.6], [0.28, 0.6], [0.48, 1.06, "out"], [0.6, 1]], "sy": [[0, 0.6], [0.28, 0.6], [0.48, 1.06, "out"], [0.6, 1]] } } } },
          "layers": [{ "start": "ShowSummaryPiniataTitle", "states": { "ShowSummaryPiniataTitle": { "speed": "Visible" } } }]
        }
        """;

    /// <summary>Darker than behind other popups: most often a bright menu lies below, and there's no paper under the words.</summary>
    private static readonly Color Dusk = Theme.Backdrop.WithAlpha(.96f);
    private static readonly TextStyle Headline = Theme.Prize with { Size = 116, Outline = .1f };
    private static readonly TextStyle Line = Theme.OnColor(60, "#4B2417") with { Outline = .11f };

    /// <summary>
    /// Holds what belongs to one piñata and is emptied with it. The subscriptions of SetViewModel
    /// are in disposeBag instead, because they must outlast a single piñata.
    /// </summary>
    private readonly DisposeBag piniataDisposeBag = new();
    private Label[] titleLabels = [];
    private Label infoLabel = null!;
    private Label prizeSummaryLabel = null!;
    private SceneObject piniataParent = null!;
    private SceneObject summary = null!;
    private ReverseClosePopupAnimationPlayer promptPlayer = null!;
    private ReverseClosePopupAnimationPlayer summaryPlayer = null!;
    /// <summary>
    /// Set from ShowPiniata until TakeAway; while it is set, no second piñata is hung.
    /// </summary>
    private PiniataViewModel? piniata;
    private SceneObject? hungPiniata;

    public static SceneObject Build()
    {
        var prompt = Column(
                Label(out var promptTitle, Headline).Named("Title").With<Group>(),
                Label(out var info, Line).Named("Info").With<Group>())
            .Named("Prompt").Wide(Canvas.Width).At(Align.Bottom, 0, 170).With<ObjectFigure>(figure => figure.Use(PromptClips)).With<Animator>();
        // Starts hidden, and only ShowSummary switches it on.
        var summary = Box(
                Label(out var summaryTitle, Headline).Named("Title").With<Group>().At(Align.Top, 0, -260),
                Label(out var name, Line).Named("Name").Wide(1180).With<Group>().At(Align.Centre, 0, -410),
                Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.GENERAL.COLLECT)).With<Group>().Wide(620).At(Align.Centre, 0, -680))
            .Named("Summary").Filling().With<ObjectFigure>(figure => figure.Use(SummaryClips)).With<Animator>().Hidden();
        return Box(
                Box().Named("Backdrop").With<Image>(image => image.Color = Dusk).With<TouchArea>().Filling(),
                Box(Box().Named("Piniata").At(Align.Centre).As(out var place), prompt, summary).Named("Stage").With<Group>().Filling())
            .Named("Popup").Filling().With<ObjectFigure>(figure => figure.Use(FadeClips)).With<Animator>()
            .With<PiniataPopupView>(view =>
            {
                (view.titleLabels, view.infoLabel, view.prizeSummaryLabel, view.ConfirmButton) = ([promptTitle, summaryTitle], info, name, confirm);
                (view.piniataParent, view.summary) = (place, summary);
                view.promptPlayer = new(prompt.Require<Animator>(), "ShowTapPiniataTitle");
                view.summaryPlayer = new(summary.Require<Animator>(), "ShowSummaryPiniataTitle");
            });
    }

    public override void SetViewModel(PiniataPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        foreach (var label in titleLabels)
            label.Text = ScriptLocalization.GENERAL.THANK_YOU;
        // Capitals come first, so that the tags put in afterwards keep their small letters; the
        // markers have no letters and survive. "Tap {1{now}1}" becomes "TAP", a line break and a
        // large golden "NOW".
        infoLabel.Text = ScriptLocalization.POPUP_PINIATA.INFO.ToUpperInvariant()
            .Replace("{1{", $"\n<size={PiniataTextSize}><color={Theme.Gold}>").Replace("}1}", "</color></size>");
        animationPlayer.OpenAnimationEndStream.Subscribe(_ => ShowPiniata()).AddToDisposeBag(disposeBag);
        // The prompt also closes when the popup is hidden. Only a piñata with no durability left,
        // in a popup that is still active, leads to the summary.
        promptPlayer.CloseAnimationEndStream.Where(_ => piniata is { CurrentDurability: 0 } && ViewModel.IsActive).Subscribe(_ => ShowSummary()).AddToDisposeBag(disposeBag);
        // The last step of closing: as long as the view model is active, the end of this animation
        // must not fade the popup out.
        summaryPlayer.CloseAnimationEndStream.Where(_ => !ViewModel.IsActive).Subscribe(_ => animationPlayer.PlayCloseAnimation()).AddToDisposeBag(disposeBag);
        viewModel.PopupHideAnimationEndStream.Subscribe(_ => TakeAway()).AddToDisposeBag(disposeBag);
    }

    protected override void SetupAnimations() => Use(new ReverseClosePopupAnimationPlayer(animator, "FadeIn"));

    protected override void OpenPopup()
    {
        // The next purchase may come while the last one is still fading.
        TakeAway();
        base.OpenPopup();
    }

    protected override void PlayHideAnimation()
    {
        // The popup's own closing animation isn't started here. It follows from the end of the
        // summary's, so that prize and words go before the backdrop does.
        piniata?.HidePrize();
        promptPlayer.PlayCloseAnimation();
        summaryPlayer.PlayCloseAnimation();
    }

    protected override void OnDestroy()
    {
        piniataDisposeBag.ClearDisposables();
        base.OnDestroy();
    }

    private void ShowPiniata()
    {
        // The popup may have been closed while it was still fading in, and then nothing may be
        // hung.
        if (!ViewModel.IsActive || piniata is not null)
            return;
        piniata = ViewModel.HangPiniata();
        hungPiniata = PiniataTemplates.Piniata();
        hungPiniata.SetParent(piniataParent);
        hungPiniata.Require<PiniataView>().SetViewModel(piniata, Canvas.Of(Owner)?.Camera);
        promptPlayer.PlayOpenAnimation();
        piniata.SetPrize(ViewModel.PurchasedItemIcon);
        // Subscribed before the piñata is shown and can be hit, so its end can't be missed.
        piniata.OnPiniataDestroyedStream.Subscribe(_ => promptPlayer.PlayCloseAnimation()).AddToDisposeBag(piniataDisposeBag);
        var area = Owner.Require<UiRect>().Area;
        // It comes in from the middle of the popup's upper edge, converted from the popup's
        // coordinates to those of the scene.
        piniata.ShowPiniata(Owner.ToScene(new(area.Centre.X, area.Top)));
    }

    private void ShowSummary()
    {
        // The name is put in after the capitals, so it keeps its own spelling while the sentence
        // around it is in capitals.
        prizeSummaryLabel.Text = ScriptLocalization.POPUP_PINIATA.SUMMARY.ToUpperInvariant()
            .Replace("#1", $"\n<size={NameSize}><color={Theme.Gold}>{ViewModel.PurchasedItemName}</color></size>");
        summary.SetActive(true);
        summaryPlayer.PlayOpenAnimation();
    }

    private void TakeAway()
    {
        // Subscriptions go first, so that destroying the piñata can't start the prompt's closing.
        // With nothing hung, only the summary is hidden. Setting both fields to null lets
        // ShowPiniata hang the next one.
        piniataDisposeBag.ClearDisposables();
        hungPiniata?.Destroy();
        (piniata, hungPiniata) = (null, null);
        summary.SetActive(false);
    }
}
