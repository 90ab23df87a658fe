/*
 * Builds the popups and menu cells for hats, knives, gloves, pets and the cookbook over a game
 * with a prepared collection. Collector makes that game, and Open builds the view at once but
 * fetches and binds its view model only when the object starts. Things are addressed by their ids
 * in the game's data.
 */
using Sizzlecrest.Collection.Cookbook;
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Collection;

/// <summary>What the chef collects, in all its states.</summary>
internal static class CollectionBoards
{
    [Gallery("Popups/Hats")]
    private static SceneObject Hats() => Open<HatsPopupViewModel>(CkgPopupLook.Hats, Collector());

    [Gallery("Popups/Hats", "to earn")]
    private static SceneObject HatsToEarn()
    {
        var cast = Collector();
        // Open's own action runs without a delay; thirty frames later the popup is open and can be
        // moved to this hat.
        return Open<HatsPopupViewModel>(CkgPopupLook.Hats, cast).Then(() => Thing(cast, 416).Focus(), frames: 30);
    }

    [Gallery("Popups/Knives")]
    private static SceneObject Knives() => Open<KnivesPopupViewModel>(CkgPopupLook.Knives, Collector());

    [Gallery("Popups/Gloves")]
    private static SceneObject Gloves() => Open<GlovesPopupViewModel>(CkgPopupLook.Gloves, Collector());

    [Gallery("Popups/Pets")]
    private static SceneObject Pets() => Open<PetsPopupViewModel>(CkgPopupLook.Pets, Collector());

    [Gallery("Popups/Cookbook")]
    private static SceneObject Cookbook() => Open<CookbookPopupViewModel>(CkgPopupLook.Cookbook, Collector());

    [Gallery("Popups/AchievementBonus")]
    private static SceneObject AchievementBonus()
    {
        var cast = Collector();
        // Announce takes the place of the usual OpenPopup. The thing must be a
        // CkgObjectUnlockable, or the cast throws.
        return Open<AchievementBonusPopupViewModel>(AchievementBonusPopupView.Build, cast, popup => popup.Announce((CkgObjectUnlockable)Thing(cast, 430)));
    }

    [Gallery("Cells/Helpers")]
    private static SceneObject Helpers()
    {
        // Wanted for its effect alone: it opens the game on the current stage, while the section
        // model below is made by hand.
        _ = Collector();
        var section = new SectionViewModel(0, new FocusingCenter(), Nobody.As<IAudioManager>());
        var (cells, cookbook) = (HelpersView.Section.Make(), CookbookSectionCellView.Cell.Make());
        cells.Then(() => cells.Require<HelpersView>().SetViewModel(section.CreateOneTypeElementSectionViewModel(0)));
        cookbook.Then(() => cookbook.Require<CookbookSectionCellView>().SetViewModel(section.CreateElementViewModel(1)));
        return Panel(Ribbon("Upgrades"), CloseButton(out _), cells, cookbook).At(Align.Top, 0, -100);
    }

    /// <summary>Its cells ask for services once they are in the scene.</summary>
    private static SceneObject Open<T>(Func<SceneObject> build, Cast cast, Action<T>? open = null) where T : BasePopupViewModel
    {
        var made = build();
        return made.Then(() =>
        {
            var popup = cast.Get<T>();
            // The view gets its model first, so that it is already bound when the popup opens.
            made.Require<BasePopupView<T>>().SetViewModel(popup);
            (open ?? (opened => opened.OpenPopup()))(popup);
        });
    }

    /// <summary>Owns some of everything, wears a little of it, and has something to claim.</summary>
    private static Cast Collector()
    {
        var cast = new Cast(1e6, 30);
        // The range adds twelve ids, 601 to 612.
        foreach (var id in new[] { 402, 405, 415, 501, 517, 301, 313, 701, 703 }.Concat(Enumerable.Range(601, 12)))
            Thing(cast, id).SetUnlocked();
        // Each of these is among the unlocked ones above; 609 comes from the range.
        foreach (var id in new[] { 402, 501, 609, 301 })
            Thing(cast, id).SetDisplayed(true);
        // None of these has been unlocked, which leaves them to be claimed.
        foreach (var id in new[] { 416, 430, 309, 702 })
            Thing(cast, id).SetAvailable(true);
        return cast;
    }

    /// <summary>
    /// The exclamation mark checks nothing: an id that isn't found comes back as null and fails at
    /// the caller.
    /// </summary>
    private static CkgObject Thing(Cast cast, int id) => cast.Get<CKGManager>().FindCkgById(id)!;
}
