namespace Sizzlecrest.Fortune.Round;

/// <summary>The curtains on their way: open or closed.</summary>
public sealed class CofCurtainsViewModel(bool open)
{
    private readonly Subject<Unit> openAnimationFinishedSubject = new();
    private readonly Subject<Unit> closeAnimationFinishedSubject = new();
    private readonly BehaviorSubject<bool> openCurtainsSubject = new(open);
    private readonly BehaviorSubject<bool> activeSubject = new(true);

    /// <summary>Whether they are to be open. Starts with the current value.</summary>
    public IObservable<bool> OpenCurtainsStream => openCurtainsSubject.AsObservable();

    /// <summary>Starts with the current value.</summary>
    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    public IObservable<Unit> OpenAnimationFinishedStream => openAnimationFinishedSubject.AsObservable();

    public IObservable<Unit> CloseAnimationFinishedStream => closeAnimationFinishedSubject.AsObservable();

    public void AnimateCurtains(bool open) => openCurtainsSubject.OnNext(open);

    public void SetActive(bool active) => activeSubject.OnNext(active);

    /// <summary>Called by the view.</summary>
    public void OnAnimationFinish(bool open) => (open ? openAnimationFinishedSubject : closeAnimationFinishedSubject).OnNext(Unit.Default);
}
