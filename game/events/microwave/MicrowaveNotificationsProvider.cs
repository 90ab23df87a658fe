using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Notifications;

namespace Sizzlecrest.Events.Microwave;

/// <summary>Calls the player back when there is a free spin again.</summary>
public sealed class MicrowaveNotificationsProvider(IMicrowaveManager microwaveManager, IScriptLocalization scriptLocalization, IInternalTimer internalTimer)
    : ILocalNotificationProvider
{
    public List<NotificationRequest> GetRequestedNotifications()
    {
        var left = microwaveManager.TimeLeftToFreeSpin;
        return left <= 0
            ? []
            : [new(internalTimer.CurrentDateTime.AddSeconds(left), scriptLocalization.Get("NOTIFICATIONS/MICROWAVE_TITLE"), scriptLocalization.Get("NOTIFICATIONS/MICROWAVE_MESSAGE"))];
    }
}
