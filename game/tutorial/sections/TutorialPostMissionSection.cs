using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_RAISE_CHEFERY;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>What the new level brought: better chops, and a flower for the restaurant.</summary>
public sealed class TutorialPostMissionSection(TutorialCast cast) : TutorialSection(cast, "RaiseCheferyRewards")
{
    private const int Flower = 101;
    private const int FlowerElement = 3;
    private const string FlowerCell = "RestaurantDecorCell3";
    private const string FlowerButton = "RestaurantDecorButton";
    private const string FlowerPopup = "RestaurantDecorUnlockedPopup";
    private const string GoButton = "UnlockedPopupGoButton";

    public override IEnumerable<TutorialStep> Steps
    {
        get
        {
            yield return Step("ChefShowCheferyLevel") with
            {
                Requirements = [Menu.OpenCard(TutorialMenuCard.Upgrades)],
                Extras = [Dimmer.DimAround(CheferyCell, "Earnings"), SayAndWait(TutorialPopupPlacement.Bottom, CHEF_SHOW_CHEFERY_LEVEL_CONTENT)],
                Conditions = [ButtonIsTapped],
            };
            yield return Step("ShowFlowerDecorEarnedPopup") with
            {
                Requirements = [Game.AnnounceDecoration(Flower), Popups.Opens(Cast.DecorationUnlocked)],
                Extras = [Chef.PointAt(TutorialChefAppearFrom.Side, FlowerPopup, GoButton), Dimmer.DimAround(FlowerPopup, GoButton)],
                Conditions = [Popups.Closes(Cast.DecorationUnlocked)],
            };
            var atFlower = Step("ClaimFlowerDecor") with
            {
                Requirements =
                [
                    Menu.OpenCard(TutorialMenuCard.Decorations),
                    Menu.ScrollTo(FocusableMenuSection.RestaurantDecors, FocusableElementType.Cell, FlowerElement),
                ],
                Extras = [Chef.PointAt(TutorialChefAppearFrom.Side, FlowerCell, FlowerButton), Dimmer.DimAround(FlowerCell)],
                Conditions = [Game.DecorationIsClaimed(Flower)],
            };
            yield return atFlower;
            yield return Step("PlaceFlowerInRestaurant") with
            {
                Requirements = atFlower.Requirements,
                Extras = [Chef.PointAt(TutorialChefAppearFrom.Side, FlowerCell, FlowerButton), Dimmer.DimAround(FlowerCell, FlowerButton)],
                Conditions = [Game.DecorationIsPlaced(Flower)],
            };
        }
    }
}
