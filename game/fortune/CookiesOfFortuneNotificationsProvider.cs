/*
 * Turns the seconds that the manager still counts down to the next game into one local
 * notification, due at the timer's current time plus that wait; at zero or less it requests none.
 */
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Notifications;

namespace Sizzlecrest.Fortune;

/// <summary>Calls the player back when the next game is possible.</summary>
public sealed class CookiesOfFortuneNotificationsProvider(CofManager manager, IScriptLocalization scriptLocalization, IInternalTimer internalTimer)
    : ILocalNotificationProvider
{
    public List<NotificationRequest> GetRequestedNotifications() => manager.TimeToCof <= 0 ? [] :
    [
        new(internalTimer.CurrentDateTime.AddSeconds(manager.TimeToCof),
            scriptLocalization.Get("NOTIFICATIONS/COOKIES_OF_FORTUNE_TITLE"), scriptLocalization.Get("NOTIFICATIONS/COOKIES_OF_FORTUNE_MESSAGE")),
    ];
}
