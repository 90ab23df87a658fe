using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Closes the popups of a player who has left: a countdown runs while one is open, and every touch fills it up again.</summary>
public sealed class PlayerInactivityController : IDisposable
{
    private readonly Subject<Unit> playerInactivityDurationElapsedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly IPopupsManager popupsManager;
    private readonly ITimeManager timeManager;
    private readonly EventCountdown countdown;
    private bool isPopupOpen;
    private bool isOtherOpen;

    public PlayerInactivityController(
        IPopupsManager popupsManager, ITimeManager timeManager, Occupancy restaurant, IInteractionDetector interactionDetector, IGameLoading gameLoading, Rules rules)
    {
        this.popupsManager = popupsManager;
        this.timeManager = timeManager;
        countdown = restaurant.Add("IAC", holds: Occupant.Guide | Occupant.Shop);
        gameLoading.DataLoadingFinishedStream.Take(1)
            .Subscribe(_ => Watch(interactionDetector, rules.inactivityCheckInPopupCooldown)).AddToDisposeBag(disposeBag);
    }

    /// <summary>Heard once the popups are on their way out.</summary>
    public IObservable<Unit> PlayerInactivityDurationElapsedStream => playerInactivityDurationElapsedSubject.AsObservable();

    /// <summary>For what isn't a popup and has to close all the same, also after popups that open over it.</summary>
    public void SetOtherOpen(bool isOpen)
    {
        isOtherOpen = isOpen;
        UpdateCountdown();
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Watch(IInteractionDetector interactionDetector, float cooldown)
    {
        countdown.Initialize(timeManager, cooldown, () =>
        {
            popupsManager.CloseAllActivePopups(null);
            playerInactivityDurationElapsedSubject.OnNext(Unit.Default);
        });
        popupsManager.ActivePopupsStackPopulatedStream.Subscribe(isOpen =>
        {
            isPopupOpen = isOpen;
            UpdateCountdown();
        }).AddToDisposeBag(disposeBag);
        interactionDetector.InteractionDetectionStream.Where(_ => countdown.IsRunning).Subscribe(_ => countdown.StartCountdown()).AddToDisposeBag(disposeBag);
    }

    private void UpdateCountdown()
    {
        if (!isOtherOpen && !isPopupOpen)
            countdown.DisableCountdown();
        else if (!countdown.IsRunning)
            countdown.StartCountdown();
    }
}
