using System.Diagnostics;

namespace Sizzlecrest.Benchmark;

/// <summary>How long the built program takes to its first picture, and its memory some seconds later.</summary>
internal static class StartBenchmark
{
    public static void Run()
    {
        var data = Path.Combine(Path.GetTempPath(), "sizzlecrest-benchmark");
        var program = Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "Sizzlecrest.exe" : "Sizzlecrest");
        var seconds = new List<double>();
        var memory = 0L;
        for (var round = 0; round < 5; round++)
        {
            var start = Stopwatch.GetTimestamp();
            using var game = Process.Start(new ProcessStartInfo(program, ["--data", data, "--timing"]) { RedirectStandardOutput = true })!;
            while (game.StandardOutput.ReadLine() is { } line && !line.StartsWith("first picture", StringComparison.Ordinal))
            {
            }
            seconds.Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
            Thread.Sleep(4000);
            game.Refresh();
            memory = Math.Max(memory, game.WorkingSet64);
            game.Kill();
            game.WaitForExit();
        }
        seconds.Sort();
        Console.WriteLine($"The first picture shows after {seconds[2]:0.00} s (median of 5); the program then takes {memory / 1e6:0} MB.");
    }
}
