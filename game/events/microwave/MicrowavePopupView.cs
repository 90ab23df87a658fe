using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Microwave;

public sealed class MicrowavePopupView : BasePopupWithDisablingLayerView<MicrowavePopupViewModel>
{
    private const int Idle = 0, Spinning = 1;

    /// <summary>The knob is wound up and runs back with the reel, as a kitchen clock does.</summary>
    private const string Clips = """
        {
          "clips": {
            "Still": { "time": 0.1, "keys": { "Knob": { "turn": [[0, 0]] } } },
            "Animate": { "time": 2.53, "keys": { "Knob": { "turn": [[0, 0], [0.22, 290, "out"], [2.53, 0]] } } },
            "Quiet": { "time": 0.1, "keys": { ".": { "y": [[0, 0]] } } },
            "Hum": { "time": 0.14, "loop": true, "keys": { ".": { "y": [[0, 0], [0.07, -3], [0.14, 0]], "turn": [[0, 0.15], [0.07, -0.15], [0.14, 0.15]] } } },
            "Ping": { "time": 0.45, "keys": { ".": {
              "y": [[0, 0], [0.12, -26, "out"], [0.24, 0, "in"], [0.45, 0]],
              "sx": [[0, 1.03], [0.12, 0.98, "out"], [0.24, 1.03, "in"], [0.45, 1, "smooth"]],
              "sy": [[0, 0.95], [0.12, 1.04, "out"], [0.24, 0.95, "in"], [0.45, 1, "smooth"]] } } }
          },
          "layers": [
            { "start": "Still", "states": { "Still": {}, "Animate": {} } },
            { "start": "Quiet", "states": { "Quiet": {}, "Hum": {}, "Ping": {} } }
          ]
        }
        """;

    private MultiStateImage displayImage = null!;
    private Animator ovenAnimator = null!;
    private MicrowaveReel reel = null!;
    private ReactiveButtonView oddsButton = null!;
    private ReactiveButtonView closeButton = null!;
    private SceneObject spinCellsContainer = null!;
    private MicrowaveCongratulationsView congratulationsView = null!;

    public static SceneObject Build()
    {
        var assets = Stage.Current.Assets;
        var display = Picture("Microwave/oven").Named("Oven").Holding(
                MicrowaveReel.Build().At(Align.Centre, -136, 7),
                Picture("Microwave/knob").Named("Knob").At(Align.Centre, 341, 14))
            .With<MultiStateImage>(image => image.SpritesForImage = [assets.Picture("Microwave/oven"), assets.Picture("Microwave/oven_spinning")])
            .With<MultiStateImage>(out var states).At(Align.Bottom);
        display.Add<ObjectFigure>(figure => figure.Use(Clips));
        var moved = display.Add<Animator>();
        var odds = Button(out var oddsButton, Look.Quiet, ScriptLocalization.MICROWAVE_POPUP_ODDS.ODDS).Named("OddsButton").Sized(200, 108).At(Align.Right);
        var made = Popup(
            Ribbon(out _, ScriptLocalization.MICROWAVE_CELL.TITLE, "green"),
            CloseButton(out var close),
            Box(Picture("UI/shadow_soft").Sized(1010, 60).At(Align.Bottom, 0, -26), display).Named("Display").Sized(1007, 555),
            Box(odds).Named("Odds").Sized(1070, 108),
            Row().Named("Spins").Spaced(Theme.Gap).As(out var cells));
        made.Child("Window")!.Wide(1184).Spaced(22);
        made.Holding(MicrowaveCongratulationsView.Build().As(out var congratulations));
        return made.With<MicrowavePopupView>(view =>
        {
            (view.displayImage, view.ovenAnimator, view.reel) = (states, moved, display.GetInChildren<MicrowaveReel>(alsoInactive: true)!);
            (view.oddsButton, view.closeButton, view.spinCellsContainer) = (oddsButton, close, cells);
            view.congratulationsView = congratulations.Require<MicrowaveCongratulationsView>();
        });
    }

    public override void SetViewModel(MicrowavePopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        viewModel.FinishedStream.Subscribe(_ =>
        {
            congratulationsView.Collect();
            ResetMicrowave();
        }).AddToDisposeBag(disposeBag);
        viewModel.SpinStream.Subscribe(_ => Spin()).AddToDisposeBag(disposeBag);
        oddsButton.Tap.Subscribe(_ => viewModel.ShowOdds()).AddToDisposeBag(disposeBag);
        closeButton.Tap.Subscribe(_ => viewModel.HidePopup()).AddToDisposeBag(disposeBag);
        congratulationsView.ClaimButton.Tap.Subscribe(_ => viewModel.ApplyModifier()).AddToDisposeBag(disposeBag);
        foreach (var spin in viewModel.CreateSpinCellViewModels())
        {
            var cell = MicrowaveSpinCellView.Build(spin.SpinCurrency);
            cell.SetParent(spinCellsContainer);
            cell.Require<MicrowaveSpinCellView>().SetViewModel(spin);
        }
    }

    protected override void OpenPopup()
    {
        base.OpenPopup();
        congratulationsView.CloseView();
        ResetMicrowave();
        if (ViewModel.SpinInProgress)
            Spin();
        else if (ViewModel.ChosenReward is { } waiting)
            congratulationsView.OpenView(waiting);
    }

    private void Spin()
    {
        if (!Owner.IsActive)
            return;
        closeButton.SetButtonEnabled(false);
        // A paid spin comes out of a piñata, which takes its time to leave.
        BringToFront();
        displayImage.SetState(Spinning);
        ovenAnimator.Play("Animate");
        ovenAnimator.Play("Hum", 1);
        reel.Run(ViewModel.Reel, () => ovenAnimator.Play("Ping", 1), ShowReward);
    }

    private void ShowReward()
    {
        reel.Stop();
        if (ViewModel.ChosenReward is { } reward)
            congratulationsView.OpenView(reward);
    }

    private void ResetMicrowave()
    {
        closeButton.SetButtonEnabled(true);
        reel.Stop();
        displayImage.SetState(Idle);
        ovenAnimator.Play("Still");
        ovenAnimator.Play("Quiet", 1);
    }
}
