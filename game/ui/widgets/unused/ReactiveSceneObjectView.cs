namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Whether something is shown: a glow, a lock, a badge.</summary>
public class ReactiveSceneObjectViewModel(bool active)
{
    private readonly BehaviorSubject<bool> activeSubject = new(active);

    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    public void SetActive(bool active) => activeSubject.OnNext(active);
}

/// <summary>Shows and hides its object as the view-model says.</summary>
public class ReactiveSceneObjectView : Component
{
    private IDisposable? subscription;

    public void SetViewModel(ReactiveSceneObjectViewModel viewModel)
    {
        subscription?.Dispose();
        subscription = viewModel.ActiveStream.Subscribe(Owner.SetActive);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        subscription?.Dispose();
    }
}
