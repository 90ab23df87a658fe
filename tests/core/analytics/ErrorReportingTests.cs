using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Services;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Analytics;

public sealed class ErrorReportingTests : IDisposable
{
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Fact]
    public void A_report_reaches_the_log_file_although_another_reporter_fails()
    {
        var logged = new List<string>();
        Log.WriteTo(logged.Add, logged.Add);
        var clock = new FakeTimeProvider(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
        ErrorReporting.AddReporter(new BrokenReporter());
        ErrorReporting.AddReporter(new CrashReportingErrorReporter(new LoggedCrashReports(new ServiceLog(device.DataFolder, clock))));

        ErrorReporting.Initialize();
        ErrorReporting.ReportException("A", "B");

        Assert.Equal("2026-03-01 12:30:00 crash report: A\n    B\n", File.ReadAllText(Path.Combine(device.DataFolder, ServiceLog.FileName)));
        Assert.Equal(2, logged.Count);
    }

    [Fact]
    public void A_reporter_that_fails_does_not_stop_the_one_who_raised_the_event_or_the_next_reporter()
    {
        using var errors = new ReportedErrors();
        var reporter = new CountingReporter();
        AnalyticsEventReportingSystem.AddReporter(new BrokenReporter());
        AnalyticsEventReportingSystem.AddReporter(reporter);
        AnalyticsEventReportingSystem.AddReporter(reporter);

        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new SomeEvent());

        Assert.Equal(1, reporter.Events);
        Assert.Equal("Analytics reporter failed", Assert.Single(errors.Names));
    }

    private readonly record struct SomeEvent : IAnalyticsEvent;

    private sealed class CountingReporter : IAnalyticsEventReporter
    {
        public int Events { get; private set; }

        public void Initialize() { }

        public void ReportEvent(IAnalyticsEvent analyticsEvent) => Events++;
    }

    private sealed class BrokenReporter : IErrorReporter, IAnalyticsEventReporter
    {
        public void Initialize() => throw new InvalidOperationException("no service");

        public void ReportException(string errorName, string errorReason, string stackTraceString) => Initialize();

        public void ReportEvent(IAnalyticsEvent analyticsEvent) => Initialize();
    }
}
