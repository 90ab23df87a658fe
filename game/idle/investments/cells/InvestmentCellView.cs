/*
 * Binds one investment's card to its view model. SetViewModel fills in the name and icon, passes
 * the two halves their own view models, then subscribes to the streams for progress,
 * affordability, possession and lock. Some of these send a value during Subscribe, so the handlers
 * run before SetViewModel returns and need everything above them in place.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>The card of an investment. Selected, it also tells what one more brings.</summary>
public sealed class InvestmentCellView : SectionElementView
{
    private const float IconSwell = 1.2f;
    /// <summary>
    /// Keeps the last possession, because ShowPromise also runs on deactivation, when no stream
    /// delivers it.
    /// </summary>
    private bool isOwned;

    public Image IconImage { get; set; } = null!;

    /// <summary>State 1 with a unit, 0 without.</summary>
    public MultiStateImage IconFrame { get; set; } = null!;

    public Label TitleLabel { get; set; } = null!;

    /// <summary>The way to the price of the next unit; it's gone when the coins suffice.</summary>
    public Slider ProgressBar { get; set; } = null!;

    public OnlineInvestmentCellPartView OnlineInvestmentCellPart { get; set; } = null!;

    public OfflineInvestmentCellPartView OfflineInvestmentCellPart { get; set; } = null!;

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        // Comes first because ShowPromise reads ViewModel, and the possession stream below calls
        // it while still subscribing.
        base.SetViewModel(viewModel);
        var investment = (InvestmentCellViewModel)viewModel;
        (TitleLabel.Text, IconImage.Picture) = (investment.InvestmentName, investment.InvestmentIcon);
        // Keeps picture 0, the locked plate, and sets picture 1 to the investment's colour. It has
        // to precede the possession stream, which may at once ask for state 1.
        IconFrame.SpritesForImage = [IconFrame.SpritesForImage[0], InvestmentCellLook.PlateOf(viewModel.ElementId)];
        OnlineInvestmentCellPart.SetViewModel(investment.OnlinePart);
        OfflineInvestmentCellPart.SetViewModel(investment.OfflinePart);

        investment.ProgressStream.Subscribe(SetProgress).AddToDisposeBag(disposeBag);
        investment.CanPurchaseOnlineInvestmentStream.Subscribe(OnlineInvestmentCellPart.PurchaseButton.SetAffordable).AddToDisposeBag(disposeBag);
        investment.CanPurchaseOfflineLevelStream.Subscribe(OfflineInvestmentCellPart.PurchaseButton.SetAffordable).AddToDisposeBag(disposeBag);
        // This stream has no starting value, so the icon swells on a purchase and not when the
        // card is first shown.
        investment.OnlinePart.PurchaseStream.Subscribe(_ => Scaler.Settle(IconImage.Owner, IconSwell)).AddToDisposeBag(disposeBag);
        investment.InvestmentPossessionStream.Subscribe(SetPossession).AddToDisposeBag(disposeBag);
        investment.OfflineLockStateStream.Subscribe(OfflineInvestmentCellPart.SetLock).AddToDisposeBag(disposeBag);
    }

    protected override void Deactivate()
    {
        // ShowPromise follows the base call so that it has the last word: an unowned investment
        // keeps its text visible, an owned one loses it once inactive.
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
        // Stored before ShowPromise, which reads the field and not the parameter.
        this.isOwned = isOwned;
        ShowPromise();
        IconImage.IsGreyed = !isOwned;
        IconFrame.SetState(isOwned ? 1 : 0);
        OnlineInvestmentCellPart.SetPossession(isOwned);
    }
}
