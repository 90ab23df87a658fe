using Sizzlecrest.Core.Clock;
using Sizzlecrest.Services.Notifications;

namespace Sizzlecrest.Ui.Notifications;

public interface ILocalNotificationWorker
{
    void CancelAllNotifications();

    bool AreNotificationsAllowed();

    /// <summary>Asks the player first where the platform wants that.</summary>
    IObservable<bool> GetNotificationPermissionByAskingUserIfNecessary();

    void ScheduleNotifications(IEnumerable<NotificationRequest> requests);
}

/// <summary>Hands reminders to the machine. Desktops show them without asking.</summary>
public sealed class LocalNotificationsWorker(INotifications notifications, IInternalTimer internalTimer) : ILocalNotificationWorker
{
    /// <summary>Nobody would know any more what it was about, and no timer waits for much longer.</summary>
    private static readonly TimeSpan Furthest = TimeSpan.FromDays(30);

    public void CancelAllNotifications() => notifications.CancelAll();

    public bool AreNotificationsAllowed() => true;

    public IObservable<bool> GetNotificationPermissionByAskingUserIfNecessary() => Observable.Return(true);

    public void ScheduleNotifications(IEnumerable<NotificationRequest> requests)
    {
        var now = internalTimer.CurrentDateTime;
        // What is due already, the player has just seen.
        foreach (var request in requests.Where(request => request.DeliveryTime > now && request.DeliveryTime - now < Furthest))
            notifications.Schedule(request.DeliveryTime - now, request.LocalizedTitle, request.LocalizedMessage);
    }
}
