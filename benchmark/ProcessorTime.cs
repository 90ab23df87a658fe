using System.Runtime.InteropServices;

namespace Sizzlecrest.Benchmark;

/// <summary>What this thread alone has worked: neither other programs nor the graphics driver's own threads count.</summary>
internal static class ProcessorTime
{
    public static double Seconds
    {
        get
        {
            if (!OperatingSystem.IsLinux())
                return Environment.TickCount64 / 1000d;
            GetTime(3, out var time);
            return time.Seconds + time.Nanoseconds / 1e9;
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Time
    {
        public long Seconds;
        public long Nanoseconds;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out Time time);
}
