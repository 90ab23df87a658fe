namespace Sizzlecrest.Fortune.Views;

/// <summary>The clips of the little chef, who also guides through the first steps.</summary>
public static class MiniChefConstants
{
    public const string StandardCofTutorialStartAnimationName = "standard_cof_tutorial_start";
    public const string StandardCofTutorialLoopAnimationName = "standard_cof_tutorial_loop";
    public const string StandardCofTutorialActionAnimationName = "standard_cof_tutorial_action";
    public const string StandardCofClaimAnimationName = "standard_cof_claim";
    public const string StandardCofClaimIdleAnimationName = "standard_cof_claim_idle";
    public const string SemiHeroCofClaimAnimationName = "semihero_cof_claim";
    public const string SemiHeroCofClaimIdleAnimationName = "semihero_cof_claim_idle";
    public const string HeroCofClaimAnimationName = "hero_cof_claim";
    public const string HeroCofClaimIdleAnimationName = "hero_cof_claim_idle";
    public const string Tutorial3xTapIcon = "3xTap";
    public const string TutorialSwipeHand = "animation";
    public const string TutorialChop = "TUT_chop_screen02";
    public const string TutorialIdle = "TUT_normal_IDLE";
    public const string TutorialChefInBottom = "TUT_point_at_TAB_HOP_IN";
    public const string TutorialChefOutBottom = "TUT_point_at_TAB_HOP_OUT";
    public const string TutorialPointAtTabIdleBottom = "TUT_point_at_TAB_IDLE";
    public const string TutorialPointAtTabPokeBottom = "TUT_point_at_TAB_POKE";
    public const string TutorialPointAtTabStartBottom = "TUT_point_at_TAB_START";
    public const string TutorialChefInSide = "TUT_point_from_side_HOP_IN";
    public const string TutorialPointOutSide = "TUT_point_from_side_HOP_OUT";
    public const string TutorialPointSideIdle = "TUT_point_from_side_IDLE";
    public const string TutorialPointAtTabPokeSide = "TUT_point_from_side_POINT";
}
