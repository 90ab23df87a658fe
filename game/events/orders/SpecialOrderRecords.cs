namespace Sizzlecrest.Events.Orders;

/// <summary>The special orders of one country. The names are part of the save format.</summary>
public sealed class SpecialOrderSaveLoadDataV1(
    List<SpecialOrderCountData> specialOrderProgressData,
    int totalOrdersFinished,
    float averageTimeToComplete,
    double uncollectedTip)
{
    private readonly List<SpecialOrderCountData> specialOrderProgressData = specialOrderProgressData;
    private readonly int totalOrdersFinished = totalOrdersFinished;
    private readonly float averageTimeToComplete = averageTimeToComplete;
    private readonly double uncollectedTip = uncollectedTip;

    public IReadOnlyList<SpecialOrderCountData> SpecialOrderProgressData => specialOrderProgressData;

    public int TotalOrdersFinished => totalOrdersFinished;

    /// <summary>In seconds.</summary>
    public float AverageTimeToComplete => averageTimeToComplete;

    /// <summary>In coins, for a dish that counts as cooked.</summary>
    public double UncollectedTip => uncollectedTip;
}

/// <summary>How often one dish was ordered. The names are part of the save format.</summary>
public sealed class SpecialOrderCountData(string specialOrderIdentifier, int showCount, int startCount, int finishedCount)
{
    private readonly string specialOrderIdentifier = specialOrderIdentifier;
    private readonly int showCount = showCount;
    private readonly int startCount = startCount;
    private readonly int finishedCount = finishedCount;

    public string SpecialOrderIdentifier => specialOrderIdentifier;

    public int ShowCount => showCount;

    public int StartCount => startCount;

    public int FinishedCount => finishedCount;
}
