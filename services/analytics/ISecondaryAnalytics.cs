/*
 * Writes the steps of single players into the services log, marked "analytics 2". Callers may
 * gather named values in a CustomEventParams, whose Add calls chain, and pass it with an event;
 * the logged class appends such values, or a dictionary of resources, to the event's text through
 * Text, and sends the whole through its private Write to the ServiceLog. It doesn't check that
 * Start came before the events.
 */
using System.Globalization;

namespace Sizzlecrest.Services.Analytics;

public enum AccrualType
{
    Earned = 0,
    Purchased = 1,
}

/// <summary>The named values of a custom event.</summary>
public sealed class CustomEventParams
{
    /// <summary>
    /// A list and not a dictionary: values keep the order in which they were added, and a name
    /// added twice appears twice.
    /// </summary>
    private readonly List<KeyValuePair<string, object>> values = [];

    /// <summary>
    /// The list itself and not a copy, so that a later Add shows up here too.
    /// </summary>
    public IReadOnlyList<KeyValuePair<string, object>> Values => values;

    public CustomEventParams Add(string name, int value) => Keep(name, value);

    public CustomEventParams Add(string name, long value) => Keep(name, value);

    public CustomEventParams Add(string name, double value) => Keep(name, value);

    public CustomEventParams Add(string name, string value) => Keep(name, value);

    /// <summary>
    /// Values of different types share one list as objects. Returning the same instance lets calls
    /// chain: Add("level", 3).Add("time", 1.5) is logged as ", level 3, time 1.5".
    /// </summary>
    private CustomEventParams Keep(string name, object value)
    {
        values.Add(new(name, value));
        return this;
    }
}

/// <summary>What the service gave the game to tell by. The secret belongs into no log.</summary>
public sealed record AnalyticsCredentials(string Platform, string Key, string Secret)
{
    /// <summary>
    /// Replaces the text a record generates, which would list Key and Secret as well. Start joins
    /// the credentials by this text, so only platforms reach the log.
    /// </summary>
    public override string ToString() => Platform;
}

/// <summary>The second analytics service: single steps of single players.</summary>
public interface ISecondaryAnalytics
{
    /// <summary>Comes before any event.</summary>
    void Start(IReadOnlyList<AnalyticsCredentials> credentials);

    void CustomEvent(string eventName, CustomEventParams? parameters = null);

    void LevelUp(int level, IReadOnlyDictionary<string, int>? resources = null);

    /// <param name="step">-1 is the start, -2 the end, 0 a skipped tutorial.</param>
    void Tutorial(int step);

    void RealPayment(string paymentId, float price, string productName, string currencyIsoCode);

    void InAppPurchase(string purchaseId, string purchaseType, int amount, IReadOnlyDictionary<string, int> resources);

    void InAppPurchase(string purchaseId, string purchaseType, int amount, int price, string currency);

    void CurrencyAccrual(int amount, string currencyName, AccrualType accrualType);
}

/// <summary>Stands in for the second analytics service: writes the events into the log file.</summary>
public sealed class LoggedSecondaryAnalytics(ServiceLog log) : ISecondaryAnalytics
{
    public void Start(IReadOnlyList<AnalyticsCredentials> credentials) => Write($"ready for {string.Join(", ", credentials)}");

    public void CustomEvent(string eventName, CustomEventParams? parameters = null) => Write($"{eventName}{Text(parameters?.Values)}");

    public void LevelUp(int level, IReadOnlyDictionary<string, int>? resources = null) => Write($"level {level}{Text(resources)}");

    public void Tutorial(int step) => Write($"tutorial step {step}");

    public void RealPayment(string paymentId, float price, string productName, string currencyIsoCode) =>
        Write($"paid {price} {currencyIsoCode} for {productName} ({paymentId})");

    public void InAppPurchase(string purchaseId, string purchaseType, int amount, IReadOnlyDictionary<string, int> resources) =>
        Write($"bought {amount} {purchaseId} ({purchaseType}){Text(resources)}");

    public void InAppPurchase(string purchaseId, string purchaseType, int amount, int price, string currency) =>
        Write($"bought {amount} {purchaseId} ({purchaseType}) for {price} {currency}");

    public void CurrencyAccrual(int amount, string currencyName, AccrualType accrualType) =>
        Write($"{accrualType} {amount} {currencyName}");

    /// <summary>
    /// Each pair brings its own leading comma, so the result can follow any text directly: level 5
    /// with 100 coins gives "level 5, coins 100", while null or no pairs add nothing. The invariant
    /// culture is needed here as well, because Write receives this as a finished string and can't
    /// reformat the numbers in it. It is generic since pairs are structs, and one holding an int
    /// doesn't pass for one holding an object.
    /// </summary>
    private static string Text<T>(IEnumerable<KeyValuePair<string, T>>? values) =>
        values is null ? "" : string.Concat(values.Select(pair => string.Create(CultureInfo.InvariantCulture, $", {pair.Key} {pair.Value}")));

    private void Write(FormattableString entry) => log.Write("analytics 2", FormattableString.Invariant(entry));
}
