namespace Sizzlecrest.Core.Common;

public enum DurationType
{
    Seconds = 0,
    Minutes = 1,
    Hours = 2,
    Days = 3,
    Forever = 4,
}

/// <summary>A span of time in the rules, field by field as the server sends it.</summary>
public sealed class Duration
{
    public string type = nameof(DurationType.Seconds);
    public int value;

    /// <summary>In seconds.</summary>
    public float Seconds => (value < 0 ? throw new ArgumentException($"{value} is no time.") : value) * StringToEnumParser.GetEnumFromString<DurationType>(type) switch
    {
        DurationType.Minutes => 60f,
        DurationType.Hours => 3600f,
        DurationType.Days => 24 * 3600f,
        _ => 1f,
    };
}
