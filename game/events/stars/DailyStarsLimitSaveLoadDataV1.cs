namespace Sizzlecrest.Events.Stars;

/// <summary>The stars found under cloches today. The names are part of the save format.</summary>
/// <param name="TimeToDailyStarsLimitReset">In seconds; 0 or less when no day is running.</param>
public sealed record DailyStarsLimitSaveLoadDataV1(int DailyStarsReceived, double TimeToDailyStarsLimitReset);
