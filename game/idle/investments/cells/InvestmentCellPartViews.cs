using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>What both halves of an investment's card have: an income, and a button for more of it.</summary>
public abstract class InvestmentCellPartView : SubscribingComponent
{
    public Label IncomeLabel { get; set; } = null!;

    /// <summary>Behind the income: state 1 where something is earned, 0 otherwise.</summary>
    public MultiStateImage IncomeBackground { get; set; } = null!;

    /// <summary>The number of units or levels.</summary>
    public Label CountLabel { get; set; } = null!;

    public PurchaseButtonView PurchaseButton { get; set; } = null!;

    public SpriteFountainView Fountain { get; set; } = null!;

    protected static string NoneYet => $"{InlineIcons.Coin} {ScriptLocalization.MENU_CELLS.ONLINE_LOCKED}";

    protected void Bind(IObservable<Unit> dataChange, IObservable<Unit> purchase, Action buy, Action showData)
    {
        disposeBag.ClearDisposables();
        dataChange.Subscribe(_ => showData()).AddToDisposeBag(disposeBag);
        PurchaseButton.Purchase.Subscribe(_ => buy()).AddToDisposeBag(disposeBag);
        var fountain = new SpriteFountainViewModel();
        Fountain.SetViewModel(fountain);
        purchase.Subscribe(_ =>
        {
            fountain.Burst();
            PurchaseButtonView.Pop(IncomeLabel, CountLabel);
        }).AddToDisposeBag(disposeBag);
    }
}

public sealed class OnlineInvestmentCellPartView : InvestmentCellPartView
{
    public void SetViewModel(OnlineInvestmentCellPartViewModel viewModel) =>
        Bind(viewModel.DataChangeStream, viewModel.PurchaseStream, viewModel.Buy, () =>
        {
            (IncomeLabel.Text, CountLabel.Text) = (viewModel.IsOwned ? viewModel.IncomeText : NoneYet, "x" + viewModel.CountText);
            PurchaseButton.SetTexts(viewModel.CostText, viewModel.NextLevelText);
        });

    public void SetPossession(bool isOwned)
    {
        IncomeBackground.SetState(isOwned ? 1 : 0);
        IncomeLabel.Color = isOwned ? Theme.Online : Theme.PaleInk;
        CountLabel.Owner.Parent!.SetActive(isOwned);
    }
}

public sealed class OfflineInvestmentCellPartView : InvestmentCellPartView
{
    /// <summary>Stands in the place of all others while there's no unit that could earn.</summary>
    public SceneObject LockedPart { get; set; } = null!;

    public SceneObject OpenPart { get; set; } = null!;

    /// <summary>Stands in the place of the count, in gold, when there are no more levels.</summary>
    public Label MaxLabel { get; set; } = null!;

    /// <summary>Says that the levels stay when the country starts over.</summary>
    public SceneObject KeptMark { get; set; } = null!;

    /// <summary>Stands in the place of the button when there are no more levels, and nothing that would keep them.</summary>
    public SceneObject MaxedPart { get; set; } = null!;

    public void SetViewModel(OfflineInvestmentCellPartViewModel viewModel) =>
        Bind(viewModel.DataChangeStream, viewModel.PurchaseStream, viewModel.Buy, () =>
        {
            var isMaxed = viewModel.MaxedState != OfflineMaxedHandlerViewState.NoMaxed;
            (IncomeLabel.Text, (isMaxed ? MaxLabel : CountLabel).Text) = (viewModel.HasLevels ? viewModel.IncomeText : NoneYet, viewModel.LevelText);
            IncomeLabel.Color = viewModel.HasLevels ? Theme.Offline : Theme.PaleInk;
            CountLabel.Owner.Parent!.SetActive(!isMaxed);
            MaxLabel.Owner.Parent!.SetActive(isMaxed);
            PurchaseButton.SetTexts(viewModel.CostText, viewModel.NextLevelText);
            IncomeBackground.SetState(viewModel.HasLevels ? 1 : 0);
            PurchaseButton.Owner.SetActive(
                viewModel.ButtonState == InvestmentPurchaseWithStarsButtonState.HasOfflineInvestmentsButNoMaxed
                || viewModel.MaxedState == OfflineMaxedHandlerViewState.MaxedNoConstant);
            MaxedPart.SetActive(viewModel.MaxedState == OfflineMaxedHandlerViewState.MaxedHasConstant);
            KeptMark.SetActive(viewModel.AreLevelsKept);
        });

    public void SetLock(OfflineLockHandlerViewState state)
    {
        var isOpen = state is OfflineLockHandlerViewState.HasOnlineNoOffline or OfflineLockHandlerViewState.HasOnlineHasOffline;
        OpenPart.SetActive(isOpen);
        LockedPart.SetActive(!isOpen);
    }
}
