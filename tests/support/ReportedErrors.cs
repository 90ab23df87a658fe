using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Tests.Support;

/// <summary>Listens to the errors that the game reports while a test runs.</summary>
public sealed class ReportedErrors : IErrorReporter, IDisposable
{
    private readonly List<(string Name, string Reason)> reports = [];

    public ReportedErrors() => ErrorReporting.AddReporter(this);

    public IReadOnlyList<(string Name, string Reason)> Reports => reports;

    public IEnumerable<string> Names => reports.Select(report => report.Name);

    public void Initialize() { }

    public void ReportException(string errorName, string errorReason, string stackTraceString) => reports.Add((errorName, errorReason));

    public void Dispose() => ErrorReporting.RemoveReporter(this);
}
