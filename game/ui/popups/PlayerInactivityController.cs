using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Notices a player who has left a popup open: a countdown runs while one is, and every touch fills it up again.</summary>
public sealed class PlayerInactivityController(
    IPopupsManager popupsManager, ITimeManager timeManager, IInteractionDetector interactionDetector, IGameLoading gameLoading, Rules rules) : IDisposable
{
    private readonly Subject<Unit> playerInactivityDurationElapsedSubject = new();
    private readonly DisposeBag disposeBag = new();

    public IObservable<Unit> PlayerInactivityDurationElapsedStream => playerInactivityDurationElapsedSubject.AsObservable();

    private ITimer Timer => timeManager.TimersHolder.InactivityTimer;

    /// <summary>The watch begins when the game has been loaded.</summary>
    public void Initialize() =>
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ => Watch(rules.inactivityCheckInPopupCooldown)).AddToDisposeBag(disposeBag);

    public void Dispose() => disposeBag.ClearDisposables();

    private void Watch(float inactivityCheckCooldown)
    {
        Timer.Initialize(timeManager, inactivityCheckCooldown, () => playerInactivityDurationElapsedSubject.OnNext(Unit.Default));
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
