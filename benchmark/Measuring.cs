using Sizzlecrest.Desktop;

namespace Sizzlecrest.Benchmark;

/// <summary>What the benchmarks share.</summary>
internal static class Measuring
{
    /// <summary>Their player has a folder of its own.</summary>
    public static readonly string DataFolder = Path.Combine(Path.GetTempPath(), "sizzlecrest-benchmark");

    public static Device Device { get; } = new(DataFolder);

    /// <summary>Beyond its limit, a result says so, and the program ends with an error.</summary>
    public static void Tell(string result, bool isWithinLimit)
    {
        Console.WriteLine(isWithinLimit ? result : $"TOO MUCH: {result}");
        if (!isWithinLimit)
            Environment.ExitCode = 1;
    }

    /// <summary>
    /// What the program takes, and what of that is its own, in MB. The rest are files of programs and drivers, which the system
    /// shares with others and drops when it needs the room. Only Linux tells them apart; elsewhere everything counts.
    /// </summary>
    public static (double Whole, double Own) ReadMemory()
    {
        var whole = Environment.WorkingSet / 1e6;
        return (whole, OperatingSystem.IsLinux()
            ? File.ReadLines("/proc/self/status").Where(line => line.StartsWith("RssAnon") || line.StartsWith("RssShmem"))
                .Sum(line => int.Parse(line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[^2]) * 1024 / 1e6)
            : whole);
    }

    public static double Median(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);
}
