using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Ui.Notifications;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Calls the player back when the last investment stops earning offline.</summary>
public sealed class InvestmentsOfflineNotificationsProvider(
    IInvestmentsDataSource investmentsDataSource, IScriptLocalization scriptLocalization, IInternalTimer internalTimer) : ILocalNotificationProvider
{
    public List<NotificationRequest> GetRequestedNotifications()
    {
        var left = investmentsDataSource.GetOfflineInvestmentsAccumulatedDurationLeft();
        var amount = investmentsDataSource.GetOfflineInvestmentsMaxAccumulatedIncome();
        if (left <= 0 || amount <= 0)
            return [];
        return [new(internalTimer.CurrentDateTime.AddSeconds(left), Text("NOTIFICATIONS/OFFLINE_INCOME_TITLE"), Text("NOTIFICATIONS/OFFLINE_INCOME_MESSAGE"))];

        string Text(string term) => scriptLocalization.Get(term).Replace("#1", new PriceFormatter().FormatInvestment(amount));
    }
}
