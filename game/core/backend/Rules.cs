namespace Sizzlecrest.Core.Backend;

/// <summary>The rules of the whole game, field by field as the server sends them.</summary>
public sealed class Rules
{
    /// <summary>So many stars at most come out of cloches in a day.</summary>
    public int dailyStarsLimit;

    public List<ClocheReward> clocheRewards = [];

    /// <summary>In seconds.</summary>
    public float sleepModeCooldown;

    /// <summary>In seconds.</summary>
    public float inactivityCheckInPopupCooldown;
}

/// <summary>What may lie under a cloche, and how likely it is beside the others.</summary>
public sealed class ClocheReward
{
    /// <summary>The name of a kind of modifier.</summary>
    public string rewardType = "";

    public int value;
    public float chance;
}

/// <summary>How strong a boost is and how long it lasts, as an entry of other rules.</summary>
public sealed class ModifierRules
{
    public Duration duration = new();
    public int value;
}
