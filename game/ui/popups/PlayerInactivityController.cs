using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Closes the popups of a player who has left: a countdown runs while one is open, and every touch fills it up again.</summary>
public sealed class PlayerInactivityController : IDisposable
{
    private readonly Subject<Unit> playerInactivityDurationElapsedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly IPopupsManager popupsManager;
    private readonly ITimeManager timeManager;

    public PlayerInactivityController(
        IPopupsManager popupsManager, ITimeManager timeManager, IInteractionDetector interactionDetector, IGameLoading gameLoading, Rules rules)
    {
        this.popupsManager = popupsManager;
        this.timeManager = timeManager;
        gameLoading.DataLoadingFinishedStream.Take(1)
            .Subscribe(_ => Watch(interactionDetector, rules.inactivityCheckInPopupCooldown)).AddToDisposeBag(disposeBag);
    }

    /// <summary>Heard once the popups are on their way out.</summary>
    public IObservable<Unit> PlayerInactivityDurationElapsedStream => playerInactivityDurationElapsedSubject.AsObservable();

    private ITimer Timer => timeManager.TimersHolder.InactivityTimer;

    /// <summary>For what isn't a popup and has to close all the same.</summary>
    public void StartCountdown() => SetActiveInactivityTimer(true);

    public void Dispose() => disposeBag.ClearDisposables();

    private void Watch(IInteractionDetector interactionDetector, float cooldown)
    {
        Timer.Initialize(timeManager, cooldown, () =>
        {
            popupsManager.CloseAllActivePopups(null);
            playerInactivityDurationElapsedSubject.OnNext(Unit.Default);
        });
        popupsManager.ActivePopupsStackPopulatedStream.Subscribe(SetActiveInactivityTimer).AddToDisposeBag(disposeBag);
        interactionDetector.InteractionDetectionStream.Where(_ => Timer.IsRunning).Subscribe(_ => Timer.StartCountdown()).AddToDisposeBag(disposeBag);
    }

    private void SetActiveInactivityTimer(bool enable)
    {
        if (!enable)
            Timer.DisableCountdown();
        else if (!Timer.IsRunning)
            Timer.StartCountdown();
    }
}
