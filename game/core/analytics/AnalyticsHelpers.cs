/*
 * Builds the paths that name design events, and the progression score.
 */
namespace Sizzlecrest.Core.Analytics;

public static class DesignEventPathCombiner
{
    /// <summary>Unlock, Hat, italy and 3 give "Unlock:Hat:italy:3".</summary>
    public static string CombinePathForPrimaryAnalyticsEvent(params string?[] parts) => string.Join(':', parts);
}

public static class AnalyticsHelper
{
    /// <summary>
    /// Two restorations and chefery level 15 give 215.
    /// </summary>
    public static int CalculateProgressionScore(int restorationsCount, int cheferyLevel) => cheferyLevel + 100 * restorationsCount;
}
