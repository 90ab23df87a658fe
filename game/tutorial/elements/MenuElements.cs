using System.Reactive;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the menu, and awaits from it.</summary>
public sealed class MenuElements
{
    /// <summary>As if the player had tapped the card's tab; nothing happens if it is open.</summary>
    public IObservable<Unit> OpenCard(TutorialMenuCard card) => throw new NotImplementedException();

    public IObservable<Unit> CardOpens(TutorialMenuCard card) => throw new NotImplementedException();

    public IObservable<Unit> ExpandCell(string cellName) => throw new NotImplementedException();

    public IObservable<Unit> CellExpands(string cellName, int elementId) => throw new NotImplementedException();

    public IObservable<Unit> ShowCellWhole(string cellName) => throw new NotImplementedException();

    public IObservable<Unit> ScrollTo(FocusableMenuSection section, FocusableElementType type, int elementId) => throw new NotImplementedException();

    public IObservable<Unit> HideTabBar(bool isHidden) => throw new NotImplementedException();

    public IObservable<Unit> BlockHud(bool isBlocked) => throw new NotImplementedException();
}

public enum TutorialMenuCard
{
    Upgrades,
    Investments,
    Achievements,
    Decorations,
    Casino,
}
