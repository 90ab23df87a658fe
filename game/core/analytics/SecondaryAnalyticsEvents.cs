/*
 * Sets the contracts between events, the second service's reporter and the data passed to it. An
 * event picks the reporter operation in its ReportEvent and gives it a data object, which is read
 * at once. An event class can implement these along with the first service's interfaces, and the
 * type of the reporter then decides which ReportEvent runs.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics;

/// <summary>An event for the second service. It calls the one operation of the reporter that fits its kind.</summary>
public interface ISecondaryAnalyticsEvent : IAnalyticsEvent
{
    void ReportEvent(ISecondaryAnalyticsEventReporter reporter);
}

/// <summary>
/// This and the other kinds below add no members: the reporter only looks for
/// ISecondaryAnalyticsEvent, and the call that the event makes decides how it is told.
/// </summary>
public interface ISecondaryAnalyticsCustomEvent : ISecondaryAnalyticsEvent;

public interface ISecondaryAnalyticsLevelUpEvent : ISecondaryAnalyticsEvent;

public interface ISecondaryAnalyticsTutorialEvent : ISecondaryAnalyticsEvent;

public interface ISecondaryAnalyticsPaymentEvent : ISecondaryAnalyticsEvent;

public interface ISecondaryAnalyticsInAppPurchaseEvent : ISecondaryAnalyticsEvent;

public interface ISecondaryAnalyticsCurrencyAccrualEvent : ISecondaryAnalyticsEvent;

public interface ISecondaryAnalyticsEventReporter : IAnalyticsEventReporter
{
    void ReportTutorialStep(ISecondaryAnalyticsTutorialEventData eventData);

    void ReportLevelUp(ISecondaryAnalyticsLevelUpEventData eventData);

    void ReportCurrencyAccrual(ISecondaryAnalyticsCurrencyAccrualEventData eventData);

    void ReportPayment(ISecondaryAnalyticsPaymentEventData eventData);

    void ReportInAppPurchase(ISecondaryAnalyticsInAppPurchaseEventData eventData);

    void ReportCustomEvent(ISecondaryAnalyticsCustomEventData eventData);
}

/// <summary>
/// Unlike the first service's data, these types are not IAnalyticsEventData, which
/// AnalyticsEventWorker demands of what it holds.
/// </summary>
public interface ISecondaryAnalyticsCustomEventData
{
    string EventName { get; }

    /// <summary>
    /// Null when the event has nothing to add to its name; the reporter passes the null on.
    /// </summary>
    CustomEventParams? CustomEventParams { get; }
}

public interface ISecondaryAnalyticsLevelUpEventData
{
    int Level { get; }

    /// <summary>
    /// May be null, and goes to the service as it is.
    /// </summary>
    IReadOnlyDictionary<string, int>? Resources { get; }
}

public interface ISecondaryAnalyticsTutorialEventData
{
    int TutorialStep { get; }
}

public interface ISecondaryAnalyticsPaymentEventData
{
    string PaymentId { get; }

    string InAppName { get; }

    string InAppCurrencyIsoCode { get; }

    float InAppPrice { get; }
}

public interface ISecondaryAnalyticsInAppPurchaseEventData
{
    string PurchaseId { get; }

    string PurchaseType { get; }

    /// <summary>
    /// Read together with PurchasePrice, and only when Resources is null.
    /// </summary>
    string PurchaseCurrency { get; }

    int PurchaseAmount { get; }

    int PurchasePrice { get; }

    /// <summary>
    /// Decides the form of the call: anything but null is sent instead of price and currency.
    /// </summary>
    IReadOnlyDictionary<string, int>? Resources { get; }
}

public interface ISecondaryAnalyticsCurrencyAccrualEventData
{
    int Amount { get; }

    string CurrencyName { get; }

    AccrualType AccrualType { get; }
}
