/*
 * Leads the player through the mission of raising the chefery: its popup, the way into the menu,
 * the cell, the purchase. A second section holds only the mission's end. Steps is an iterator, so
 * the requirements made at its top are shared by the steps of one pass, and another pass makes new
 * ones.
 */
using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_RAISE_CHEFERY;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The chef gets better at his work.</summary>
public sealed class TutorialRaiseCheferySection(TutorialCast cast) : TutorialSection(cast, "RaiseChefery")
{
    public override IEnumerable<TutorialStep> Steps
    {
        get
        {
            var enoughCoins = Game.EnsureCoins(400);
            var unlockedChefery = Cast.Covers.Uncover(CheferyCell, CheferyUpgradeButton);
            var openMenu = OpenMenu("OpenUpgradesMenu", TutorialMenuCard.Upgrades, "UpgradesTabBarItem", OPEN_UPGRADES_MENU_CONTENT);
            yield return MissionStarts("ShowPopupRaiseCheferyMission");
            // The lists given here replace those that OpenMenu has set, they don't add to them;
            // openMenu itself stays as it was.
            yield return openMenu with { Requirements = [unlockedChefery, enoughCoins], LongTermRequirements = [unlockedChefery] };
            yield return Step("OpenCheferyCell") with
            {
                Requirements = [Menu.OpenCard(TutorialMenuCard.Upgrades), Menu.ShowCellWhole(CheferyCell), enoughCoins],
                Extras =
                [
                    Chef.PointAt(TutorialChefAppearFrom.Side, CheferyCell),
                    DimAroundCell(CheferyCell),
                    Say(TutorialPopupPlacement.Bottom, OPEN_CHEFERY_CELL_CONTENT),
                ],
                Conditions = [CellExpandsOrIsUsed(CheferyCell)],
            };
            // Expands the cell itself rather than counting on the step before, since the button in
            // it is what the chef and the light look for. Both must name the same part, or he
            // points into the dark.
            yield return Step("BuyCheferyLevel") with
            {
                Requirements = [Menu.OpenCard(TutorialMenuCard.Upgrades), Menu.ExpandCell(CheferyCell), enoughCoins],
                Extras =
                [
                    Chef.PointAt(TutorialChefAppearFrom.Side, CheferyCell, "BuyButton"),
                    Dimmer.DimAround(CheferyCell, "BuyButton"),
                    Say(TutorialPopupPlacement.Bottom, BUY_CHEFERY_LEVEL_CONTENT),
                ],
                Conditions = [Game.MissionIsComplete()],
            };
        }
    }
}

/// <summary>The last star of the tutorial's own missions.</summary>
public sealed class TutorialRaiseCheferyRewards(TutorialCast cast) : TutorialSection(cast, "RaiseCheferyRewards")
{
    public override IEnumerable<TutorialStep> Steps => [MissionEnds("ShowCheferyLevelRaiseCompleted")];
}
