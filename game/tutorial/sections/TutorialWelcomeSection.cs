using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_WELCOME;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The chef comes in, and the player says what he looks like.</summary>
public sealed class TutorialWelcomeSection(TutorialCast cast) : TutorialSection(cast, "Welcome")
{
    public override IEnumerable<TutorialStep> Steps
    {
        get
        {
            var lockedChefery = Cast.Covers.Cover(CheferyCell, CheferyUpgradeButton, Look.Buy, ScriptLocalization.TUTORIAL.LOCKED_INFO.ToUpperInvariant());
            yield return Step("WelcomeChef") with
            {
                Requirements = [lockedChefery],
                LongTermRequirements = [lockedChefery],
                Extras =
                [
                    Dimmer.DimWhole(),
                    Chef.Welcome(),
                    Cast.Words.Tell(TutorialPopupPlacement.Middle, WELCOME_CHEF_CONTENT, ScriptLocalization.GENERAL.YAY.ToUpperInvariant(), WELCOME_CHEF_TITLE),
                ],
                Conditions = [ButtonIsTapped],
            };
            yield return Step("CloseCustomization") with { Conditions = [Game.CustomizationIsOver()] };
        }
    }
}
