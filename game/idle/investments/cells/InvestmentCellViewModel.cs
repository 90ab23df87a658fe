using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Idle.Investments.Cells;

/// <summary>What is owned of an investment; the offline part is locked while there is a level but no unit.</summary>
public enum OfflineLockHandlerViewState
{
    NoOnlineNoOffline = 0,
    HasOnlineNoOffline = 1,
    NoOnlineHasOffline = 2,
    HasOnlineHasOffline = 3,
}

/// <summary>One investment in the menu: its units, which coins buy, and its offline levels, which stars buy.</summary>
public sealed class InvestmentCellViewModel : SectionElementViewModel
{
    private readonly BehaviorSubject<int> onlineInvestmentsCountChangeSubject;
    private readonly IInvestmentsDataSource model;
    private readonly IBank bank;

    public InvestmentCellViewModel(int investmentId, IInvestmentsDataSource model, IBank bank, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(investmentId, focusingCenter, audioManager)
    {
        this.model = model;
        this.bank = bank;
        onlineInvestmentsCountChangeSubject = new(model.GetOnlineInvestmentsCount(investmentId));
        model.OnlinePurchaseStream.Merge(model.OnlineRemovalStream).Where(id => id == investmentId)
            .Subscribe(_ => onlineInvestmentsCountChangeSubject.OnNext(model.GetOnlineInvestmentsCount(investmentId))).AddToDisposeBag(disposeBag);
        OnlinePart = new(investmentId, model);
        OfflinePart = new(investmentId, model);
        PlayWith(OnlinePart.PurchaseStream, PurchaseSounds.Coins);
        PlayWith(OfflinePart.PurchaseStream, PurchaseSounds.Stars);
        RegisterAsFocusable(FocusableMenuSection.Investments, investmentId);
    }

    public string InvestmentName => model.GetInvestmentName(ElementId);

    public Picture? InvestmentIcon => model.GetInvestmentIcon(ElementId);

    public OnlineInvestmentCellPartViewModel OnlinePart { get; }

    public OfflineInvestmentCellPartViewModel OfflinePart { get; }

    /// <summary>Starts with the current count.</summary>
    public IObservable<int> OnlineInvestmentsCountStream => onlineInvestmentsCountChangeSubject.AsObservable();

    /// <summary>Whether there is a unit; starts at once, then changes only.</summary>
    public IObservable<bool> InvestmentPossessionStream => OnlineInvestmentsCountStream.Select(count => count > 0).DistinctUntilChanged();

    /// <summary>Whether the coins suffice for the next unit; starts at once, then changes only.</summary>
    public IObservable<bool> CanPurchaseOnlineInvestmentStream => Balance.Select(_ => bank.CanSpendCoins(NextPrice)).DistinctUntilChanged();

    /// <summary>Whether the stars suffice for the next offline level; starts at once, then changes only.</summary>
    public IObservable<bool> CanPurchaseOfflineLevelStream => bank.StarsAmountStream.Select(_ => Unit.Default).Merge(OfflinePart.DataChangeStream)
        .Select(_ => model.OfflineInvestmentMaxed(ElementId) || bank.CanSpendStars(model.GetOfflineInvestmentPrice(ElementId))).DistinctUntilChanged();

    /// <summary>How near the next unit is, up to 1; never quite empty.</summary>
    public IObservable<float> ProgressStream => Balance.Select(_ => PurchaseProgress.Towards(NextPrice, bank));

    public IObservable<OfflineLockHandlerViewState> OfflineLockStateStream => OnlineInvestmentsCountStream.Select(count =>
        (OfflineLockHandlerViewState)((count > 0 ? 1 : 0) + (model.GetOfflineInvestmentsCountLevelDependent(ElementId) > 0 ? 2 : 0)));

    private InGamePrice NextPrice => model.GetOnlineInvestmentPrice(ElementId);

    private IObservable<Unit> Balance => bank.CoinsAmountStream.Select(_ => Unit.Default).Merge(OnlineInvestmentsCountStream.Select(_ => Unit.Default));

    public override void OnCellFocusFromOutside() => AskForFocus();

    private void PlayWith(IObservable<Unit> purchases, string sound) =>
        new OnActionSfxCreator(audioManager, sound).SetActivationStream(purchases).AddToDisposeBag(disposeBag);
}
