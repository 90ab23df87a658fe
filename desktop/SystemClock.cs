using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Desktop;

/// <summary>Clocks of the system that .NET doesn't read, in seconds.</summary>
public static partial class SystemClock
{
    /// <summary>Since the machine was started; goes on while it sleeps.</summary>
    public static double Uptime => OperatingSystem.IsWindows() ? GetTickCount() / 1000d : Read(linux: 7, mac: 6);

    /// <summary>What this thread alone has worked: neither other programs nor the graphics driver's own threads count.</summary>
    public static double ThreadWork =>
        // Windows counts too coarsely for frames; there it is simply the time.
        OperatingSystem.IsWindows() ? Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency : Read(linux: 3, mac: 16);

    /// <summary>Unlike .NET's own count, it is documented to go on while the machine sleeps.</summary>
    [LibraryImport("kernel32", EntryPoint = "GetTickCount64")]
    private static partial ulong GetTickCount();

    private static double Read(int linux, int mac)
    {
        _ = GetTime(OperatingSystem.IsLinux() ? linux : mac, out var time);
        return time.Seconds + time.Nanoseconds / 1e9;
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
