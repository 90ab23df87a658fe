namespace Sizzlecrest.Events.Stars;

/// <summary>The stars found under cloches today. The names are part of the save format.</summary>
public sealed class DailyStarsLimitSaveLoadDataV1(int dailyStarsReceived, double timeToDailyStarsLimitReset)
{
    private readonly int dailyStarsReceived = dailyStarsReceived;
    private readonly double timeToDailyStarsLimitReset = timeToDailyStarsLimitReset;

    public int DailyStarsReceived => dailyStarsReceived;

    /// <summary>In seconds; 0 or less when no day is running.</summary>
    public double TimeToDailyStarsLimitReset => timeToDailyStarsLimitReset;
}
