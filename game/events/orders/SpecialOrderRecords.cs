namespace Sizzlecrest.Events.Orders;

/// <summary>The special orders of one country. The names are part of the save format.</summary>
/// <param name="AverageTimeToComplete">In seconds.</param>
/// <param name="UncollectedTip">In coins, for a dish that counts as cooked.</param>
public sealed record SpecialOrderSaveLoadDataV1(
    List<SpecialOrderCountData> SpecialOrderProgressData,
    int TotalOrdersFinished,
    float AverageTimeToComplete,
    double UncollectedTip);

/// <summary>How often one dish was ordered. The names are part of the save format.</summary>
public sealed record SpecialOrderCountData(string SpecialOrderIdentifier, int ShowCount, int StartCount, int FinishedCount);
