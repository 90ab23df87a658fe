/*
 * Shows the cards for investments, chefery, restoration, kitchen-ups and the star store in
 * different states of the game. A board first makes a Cast with the money and counts it needs and
 * may buy or upgrade on it; only then does it build the cards, whose view models read that state.
 * Section, KitchenUpsOf and Packs show a whole list in a panel, Card a single cell. Many boards
 * throw the Cast away, as its constructor has done the work by then.
 */
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Investments.Cells;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Kitchenups.Cells;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Idle;

/// <summary>The cards of what earns, in all their states. Their buttons sell.</summary>
internal static class CellBoards
{
    [Gallery("Cells/Investments")]
    public static SceneObject Investments()
    {
        // Has to come before Section, as do the other Casts here, since the cards take their state
        // from it.
        _ = new Cast(1_000_000, 48, 25, 24, 1);
        return Section();
    }

    [Gallery("Cells/Investments", "new game")]
    private static SceneObject NewGame()
    {
        _ = new Cast(20, 0);
        return Section();
    }

    [Gallery("Cells/Investments", "too dear")]
    private static SceneObject TooDear()
    {
        _ = new Cast(1500, 0, 30, 20, 10);
        return Section();
    }

    [Gallery("Cells/Investments", "selected")]
    private static SceneObject Selected()
    {
        // The counts are spread into the arguments, which gives 25 investments 312 each.
        _ = new Cast(1e27, 48, [.. Enumerable.Repeat(312, 25)]);
        return Section(selected: 1);
    }

    [Gallery("Cells/Investments", "complete")]
    private static SceneObject Complete()
    {
        var cast = new Cast(1e9, 100, 1250, 100);
        // The loop starts at 1, so it buys four times, each time for the investment with index 0.
        for (var level = 1; level < 5; level++)
            cast.Get<IInvestmentsDataSource>().BuyOfflineInvestment(0);
        return Section();
    }

    [Gallery("Cells/Investments", "many offline levels")]
    private static SceneObject ManyOfflineLevels()
    {
        var cast = new Cast(1e9, 1000, 10, 10, 10);
        // 74 upgrades, which lift the chefery from level 1 to 75.
        for (var level = 1; level < 75; level++)
            cast.Get<ICheferyManager>().UpgradeCheferyLevel();
        // Of the 19 purchases the first 18 go to index 1 and the last to index 0; with the next
        // loop, which gives index 2 its 19, three neighbouring cards show 1, 18 and 19 purchases.
        for (var level = 1; level < 20; level++)
            cast.Get<IInvestmentsDataSource>().BuyOfflineInvestment(level < 19 ? 1 : 0);
        for (var level = 1; level < 20; level++)
            cast.Get<IInvestmentsDataSource>().BuyOfflineInvestment(2);
        return Section(selected: 1);
    }

    [Gallery("Cells/Chefery")]
    private static SceneObject Chefery()
    {
        _ = new Cast(300, 0);
        return Card(CheferyCellView.Cell);
    }

    [Gallery("Cells/Chefery", "complete")]
    private static SceneObject CheferyComplete()
    {
        var cast = new Cast(1e30, 0);
        // The same 74 upgrades as for the offline levels; the large sum in the Cast is there to
        // pay for them.
        for (var level = 1; level < 75; level++)
            cast.Get<ICheferyManager>().UpgradeCheferyLevel();
        return Card(CheferyCellView.Cell);
    }

    [Gallery("Cells/Restoration")]
    private static SceneObject Restoration()
    {
        _ = new Cast(300, 0);
        return Card(RestorationCellView.Cell);
    }

    [Gallery("Cells/Restoration", "again")]
    private static SceneObject RestorationAgain()
    {
        var cast = new Cast(300, 0);
        // Starting over comes before the upgrades, so that they are made in the new round and are
        // not lost to it.
        cast.Get<IRestorationManager>().Restore(startOver: true);
        for (var level = 1; level < 75; level++)
            cast.Get<ICheferyManager>().UpgradeCheferyLevel();
        return Card(RestorationCellView.Cell);
    }

    [Gallery("Cells/KitchenUps")]
    private static SceneObject KitchenUps()
    {
        var cast = new Cast(1e9, 50, 10, 5);
        return KitchenUpsOf(cast);
    }

    [Gallery("Cells/KitchenUps", "bought")]
    private static SceneObject BoughtKitchenUps()
    {
        var cast = new Cast(1e9, 500, 10, 5);
        // Activates each kitchen-up directly, so the list is built with all of them already
        // bought.
        foreach (var kitchenUp in cast.Get<IKitchenUpsManager>().KitchenUps)
            kitchenUp.ActivateKitchenUp();
        return KitchenUpsOf(cast);
    }

    /// <summary>
    /// The section's view model is set in Then, after the panel is put together, and makes the
    /// cells from it.
    /// </summary>
    private static SceneObject KitchenUpsOf(Cast cast)
    {
        var cells = KitchenUpCellLook.Section.Make().With<KitchenUpsSectionView>(out var section);
        cells.Then(() => section.SetViewModel(NewSection().CreateOneTypeElementSectionViewModel(0)));
        return Panel(Ribbon("Kitchen-ups"), cells).At(Align.Top, 0, -100);
    }

    [Gallery("Cells/StarStore")]
    private static SceneObject StarStore()
    {
        _ = new Cast();
        return Packs();
    }

    [Gallery("Cells/StarStore", "bonus was given, selected")]
    private static SceneObject BonusGiven()
    {
        // The store data is loaded before the packs are built, so that they show the bonus as
        // given from the start.
        new Cast().Get<Store>().LoadStoreData(new(true));
        return Packs(selected: 2);
    }

    /// <summary>
    /// Without an index nothing is selected. With one, it counts among the children of the list and
    /// must lie within them.
    /// </summary>
    private static SceneObject Packs(int selected = MenuIds.None)
    {
        var cells = StoreItemsSectionView.Section.Make().With<StoreItemsSectionView>(out var section);
        cells.Then(() => section.SetViewModel(NewSection().CreateOneTypeElementSectionViewModel(0)));
        // The cells exist only after the view model set above has made them, so the selection
        // waits 10 frames more.
        if (selected != MenuIds.None)
            cells.Then(() => cells.Children[selected].Require<StoreItemCellView>().ViewModel.ElementSelected(), frames: 10);
        return Panel(Ribbon("Star store"), CloseButton(out _), cells).At(Align.Top, 0, -100);
    }

    /// <summary>
    /// Works like Packs for investments: the index chooses a card by its place in the list, so 1 is
    /// the second card.
    /// </summary>
    private static SceneObject Section(int selected = MenuIds.None)
    {
        var cells = InvestmentCellLook.Section.Make().With<InvestmentsSectionView>(out var section);
        cells.Then(() => section.SetViewModel(NewSection().CreateOneTypeElementSectionViewModel(0)));
        // Once the layout has placed the cards.
        if (selected != MenuIds.None)
            cells.Then(() => cells.Children[selected].Require<InvestmentCellView>().ViewModel.ElementSelected(), frames: 10);
        return Panel(Ribbon("Investments"), CloseButton(out _), cells).At(Align.Top, 0, -100);
    }

    /// <summary>
    /// Makes one cell from the template and gives it element 0 of a new section, without a panel or
    /// a list around it.
    /// </summary>
    private static SceneObject Card(Template template)
    {
        var cell = template.Make();
        return cell.Then(() => cell.Require<SectionElementView>().SetViewModel(NewSection().CreateElementViewModel(0))).At(Align.Centre);
    }

    /// <summary>
    /// Each call gives a section with a FocusingCenter of its own, so a selection on one board does
    /// not reach another.
    /// </summary>
    private static SectionViewModel NewSection() => new(0, new FocusingCenter(), Nobody.As<IAudioManager>());
}
