namespace Sizzlecrest.Core.Analytics;

/// <summary>Takes every analytics event of the game and hands it to each reporter, in the order in which they joined.</summary>
public static class AnalyticsEventReportingSystem
{
    private static readonly PerRun<List<IAnalyticsEventReporter>> Reporters = new();

    public static void AddReporter(IAnalyticsEventReporter reporter)
    {
        if (!Reporters.Value.Contains(reporter))
            Reporters.Value.Add(reporter);
    }

    public static void RemoveReporter(IAnalyticsEventReporter reporter) => Reporters.Value.Remove(reporter);

    public static void Initialize() => Tell(reporter => reporter.Initialize());

    public static void ReportAnalyticsEvent(IAnalyticsEvent analyticsEvent) => Tell(reporter => reporter.ReportEvent(analyticsEvent));

    private static void Tell(Action<IAnalyticsEventReporter> call)
    {
        foreach (var reporter in Reporters.Value.ToArray())
        {
            try
            {
                call(reporter);
            }
            catch (Exception fault)
            {
                // A purchase must not fail because its event could not be told.
                ErrorReporting.ReportException("Analytics reporter failed", fault.Message, fault.StackTrace ?? "");
            }
        }
    }
}
