using System.Reactive.Disposables;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Offers the player what the investments earned offline, and pays it.</summary>
public sealed class OfflineInvestmentCollectManager : SubscribingComponent
{
    private const double Multiplier = 2;

    private readonly SerialDisposable opening = new();
    private OfflineInvestmentCollectPopupViewModel popup = null!;
    private DoubledRewardPopupViewModel doubledReward = null!;
    private AdUnavailablePopupViewModel advertNotice = null!;
    private IInvestmentsManager investmentsManager = null!;
    private IBank bank = null!;
    private IEffectsManager effectsManager = null!;
    private Occupancy restaurant = null!;
    private double offered;

    // From the player's answer until the coins are in the bank nothing else is offered, however long an advert takes.
    private bool isClaiming;

    public void ConstructWithInjection(
        OfflineInvestmentCollectPopupViewModel popup,
        DoubledRewardPopupViewModel doubledReward,
        AdUnavailablePopupViewModel advertNotice,
        IInvestmentsManager investmentsManager,
        IBank bank,
        IEffectsManager effectsManager,
        IProgressResetTrigger progressResetTrigger,
        Occupancy restaurant)
    {
        this.popup = popup;
        this.doubledReward = doubledReward;
        this.advertNotice = advertNotice;
        this.investmentsManager = investmentsManager;
        this.bank = bank;
        this.effectsManager = effectsManager;
        this.restaurant = restaurant;
        // It belongs to the old restaurant.
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => opening.Disposable = null).AddToDisposeBag(disposeBag);
        opening.AddToDisposeBag(disposeBag);
        investmentsManager.InvestmentsDataSource.OfflineIncomeStream.Subscribe(OnOfflineIncome).AddToDisposeBag(disposeBag);
        popup.ChoiceStream.Subscribe(ChoiceMade).AddToDisposeBag(disposeBag);
    }

    private void OnOfflineIncome(double offlineIncome)
    {
        if (isClaiming)
            return;
        popup.HidePopup();
        offered = offlineIncome;
        popup.SetAmount(offlineIncome);
        investmentsManager.InvestmentsDataSource.MarkOfflineIncomeAsOffered();
        // A greeting that pops up unseen is half a greeting.
        opening.Disposable = restaurant.WhenFree(Occupant.AboveCards | Occupant.Prize).Subscribe(_ => popup.OpenPopup());
    }

    private void ChoiceMade(OfflineInvestmentCollectChoice choice)
    {
        isClaiming = true;
        investmentsManager.InvestmentsDataSource.ClaimOfflineIncome();
        switch (choice)
        {
            case OfflineInvestmentCollectChoice.Advert:
                break;
            case OfflineInvestmentCollectChoice.Single:
                CollectIncome(offered);
                break;
            case OfflineInvestmentCollectChoice.Double:
                ShowDoubledIncome(Multiplier * offered);
                break;
            case OfflineInvestmentCollectChoice.FailedDouble:
                CollectIncomeAfterFailedDoubling(offered);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(choice));
        }
    }

    private void ShowDoubledIncome(double amount) => doubledReward.OpenPopup(
        Stage.Assets.Picture("ModifiersIcons/offline_investment_bag"),
        InlineButtonRewardDescription.GetDescriptionForOfflineIncome(amount),
        showingAfterVideo: true,
        () => CollectIncome(amount));

    private void CollectIncomeAfterFailedDoubling(double amount)
    {
        advertNotice.SetButtonTextToCoinsCollected(amount);
        advertNotice.OpenPopup();
        // The notice belongs to other features as well: only this closing counts.
        advertNotice.PopupActiveStream.Where(isActive => !isActive).Take(1).Subscribe(_ => CollectIncome(amount)).AddToDisposeBag(disposeBag);
    }

    private void CollectIncome(double amount)
    {
        effectsManager.ShowCollectedCoins(amount, popup.SackPlace?.Invoke());
        bank.AddReportedCoins(amount, AnalyticsTags.InvestmentOffline);
        isClaiming = false;
        popup.HidePopup();
        investmentsManager.InvestmentsDataSource.ResetOfflineInvestmentIncomeData();
    }
}
