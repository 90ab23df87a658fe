using Sizzlecrest.Core.Clock;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Menu.Tabs;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Core.Common.ObservableHelpers;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the menu, and awaits from it.</summary>
public sealed class MenuElements(
    IGuiController guiController, Occupancy restaurant, FocusingCenter focusingCenter, HUDBlocker hudBlocker, ITutorialObjectFinder finder, IUpdateBroadcaster frames)
{
    /// <summary>Until a card or the tab bar stands where it belongs.</summary>
    private static readonly TimeSpan Slide = TimeSpan.FromSeconds(.3);

    private bool isHudBlocked;

    private MenuViewModel Menu => guiController.MenuViewModel!;

    private TabBarShowView TabBar => guiController.MenuView.TabBarAnimationContainer.Require<TabBarShowView>();

    /// <summary>As if the player had tapped the card's tab; nothing happens if it is open.</summary>
    public IObservable<Unit> OpenCard(TutorialMenuCard card) => Observable.Defer(() => IsOpen(card)
        ? Observable.Return(Unit.Default)
        : guiController.MenuView.CardBuildingFinishStream.Where(built => built == (int)card).Take(1)
            // Tabs are deaf to everybody during a boost.
            .SelectMany(_ => frames.Until(() => !restaurant.Has(Occupant.Chops)))
            .Do(_ =>
            {
                if (!IsOpen(card))
                    Menu.EnableCardWithId((int)card);
            })
            .Delay(Slide, Stage.Current.Scheduler));

    public IObservable<Unit> CardOpens(TutorialMenuCard card) => frames.Until(() => IsOpen(card));

    public IObservable<Unit> ExpandCell(string cellName) => Cell(cellName).Select(cell =>
    {
        if (!cell.ViewModel.IsActive)
            cell.ViewModel.ElementSelected();
        return Unit.Default;
    });

    public IObservable<Unit> CellExpands(string cellName, int elementId) => Cell(cellName)
        .SelectMany(cell => frames.Until(() => cell.ViewModel.IsActive && cell.ViewModel.ElementId == elementId));

    public IObservable<Unit> ShowCellWhole(string cellName) => Cell(cellName).Select(cell =>
    {
        cell.ShowHiddenElement();
        return Unit.Default;
    });

    public IObservable<Unit> ScrollTo(FocusableMenuSection section, FocusableElementType type, int elementId) =>
        Do(() => focusingCenter.FocusMenuItem(type, section, elementId));

    public IObservable<Unit> HideTabBar(bool isHidden) => Observable.Defer(() =>
    {
        var wasHidden = TabBar.IsHidden;
        TabBar.HideTabBar(isHidden);
        return TabBar.IsHidden == wasHidden ? Observable.Return(Unit.Default) : Observable.Timer(Slide, Stage.Current.Scheduler).Select(_ => Unit.Default);
    });

    /// <summary>All but the way to the settings. Whoever resumes behind the block finds nothing to release.</summary>
    public IObservable<Unit> BlockHud(bool isBlocked) => Do(() =>
    {
        if (isHudBlocked == isBlocked)
            return;
        isHudBlocked = isBlocked;
        hudBlocker.SetBlocked(isBlocked, alsoSettings: false);
    });

    private bool IsOpen(TutorialMenuCard card) => Menu.EnabledCardTabBarItemPairId == (int)card;

    private IObservable<SectionElementView> Cell(string name) => finder.GetReference(name).Take(1).Select(found => found.Require<SectionElementView>());
}

/// <summary>The numbers of the menu's cards.</summary>
public enum TutorialMenuCard
{
    Upgrades,
    Investments,
    Achievements,
    Decorations,
    Casino,
}
