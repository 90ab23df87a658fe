using Sizzlecrest.Desktop;

namespace Sizzlecrest.Benchmark;

/// <summary>The frames that followed one thing that was done.</summary>
internal sealed class StepLog(string name)
{
    /// <summary>At most, clouds drift before the player, or time flies: how long a frame takes doesn't count.</summary>
    public const string Unseen = "nobody looks";

    /// <summary>The first step that counts: what comes before happens behind the loading screen.</summary>
    public const string FirstSeen = "the chef waits for a look";

    /// <summary>In milliseconds. The next picture is due after 16, which few things miss, and only as they open for the first time.</summary>
    private const double HoldLimit = 24;

    private const double MemoryLimit = 320;

    private int frames;
    private int stutters;
    private int incomplete;
    private FrameCost longest;
    private FrameCost busiest;
    private (double Whole, double Own) memory;

    public string Name => name;

    public void Note(FrameCost cost, bool isWhole)
    {
        frames++;
        if (!isWhole)
            incomplete++;
        if (cost.Taken > FrameCost.Limit)
            stutters++;
        if (cost.Taken > longest.Taken)
            longest = cost;
        if (cost.Own > busiest.Own)
            busiest = cost;
    }

    /// <summary>The player goes on to something else.</summary>
    public void End() => memory = Measuring.ReadMemory();

    public static void Tell(List<StepLog> log)
    {
        Console.WriteLine($"{"",-50} memory  its own  longest  busiest frame");
        foreach (var step in log)
            Console.WriteLine(FormattableString.Invariant($"{step.Name,-50} {step.memory.Whole,3:0} MB   {step.memory.Own,3:0} MB  {step.longest.Taken,4:0} ms  {step.busiest}"));
        var played = log.SkipWhile(step => step.Name != FirstSeen).Where(step => step.Name != Unseen).ToList();
        var busiest = played.Select(step => step.busiest.Own).DefaultIfEmpty().Max();
        Measuring.Tell(FormattableString.Invariant(
            $"{played.Sum(step => step.stutters)} of {played.Sum(step => step.frames)} frames took longer than {FrameCost.Limit} ms; the busiest held the game up for {busiest:0} ms."),
            busiest <= HoldLimit);
        var holes = played.Where(step => step.incomplete > 0).ToList();
        Measuring.Tell($"{holes.Sum(step => step.incomplete)} frames lacked a picture{string.Concat(holes.Select(step => $", '{step.Name}'"))}.", holes.Count == 0);
        var fullest = log.MaxBy(step => step.memory.Own)!;
        Measuring.Tell(FormattableString.Invariant(
            $"It took the most memory when '{fullest.Name}': {fullest.memory.Own:0} MB of its own, {fullest.memory.Whole:0} MB with files of programs and drivers."),
            fullest.memory.Own <= MemoryLimit);
    }
}
