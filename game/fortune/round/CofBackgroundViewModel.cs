namespace Sizzlecrest.Fortune.Round;

/// <summary>The stage behind everything.</summary>
/// <param name="animateRoach">Whether a little cockroach runs across.</param>
/// <param name="showPremiumLevelInfo">Whether the sign of the special levels hangs there.</param>
public sealed class CofBackgroundViewModel(bool animateRoach = false, bool showPremiumLevelInfo = false)
{
    private readonly Subject<Unit> finishedAnimationSubject = new();

    /// <summary>Emits once, at once.</summary>
    public IObservable<bool> StartRoachAnimationStream => Observable.Return(animateRoach);

    /// <summary>Emits once, at once.</summary>
    public IObservable<bool> ShowPremiumLevelInfoStream => Observable.Return(showPremiumLevelInfo);

    /// <summary>The little cockroach has left.</summary>
    public IObservable<Unit> FinishedAnimationStream => finishedAnimationSubject.AsObservable();

    /// <summary>Called by the view.</summary>
    public void DidFinishCockroachAnimation() => finishedAnimationSubject.OnNext(Unit.Default);
}
