/*
 * Shows decorated restaurants, the menu sections for decorations and restorations, and their
 * popups. Owner makes a game with a given chefery level and about two thirds of the decorations
 * claimed. Decorated, Section and Open each build a view from it and put off binding or changing
 * anything until the object has started.
 */
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Collection;

/// <summary>Restaurants that somebody has decorated, and what the menu says of it.</summary>
internal static class DecorationBoards
{
    [Gallery("Decorations/Italy", "first")]
    private static SceneObject First(Stage stage) => Decorated(stage, 0);

    [Gallery("Decorations/Italy", "second")]
    private static SceneObject Second(Stage stage) => Decorated(stage, 1);

    [Gallery("Decorations/Italy", "third")]
    private static SceneObject Third(Stage stage) => Decorated(stage, 2);

    [Gallery("Cells/RestaurantDecors")]
    private static SceneObject RestaurantDecors() => Section(RestaurantDecorSectionView.Section.Make(), Owner(20));

    [Gallery("Cells/RestorationItems")]
    private static SceneObject RestorationItems()
    {
        var cast = Owner(1);
        // Four rounds of restoring and unlocking give four items. The restoration after the loop
        // has no unlock behind it.
        for (var i = 0; i < 4; i++)
        {
            cast.Get<IRestorationManager>().Restore(startOver: false);
            cast.Get<IRestorationItemsDataSource>().UnlockRandomRestorationItem();
        }
        cast.Get<IRestorationManager>().Restore(startOver: false);
        return Section(RestorationItemSectionView.Section.Make(), cast);
    }

    [Gallery("Cells/ExtraSceneries")]
    private static SceneObject ExtraSceneries() => Section(ExtraSceneriesSectionView.Section.Make(), Owner(1));

    [Gallery("Popups/ResetDecors")]
    private static SceneObject Reset() => Open<ResetDecorsPopupViewModel>(ResetDecorsPopupView.Build, Owner(1), popup => popup.OpenPopup());

    [Gallery("Popups/RestaurantDecorUnlocked")]
    private static SceneObject Unlocked()
    {
        var cast = Owner(1);
        var decors = cast.Get<RestaurantDecorsDataSource>();
        // The popup isn't opened directly: once the view is bound, a claimable decoration is
        // reported to the data source. The index needs at least nine decorations.
        return Open<RestaurantDecorUnlockedPopupViewModel>(
            RestaurantDecorUnlockedPopupView.Build, cast, _ => decors.AddClaimableDecorationId(decors.Decorations[8].Id));
    }

    [Gallery("Popups/RestorationItemDrawing")]
    private static SceneObject Drawing()
    {
        var cast = Owner(1);
        // The popup is about what a restoration brings, so one has to happen before it opens.
        cast.Get<IRestorationManager>().Restore(startOver: false);
        return Open<RestorationItemDrawingPopupViewModel>(RestorationItemDrawingPopupView.Build, cast, popup => popup.OpenPopup());
    }

    [Gallery("Popups/Delivery")]
    private static SceneObject Delivery()
    {
        var cast = Owner(1);
        cast.Get<IRestorationManager>().Restore(startOver: false);
        return Open<DeliveryPopupViewModel>(DeliveryPopupView.Build, cast, popup => popup.OpenPopup());
    }

    /// <summary>In each place the decoration with this number.</summary>
    private static SceneObject Decorated(Stage stage, int number)
    {
        // The cast comes before the scene, so that the game's managers are there when the
        // restaurant is built.
        var cast = Owner(70);
        var root = RestaurantScene.Build(stage, Country.italy);
        ChoppingTemplates.AddChef(root.Require<RestaurantScene>());
        DecorationContainer.AddTo(root.Require<RestaurantScene>());
        var manager = cast.Get<DecorationManager>();
        return root.Then(() =>
        {
            // Groups the decorations by place and picks one in each. The remainder wraps the
            // number where a place has fewer: number 2 of two decorations takes the first.
            foreach (var kind in manager.RestaurantDecors.Decorations.GroupBy(decor => decor.Placement))
                manager.ChangeDecorationElement(kind.ElementAt(number % kind.Count()));
        });
    }

    private static SceneObject Section(SceneObject cells, Cast cast)
    {
        // The cast is a parameter only so that callers open a game before the cells start; nothing
        // is read from it.
        _ = cast;
        var section = new SectionViewModel(0, new FocusingCenter(), Nobody.As<IAudioManager>());
        // The section view may sit below the root, so it is looked up among the children, and not
        // before the start.
        cells.Then(() => cells.GetInChildren<OneTypeElementSectionView>()!.SetViewModel(section.CreateOneTypeElementSectionViewModel(0)));
        return Panel(Ribbon("Decorations"), CloseButton(out _), cells).At(Align.Top, 0, -100);
    }

    private static Cast Owner(int level)
    {
        var cast = new Cast(1e6, 30);
        // Counts from level 1, so Owner(20) upgrades 19 times and Owner(1) not at all.
        for (var reached = 1; reached < level; reached++)
            cast.Get<ICheferyManager>().UpgradeCheferyLevel();
        // Leaves out the indexes 0, 3, 6 and so on, so that both claimed and unclaimed decorations
        // show.
        foreach (var decor in cast.Get<RestaurantDecorsDataSource>().Decorations.Where((decor, i) => i % 3 > 0))
            cast.Get<RestaurantDecorsDataSource>().ClaimDecoration(decor.Id);
        return cast;
    }

    private static SceneObject Open<T>(Func<SceneObject> build, Cast cast, Action<T> open) where T : BasePopupViewModel
    {
        var made = build();
        return made.Then(() =>
        {
            var popup = cast.Get<T>();
            // Bound before the action runs, since that action may open the popup or set off the
            // event it answers to.
            made.Require<BasePopupView<T>>().SetViewModel(popup);
            open(popup);
        });
    }
}
