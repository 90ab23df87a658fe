/*
 * Turns events into direct calls to the second service. ReportEvent hands this reporter to the
 * event, which calls back the operation for its kind, and that operation unpacks the data into
 * arguments. Nothing is held between calls, so a fault of the service goes straight back to the
 * caller; AnalyticsEventReportingSystem catches it there.
 */
using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Tells the second analytics service, each event at once.</summary>
public sealed class SecondaryAnalyticsEventReporter(ISecondaryAnalytics analytics) : ISecondaryAnalyticsEventReporter
{
    public void Initialize() { }

    /// <summary>
    /// Events without a side for the second service are passed over.
    /// </summary>
    public void ReportEvent(IAnalyticsEvent analyticsEvent) => (analyticsEvent as ISecondaryAnalyticsEvent)?.ReportEvent(this);

    public void ReportTutorialStep(ISecondaryAnalyticsTutorialEventData eventData) => analytics.Tutorial(eventData.TutorialStep);

    public void ReportLevelUp(ISecondaryAnalyticsLevelUpEventData eventData) => analytics.LevelUp(eventData.Level, eventData.Resources);

    public void ReportCurrencyAccrual(ISecondaryAnalyticsCurrencyAccrualEventData eventData) =>
        analytics.CurrencyAccrual(eventData.Amount, eventData.CurrencyName, eventData.AccrualType);

    public void ReportPayment(ISecondaryAnalyticsPaymentEventData eventData) =>
        analytics.RealPayment(eventData.PaymentId, eventData.InAppPrice, eventData.InAppName, eventData.InAppCurrencyIsoCode);

    public void ReportInAppPurchase(ISecondaryAnalyticsInAppPurchaseEventData eventData)
    {
        // Resources, when given, take the place of price and currency, which are then not sent. An
        // empty dictionary also counts as given; only null leads to the other call.
        if (eventData.Resources is { } resources)
            analytics.InAppPurchase(eventData.PurchaseId, eventData.PurchaseType, eventData.PurchaseAmount, resources);
        else
            analytics.InAppPurchase(
                eventData.PurchaseId, eventData.PurchaseType, eventData.PurchaseAmount, eventData.PurchasePrice, eventData.PurchaseCurrency);
    }

    public void ReportCustomEvent(ISecondaryAnalyticsCustomEventData eventData) =>
        analytics.CustomEvent(eventData.EventName, eventData.CustomEventParams);
}
