using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Composition;

internal static class EconomyServices
{
    public static void Install(Bindings bind)
    {
        bind.New<FlyingPayments>();
        bind.New<BankWithAnalytics>();
        bind.New<MultiplicationManager>();

        bind.Component<ModifiersManager>();
        bind.New<BoostsInWaiting>();
        bind.New<ModifiersFactory>();
        bind.New<WalletModifiers>();
        bind.Popup<CoffeeTimePopupViewModel>(CoffeeTimePopupView.Build);

        bind.New<CoinsTransactionProcessor>();
        bind.New<StarsTransactionProcessor>();
        bind.New<InAppTransactionProcessor>();
        bind.New<AdvertismentTransactionProcessor>();
        bind.New<RestoreTransactionProcessor>();
        bind.New<TransactionStaging>();
        bind.New<TransactionHandler>();
        bind.New<TransactionPopupManager>();
        bind.New<AdsManager>();
        bind.New<PriceFetcher>();
        bind.New<InAppProductRestorer>();
        bind.New<Store>();
        bind.New<PurchasableManager>();
        bind.Popup<PurchaseInProgressPopupViewModel>(PurchaseInProgressPopupView.Build);
        bind.Popup<InAppPurchaseFailedPopupViewModel>(InAppPurchaseFailedPopupView.Build);
        bind.Popup<NotEnoughStarsPopupViewModel>(NotEnoughStarsPopupView.Build);
        bind.Popup<YouNeedCoinsPopupViewModel>(YouNeedCoinsPopupView.Build);
        bind.Popup<OfflinePopupViewModel>(OfflinePopupView.Build);
        bind.Popup<PiniataPopupViewModel>(PiniataPopupView.Build);
        bind.Popup<BestDealPopupViewModel>(BestDealPopupView.Build);
        bind.Popup<BuyStarsDoublerPopupViewModel>(BuyStarsDoublerPopupView.Build);
        bind.Popup<BuyKitchenNinjaPopupViewModel>(BuyKitchenNinjaPopupView.Build);
        bind.Popup<DoubledRewardPopupViewModel>(DoubledRewardPopupView.Build);
        bind.Popup<AdUnavailablePopupViewModel>(AdUnavailablePopupView.Build);
    }
}
