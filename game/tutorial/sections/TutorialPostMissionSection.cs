using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_RAISE_CHEFERY;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>What the new level brought: better chops, and a flower for the restaurant.</summary>
public sealed class TutorialPostMissionSection(TutorialCast cast) : TutorialSection(cast, "RaiseCheferyRewards")
{
    private const string FlowerButton = "RestaurantDecorButton";
    private const string FlowerPopup = "RestaurantDecorUnlockedPopup";
    private const string GoButton = "UnlockedPopupGoButton";

    public override IEnumerable<TutorialStep> Steps
    {
        get
        {
            var (flower, element) = Cast.Decorations.First();
            var flowerCell = $"RestaurantDecorCell{element}";
            yield return Step("ChefShowCheferyLevel") with
            {
                Requirements = [Menu.OpenCard(TutorialMenuCard.Upgrades)],
                Extras = [Dimmer.DimAround(CheferyCell, "Earnings"), SayAndWait(TutorialPopupPlacement.Bottom, CHEF_SHOW_CHEFERY_LEVEL_CONTENT)],
                Conditions = [ButtonIsTapped],
            };
            yield return Step("ShowFlowerDecorEarnedPopup") with
            {
                Requirements = [Cast.Decorations.Announce(flower), Popups.Opens(Cast.DecorationUnlocked)],
                Extras = [Chef.PointAt(TutorialChefAppearFrom.Side, FlowerPopup, GoButton), Dimmer.DimAround(FlowerPopup, GoButton, depth: .45f)],
                Conditions = [Popups.Closes(Cast.DecorationUnlocked)],
            };
            var atFlower = Step("ClaimFlowerDecor") with
            {
                Requirements =
                [
                    Menu.OpenCard(TutorialMenuCard.Decorations),
                    Menu.ScrollTo(FocusableMenuSection.RestaurantDecors, FocusableElementType.Cell, element),
                ],
                Extras = [Chef.PointAt(TutorialChefAppearFrom.Side, flowerCell, FlowerButton), Dimmer.DimAround(flowerCell, goesOn: () => true)],
                Conditions = [Cast.Decorations.IsClaimed(flower)],
            };
            yield return atFlower;
            yield return Step("PlaceFlowerInRestaurant") with
            {
                Requirements = atFlower.Requirements,
                Extras = [Chef.PointAt(TutorialChefAppearFrom.Side, flowerCell, FlowerButton), Dimmer.DimAround(flowerCell, FlowerButton)],
                Conditions = [Cast.Decorations.IsPlaced(flower)],
            };
        }
    }
}
