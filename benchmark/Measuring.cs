using System.Runtime.InteropServices;
using Sizzlecrest.Desktop;

namespace Sizzlecrest.Benchmark;

/// <summary>What the benchmarks share.</summary>
internal static class Measuring
{
    /// <summary>Their player has a folder of its own.</summary>
    public static readonly string DataFolder = Path.Combine(Path.GetTempPath(), "sizzlecrest-benchmark");

    public static Device Device { get; } = new(DataFolder);

    /// <summary>What this thread alone has worked: neither other programs nor the graphics driver's own threads count.</summary>
    public static double ProcessorSeconds
    {
        get
        {
            if (!OperatingSystem.IsLinux())
                return Environment.TickCount64 / 1000d;
            GetTime(3, out var time);
            return time.Seconds + time.Nanoseconds / 1e9;
        }
    }

    public static double Median(IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);

    [StructLayout(LayoutKind.Sequential)]
    private struct Time
    {
        public long Seconds;
        public long Nanoseconds;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out Time time);
}
