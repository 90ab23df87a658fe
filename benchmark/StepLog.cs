using Sizzlecrest.Desktop;

namespace Sizzlecrest.Benchmark;

/// <summary>The frames that followed one thing that was done.</summary>
internal sealed class StepLog(string name)
{
    /// <summary>Nothing moves, so that nobody sees how long a frame takes.</summary>
    public const string Unseen = "a restaurant opens behind the sky";

    private int frames;
    private int stutters;
    private FrameCost longest;
    private FrameCost busiest;

    public string Name => name;

    public void Note(FrameCost cost)
    {
        frames++;
        if (cost.Taken > FrameCost.Limit)
            stutters++;
        if (cost.Taken > longest.Taken)
            longest = cost;
        if (cost.Processor > busiest.Processor)
            busiest = cost;
    }

    public static void Tell(List<StepLog> log)
    {
        Console.WriteLine($"{"",-44} longest  busiest frame");
        foreach (var step in log)
            Console.WriteLine(FormattableString.Invariant($"{step.Name,-44} {step.longest.Taken,4:0} ms  {step.busiest}"));
        var played = log.SkipWhile(step => step.Name != "at rest").Where(step => step.Name != Unseen).ToList();
        var busiest = played.Max(step => step.busiest.Processor);
        Measuring.Tell(FormattableString.Invariant(
            $"{played.Sum(step => step.stutters)} of {played.Sum(step => step.frames)} frames took longer than {FrameCost.Limit} ms; the busiest cost {busiest:0} ms of processor time."),
            busiest <= FrameCost.Limit);
    }
}
