/*
 * Holds the animation names of the little chef: start, loop and action for the tutorial, and a
 * claim with its idle for each of three grades.
 */
namespace Sizzlecrest.Fortune.Views;

/// <summary>The clips of the little chef in the theatre.</summary>
public static class MiniChefConstants
{
    /// <summary>
    /// As constants, the values are compiled into whatever uses them, so other assemblies need a
    /// rebuild after a change.
    /// </summary>
    public const string StandardCofTutorialStartAnimationName = "standard_cof_tutorial_start";
    public const string StandardCofTutorialLoopAnimationName = "standard_cof_tutorial_loop";
    public const string StandardCofTutorialActionAnimationName = "standard_cof_tutorial_action";
    public const string StandardCofClaimAnimationName = "standard_cof_claim";
    public const string StandardCofClaimIdleAnimationName = "standard_cof_claim_idle";
    public const string SemiHeroCofClaimAnimationName = "semihero_cof_claim";
    public const string SemiHeroCofClaimIdleAnimationName = "semihero_cof_claim_idle";
    public const string HeroCofClaimAnimationName = "hero_cof_claim";
    public const string HeroCofClaimIdleAnimationName = "hero_cof_claim_idle";
}
