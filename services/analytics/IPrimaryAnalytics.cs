/*
 * Turns the game's analytics events into lines of the services log. Callers see only the
 * interface; the logged class puts each event into one interpolated text and hands it to its
 * private Write, which passes it to the ServiceLog marked "analytics 1". It keeps no events itself
 * and doesn't check that Initialize came first.
 */
namespace Sizzlecrest.Services.Analytics;

public enum ResourceFlowType
{
    Undefined = 0,
    Source = 1,
    Sink = 2,
}

public enum ProgressionStatus
{
    Undefined = 0,
    Start = 1,
    Complete = 2,
    Fail = 3,
}

/// <summary>The first analytics service: sums and paths.</summary>
public interface IPrimaryAnalytics
{
    void Initialize();

    void NewDesignEvent(string eventName);

    void NewDesignEvent(string eventName, float value);

    void NewResourceEvent(ResourceFlowType flowType, string currency, float amount, string itemType, string itemId);

    /// <param name="currencyCode">ISO 4217.</param>
    /// <param name="amount">In hundredths of the currency's unit.</param>
    void NewBusinessEvent(string currencyCode, int amount, string itemType, string itemId, string cartType);

    void NewProgressionEvent(ProgressionStatus status, string firstLevel, int score);
}

/// <summary>Stands in for the first analytics service: writes the events into the log file.</summary>
public sealed class LoggedPrimaryAnalytics(ServiceLog log) : IPrimaryAnalytics
{
    /// <summary>
    /// The text is interpolated although nothing is filled in, since Write takes a
    /// FormattableString and a plain string doesn't convert to one.
    /// </summary>
    public void Initialize() => Write($"ready");

    public void NewDesignEvent(string eventName) => Write($"{eventName}");

    public void NewDesignEvent(string eventName, float value) => Write($"{eventName} = {value}");

    public void NewResourceEvent(ResourceFlowType flowType, string currency, float amount, string itemType, string itemId) =>
        Write($"{flowType} {amount} {currency} ({itemType}, {itemId})");

    /// <summary>
    /// The amount is written undivided: 499 and EUR give "paid 499 hundredths EUR".
    /// </summary>
    public void NewBusinessEvent(string currencyCode, int amount, string itemType, string itemId, string cartType) =>
        Write($"paid {amount} hundredths {currencyCode} ({itemType}, {itemId}, {cartType})");

    public void NewProgressionEvent(ProgressionStatus status, string firstLevel, int score) =>
        Write($"{status} {firstLevel}, score {score}");

    /// <summary>
    /// Numbers are still unformatted when they arrive here, so 1.5 stays "1.5" even where the
    /// system's culture writes "1,5".
    /// </summary>
    private void Write(FormattableString entry) => log.Write("analytics 1", FormattableString.Invariant(entry));
}
