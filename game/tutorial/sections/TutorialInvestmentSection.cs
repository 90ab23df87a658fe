using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;
using static Sizzlecrest.Localization.ScriptLocalization;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The player gets the espresso machine for free.</summary>
/// <param name="cast">All who can appear.</param>
/// <param name="side">Of the investment's cell; the steps are called after it.</param>
/// <param name="freeButton">Lets that side cost nothing until the next step.</param>
/// <param name="money">What the player should have by then.</param>
/// <param name="buy">Said while it is bought.</param>
/// <param name="bought">Said about what it earns.</param>
public abstract class TutorialInvestmentSection(TutorialCast cast, string side, IObservable<Unit> freeButton, IObservable<Unit> money, string buy, string bought)
    : TutorialSection(cast, $"Investment{side}")
{
    public override IEnumerable<TutorialStep> Steps =>
    [
        MissionStarts($"ShowPopupInvestment{side}Mission"),
        OpenMenu("OpenInvestmentsMenu", TutorialMenuCard.Investments, "InvestmentsTabBarItem", TUTORIAL_SECTION_INVESTMENT_ONLINE.OPEN_INVESTMENTS_MENU_CONTENT),
        Step("OpenCoffeeInvestmentCell") with
        {
            Requirements = [Menu.OpenCard(TutorialMenuCard.Investments), freeButton, Menu.ShowCellWhole(InvestmentCell)],
            Extras =
            [
                Chef.PointAt(TutorialChefAppearFrom.Side, InvestmentCell),
                DimAroundCell(InvestmentCell),
                Say(TutorialPopupPlacement.Bottom, TUTORIAL_SECTION_INVESTMENT_ONLINE.OPEN_COFFE_INVESTMENT_CELL_CONTENT),
            ],
            Conditions = [CellExpandsOrIsUsed(InvestmentCell)],
        },
        Step($"BuyInvestment{side}") with
        {
            Requirements = [Menu.OpenCard(TutorialMenuCard.Investments), freeButton, Menu.ExpandCell(InvestmentCell), money],
            Extras =
            [
                Chef.PointAt(TutorialChefAppearFrom.Side, InvestmentCell, $"ButtonBottom{side}"),
                Dimmer.DimAround(InvestmentCell, $"Button{side}"),
                Say(TutorialPopupPlacement.Bottom, buy),
            ],
            Conditions = [Game.MissionIsComplete()],
        },
        MissionEnds($"ShowPopup{side}InvestmentCompleted"),
        Step($"ChefShow{side}Investment") with
        {
            Requirements = [Menu.OpenCard(TutorialMenuCard.Investments)],
            Extras = [Dimmer.DimAround(InvestmentCell, $"{side}Info"), SayAndWait(TutorialPopupPlacement.Bottom, bought)],
            Conditions = [ButtonIsTapped],
        },
    ];
}

/// <summary>It earns by itself.</summary>
public sealed class TutorialInvestmentsOnlineSection(TutorialCast cast) : TutorialInvestmentSection(
    cast, "Online", cast.FreeButton.OfferOnline(), cast.Game.EnsureCoins(50),
    TUTORIAL_SECTION_INVESTMENT_ONLINE.BUY_INVESTMENT_ONLINE_CONTENT, TUTORIAL_SECTION_INVESTMENT_ONLINE.CHEF_SHOW_ONLINE_INVESTMENT_CONTENT);

/// <summary>It earns while the player is away, too.</summary>
public sealed class TutorialInvestmentOfflineSection(TutorialCast cast) : TutorialInvestmentSection(
    cast, "Offline", cast.FreeButton.OfferOffline(), cast.Game.EnsureStars(1),
    TUTORIAL_SECTION_INVESTMENT_OFFLINE.BUY_INVESTMENT_OFFLINE_CONTENT, TUTORIAL_SECTION_INVESTMENT_OFFLINE.SHOW_OFFLINE_INVESTMENT_COMPLETED_CONTENT);
