namespace Sizzlecrest.Ui.Notifications;

/// <summary>A message that the machine shows while the game isn't running. The delivery time is a date of the game's own clock.</summary>
public sealed record NotificationRequest(DateTime DeliveryTime, string LocalizedTitle, string LocalizedMessage);

/// <summary>A feature that has something to say later; it is asked whenever the player goes, or the chef falls asleep beside their work.</summary>
public interface ILocalNotificationProvider
{
    List<NotificationRequest> GetRequestedNotifications();
}
