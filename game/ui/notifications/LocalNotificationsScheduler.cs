using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Ui.Notifications;

/// <summary>Reminds the player of what gets ready while they look elsewhere, and of nothing once they are back.</summary>
public sealed class LocalNotificationsScheduler : IDisposable
{
    private readonly IEnumerable<ILocalNotificationProvider> providers;
    private readonly ILocalNotificationWorker worker;
    private readonly ISizzlecrestSettings settings;
    private readonly DisposeBag disposeBag = new();

    public LocalNotificationsScheduler(
        IEnumerable<ILocalNotificationProvider> providers,
        ILocalNotificationWorker worker,
        IApplicationEventsManager eventsManager,
        ISizzlecrestSettings settings,
        ISleepModeSystem sleepModeSystem,
        IScenesManagementCenter scenesManagementCenter)
    {
        this.providers = providers;
        this.worker = worker;
        this.settings = settings;
        eventsManager.ApplicationFocusStream.Subscribe(isFocused =>
        {
            if (isFocused)
                Stop();
            else
                Reschedule();
        }).AddToDisposeBag(disposeBag);
        // Beside another window the investments earn as usual until the nap: only then their time away begins.
        var nap = sleepModeSystem.SleepModeActiveStream.Where(isAsleep => isAsleep).Select(_ => Unit.Default);
        // A restaurant that opens there has no focus to lose.
        var opening = scenesManagementCenter.LoadingStateStream.Where(state => state == SceneLoadingState.Unloaded).Select(_ => Unit.Default);
        nap.Merge(opening).Where(_ => !Stage.Current.HasFocus).Subscribe(_ => Reschedule()).AddToDisposeBag(disposeBag);
        settings.OptionValueChangedStream
            .Where(change => change is (SettingsOption.Notifications, true))
            .Subscribe(_ => AskForPermission())
            .AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Stop()
    {
        worker.CancelAllNotifications();
        AskForPermission();
    }

    private void Reschedule()
    {
        if (!worker.AreNotificationsAllowed())
            return;
        worker.CancelAllNotifications();
        if (settings.GetOptionValue(SettingsOption.Notifications))
            worker.ScheduleNotifications(providers.SelectMany(provider => provider.GetRequestedNotifications()));
    }

    private void AskForPermission() => worker.GetNotificationPermissionByAskingUserIfNecessary().Subscribe();
}
