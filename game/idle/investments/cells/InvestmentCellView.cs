using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>The card of an investment. Selected, it also tells what one more brings.</summary>
public sealed class InvestmentCellView : SectionElementView
{
    private const float IconSwell = 1.2f;
    private bool isOwned;

    public Image IconImage { get; set; } = null!;

    /// <summary>State 1 with a unit, 0 without.</summary>
    public MultiStateImage IconFrame { get; set; } = null!;

    public Label TitleLabel { get; set; } = null!;

    /// <summary>The way to the price of the next unit; it's gone when the coins suffice.</summary>
    public Slider ProgressBar { get; set; } = null!;

    public OnlineInvestmentCellPartView OnlineInvestmentCellPart { get; set; } = null!;

    public OfflineInvestmentCellPartView OfflineInvestmentCellPart { get; set; } = null!;

    /// <summary>What a locked cell shows in the place of its two halves.</summary>
    public SceneObject LockedPart { get; set; } = null!;

    public SceneObject OpenPart { get; set; } = null!;

    public Label UnlockLabel { get; set; } = null!;

    /// <summary>The whole card: state 1 when it is open, 0 when it is locked.</summary>
    public MultiStateImage CellBackground { get; set; } = null!;

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        var investment = (InvestmentCellViewModel)viewModel;
        (TitleLabel.Text, IconImage.Picture) = (investment.InvestmentName, investment.InvestmentIcon);
        IconFrame.SpritesForImage = [IconFrame.SpritesForImage[0], InvestmentCellLook.PlateOf(viewModel.ElementId)];
        OnlineInvestmentCellPart.SetViewModel(investment.OnlinePart);
        OfflineInvestmentCellPart.SetViewModel(investment.OfflinePart);

        investment.ProgressStream.Subscribe(SetProgress).AddToDisposeBag(disposeBag);
        investment.CanPurchaseOnlineInvestmentStream.Subscribe(OnlineInvestmentCellPart.PurchaseButton.SetAffordable).AddToDisposeBag(disposeBag);
        investment.CanPurchaseOfflineLevelStream.Subscribe(OfflineInvestmentCellPart.PurchaseButton.SetAffordable).AddToDisposeBag(disposeBag);
        investment.OnlinePart.PurchaseStream.Subscribe(_ => Scaler.Settle(IconImage.Owner, IconSwell)).AddToDisposeBag(disposeBag);
        investment.InvestmentPossessionStream.Subscribe(SetPossession).AddToDisposeBag(disposeBag);
        investment.OfflineLockStateStream.Subscribe(OfflineInvestmentCellPart.SetLock).AddToDisposeBag(disposeBag);
        investment.LockStream.Subscribe(isLocked => SetLocked(isLocked, investment.OnlinePart.PriceText)).AddToDisposeBag(disposeBag);
    }

    protected override void Deactivate()
    {
        base.Deactivate();
        ShowPromise();
    }

    /// <summary>What the very first unit brings is told without asking: nobody buys a mystery.</summary>
    private void ShowPromise() => OnlineInvestmentCellPart.PurchaseButton.NextLevelLabel.Owner.SetActive(ViewModel.IsActive || !isOwned);

    private void SetProgress(float progress)
    {
        ProgressBar.Value = progress;
        ProgressBar.Owner.SetActive(progress < 1);
    }

    private void SetPossession(bool isOwned)
    {
        this.isOwned = isOwned;
        ShowPromise();
        IconImage.IsGreyed = !isOwned;
        IconFrame.SetState(isOwned ? 1 : 0);
        OnlineInvestmentCellPart.SetPossession(isOwned);
    }

    private void SetLocked(bool isLocked, string price)
    {
        CellBackground.SetState(isLocked ? 0 : 1);
        TitleLabel.Color = isLocked ? Theme.PaleInk : Theme.Ink;
        TitleLabel.Owner.Require<UiRect>().AnchoredPosition = InvestmentCellLook.TitlePlace(isLocked);
        UnlockLabel.Text = Translations.Get("MENU/CELLS/UNLOCKS_AT").Replace("#1", $"{InlineIcons.Coin} <color={Theme.Ink}>{price}</color>");
        LockedPart.SetActive(isLocked);
        OpenPart.SetActive(!isLocked);
    }
}
