using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>What this thread alone has worked: neither other programs nor the graphics driver's own threads count.</summary>
public static partial class ProcessorTime
{
    /// <summary>Windows counts too coarsely for frames; there it is simply the time.</summary>
    public static double Seconds
    {
        get
        {
            if (OperatingSystem.IsWindows())
                return Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
            _ = GetTime(OperatingSystem.IsLinux() ? 3 : 16, out var time);
            return time.Seconds + time.Nanoseconds / 1e9;
        }
    }

    [StructLayout(LayoutKind.Sequential)]
    private struct Time
    {
        public nint Seconds;
        public nint Nanoseconds;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out Time time);
}
