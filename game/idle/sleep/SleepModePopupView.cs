using System.Collections;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Sleep;

/// <summary>The chef sleeps behind the counter. Now and then his hand slips; woken, he needs a moment before he is back at work.</summary>
public sealed class SleepModePopupView : InfoPopupView<SleepModePopupViewModel>
{
    private static readonly (double Min, double Max) IdleOneShotAnimationTime = (5, 11);

    private SleepingChef chef = null!;
    private ReactiveButtonView bed = null!;
    private Routine? idle;
    private Routine? wakingUp;

    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_SLEEP_MODE.TITLE, "violet"),
            SleepingChef.Build().With<SleepingChef>(out var chef).With<Button>().With<ReactiveButtonView>(out var bed),
            Label(ScriptLocalization.POPUP_SLEEP_MODE.DESCRIPTION, Theme.Story),
            Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.PLATTER.TAP)))
        .With<SleepModePopupView>(view => (view.ConfirmButton, view.chef, view.bed) = (confirm, chef, bed));

    public override void SetViewModel(SleepModePopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        bed.SetViewModel(viewModel.CreateViewModelForConfirmButton());
        viewModel.WakeUpButtonTapStream.Where(_ => wakingUp is null).Subscribe(_ => wakingUp = StartRoutine(WakeUp())).AddToDisposeBag(disposeBag);
    }

    protected override void OpenPopup()
    {
        base.OpenPopup();
        wakingUp = null;
        chef.FallAsleep();
        idle = StartRoutine(Idle());
    }

    // Game time stands still as long as he sleeps; the frames go on.
    private IEnumerator Idle()
    {
        while (true)
        {
            yield return Wait.Seconds(double.Lerp(IdleOneShotAnimationTime.Min, IdleOneShotAnimationTime.Max, Stage.Random.NextDouble()));
            yield return chef.Stir();
        }
    }

    private IEnumerator WakeUp()
    {
        idle?.Stop();
        yield return chef.WakeUp();
        ViewModel.HidePopup();
    }
}
