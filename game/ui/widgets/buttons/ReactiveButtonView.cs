namespace Sizzlecrest.Ui.Widgets;

/// <summary>Hands the clicks of the button on its object to a view-model.</summary>
public class ReactiveButtonView : UIElement
{
    private IDisposable? tapDisposable;
    private Button? button;

    public ReactiveButtonViewModel? ViewModel { get; private set; }

    /// <summary>The button's own clicks, whether or not there is a view-model.</summary>
    public IObservable<Unit> Tap => Button.Clicks;

    public Button Button => button ??= Owner.Require<Button>();

    /// <summary>Sends the clicks to this view-model from now on, and to no earlier one.</summary>
    public virtual void SetViewModel(ReactiveButtonViewModel viewModel)
    {
        tapDisposable?.Dispose();
        ViewModel = viewModel;
        InitializeComponents();
        tapDisposable = Button.Clicks.Subscribe(_ => viewModel.OnTap());
    }

    /// <summary>For a button that does something else from now on: the tap that is on its way was meant for what it did before.</summary>
    public void Rest() => Button.Rest();

    protected virtual void InitializeComponents() => button = Owner.Require<Button>();

    /// <summary>A button that is off gets no clicks and looks as before.</summary>
    public void SetButtonEnabled(bool enabled) => Button.IsEnabled = enabled;

    /// <summary>A button that is not interactable gets no clicks and shows it.</summary>
    public void SetButtonInteractable(bool interactable) => Button.IsInteractable = interactable;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        tapDisposable?.Dispose();
    }
}
