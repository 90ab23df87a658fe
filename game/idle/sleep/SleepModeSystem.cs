/*
 * Puts the restaurant to sleep after a stretch without interaction. Once the game data has loaded,
 * Initialize sets up a countdown with the cooldown from the rules; when it runs out,
 * SetSleepModeActive pauses time, stores the flag, tells the subscribers and silences the music.
 * Interactions restart the countdown only while it runs, so it takes a call to DisableSleepMode to
 * end the sleep.
 */
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Idle.Sleep;

public sealed class SleepModeSystem : ISleepModeSystem, IDisposable
{
    private readonly Subject<bool> sleepModeActiveSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly ITimeManager timeManager;
    private readonly EventCountdown countdown;
    private readonly IGuiController guiController;
    private readonly IInteractionDetector interactionDetector;
    private readonly IAudioManager audioManager;
    private readonly ISizzlecrestSettings settings;

    public SleepModeSystem(
        ITimeManager timeManager,
        Occupancy restaurant,
        IGuiController guiController,
        IInteractionDetector interactionDetector,
        IGameLoading gameLoading,
        Rules rules,
        IAudioManager audioManager,
        ISizzlecrestSettings settings)
    {
        this.timeManager = timeManager;
        countdown = restaurant.Add("SM", holds: Occupant.Guide);
        this.guiController = guiController;
        this.interactionDetector = interactionDetector;
        this.audioManager = audioManager;
        this.settings = settings;
        // Take(1) lets Initialize run for the first finished loading alone, so its handlers are
        // not subscribed twice. The cooldown is read in the callback, not at construction.
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ => Initialize(rules.sleepModeCooldown)).AddToDisposeBag(disposeBag);
    }

    public IObservable<bool> SleepModeActiveStream => sleepModeActiveSubject.AsObservable();

    public bool SleepModeActive { get; private set; }

    public void DisableSleepMode()
    {
        // Restarted even when nobody sleeps, so a call also puts off the next sleep.
        countdown.StartCountdown();
        if (SleepModeActive)
            SetSleepModeActive(false);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Initialize(float cooldown)
    {
        // Rules without a time let it wake for ever.
        if (cooldown <= 0)
            return;
        countdown.Initialize(timeManager, cooldown, () => SetSleepModeActive(true));
        // It doesn't run while the restaurant sleeps, nor while the player dresses the chef.
        interactionDetector.InteractionDetectionStream.Where(_ => countdown.IsRunning).Subscribe(_ => countdown.StartCountdown()).AddToDisposeBag(disposeBag);
        guiController.CustomizationCanvasViewModel?.VisibleStream.Subscribe(isVisible =>
        {
            // Taps on the open canvas cannot restart the countdown, because the filter above asks
            // for IsRunning.
            if (isVisible)
                countdown.DisableCountdown();
            else
                countdown.StartCountdown();
        }).AddToDisposeBag(disposeBag);
        countdown.StartCountdown();
    }

    private void SetSleepModeActive(bool active)
    {
        // Pause and flag come before OnNext, so a subscriber that reads SleepModeActive finds the
        // value it is just being told.
        timeManager.SetTimePaused(active);
        SleepModeActive = active;
        sleepModeActiveSubject.OnNext(active);
        // Waking sends true only if the player has music switched on; falling asleep sends false
        // either way.
        audioManager.MusicActivationObserver.OnNext(!active && settings.GetOptionValue(SettingsOption.Music));
    }
}
