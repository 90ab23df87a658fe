using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Sleep;

public sealed class SleepModePopupView : InfoPopupView<SleepModePopupViewModel>
{
    public static SceneObject Build() => Popup(
            Ribbon(Translations.Get("POPUP/SLEEP_MODE/TITLE")),
            Scene("sleeping_moon"),
            Label(Translations.Get("POPUP/SLEEP_MODE/DESCRIPTION"), Theme.Story),
            Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.GENERAL.TAP.ToUpperInvariant())))
        .With<SleepModePopupView>(view => view.ConfirmButton = confirm);

    public override void SetViewModel(SleepModePopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        viewModel.WakeUpButtonTapStream.Subscribe(_ => viewModel.HidePopup()).AddToDisposeBag(disposeBag);
    }
}
