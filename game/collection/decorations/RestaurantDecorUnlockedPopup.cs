using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>Tells of earned decorations, but not while the player is guided through other things.</summary>
public interface IRestaurantDecorDataDelayer
{
    IObservable<RestaurantDecorData> DecorationUnlockedStream { get; }

    /// <summary>Tells of the oldest one that was held back.</summary>
    void ShowNextDecoration();

    /// <summary>Tells of this one, even if it was told before.</summary>
    void ForceShowingDecoration(int id);
}

public sealed class RestaurantDecorUnlockDelayer : IRestaurantDecorDataDelayer, IDisposable
{
    private readonly Subject<RestaurantDecorData> unlockedSubject = new();
    private readonly Queue<RestaurantDecorData> heldBack = [];
    private readonly RestaurantDecorsDataSource decors;
    private readonly IDisposable subscription;
    private bool isGuided;

    public RestaurantDecorUnlockDelayer(RestaurantDecorsDataSource decors, ITutorialProgress tutorial)
    {
        this.decors = decors;
        isGuided = !tutorial.IsTutorialCompleted;
        var free = tutorial.TutorialFreeModeStream.Take(1).Subscribe(_ => isGuided = false);
        var unlocked = decors.DecorationUnlockedStream.Subscribe(decor =>
        {
            if (isGuided)
                heldBack.Enqueue(decor);
            else
                unlockedSubject.OnNext(decor);
        });
        subscription = new System.Reactive.Disposables.CompositeDisposable(free, unlocked);
    }

    public IObservable<RestaurantDecorData> DecorationUnlockedStream => unlockedSubject.AsObservable();

    public void ShowNextDecoration()
    {
        if (heldBack.TryDequeue(out var decor))
            unlockedSubject.OnNext(decor);
    }

    public void ForceShowingDecoration(int id)
    {
        if (heldBack.Any(decor => decor.Id == id))
            return;
        decors.ClaimableAgain(id);
    }

    public void Dispose() => subscription.Dispose();
}

/// <summary>A new decoration waits in the menu. After a restoration the player knows them all.</summary>
public sealed class RestaurantDecorUnlockedPopupViewModel : TwoOptionsPopupViewModel
{
    private readonly IRestorationsCount restorations;

    public RestaurantDecorUnlockedPopupViewModel(IRestorationsCount restorations, IRestaurantDecorDataDelayer delayer, IAudioManager audioManager)
        : base(audioManager)
    {
        this.restorations = restorations;
        delayer.DecorationUnlockedStream.Subscribe(OpenPopup).AddToDisposeBag(disposeBag);
    }

    public RestaurantDecorData Decor { get; private set; } = null!;

    public void OpenPopup(RestaurantDecorData decor)
    {
        if (restorations.RestorationsTotalCount > 0)
            return;
        Decor = decor;
        OpenPopup();
    }

    protected override void OnAccept()
    {
        base.OnAccept();
        Decor.Focus();
    }
}

public sealed class RestaurantDecorUnlockedPopupView : TwoOptionsPopupView<RestaurantDecorUnlockedPopupViewModel>
{
    private Image decorIcon = null!;
    private Label decorName = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out _, Translations.Get("POPUP/RESTAURANT_DECOR_UNLOCKED/TITLE"), "gold"),
            Box(Picture("UI/rays").Tinted(Theme.Gold.WithAlpha(.5f)).Sized(760, 760).At(Align.Centre), Picture(out var icon, "UI/Icons/star").Sized(620, 400).At(Align.Centre))
                .Sized(900, 470).Clipped(),
            OneLine(out var name, Theme.Heading with { Size = 84 }),
            Buttons(
                Button(out var decline, Look.Quiet, Translations.Get("POPUP/RESTAURANT_DECOR_UNLOCKED/DECLINE").ToUpperInvariant()),
                Button(out var accept, Look.Buy, Translations.Get("POPUP/RESTAURANT_DECOR_UNLOCKED/ACCEPT").ToUpperInvariant())))
        .With<RestaurantDecorUnlockedPopupView>(view =>
        {
            icon.KeepsAspect = true;
            (view.DeclineButton, view.AcceptButton, view.decorIcon, view.decorName) = (decline, accept, icon, name);
        });

    protected override void ShowContents() => (decorIcon.Picture, decorName.Text) = (Stage.Assets.Picture(ViewModel.Decor.IconPath), ViewModel.Decor.Name);
}
