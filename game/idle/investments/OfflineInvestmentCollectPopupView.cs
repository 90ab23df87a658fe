using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Investments;

public sealed class OfflineInvestmentCollectPopupView : TwoOptionsPopupView<OfflineInvestmentCollectPopupViewModel>
{
    /// <summary>At this size a whole one would tear number and unit apart.</summary>
    private const string Blank = "<size=60%> </size>";

    private Label amountLabel = null!;
    private SceneObject sack = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_OFFLINE_INCOME.TITLE),
            Scene("welcome_back").As(out var sack),
            Label(ScriptLocalization.POPUP_OFFLINE_INCOME.DESCRIPTION, Theme.Story),
            Row(OneLine(out var amount, Theme.Prize).Named("Amount")).Padded(new(36, 0, 36, 0)),
            Buttons(
                Button(out var collect, Look.Buy, ScriptLocalization.GENERAL.COLLECT).Named("CollectButton"),
                Button(out var twice, Look.Double, ScriptLocalization.GENERAL.DOUBLE).Named("DoubleButton").Taped(132)))
        .With<OfflineInvestmentCollectPopupView>(view => (view.amountLabel, view.sack, view.DeclineButton, view.AcceptButton) = (amount, sack, collect, twice));

    public override void SetViewModel(OfflineInvestmentCollectPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        viewModel.SackPlace = () => HudTarget.PlaceBehind(sack, Stage);
    }

    protected override void ShowContents()
    {
        amountLabel.Text = $"{InlineIcons.Coin}{Blank}{ViewModel.AmountString.Replace(" ", Blank)}";
        AcceptButton.Owner.SetActive(ViewModel.CanDouble);
    }
}
