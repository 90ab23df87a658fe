/*
 * Tests how errors and analytics events travel from the static reporting systems through their
 * reporters to a log file or a list. Broken reporters stand beside working ones to show that a
 * failure stops neither the caller nor the next reporter. Other tests check that the players'
 * folders are cut out of reports, that sums are merged before they are logged, and that a fault
 * repeated in each frame is reported once. A fake device supplies the data folder and a fake clock
 * the time stamps, so file contents can be compared exactly.
 */
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Services;
using Sizzlecrest.Services.Analytics;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Analytics;

public sealed class ErrorReportingTests : IDisposable
{
    /// <summary>
    /// Holds the data folder in which ServiceLog writes. xUnit creates the class anew for each
    /// test, so no test reads another's log file.
    /// </summary>
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Fact]
    public void A_report_reaches_the_log_file_although_another_reporter_fails()
    {
        var logged = new List<string>();
        // Both outputs go to the same list, so the count below takes in lines of either kind.
        Log.WriteTo(logged.Add, logged.Add);
        var clock = new FakeTimeProvider(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
        // The broken reporter is added first, so the working one is reached only if the failure
        // before it is caught.
        ErrorReporting.AddReporter(new BrokenReporter());
        var log = new ServiceLog(device.DataFolder, clock);
        ErrorReporting.AddReporter(new CrashReportingErrorReporter(new LoggedCrashReports(log)));

        ErrorReporting.Initialize();
        ErrorReporting.ReportException("A", "B");
        // The log is closed before its file is read, so that what it has written is complete and
        // the file is free.
        log.Dispose();

        Assert.Equal("2026-03-01 12:30:00 crash report: A\n    B\n", File.ReadAllText(Path.Combine(device.DataFolder, ServiceLog.FileName)));
        // The broken reporter throws once in Initialize and once in ReportException, which makes
        // two lines.
        Assert.Equal(2, logged.Count);
    }

    /// <summary>
    /// Each row gives the home folder, the fault as raised and the fault as told. Matching has to
    /// cope with slashes of either kind, doubled backslashes, other letter case and escaped
    /// addresses, yet stop at the end of a name: /home/anna must not touch /home/annabel. A home of
    /// "/" or an empty one replaces nothing, or each path would be spoilt.
    /// </summary>
    [Theory]
    [InlineData("/home/anna.schmidt", "'/home/anna.schmidt/.local/share' is denied, /home/anna.schmidt", "'~/.local/share' is denied, ~")]
    [InlineData("/home/anna", "/var/home/anna/x /home/annabel/x", "/var~/x /home/annabel/x")]
    [InlineData("/home/Anna Müller", "file:///home/Anna%20M%C3%BCller/x", "file:~/x")]
    [InlineData(@"C:\Users\Anna", @"at Save() in c:\users\anna\x.cs:line 3, C:/Users/Anna, ""C:\\Users\\Anna\\x""", @"at Save() in ~\x.cs:line 3, ~, ""~\\x""")]
    [InlineData("/mnt/games", "/mnt/games/anna/Saves", "~/Saves")]
    [InlineData("/", "/usr/lib", "/usr/lib")]
    [InlineData("/root", "'list/root/first'", "'list/root/first'")]
    [InlineData("", "/usr/lib", "/usr/lib")]
    public void A_report_names_no_folder_of_the_players(string home, string fault, string told)
    {
        var reports = new KeptReports();
        // The third argument is a second folder to hide beside home, which is why
        // /mnt/games/anna/Saves becomes ~/Saves although home is only /mnt/games.
        new CrashReportingErrorReporter(reports, home, "/mnt/games/anna").ReportException("Saving failed", fault, "");
        Assert.Equal($"Saving failed\n{told}\n", Assert.Single(reports.Messages));
    }

    [Fact]
    public void A_reporter_that_fails_does_not_stop_the_one_who_raised_the_event_or_the_next_reporter()
    {
        using var reports = new Reports();
        var reporter = new CountingReporter();
        AnalyticsEventReportingSystem.AddReporter(new BrokenReporter());
        AnalyticsEventReportingSystem.AddReporter(reporter);
        // Adding the same reporter again must not double its events, hence the count of 1 below.
        AnalyticsEventReportingSystem.AddReporter(reporter);

        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new SomeEvent());

        Assert.Equal(1, reporter.Events);
        Assert.StartsWith("Analytics reporter failed: ", Assert.Single(reports.Errors));
    }

    [Fact]
    public void The_log_file_tells_what_was_earned_and_done_each_in_a_line()
    {
        using var stage = new Stage(device);
        var log = new ServiceLog(device.DataFolder, new FakeTimeProvider(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero)));
        AnalyticsEventReportingSystem.AddReporter(new PrimaryAnalyticsEventReporter(new LoggedPrimaryAnalytics(log)));
        AnalyticsEventReportingSystem.AddReporter(new SecondaryAnalyticsEventReporter(new LoggedSecondaryAnalytics(log)));

        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AddResourceAnalyticsEvent(Currency.coins, 10, "gameplay", "tap"));
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new RemoveResourceAnalyticsEvent(Currency.coins, 4, "gameplay", "tap"));
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AddResourceAnalyticsEvent(Currency.coins, 15, "gameplay", "tap"));
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new GameLoopCheferyLevelUpgradeAnalyticsEvent(Country.italy, 2));
        // 600 frames of 0.02 seconds make 12 seconds, time enough for the first service's
        // collected sums to be written.
        for (var frame = 0; frame < 600; frame++)
            stage.RunFrame(.02);
        log.Dispose();

        // The coins earned, 10 and 15, come out as one line of 25, apart from the 4 spent. The
        // second service's line stands first although its event was raised last, because the first
        // service's lines come only later. The clock stands still, so one fixed length cuts off
        // each time stamp.
        Assert.Equal(
            [
                "analytics 2: level 2",
                "analytics 1: Sink 4 coins (gameplay, tap)",
                "analytics 1: Source 25 coins (gameplay, tap)",
                "analytics 1: GameLoop:CheferyLevelUpgrade:italy:2",
            ],
            File.ReadAllLines(Path.Combine(device.DataFolder, ServiceLog.FileName)).Select(line => line["2026-03-01 12:30:00 ".Length..]));
    }

    [Fact]
    public void What_fails_in_every_frame_is_reported_once_with_its_object()
    {
        var logged = new List<string>();
        Log.WriteTo(logged.Add, logged.Add);
        using var reports = new Reports();
        using var stage = new Stage(device) { FaultHandler = new FaultReporting().Report };
        var list = stage.Scenes.Lasting.Add(new SceneObject("list"));
        // Two cells of the same type fail with the same message, so only their paths tell them
        // apart.
        foreach (var name in (string[])["first", "second"])
        {
            var cell = new SceneObject(name);
            cell.Add<BrokenCell>();
            cell.SetParent(list);
        }

        for (var frame = 0; frame < 60; frame++)
            stage.RunFrame(.02);

        // 60 frames with two failing cells give 120 faults but two reports, one for each object.
        Assert.Equal(["Unhandled fault: BrokenCell of 'list/first': no price", "Unhandled fault: BrokenCell of 'list/second': no price"], reports.Errors);
        Assert.Equal(2, logged.Count);
    }

    private sealed class BrokenCell : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("no price");
    }

    /// <summary>
    /// An event without any data, enough to be counted.
    /// </summary>
    private readonly record struct SomeEvent : IAnalyticsEvent;

    private sealed class KeptReports : ICrashReports
    {
        public List<string> Messages { get; } = [];

        public void LogException(Exception exception) => Messages.Add(exception.Message);
    }

    private sealed class CountingReporter : IAnalyticsEventReporter
    {
        public int Events { get; private set; }

        public void Initialize() { }

        public void ReportEvent(IAnalyticsEvent analyticsEvent) => Events++;
    }

    /// <summary>
    /// Fails in whatever it is asked to do, since both report methods go through Initialize. It
    /// implements both interfaces so that either reporting system can be given it.
    /// </summary>
    private sealed class BrokenReporter : IErrorReporter, IAnalyticsEventReporter
    {
        public void Initialize() => throw new InvalidOperationException("no service");

        public void ReportException(string errorName, string errorReason, string stackTraceString) => Initialize();

        public void ReportEvent(IAnalyticsEvent analyticsEvent) => Initialize();
    }
}
