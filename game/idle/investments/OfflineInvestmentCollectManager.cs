using System.Collections;
using System.Reactive.Linq;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Offers the player what the investments earned offline, and pays it.</summary>
public sealed class OfflineInvestmentCollectManager : Component
{
    private const double Multiplier = 2;
    private readonly DisposeBag collectPopupDisposeBag = new();
    private readonly DisposeBag disposeBag = new();
    private IInvestmentsManager investmentsManager = null!;
    private IPopupsManager popupsManager = null!;
    private IBank bank = null!;
    private ITransactionHandler transactionHandler = null!;
    private IEffectsManager effectsManager = null!;
    private IAudioManager audioManager = null!;

    // From the player's choice until the coins are in the bank nothing else is offered.
    private bool isClaiming;

    /// <summary>The popup that is open, or was last.</summary>
    public OfflineInvestmentCollectPopupViewModel? CollectPopupViewModel { get; private set; }

    /// <summary>Set by the scene.</summary>
    public BasePopupView<OfflineInvestmentCollectPopupViewModel>? PopupView { get; set; }

    private bool IsBehindLoadingScreen => Stage.Scenes.Find(Scenes.LoadingScene) is not null;

    public void ConstructWithInjection(
        IInvestmentsManager investmentsManager,
        IPopupsManager popupsManager,
        IBank bank,
        ITransactionHandler transactionHandler,
        IEffectsManager effectsManager,
        IAudioManager audioManager)
    {
        this.investmentsManager = investmentsManager;
        this.popupsManager = popupsManager;
        this.bank = bank;
        this.transactionHandler = transactionHandler;
        this.effectsManager = effectsManager;
        this.audioManager = audioManager;
        investmentsManager.InvestmentsDataSource.OfflineIncomeStream.Subscribe(OnOfflineIncome).AddToDisposeBag(disposeBag);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
        collectPopupDisposeBag.ClearDisposables();
        CollectPopupViewModel?.Dispose();
    }

    private void OnOfflineIncome(double offlineIncome)
    {
        if (isClaiming)
            return;
        ClosePopup();
        CollectPopupViewModel?.Dispose();
        investmentsManager.InvestmentsDataSource.MarkOfflineIncomeAsOffered();
        var canDouble = transactionHandler.DoesSupportCurrency(Currency.advertisment);
        var popup = CollectPopupViewModel = new(offlineIncome, canDouble, transactionHandler, audioManager);
        popup.ChoiceStream.Take(1).Subscribe(choice => ChoiceMade(offlineIncome, choice)).AddToDisposeBag(collectPopupDisposeBag);
        popupsManager.RegisterPopup(popup);
        PopupView?.SetViewModel(popup);
        if (IsBehindLoadingScreen)
            StartRoutine(OpenWhenSeen(popup));
        else
            popup.OpenPopup();
    }

    /// <summary>A greeting that pops up unseen is half a greeting.</summary>
    private IEnumerator OpenWhenSeen(OfflineInvestmentCollectPopupViewModel popup)
    {
        while (IsBehindLoadingScreen)
            yield return null;
        if (CollectPopupViewModel == popup)
            popup.OpenPopup();
    }

    private void ClosePopup()
    {
        collectPopupDisposeBag.ClearDisposables();
        if (CollectPopupViewModel is not { } popup)
            return;
        popup.HidePopup();
        popupsManager.DeregisterPopup(popup);
    }

    private void ChoiceMade(double offlineIncome, OfflineInvestmentCollectChoice choice)
    {
        isClaiming = true;
        switch (choice)
        {
            case OfflineInvestmentCollectChoice.Single:
                CollectIncome(offlineIncome);
                break;
            case OfflineInvestmentCollectChoice.Double:
                CollectIncome(Multiplier * offlineIncome);
                break;
            case OfflineInvestmentCollectChoice.FailedDouble:
                CollectIncomeAfterFailedDoubling(offlineIncome);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(choice));
        }
    }

    private void CollectIncomeAfterFailedDoubling(double amount)
    {
        var notice = popupsManager.AdUnavailablePopupViewModel;
        notice.SetButtonTextToCoinsCollected(amount);
        notice.OpenPopup();
        // The notice belongs to other features as well: only this closing counts.
        notice.PopupActiveStream.Where(isActive => !isActive).Take(1).Subscribe(_ => CollectIncome(amount)).AddToDisposeBag(disposeBag);
    }

    private void CollectIncome(double amount)
    {
        bank.AddReportedCoins(amount, AnalyticsTags.InvestmentOffline);
        effectsManager.ShowCollectedCoins();
        isClaiming = false;
        ClosePopup();
        investmentsManager.InvestmentsDataSource.ResetOfflineInvestmentIncomeData();
    }
}
