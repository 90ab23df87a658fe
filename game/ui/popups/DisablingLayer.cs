namespace Sizzlecrest.Ui.Popups;

/// <summary>The dimmed background behind a popup.</summary>
public sealed class DisablingLayerViewModel
{
    private readonly Subject<Unit> tapOnDisalingLayerSubject = new();

    public IObservable<Unit> TapOnDisalingLayerStream => tapOnDisalingLayerSubject.AsObservable();

    public void OnDisablingLayerTap() => tapOnDisalingLayerSubject.OnNext(Unit.Default);
}

/// <summary>Tells its view-model as soon as a finger comes down.</summary>
public sealed class DisablingLayerView : Component
{
    private DisablingLayerViewModel? viewModel;

    public void SetViewModel(DisablingLayerViewModel viewModel) => this.viewModel = viewModel;

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<TouchArea>().Down += _ => viewModel?.OnDisablingLayerTap();
    }
}

/// <summary>A popup that closes when the background behind it is touched: its first child.</summary>
public abstract class BasePopupWithDisablingLayerView<T> : BasePopupView<T> where T : BasePopupWithDisablingLayerViewModel
{
    public override void SetViewModel(T viewModel)
    {
        base.SetViewModel(viewModel);
        Owner.Children[0].With<DisablingLayerView>(out var layer);
        layer.SetViewModel(viewModel.CreateViewModelForDisablingLayer());
    }
}
