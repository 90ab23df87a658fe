using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Economy.Wallet;

/// <summary>A bank that checks that each of its changes is told to analytics by whoever makes it.</summary>
public sealed class BankWithAnalytics : Bank
{
    private readonly DebugResourceEventReportingEnsurance reportingEnsurance = new();

    public BankWithAnalytics(IProgressResetTrigger progressResetTrigger, FlyingPayments flyingPayments)
        : base(progressResetTrigger, flyingPayments) => AnalyticsEventReportingSystem.AddReporter(reportingEnsurance);

    public override void AddCoins(double amount)
    {
        base.AddCoins(amount);
        Expect(income: true, Currency.coins, amount);
    }

    public override void RemoveCoins(double amount)
    {
        base.RemoveCoins(amount);
        Expect(income: false, Currency.coins, amount);
    }

    public override void AddStars(double amount)
    {
        base.AddStars(amount);
        Expect(income: true, Currency.stars, amount);
    }

    public override void RemoveStars(double amount)
    {
        base.RemoveStars(amount);
        Expect(income: false, Currency.stars, amount);
    }

    public override void Dispose()
    {
        AnalyticsEventReportingSystem.RemoveReporter(reportingEnsurance);
        base.Dispose();
    }

    protected override void TopUp(Currency currency, double amount)
    {
        base.TopUp(currency, amount);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AddResourceAnalyticsEvent(
            currency, amount, nameof(PrimaryAnalyticsResourceEventType.gameplay), AnalyticsTags.TutorialEnsurance));
    }

    private void Expect(bool income, Currency currency, double amount)
    {
        if (double.IsFinite(amount))
            reportingEnsurance.SetExpectedEventData(income, currency.ToString(), amount);
    }
}
