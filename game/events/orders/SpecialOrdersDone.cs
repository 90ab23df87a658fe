namespace Sizzlecrest.Events.Orders;

/// <summary>Counts how often each dish of a country was ordered and cooked, and how long that took.</summary>
public sealed class SpecialOrdersDone
{
    private readonly List<SpecialOrderCountData> counts;
    private int totalOrdersFinished;

    /// <param name="saved">What was counted before; null begins from nothing.</param>
    /// <param name="dishes">Those of the country.</param>
    public SpecialOrdersDone(SpecialOrderSaveLoadDataV1? saved, IEnumerable<SpecialOrderData> dishes)
    {
        counts = [.. saved?.SpecialOrderProgressData ?? dishes.Select(dish => new SpecialOrderCountData(dish.Identifier, 0, 0, 0))];
        totalOrdersFinished = saved?.TotalOrdersFinished ?? 0;
        AverageTimeToComplete = saved?.AverageTimeToComplete ?? 0;
    }

    /// <summary>In seconds.</summary>
    public float AverageTimeToComplete { get; private set; }

    public int Finished(SpecialOrderData dish) => Of(dish).FinishedCount;

    /// <summary>Counts one more.</summary>
    /// <returns>How often that has happened with this dish.</returns>
    public int Count(SpecialOrderData dish, SpecialOrderEventType happened)
    {
        var before = Of(dish);
        var after = new SpecialOrderCountData(
            dish.Identifier,
            before.ShowCount + (happened == SpecialOrderEventType.Show ? 1 : 0),
            before.StartCount + (happened == SpecialOrderEventType.Start ? 1 : 0),
            before.FinishedCount + (happened == SpecialOrderEventType.Finish ? 1 : 0));
        if (counts.IndexOf(before) is >= 0 and var index)
            counts[index] = after;
        else
            counts.Add(after);
        return happened switch
        {
            SpecialOrderEventType.Show => after.ShowCount,
            SpecialOrderEventType.Start => after.StartCount,
            _ => after.FinishedCount,
        };
    }

    /// <param name="duration">Seconds from the first chop to the last.</param>
    public void AddDuration(float duration)
    {
        AverageTimeToComplete = (AverageTimeToComplete * totalOrdersFinished + duration) / (totalOrdersFinished + 1);
        totalOrdersFinished++;
    }

    /// <param name="uncollectedTip">What the player was offered for the last one, and hasn't taken.</param>
    public SpecialOrderSaveLoadDataV1 Save(double uncollectedTip) => new([.. counts], totalOrdersFinished, AverageTimeToComplete, uncollectedTip);

    private SpecialOrderCountData Of(SpecialOrderData dish) =>
        counts.Find(count => count.SpecialOrderIdentifier == dish.Identifier) ?? new(dish.Identifier, 0, 0, 0);
}
