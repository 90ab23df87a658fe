using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Purchases;

/// <summary>Where the player is, for those who sell.</summary>
public interface ICurrentCountry
{
    Country CurrentCountry { get; }
}

/// <summary>Gives things that are bought once, for real money.</summary>
public interface IPermanentGoods
{
    /// <summary>Whether the player has it already.</summary>
    bool Owns(string productId);
}

/// <summary>Hands over what was paid for in an earlier run, as if it had just been bought. What belongs to another country waits for the player.</summary>
public sealed class InAppProductRestorer : IDisposable
{
    private readonly DisposeBag disposeBag = new();
    private readonly ITransactionHandler transactionHandler;
    private readonly ICurrentCountry currentCountry;
    private readonly IInAppPurchaser inAppPurchaser;
    private readonly IGameSaving gameSaving;
    private readonly ITransactionStaging transactionStaging;
    private readonly IEnumerable<IPermanentGoods> goods;
    private readonly PurchasableManager purchasables;
    private List<string> productsToRestore = [];

    public InAppProductRestorer(
        IInAppPurchaser inAppPurchaser,
        ITransactionHandler transactionHandler,
        IScenesManagementCenter scenesManagementCenter,
        ICurrentCountry currentCountry,
        IGameSaving gameSaving,
        ITransactionStaging transactionStaging,
        IEnumerable<IPermanentGoods> goods,
        PurchasableManager purchasables)
    {
        this.inAppPurchaser = inAppPurchaser;
        this.gameSaving = gameSaving;
        this.transactionStaging = transactionStaging;
        this.goods = goods;
        this.purchasables = purchasables;
        this.transactionHandler = transactionHandler;
        this.currentCountry = currentCountry;
        scenesManagementCenter.LoadingStateStream.Where(state => state == SceneLoadingState.Finished)
            .Subscribe(_ => RestorePendingPurchases()).AddToDisposeBag(disposeBag);
        // The next scene has a restorer of its own.
        scenesManagementCenter.LoadingStateStream.Where(state => state == SceneLoadingState.Initialized)
            .Subscribe(_ => Dispose()).AddToDisposeBag(disposeBag);
    }

    public void RestoreProduct(string productId)
    {
        if (!productsToRestore.Contains(productId))
            productsToRestore.Add(productId);
        if (BelongsToAnotherCountry(productId))
            return;
        var restore = ItemOf(productId);
        TransactionOutputListener.TransactionSucceed(transactionHandler, productId).Take(1)
            .Subscribe(_ => productsToRestore.Remove(productId)).AddToDisposeBag(disposeBag);
        // The purchase may still be telling that it failed. Until the player has read it, its id keeps this one out of the queue.
        TransactionOutputListener.TransactionFinalized(transactionHandler, productId).Take(1).Where(output => !output.Succeed)
            .Subscribe(_ => transactionHandler.MakeTransaction(restore)).AddToDisposeBag(disposeBag);
        transactionHandler.MakeTransaction(restore);
    }

    public IInAppPurchaserRestorerSaveLoadDataV1 SaveInAppPurchaseRestorerData() => new([.. productsToRestore]);

    public void LoadInAppPurchaserRestorerData(IInAppPurchaserRestorerSaveLoadDataV1? data)
    {
        productsToRestore = [.. data?.ProductsToRestore ?? []];
        inAppPurchaser.ProductRestoredStream.Subscribe(Take).AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Take(ShopPurchase purchase)
    {
        var productId = purchase.Product.Id;
        var isPaidNow = !IsKnown(productId);
        RestoreProduct(productId);
        gameSaving.Save(onKept: () =>
        {
            inAppPurchaser.Confirm(purchase);
            if (isPaidNow)
                AnalyticsEventReportingSystem.ReportAnalyticsEvent(new BusinessAnalyticsEvent(ItemOf(productId), purchase));
        });
    }

    /// <summary>Shops may deliver twice, or give back what was bought long ago. The makers have heard of that.</summary>
    private bool IsKnown(string productId) => inAppPurchaser.IsRestoringPurchases || productsToRestore.Contains(productId)
        || transactionStaging.IsPaid(productId) || goods.Any(seller => seller.Owns(productId));

    /// <summary>What isn't in the menu is sold beside the pots.</summary>
    private TransactionItemData ItemOf(string productId) => new(
        new SimplifiedPrice(productId, Currency.restore), "", "",
        purchasables.PurchasableModels.Any(model => model.Price.Id == productId) ? TransactionSource.Wc : TransactionSource.Menu);

    /// <summary>The ids of what is sold for one country name it.</summary>
    private bool BelongsToAnotherCountry(string productId) => Playable.Countries.Any(country =>
        country != currentCountry.CurrentCountry && productId.Contains(country.ToString(), StringComparison.Ordinal));

    private void RestorePendingPurchases()
    {
        foreach (var productId in Enumerable.Reverse(productsToRestore).ToList())
            RestoreProduct(productId);
    }
}
