using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Deals;

/// <summary>Sells the kitchen ninja to a player who has picked it without owning it.</summary>
public sealed class BuyKitchenNinjaPopupViewModel : TwoOptionsPopupViewModel
{
    private readonly PurchasableManager purchasableManager;
    private readonly ITransactionHandler transactionHandler;
    private Action? onPurchaseAction;

    public BuyKitchenNinjaPopupViewModel(PurchasableManager purchasableManager, ITransactionHandler transactionHandler, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.purchasableManager, this.transactionHandler) = (purchasableManager, transactionHandler);
        transactionHandler.ResolvedTransactionsStream.Where(output => output.Succeed && output.TransactionId == Ninja?.Price.Id)
            .Subscribe(_ => FinishPurchase()).AddToDisposeBag(disposeBag);
    }

    /// <summary>What is for sale; nothing if the rules have left it out.</summary>
    public PurchasableModel? Ninja => purchasableManager.PurchasableModels.FirstOrDefault(model => model.PurchasableType == PurchasableType.kitchen_ninja);

    /// <param name="onPurchase">Called once, when the ninja is bought.</param>
    public void OpenPopup(Action onPurchase)
    {
        if (Ninja is null)
        {
            ErrorReporting.ReportException("Store Error", "The kitchen ninja is offered, but not sold.", "");
            return;
        }
        onPurchaseAction = onPurchase;
        OpenPopup();
    }

    // Stays open for whoever gives up in the shop.
    protected override void OnAccept()
    {
        if (Ninja is { } ninja)
            transactionHandler.MakeTransaction(new TransactionItemData(ninja.Price, ninja.Name, ninja.IconPath, TransactionSource.Wc));
    }

    protected override void OnDecline()
    {
        onPurchaseAction = null;
        base.OnDecline();
    }

    private void FinishPurchase()
    {
        HidePopup();
        var action = onPurchaseAction;
        onPurchaseAction = null;
        action?.Invoke();
    }
}
