using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Ui.Notifications;

/// <summary>Reminds of nothing, five seconds after the game was left: for developers, who bind it while they look at reminders.</summary>
public sealed class DebugNotificationsProvider(IInternalTimer internalTimer) : ILocalNotificationProvider
{
    public List<NotificationRequest> GetRequestedNotifications() => [new(internalTimer.CurrentDateTime.AddSeconds(5), "Title", "Message")];
}
