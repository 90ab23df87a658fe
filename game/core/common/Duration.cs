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

    public DurationType DurationType => StringToEnumParser.GetEnumFromString<DurationType>(type);
}
