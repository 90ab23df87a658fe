using Sizzlecrest.Desktop;

namespace Sizzlecrest.Benchmark;

/// <summary>What the benchmarks share.</summary>
internal static class Measuring
{
    /// <summary>Their player has a folder of its own.</summary>
    public static readonly string DataFolder = Path.Combine(Path.GetTempPath(), "sizzlecrest-benchmark");

    public static Device Device { get; } = new(DataFolder);

    public static double Median(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);
}
