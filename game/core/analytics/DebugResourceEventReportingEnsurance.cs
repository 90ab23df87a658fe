using System.Collections;
using System.Globalization;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Checks that every change of the balance is told as a resource event of the same amount within the same frame.</summary>
public sealed class DebugResourceEventReportingEnsurance : IAnalyticsEventReporter
{
    private readonly List<IPrimaryAnalyticsResourceEvent> lastFrameEvents = [];

    public void Initialize() { }

    public void ReportEvent(IAnalyticsEvent analyticsEvent)
    {
        // Changes of nothing are never looked for.
        if (analyticsEvent is IPrimaryAnalyticsResourceEvent { Amount: > 0 } resourceEvent)
            lastFrameEvents.Add(resourceEvent);
    }

    /// <summary>Looks for the event one frame later, since it may be told before or after the change.</summary>
    public void SetExpectedEventData(bool income, string currency, double amount)
    {
        if (amount is not > 0)
            return;
        Stage.Current.Routines.Start(null, CheckInNextFrame());

        IEnumerator CheckInNextFrame()
        {
            yield return null;
            var index = lastFrameEvents.FindIndex(told => told.CurrencyName == currency && told.Amount == amount);
            if (index >= 0)
                lastFrameEvents.RemoveAt(index);
            else
                ErrorReporting.ReportException("Missing resource event report!", string.Create(
                    CultureInfo.InvariantCulture, $"Income: {income} Currency: {currency} Value: {amount}"));
        }
    }
}
