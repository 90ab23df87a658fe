using System.Diagnostics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Tests.Composition.Errands;
using Sizzlecrest.Tests.Composition.Week;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Kills;

/// <summary>Kills games in the middle of an errand. The next one has to find all as before it, or all as after it.</summary>
internal static class ErrandKiller
{
    private const int Lanes = 8;

    /// <summary>Whoever opens cookies finds others each time, so nobody knows how a killed game would have ended.</summary>
    private static readonly List<Errand> Errands = [.. Errand.All.Where(errand => errand.Name != "cookies")];

    /// <param name="kills">How many games there are on each errand.</param>
    /// <returns>How many went wrong.</returns>
    public static int Run(int kills)
    {
        // In a task of its own: otherwise all games would share what belongs to this one.
        using var rich = Task.Run(() => new RichHome()).Result;
        var faults = Enumerable.Repeat(Errands, kills).SelectMany(errands => errands).AsParallel().WithDegreeOfParallelism(Lanes)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(errand => Kill(rich.Home, errand)).OfType<string>().ToList();
        faults.ForEach(Console.WriteLine);
        if (faults.Count == 0)
            Console.WriteLine($"Killed {kills * Errands.Count} games on errands, and nobody had paid for nothing or got anything twice.");
        return faults.Count;
    }

    /// <summary>Goes on an errand, and never comes back by itself.</summary>
    public static void Play(string folder, string name)
    {
        var errand = Errands.Single(errand => errand.Name == name);
        using var runner = new ErrandRunner(new Home(folder) { Environment = AppEnvironment.Staging });
        runner.Prepare(errand);
        runner.Count();
        Console.WriteLine("off");
        runner.Do(errand, _ =>
        {
            if (runner.HasPaidMoney)
                Console.WriteLine("paid");
        });
        Thread.Sleep(Timeout.Infinite);
    }

    /// <returns>What went wrong, or null.</returns>
    private static string? Kill(Home rich, Errand errand)
    {
        var (before, after, duration) = Finish(rich, errand);
        using var home = rich.Copy();
        using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["--errand", home.Folder, errand.Name]) { RedirectStandardOutput = true })!;
        game.StandardOutput.ReadLine();
        Thread.Sleep(duration * Random.Shared.NextDouble());
        game.Kill();
        var hasPaidMoney = game.StandardOutput.ReadToEnd().Contains("paid");
        game.WaitForExit();

        using var next = new ErrandRunner(home);
        next.TakeWhatWaits();
        return ErrandRunner.FindFault(before, after, next.Count(), hasPaidMoney) is { } fault ? $"{errand.Name}: {fault}" : null;
    }

    /// <summary>How it is when nobody is killed.</summary>
    private static (List<SavedValue> Before, List<SavedValue> After, TimeSpan Duration) Finish(Home rich, Errand errand)
    {
        using var home = rich.Copy();
        using var runner = new ErrandRunner(home);
        runner.Prepare(errand);
        var before = runner.Count();
        var start = Stopwatch.GetTimestamp();
        runner.Do(errand, _ => { });
        var duration = Stopwatch.GetElapsedTime(start);
        runner.TakeWhatWaits();
        return (before, runner.Count(), duration);
    }
}
