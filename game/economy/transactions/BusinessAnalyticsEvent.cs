/*
 * Describes one real-money purchase to two analytics services. The constructor copies what they
 * need out of the item and the shop purchase, so the event holds on to neither. Each reporter then
 * has its own ReportEvent overload, which packs those values into a private record of the shape
 * that reporter takes.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>Something was bought for real money.</summary>
public sealed class BusinessAnalyticsEvent(ITransactionItemData item, ShopPurchase purchase) : IPrimaryAnalyticsBusinessEvent, ISecondaryAnalyticsPaymentEvent
{
    public string CurrencyCode { get; } = purchase.Product.IsoCurrencyCode;

    public float Amount { get; } = (float)purchase.Product.LocalizedPrice;

    public string ItemType => "IAP";

    public string ItemId { get; } = item.Id;

    public string CartType { get; } = item.TransactionSource.ToString();

    public string PaymentId { get; } = purchase.TransactionId;

    public string ProductName { get; } = purchase.Product.Title;

    /// <summary>
    /// Sends the price in hundredths: 4.99 gives 499. The rounding comes before the cast because a
    /// float product can land just below the whole number, which the cast alone would cut to 498.
    /// </summary>
    public void ReportEvent(IPrimaryAnalyticsEventReporter reporter) =>
        reporter.ReportBusinessEvent(new BusinessAnalyticsEventData(CurrencyCode, (int)MathF.Round(Amount * 100), ItemType, ItemId, CartType));

    public void ReportEvent(ISecondaryAnalyticsEventReporter reporter) =>
        reporter.ReportPayment(new SecondaryAnalyticsPaymentEventData(PaymentId, ProductName, CurrencyCode, Amount));

    private sealed record BusinessAnalyticsEventData(string CurrencyCode, int Amount, string ItemType, string ItemId, string CartType)
        : IPrimaryAnalyticsBusinessEventData;

    private sealed record SecondaryAnalyticsPaymentEventData(string PaymentId, string InAppName, string InAppCurrencyIsoCode, float InAppPrice)
        : ISecondaryAnalyticsPaymentEventData;
}
