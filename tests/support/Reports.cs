using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Tests.Support;

/// <summary>Hears every error report and every analytics event of a test.</summary>
public sealed class Reports : IErrorReporter, IAnalyticsEventReporter, IDisposable
{
    public Reports()
    {
        ErrorReporting.AddReporter(this);
        AnalyticsEventReportingSystem.AddReporter(this);
    }

    public List<string> Errors { get; } = [];

    public List<IAnalyticsEvent> Events { get; } = [];

    public IEnumerable<IPrimaryAnalyticsResourceEvent> Resources => Events.OfType<IPrimaryAnalyticsResourceEvent>();

    /// <summary>What came in, less what was spent. A tip is told as a whole, too, and counts as its coins land.</summary>
    public double Told(Currency currency) => Resources.Where(told => told.CurrencyName == currency.ToString() && told.ItemId != AnalyticsTags.SpecialOrderReward)
        .Sum(told => told is AddResourceAnalyticsEvent ? told.Amount : -told.Amount);

    public void Initialize() { }

    public void ReportEvent(IAnalyticsEvent analyticsEvent) => Events.Add(analyticsEvent);

    public void ReportException(string errorName, string errorReason, string stackTraceString) => Errors.Add($"{errorName}: {errorReason}");

    public void Dispose()
    {
        ErrorReporting.RemoveReporter(this);
        AnalyticsEventReportingSystem.RemoveReporter(this);
    }
}
