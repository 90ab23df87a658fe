using System.Diagnostics;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Benchmark;

/// <summary>How long the program that ./play has built takes to its first picture and to the restaurant, and its memory some seconds later.</summary>
internal static class StartBenchmark
{
    public static void Run()
    {
        var program = Path.Combine(Assets.FindFolder(), "../desktop/bin/play", OperatingSystem.IsWindows() ? "Sizzlecrest.exe" : "Sizzlecrest");
        if (!File.Exists(program))
        {
            Console.WriteLine("How long the start takes can be measured once ./play has built the game.");
            return;
        }
        var (pictures, restaurants, memory) = (new List<double>(), new List<double>(), 0L);
        for (var round = 0; round < 5; round++)
        {
            var start = Stopwatch.GetTimestamp();
            using var game = Process.Start(new ProcessStartInfo(program, ["--data", Measuring.DataFolder, "--timing"]) { RedirectStandardOutput = true })!;
            while (restaurants.Count <= round && game.StandardOutput.ReadLine() is { } line)
            {
                if (line.Contains(" after "))
                    (line.StartsWith("first picture", StringComparison.Ordinal) ? pictures : restaurants).Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
            }
            Thread.Sleep(4000);
            game.Refresh();
            memory = Math.Max(memory, game.WorkingSet64);
            game.Kill();
            game.WaitForExit();
        }
        Console.WriteLine(
            $"The first picture shows after {Measuring.Median(pictures):0.00} s and the restaurant after {Measuring.Median(restaurants):0.00} s (median of 5); " +
            $"the program then takes {memory / 1e6:0} MB.");
    }
}
