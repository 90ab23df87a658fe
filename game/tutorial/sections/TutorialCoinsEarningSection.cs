/*
 * Lets the player earn freely between two mission popups, with the name passed in, so that one
 * class can serve as several sections.
 */
namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The player earns some coins as they like. It comes twice.</summary>
public sealed class TutorialCoinsEarningSection(TutorialCast cast, string name) : TutorialSection(cast, name)
{
    public override IEnumerable<TutorialStep> Steps
    {
        get
        {
            yield return Step("ClearUIBeforeEarning") with { Requirements = [Popups.CloseAll()] };
            yield return MissionStarts("ShowPopupEarnCoinsMission");
            yield return Step("EarnCoins") with { Conditions = [Game.MissionIsComplete(), Game.PlayerIsFree()] };
            var claim = MissionEnds("ShowPopupEarnCoinsMissionCompleted");
            // The spread keeps what MissionEnds already requires; without it, closing the popups
            // would be the only requirement left.
            yield return claim with { Requirements = [Popups.CloseAll(), .. claim.Requirements] };
        }
    }
}
