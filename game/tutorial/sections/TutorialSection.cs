using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>A scene of the script: its steps as they follow each other. Whoever is on stage goes by name.</summary>
/// <param name="cast">All who can appear.</param>
/// <param name="name">The first half of its steps' identifiers.</param>
public abstract class TutorialSection(TutorialCast cast, string name)
{
    protected const string CheferyCell = "CheferyCell";
    protected const string CheferyUpgradeButton = "CheferyCellUpgradeButton";
    protected const string InvestmentCell = "InvestmentCell0";

    public abstract IEnumerable<TutorialStep> Steps { get; }

    protected static string Okay => ScriptLocalization.GENERAL.OKAY.ToUpperInvariant();

    protected TutorialCast Cast => cast;

    protected TutorialChef Chef => cast.Chef;

    protected TutorialScreenDimmer Dimmer => cast.Dimmer;

    protected MenuElements Menu => cast.Menu;

    protected PopupElements Popups => cast.Popups;

    protected GameElements Game => cast.Game;

    protected IObservable<Unit> ButtonIsTapped => cast.Words.ButtonTap.Take(1);

    protected TutorialStep Step(string step) => new($"{name}_{step}");

    /// <summary>The player reads what the next mission is.</summary>
    protected TutorialStep MissionStarts(string step) => Step(step) with
    {
        Requirements = [Popups.Open(cast.Mission)],
        Conditions = [Popups.Closes(cast.Mission)],
    };

    /// <summary>The player collects its star.</summary>
    protected TutorialStep MissionEnds(string step) => Step(step) with
    {
        Requirements = [Game.Savor(), Popups.Open(cast.MissionCompleted)],
        Conditions = [Game.MissionIsClaimed(), Game.RewardArrives()],
    };

    /// <summary>The player opens a card of the menu.</summary>
    protected TutorialStep OpenMenu(string step, TutorialMenuCard card, string tab, string text) => Step(step) with
    {
        Extras = [Chef.PointAt(TutorialChefAppearFrom.Bottom, tab), Dimmer.DimAround(tab, goesOn: () => true), Say(TutorialPopupPlacement.Middle, text)],
        Conditions = [Menu.CardOpens(card)],
    };

    /// <summary>Its button can be pressed without opening it, and then the mission is complete.</summary>
    protected IObservable<Unit> CellExpandsOrIsUsed(string cell) => Menu.CellExpands(cell, 0).Merge(Game.MissionIsComplete()).Take(1);

    /// <summary>Whoever has used its button already has no further step in the dark.</summary>
    protected TutorialExtra DimAroundCell(string cell) => Dimmer.DimAround(cell, goesOn: () => !Game.IsMissionComplete);

    /// <summary>What the chef says above, amid or below what the player has to press.</summary>
    protected TutorialExtra Say(TutorialPopupPlacement placement, string text) => cast.Words.Tell(placement, text);

    /// <summary>What the chef says until the player presses the button below it.</summary>
    protected TutorialExtra SayAndWait(TutorialPopupPlacement placement, string text) => cast.Words.Tell(placement, text, Okay);
}
