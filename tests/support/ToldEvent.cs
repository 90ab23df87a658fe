/*
 * Turns one analytics event into the line of text that each of two services would receive, so that
 * a test can compare plain strings. The constructor passes itself to the event as the reporter,
 * the event calls back one of the Report methods, and that method fills First for the primary
 * service or Second for the secondary one. A text stays null when the event does not implement
 * that service's interface.
 */
using System.Globalization;
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Tests.Support;

/// <summary>What each analytics service gets of an event, as a line of text.</summary>
public sealed class ToldEvent : IPrimaryAnalyticsEventReporter, ISecondaryAnalyticsEventReporter
{
    public ToldEvent(IAnalyticsEvent told)
    {
        (told as IPrimaryAnalyticsEvent)?.ReportEvent(this);
        (told as ISecondaryAnalyticsEvent)?.ReportEvent(this);
    }

    /// <summary>Like "Phone:Show = 12".</summary>
    public string? First { get; private set; }

    /// <summary>Like "Phone:Show, showTime 12".</summary>
    public string? Second { get; private set; }

    public void Initialize() { }

    public void ReportEvent(IAnalyticsEvent analyticsEvent) { }

    /// <summary>
    /// Without a value the equals sign goes too, which leaves "Phone:Show". The inner Text keeps
    /// the value out of the current culture.
    /// </summary>
    public void ReportDesignEvent(IPrimaryAnalyticsDesignEventData eventData) =>
        First = Text($"{eventData.EventName}{(eventData.Value is { } value ? Text($" = {value}") : "")}");

    public void ReportResourceEvent(IPrimaryAnalyticsResourceEventData eventData) =>
        First = Text($"{eventData.ResourceFlowType} {eventData.Amount} {eventData.Currency}, {eventData.ItemType}, {eventData.ItemId}");

    public void ReportBusinessEvent(IPrimaryAnalyticsBusinessEventData eventData) =>
        First = Text($"{eventData.Amount} {eventData.CurrencyCode}, {eventData.ItemType}, {eventData.ItemId}, {eventData.CartType}");

    public void ReportProgressionEvent(IPrimaryAnalyticsProgressionEventData eventData) =>
        First = Text($"{eventData.ProgressionStatus} {eventData.Country}, {eventData.Score}");

    /// <summary>
    /// Null parameters count as none and leave the bare event name.
    /// </summary>
    public void ReportCustomEvent(ISecondaryAnalyticsCustomEventData eventData) =>
        Second = eventData.EventName + string.Concat((eventData.CustomEventParams?.Values ?? []).Select(given => Text($", {given.Key} {given.Value}")));

    public void ReportTutorialStep(ISecondaryAnalyticsTutorialEventData eventData) => Second = Text($"tutorial {eventData.TutorialStep}");

    public void ReportLevelUp(ISecondaryAnalyticsLevelUpEventData eventData) => Second = Text($"level {eventData.Level}");

    public void ReportPayment(ISecondaryAnalyticsPaymentEventData eventData) =>
        Second = Text($"{eventData.PaymentId}, {eventData.InAppPrice} {eventData.InAppCurrencyIsoCode}, {eventData.InAppName}");

    /// <summary>
    /// An event that reports a purchase throws here, while the constructor is still running.
    /// </summary>
    public void ReportInAppPurchase(ISecondaryAnalyticsInAppPurchaseEventData eventData) => throw new NotSupportedException();

    public void ReportCurrencyAccrual(ISecondaryAnalyticsCurrencyAccrualEventData eventData) => throw new NotSupportedException();

    /// <summary>
    /// Taking a FormattableString delays the formatting until here, so 1.5 has a point under every
    /// culture.
    /// </summary>
    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
