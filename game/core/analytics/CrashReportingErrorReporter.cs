using Sizzlecrest.Services;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Hands unexpected states to the crash-reporting service.</summary>
public sealed class CrashReportingErrorReporter(ICrashReports crashReports) : IErrorReporter
{
    public void Initialize() { }

    public void ReportException(string errorName, string errorReason, string stackTraceString) =>
        crashReports.LogException(new ReportedException($"{errorName}\n{errorReason}\n{stackTraceString}"));

    private sealed class ReportedException(string message) : Exception(message);
}
