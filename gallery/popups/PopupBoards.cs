using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Gallery.Popups;

/// <summary>Every popup, open.</summary>
internal static class PopupBoards
{
    private static readonly IAudioManager Silence = Nobody.As<IAudioManager>();

    [Gallery("Popups/YouNeedCoins")]
    private static SceneObject YouNeedCoins() =>
        Open(new YouNeedCoinsPopupViewModel(null!, null!, new Bank(), Silence), YouNeedCoinsPopupView.Build, popup => popup.OpenTransactionPopup(
            new TransactionToFailState(TransactionFailReason.NotEnoughResource), Purchase(new InGamePrice("", Currency.coins, 123456789)), () => { }));

    [Gallery("Popups/NotEnoughStars")]
    private static SceneObject NotEnoughStars()
    {
        var focusingCenter = new FocusingCenter();
        new SectionViewModel(0, focusingCenter, Silence).RegisterAsFocusable(FocusableMenuSection.Store);
        return Open(new NotEnoughStarsPopupViewModel(null!, null!, focusingCenter, Silence), NotEnoughStarsPopupView.Build);
    }

    [Gallery("Popups/NotEnoughStars", "no store")]
    private static SceneObject NoStore() => Open(new NotEnoughStarsPopupViewModel(null!, null!, new(), Silence), NotEnoughStarsPopupView.Build);

    [Gallery("Popups/InAppPurchaseFailed")]
    private static SceneObject InAppPurchaseFailed() => Open(new InAppPurchaseFailedPopupViewModel(Silence), InAppPurchaseFailedPopupView.Build);

    [Gallery("Popups/PurchaseInProgress")]
    private static SceneObject PurchaseInProgress() => Open(new PurchaseInProgressPopupViewModel(Silence), PurchaseInProgressPopupView.Build);

    [Gallery("Popups/AdUnavailable", "back")]
    private static SceneObject AdUnavailable() =>
        Open(new AdUnavailablePopupViewModel(Silence), AdUnavailablePopupView.Build, popup =>
        {
            popup.SetButtonTextToBack();
            popup.OpenPopup();
        });

    [Gallery("Popups/AdUnavailable", "coins")]
    private static SceneObject AdUnavailableWithCoins() =>
        Open(new AdUnavailablePopupViewModel(Silence), AdUnavailablePopupView.Build, popup =>
        {
            popup.SetButtonTextToCoinsCollected(123456789);
            popup.OpenPopup();
        });

    [Gallery("Popups/Offline", "purchase")]
    private static SceneObject Offline() => Open(new OfflinePopupViewModel(Silence), OfflinePopupView.Build, popup => popup.OpenTransactionPopup(
        new TransactionFailedState(TransactionFailReason.NoInternetConnection), Purchase(new InGamePrice("", Currency.real, 1)), () => { }));

    [Gallery("Popups/Offline", "account")]
    private static SceneObject OfflineAccount() => Open(new OfflinePopupViewModel(Silence), OfflinePopupView.Build, popup =>
        popup.OpenPopup(Localization.ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO, null));

    [Gallery("Popups/CoffeeTime")]
    private static SceneObject CoffeeTime() =>
        Open(new CoffeeTimePopupViewModel(null!, Silence), CoffeeTimePopupView.Build, popup => popup.OpenPopup(15, () => { }));

    [Gallery("Popups/CheferyMaxed")]
    private static SceneObject CheferyMaxed() =>
        Open(new CheferyMaxedPopupViewModel(new CheferyManager(new Core.Common.ResourcesLoader()), Silence), CheferyMaxedPopupView.Build);

    [Gallery("Popups/OfflineIncome")]
    private static SceneObject OfflineIncome() => Offered(1_250_000, canDouble: true);

    [Gallery("Popups/OfflineIncome", "long")]
    private static SceneObject OfflineIncomeLong() => Offered(999.99e45, canDouble: true);

    [Gallery("Popups/OfflineIncome", "single")]
    private static SceneObject OfflineIncomeSingle() => Offered(12.5, canDouble: false);

    [Gallery("Popups/RestaurantView")]
    private static SceneObject RestaurantView() => Open(new RestaurantViewPopupViewModel(null!, Silence), () => RestaurantViewPopupView.Build());

    private static SceneObject Offered(double amount, bool canDouble) => Open(
        new OfflineInvestmentCollectPopupViewModel(amount, canDouble, new TransactionHandler(new TransactionProcessorFactory(new Bank()), new TransactionPopupManager(null!)), Silence), OfflineInvestmentCollectPopupView.Build);

    private static TransactionItemData Purchase(IPrice price) => new(price, "", "", TransactionSource.Menu);

    private static SceneObject Open<T>(T viewModel, Func<SceneObject> build, Action<T>? open = null) where T : BasePopupViewModel
    {
        var made = build();
        made.Require<BasePopupView<T>>().SetViewModel(viewModel);
        if (open is null)
            viewModel.OpenPopup();
        else
            open(viewModel);
        return made;
    }
}
