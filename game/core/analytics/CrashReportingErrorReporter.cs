using System.Text.RegularExpressions;
using Sizzlecrest.Services;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Hands unexpected states to the crash-reporting service.</summary>
/// <param name="crashReports">That service.</param>
/// <param name="privateFolders">Such as the player's home: whose they are is often read in their names, so reports say "~".</param>
public sealed class CrashReportingErrorReporter(ICrashReports crashReports, params string[] privateFolders) : IErrorReporter
{
    public void Initialize() { }

    public void ReportException(string errorName, string errorReason, string stackTraceString) =>
        crashReports.LogException(new ReportedException(HideFolders($"{errorName}\n{errorReason}\n{stackTraceString}")));

    private string HideFolders(string report)
    {
        foreach (var folder in privateFolders.OrderByDescending(folder => folder.Length))
        {
            var names = folder.Split(['/', '\\'], StringSplitOptions.RemoveEmptyEntries);
            // "/root" or "/tmp" is nobody's name, but may be a part of others.
            if (names.Length > 1)
                report = Regex.Replace(report, $@"[\\/]*{string.Join(@"[\\/]+", names.Select(PatternOf))}(?!\w)", "~", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
        }
        return report;
    }

    /// <summary>As it is, or as web addresses write it.</summary>
    private static string PatternOf(string name) => $"(?:{Regex.Escape(name)}|{Regex.Escape(Uri.EscapeDataString(name))})";

    private sealed class ReportedException(string message) : Exception(message);
}
