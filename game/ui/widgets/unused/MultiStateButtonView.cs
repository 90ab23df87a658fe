using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>What the buttons with several looks share: they follow their view-model's state.</summary>
public abstract class StatefulButtonView : ReactiveButtonView
{
    private IDisposable? stateSubscription;

    public override void SetViewModel(ReactiveButtonViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        var multiState = (MultiStateButtonViewModel)viewModel;
        stateSubscription?.Dispose();
        stateSubscription = multiState.StateChangeStream.Subscribe(SetState);
        SetState(multiState.CurrentStateIndex);
    }

    public abstract void SetState(int stateIndex);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        stateSubscription?.Dispose();
    }
}

/// <summary>Changes the button's own picture.</summary>
public class MultiStateButtonView : StatefulButtonView
{
    public IReadOnlyList<Raster> SpritesForButton { get; set; } = [];

    public override void SetState(int stateIndex) => SpritesForButton.Apply(stateIndex, sprite => Button.Image!.Picture = sprite, this);
}

/// <summary>Changes several pictures on the button.</summary>
public class MultiStateMultiImageButtonView : StatefulButtonView
{
    public IReadOnlyList<ButtonPartStatesWrapper> ButtonParts { get; set; } = [];

    public override void SetState(int stateIndex)
    {
        foreach (var part in ButtonParts)
            part.States.Apply(stateIndex, sprite => part.ButtonPartImage.Picture = sprite, this);
    }
}

/// <summary>A picture on a button, with one look for each state.</summary>
public sealed record ButtonPartStatesWrapper(Image ButtonPartImage, IReadOnlyList<Raster> States);
