/*
 * Announces things that were just earned in the collection and leads the player to the helpers
 * section of the menu. The view model picks from the manager's unlock stream by the source of the
 * unlock rule and passes each match to Announce of the base class. The view fills in icon, name
 * and type from the thing that is currently announced.
 */
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>Tells of something that was earned, and leads to where it is claimed.</summary>
public sealed class AchievementBonusPopupViewModel : NewsPopupViewModel<CkgObjectUnlockable>
{
    private readonly FocusingCenter focusingCenter;

    public AchievementBonusPopupViewModel(
        ICKGManager ckgManager, FocusingCenter focusingCenter, Occupancy restaurant, IAudioManager audioManager)
        : base(restaurant, audioManager)
    {
        // Set before subscribing, so it is there for whatever the stream brings.
        this.focusingCenter = focusingCenter;
        // Who buys one level after the other is not disturbed.
        ckgManager.UnlockedCkgStream
            .Where(thing => thing.UnlockRule.Source is CkgUnlockSource.achievement or CkgUnlockSource.chefery or CkgUnlockSource.stars)
            .Subscribe(thing => Announce(thing, isUrgent: thing.UnlockRule.Source != CkgUnlockSource.chefery)).AddToDisposeBag(disposeBag);
    }

    /// <summary>
    /// The translation key is built from the type's name in capitals, so a new type needs its own
    /// entry under GENERAL/CKG_TYPE. The type replaces "#1" first and the whole sentence is
    /// capitalised afterwards, so the case used in the translations doesn't matter.
    /// </summary>
    public string UnlockedText => ScriptLocalization.GENERAL.UNLOCKED_NEW
        .Replace("#1", Translations.Get($"GENERAL/CKG_TYPE/{Unlocked!.Type.ToString().ToUpperInvariant()}")).ToUpperInvariant();

    protected override bool IsClaimed(CkgObjectUnlockable thing) => thing.IsUnlocked;

    protected override void OnAccept()
    {
        // Taken before the base class handles the tap, so the last step focuses the announced
        // thing even if Unlocked changes in between.
        var thing = Unlocked!;
        base.OnAccept();
        // The menu is sent to the section before the thing itself asks for focus.
        focusingCenter.FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.Helpers, (int)FocusableMenuSection.Helpers);
        thing.Focus();
    }
}

public sealed class AchievementBonusPopupView : TwoOptionsPopupView<AchievementBonusPopupViewModel>
{
    private Image iconImage = null!;
    private Label nameLabel = null!;
    private Label unlockedTypeLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_CKG_UNLOCKED.TITLE, "gold"),
            InRays(OnPlate(out var icon, "UI/Icons/star", "gold").Sized(400, 400)),
            Column(OneLine(out var type, Theme.Body with { Size = 46 }), OneLine(out var name, Theme.Heading with { Size = 84 })).Spaced(4),
            Buttons(Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_CKG_UNLOCKED.LATER), Button(out var accept, Look.Buy, ScriptLocalization.POPUP_CKG_UNLOCKED.GO)))
        .With<AchievementBonusPopupView>(view =>
        {
            (view.DeclineButton, view.AcceptButton) = (decline, accept);
            (view.iconImage, view.nameLabel, view.unlockedTypeLabel) = (icon, name, type);
        });

    /// <summary>
    /// Needs an announced thing; the text for the type is put together anew from it each time.
    /// </summary>
    protected override void ShowContents()
    {
        iconImage.Picture = Stage.Assets.Picture(ViewModel.Unlocked!.IconPath);
        (nameLabel.Text, unlockedTypeLabel.Text) = (ViewModel.Unlocked!.Name, ViewModel.UnlockedText);
    }
}
