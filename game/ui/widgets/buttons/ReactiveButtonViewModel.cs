namespace Sizzlecrest.Ui.Widgets;

/// <summary>A button as its feature sees it: every tap is one emission, inside the call.</summary>
public class ReactiveButtonViewModel
{
    private readonly Subject<Unit> buttonTapSubject = new();

    public IObservable<Unit> ButtonTapStream => buttonTapSubject.AsObservable();

    public virtual void OnTap() => buttonTapSubject.OnNext(Unit.Default);
}
