using System.Diagnostics;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Benchmark;

/// <summary>How long the program that ./play has built takes to its first picture and to the restaurant.</summary>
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
        var (pictures, restaurants) = (new List<double>(), new List<double>());
        for (var round = 0; round < 5; round++)
        {
            var start = Stopwatch.GetTimestamp();
            using var game = Process.Start(new ProcessStartInfo(program, ["--data", Measuring.DataFolder, "--timing"]) { RedirectStandardOutput = true })!;
            while (restaurants.Count <= round && game.StandardOutput.ReadLine() is { } line)
            {
                if (line.Contains(" after "))
                    (line.StartsWith("first picture", StringComparison.Ordinal) ? pictures : restaurants).Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
            }
            game.Kill();
            game.WaitForExit();
        }
        var (picture, restaurant) = (Measuring.Median(pictures), Measuring.Median(restaurants));
        Measuring.Tell($"The first picture shows after {picture:0.00} s and the restaurant after {restaurant:0.00} s (median of 5).", restaurant <= 1);
    }
}
