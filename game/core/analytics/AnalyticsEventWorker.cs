namespace Sizzlecrest.Core.Analytics;

/// <summary>Holds what happened, sums what can be summed, and sends it all every few seconds.</summary>
public sealed class AnalyticsEventWorker<TEventData> where TEventData : IAnalyticsEventData
{
    private readonly Action<TEventData> send;
    private List<TEventData> held = [];

    public AnalyticsEventWorker(double reportingTimespan, Action<TEventData> send)
    {
        this.send = send;
        Observable.Interval(TimeSpan.FromSeconds(reportingTimespan), Stage.Current.Scheduler).Subscribe(_ => ReportEvents());
    }

    public void RegisterEventData(TEventData eventData)
    {
        if (eventData is ICombinable combinable && held.FindIndex(other => ((ICombinable)other).IsCombinePossible(combinable)) is var like and >= 0)
        {
            eventData = (TEventData)((ICombinable)held[like]).CombineWith(combinable);
            held.RemoveAt(like);
        }
        held.Add(eventData);
    }

    private void ReportEvents()
    {
        // Taken out first: what a service fails at must not be sent again with all that follows.
        var sending = held;
        held = [];
        foreach (var eventData in sending)
        {
            try
            {
                send(eventData);
            }
            catch (Exception fault)
            {
                ErrorReporting.ReportException("Analytics service failed", fault.Message, fault.StackTrace ?? "");
            }
        }
    }
}
