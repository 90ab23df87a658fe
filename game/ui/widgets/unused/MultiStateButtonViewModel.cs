namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A button with several looks; what each means is its feature's business.</summary>
public class MultiStateButtonViewModel : ReactiveButtonViewModel
{
    private readonly Subject<int> stateChangeSubject = new();

    public MultiStateButtonViewModel()
    {
    }

    public MultiStateButtonViewModel(int currentStateIndex) => SetState(currentStateIndex);

    public IObservable<int> StateChangeStream => stateChangeSubject.AsObservable();

    public int CurrentStateIndex { get; private set; }

    /// <summary>Tells the state, also when it is the same.</summary>
    public void SetState(int stateIndex)
    {
        CurrentStateIndex = stateIndex;
        stateChangeSubject.OnNext(stateIndex);
    }
}
