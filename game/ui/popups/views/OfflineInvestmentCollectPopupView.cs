using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups.Views;

public sealed class OfflineInvestmentCollectPopupView : TwoOptionsPopupView<OfflineInvestmentCollectPopupViewModel>
{
    private Label amountLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(Translations.Get("POPUP/OFFLINE_INCOME/TITLE")),
            Scene("welcome_back"),
            Label(Translations.Get("POPUP/OFFLINE_INCOME/DESCRIPTION"), Theme.Body),
            OneLine(out var amount, Theme.Prize).Named("Amount"),
            Buttons(
                Button(out var collect, Look.Buy, ScriptLocalization.GENERAL.COLLECT.ToUpperInvariant()).Named("CollectButton"),
                Button(out var twice, Look.Double, ScriptLocalization.GENERAL.DOUBLE.ToUpperInvariant()).Named("DoubleButton").Taped()))
        .Named("OfflineInvestmentCollectPopup")
        .With<OfflineInvestmentCollectPopupView>(view => (view.amountLabel, view.DeclineButton, view.AcceptButton) = (amount, collect, twice));

    public override void SetViewModel(OfflineInvestmentCollectPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        // At this size a whole blank would tear number and unit apart.
        amountLabel.Text = $"<sprite name=coin>{viewModel.AmountString.Replace(" ", "<size=35%> </size>")}";
        AcceptButton.Owner.SetActive(viewModel.CanDouble);
    }
}
