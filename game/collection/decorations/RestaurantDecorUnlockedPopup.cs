/*
 * Announces a newly earned restaurant decoration in a popup with its picture and name, and leads
 * to it when the player accepts. The view model listens to the delayer rather than to the source
 * itself, so nothing is announced while unlocks are held back. The view reads the announced
 * decoration from the view model each time it shows its contents.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>A new decoration waits in the menu. After a restoration the player knows them all.</summary>
public sealed class RestaurantDecorUnlockedPopupViewModel : NewsPopupViewModel<RestaurantDecorData>
{
    private readonly RestaurantDecorsDataSource decors;

    public RestaurantDecorUnlockedPopupViewModel(
        RestaurantDecorsDataSource decors,
        IRestorationsCount restorations,
        IRestaurantDecorDataDelayer delayer,
        Occupancy restaurant,
        IAudioManager audioManager)
        : base(restaurant, audioManager)
    {
        this.decors = decors;
        delayer.DecorationUnlockedStream.Subscribe(decor =>
        {
            // Asked at each unlock, not once at the start, so the popups stop as soon as the first
            // restoration is counted.
            if (restorations.RestorationsTotalCount <= 0)
                Announce(decor);
        }).AddToDisposeBag(disposeBag);
    }

    /// <summary>The guide has one announced, and holds the others back.</summary>
    protected override Occupant Others => base.Others & ~Occupant.Guide;

    /// <summary>
    /// An id leaves ClaimableIds when it is claimed, so being absent means claimed. This works for
    /// a fresh unlock because the source stores the id before telling of it.
    /// </summary>
    protected override bool IsClaimed(RestaurantDecorData thing) => !decors.ClaimableIds.Contains(thing.Id);

    protected override void OnAccept()
    {
        base.OnAccept();
        Unlocked!.Focus();
    }
}

public sealed class RestaurantDecorUnlockedPopupView : TwoOptionsPopupView<RestaurantDecorUnlockedPopupViewModel>
{
    private Image decorIcon = null!;
    private Label decorName = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_RESTAURANT_DECOR_UNLOCKED.TITLE, "gold"),
            InRays(Picture(out var icon, "UI/Icons/star").Sized(620, 400)),
            OneLine(out var name, Theme.Heading with { Size = 84 }),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESTAURANT_DECOR_UNLOCKED.DECLINE),
                Button(out var accept, Look.Buy, ScriptLocalization.POPUP_RESTAURANT_DECOR_UNLOCKED.ACCEPT).Named("UnlockedPopupGoButton")))
        .With<RestaurantDecorUnlockedPopupView>(view =>
        {
            // Keeps pictures of other proportions from being stretched to the 620 by 400 frame.
            icon.KeepsAspect = true;
            (view.DeclineButton, view.AcceptButton, view.decorIcon, view.decorName) = (decline, accept, icon, name);
        });

    /// <summary>
    /// Needs an announced decoration: without one, Unlocked is null and this throws.
    /// </summary>
    protected override void ShowContents() => (decorIcon.Picture, decorName.Text) = (Stage.Assets.Picture(ViewModel.Unlocked!.IconPath), ViewModel.Unlocked.Name);
}
