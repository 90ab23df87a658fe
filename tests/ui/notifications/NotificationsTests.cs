using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Services.Notifications;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Notifications;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Tests.Ui.Notifications;

public sealed class NotificationsTests : IDisposable, INotifications, IApplicationEventsManager, ILocalNotificationProvider
{
    private readonly TestRestaurant restaurant = new TestRestaurant(replace: bind => bind.Instance(new Rules { sleepModeCooldown = 60 })).Open();
    private readonly Subject<bool> focus = new();
    private readonly List<string> asked = [];

    public IObservable<bool> ApplicationFocusStream => focus;

    public IObservable<Unit> ApplicationQuitStream => Observable.Never<Unit>();

    public void Dispose() => restaurant.Dispose();

    [Theory]
    [InlineData(true, "cancel, The microwave is ready in 60 s, cancel")]
    [InlineData(false, "cancel, cancel")]
    public void Who_looks_elsewhere_is_reminded_unless_they_pulled_the_plug(bool isWanted, string expected)
    {
        var settings = new SizzlecrestSettings(new PlatformSourcing());
        using var scheduler = Schedule(settings);
        settings.ChangeOptionValue(SettingsOption.Notifications, isWanted);

        focus.OnNext(false);
        focus.OnNext(true);

        Assert.Equal(expected, string.Join(", ", asked));
    }

    [Fact]
    public void What_the_nap_begins_is_counted_from_the_nap_when_he_falls_asleep_beside_another_window()
    {
        using var scheduler = Schedule(new SizzlecrestSettings(new PlatformSourcing()));
        restaurant.Stage.SetFocus(false);
        focus.OnNext(false);
        restaurant.Run(59);
        Assert.Equal(["cancel", "The microwave is ready in 60 s"], asked);
        restaurant.Run(2);
        Assert.Equal(["cancel", "The microwave is ready in 60 s", "cancel", "The microwave is ready in 60 s"], asked);

        restaurant.Stage.SetFocus(true);
        restaurant.Get<ISleepModeSystem>().DisableSleepMode();
        asked.Clear();
        restaurant.Run(61);
        Assert.True(restaurant.Get<ISleepModeSystem>().SleepModeActive);
        Assert.Empty(asked);
    }

    [Fact]
    public void A_restaurant_that_opens_beside_another_window_reminds_at_once()
    {
        using var scheduler = Schedule(new SizzlecrestSettings(new PlatformSourcing()));
        restaurant.UnloadScene();
        Assert.Empty(asked);
        restaurant.Stage.SetFocus(false);
        restaurant.UnloadScene();
        Assert.Equal(["cancel", "The microwave is ready in 60 s"], asked);
    }

    private LocalNotificationsScheduler Schedule(SizzlecrestSettings settings) =>
        new([this], new LocalNotificationsWorker(this, restaurant.InternalTimer), this, settings, restaurant.Get<ISleepModeSystem>(), restaurant);

    void INotifications.Schedule(TimeSpan delay, string title, string message) => asked.Add($"{title} in {delay.TotalSeconds:0} s");

    void INotifications.CancelAll() => asked.Add("cancel");

    public List<NotificationRequest> GetRequestedNotifications()
    {
        var now = restaurant.InternalTimer.CurrentDateTime;
        return [new(now.AddSeconds(-5), "Too late", ""), new(now.AddSeconds(60), "The microwave is ready", ""), new(now.AddDays(60), "Too far away", "")];
    }
}
