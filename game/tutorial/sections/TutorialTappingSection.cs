using Sizzlecrest.Tutorial.Screen;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_TAPPING;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>Taps become chops, and chops become coins.</summary>
public sealed class TutorialTappingSection(TutorialCast cast) : TutorialSection(cast, "Tapping")
{
    public override IEnumerable<TutorialStep> Steps =>
    [
        Step("ChefSadComment") with
        {
            Requirements = [Popups.ChefSays(CHEF_SAD_COMMENT_CONTENT)],
            Conditions = [Game.ScreenIsTapped(), Popups.HushChef()],
        },
        Step("TapToEarn") with
        {
            Extras = [Dimmer.DimWhole(), SayAndWait(TutorialPopupPlacement.Middle, CHEF_SAD_COMMENT_TAP_TO_EARN), Chef.Chop(), Cast.Hands.TapThreeTimes()],
            Conditions = [ButtonIsTapped],
        },
        MissionStarts("ShowTapMission"),
        Step("StartTapMission") with
        {
            // Nothing but the chef is left to tap.
            Requirements = [Menu.HideTabBar(true), Menu.BlockHud(true)],
            Conditions = [Game.MissionIsComplete()],
        },
        ClaimTapMission(),
    ];

    private TutorialStep ClaimTapMission()
    {
        var claim = MissionEnds("ClaimTapMission");
        return claim with { Requirements = [Menu.HideTabBar(false), Menu.BlockHud(false), .. claim.Requirements] };
    }
}
