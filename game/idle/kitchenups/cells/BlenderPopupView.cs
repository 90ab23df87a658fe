/*
 * Shows the blender's popup: a figure with a switch and a wire, and below it a row for each level.
 * The static Build methods lay out the scene objects and put the parts into the views' private
 * fields, so they must run before SetViewModel, which subscribes to taps and state. Taps only call
 * the view model, and what is seen changes when its streams emit. Subscriptions go into disposeBag
 * and end with it.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

public sealed class BlenderPopupView : BasePopupWithDisablingLayerView<BlenderPopupViewModel>
{
    private ReactiveButtonView closeButton = null!;
    private ReactiveButtonView switchButton = null!;
    private ToggleSwitch toggle = null!;
    private MultiStateImage wire = null!;
    private Label turnOnLabel = null!;
    private Label turnOffLabel = null!;
    private RigDrawing figure = null!;
    private SceneObject blenderModelsContainer = null!;

    public static SceneObject Build()
    {
        var onOff = Row(
                OneLine(out var off, Theme.Heading, ScriptLocalization.POPUP_BLENDER_POPUP.TURN_OFF),
                Toggle(out var button, out var look),
                OneLine(out var on, Theme.Heading, ScriptLocalization.POPUP_BLENDER_POPUP.TURN_ON))
            .Spaced(Theme.WideGap).Named("Switch");
        // The figure and its Animator sit on the same object, which is how ShowSwitch finds the
        // one through the other.
        var blender = Box().Named("Blender").At(Align.Bottom, -250, 70);
        blender.Add<RigDrawing>(drawing => drawing.Scale = 1.35f).Use("Rigs/Blender/blender");
        blender.Add<Animator>();
        // The order of the two pictures matters: ShowSwitch picks the wire by index, 0 for off and
        // 1 for on.
        var scene = Scene("blender").Holding(
            Picture("Popups/blender_wire_off").With<MultiStateImage>(image => image.SpritesForImage =
                [Stage.Current.Assets.Picture("Popups/blender_wire_off"), Stage.Current.Assets.Picture("Popups/blender_wire_on")]).With<MultiStateImage>(out var wire).Filling(),
            onOff.At(Align.Right, -60, 100), blender);
        // The column of levels stays empty here, because their number is known only to the view
        // model.
        return Popup(
                Ribbon(ScriptLocalization.POPUP_BLENDER_POPUP.TITLE),
                CloseButton(out var close),
                scene,
                Column().Named("Levels").Spaced(Theme.Gap).With(out UiRect levels))
            .With<BlenderPopupView>(view =>
            {
                (view.closeButton, view.switchButton, view.toggle, view.wire) = (close, button, look, wire);
                (view.turnOnLabel, view.turnOffLabel, view.blenderModelsContainer, view.figure) = (on, off, levels.Owner, blender.Require<RigDrawing>());
            });
    }

    public override void SetViewModel(BlenderPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        closeButton.Tap.Subscribe(_ => viewModel.HidePopup()).AddToDisposeBag(disposeBag);
        switchButton.Tap.Subscribe(_ => viewModel.Switch()).AddToDisposeBag(disposeBag);
        // Rows are added in the order of the levels, from the slowest down to the fastest, and
        // none are removed, so the container is expected to be empty.
        for (var level = 0; level < viewModel.BlenderModelsCount; level++)
        {
            var cell = BlenderModelCellView.Build();
            cell.SetParent(blenderModelsContainer);
            cell.Require<BlenderModelCellView>().SetViewModel(viewModel.CreateBlenderCellViewModel(level));
        }
        // Before the first purchase the figure wears level-1 as well, since there is no look for
        // 0. With three levels bought it is level-3.
        viewModel.BlenderUpgradeStream.Subscribe(levels => figure.Wear($"level-{Math.Max(1, levels)}")).AddToDisposeBag(disposeBag);
        viewModel.SwitchStateChangeStream.Subscribe(ShowSwitch).AddToDisposeBag(disposeBag);
    }

    /// <summary>
    /// Brings toggle, wire, labels and animation to the same state in one go. It runs from the
    /// stream and not from the tap, so they can't disagree with the view model.
    /// </summary>
    private void ShowSwitch(bool isOn)
    {
        toggle.SetOn(isOn);
        wire.SetState(isOn ? 1 : 0);
        (turnOnLabel.Color, turnOffLabel.Color) = isOn ? (Theme.Ink, Theme.PaleInk) : (Theme.PaleInk, Theme.Ink);
        // The names must match animations of the blender's rig.
        figure.Owner.Require<Animator>().Play(isOn ? "blend" : "repose");
    }
}

/// <summary>A level of the blender: its picture, its speed, and a button as long as it is the next to buy.</summary>
public sealed class BlenderModelCellView : SubscribingComponent
{
    private Image icon = null!;
    private Label infoLabel = null!;
    private ReactiveButtonView activeButton = null!;
    private Label buttonLabel = null!;
    private Label stateLabel = null!;

    /// <summary>
    /// Button and state badge fill the same box, so only one of them may be visible at a time.
    /// SetViewModel sees to that with each state.
    /// </summary>
    public static SceneObject Build() =>
        Row(
                Picture(out var icon, "UI/Icons/star").With<Image>(image => image.KeepsAspect = true).Sized(130, 150),
                Label(out var info, Theme.Body with { Size = 44 }).Aligned(Align.Left).Sized(460, 130),
                Box(
                        Button(out var button, out var price, Look.Money).Filling(),
                        Row(OneLine(out var state, Theme.Body with { Size = 44 })).Painted("UI/badge_count").Padded((24, 0)).Filling(0, 20, 0, 20).Named("State"))
                    .Sized(280, Theme.ButtonHeight))
            .Named("BlenderLevel").Painted("UI/inset").Padded((28, 10)).Spaced(Theme.Gap)
            .With<BlenderModelCellView>(cell =>
                (cell.icon, cell.infoLabel, cell.activeButton, cell.buttonLabel, cell.stateLabel) = (icon, info, button, price, state));

    public void SetViewModel(BlenderModelCellViewModel viewModel)
    {
        activeButton.Tap.Subscribe(_ => viewModel.HandleEventOnButtonTap()).AddToDisposeBag(disposeBag);
        // Picture and text are read anew with each state, as they may differ once a level is
        // bought.
        viewModel.BlenderModelStateChangeStream.Subscribe(state =>
        {
            (icon.Picture, infoLabel.Text) = (viewModel.Icon, viewModel.Info);
            // The level for sale has no colour of its own and falls under the last case.
            infoLabel.Color = state switch
            {
                BlenderModelState.Active => Theme.Online,
                BlenderModelState.Locked => Theme.PaleInk,
                _ => Theme.SoftInk,
            };
            var isForSale = state == BlenderModelState.Purchasable;
            activeButton.Owner.SetActive(isForSale);
            // Hides the painted row around the label. Turning off the label alone would leave an
            // empty badge over the button.
            stateLabel.Owner.Parent!.SetActive(!isForSale);
            // The text arrives through a callback and goes to whichever of the two labels this
            // state shows. The choice is kept in isForSale, so it stays with the state that asked
            // for it.
            viewModel.GetStateButtonInfo(text => (isForSale ? buttonLabel : stateLabel).Text = text);
        }).AddToDisposeBag(disposeBag);
    }
}
