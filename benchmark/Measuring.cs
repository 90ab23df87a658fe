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

    public static double Median(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);
}
