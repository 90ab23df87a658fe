namespace Sizzlecrest.Core.Backend;

/// <summary>The rules of the whole game, field by field as the server sends them.</summary>
public sealed class Rules
{
    public int dailyStarsLimit;
    public float sleepModeCooldown;
    public float inactivityCheckInPopupCooldown;
}
