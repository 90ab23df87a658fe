using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>Knows what comes with an achievement besides its medal.</summary>
public interface IAchievementPrizes
{
    /// <summary>What claiming the level with this identifier will bring; null when the player has it, or when there's nothing.</summary>
    CkgType? PrizeOf(int identifier);
}
