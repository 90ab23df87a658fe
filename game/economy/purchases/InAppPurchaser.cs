using Sizzlecrest.Core.Backend;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Purchases;

public sealed class InAppPurchaser(IShop shop, IPlatformSourcing platformSourcing, IReachability reachability)
    : IInAppPurchaser, IShopListener, IDisposable
{
    private readonly Subject<ShopPurchase> productRestoredSubject = new();
    private readonly Dictionary<string, BehaviorSubject<StorePriceData>> priceDataStreams = [];
    private readonly Dictionary<string, ProductType> availableProducts = [];
    private IDisposable? reconnectionSubscription;
    private RunningPurchase? runningPurchase;

    public InAppPurchaserInitializationStatus InAppPurchaserInitializationStatus { get; private set; }

    public IObservable<ShopPurchase> ProductRestoredStream => productRestoredSubject.AsObservable();

    public bool IsRestoringPurchases { get; private set; }

    public void InitializeStore() => reachability.IsInternetReachable(Connect, () =>
    {
        OnInitializeFailed("PurchasingUnavailable");
        reconnectionSubscription ??= reachability.StatusStream.Where(isReachable => isReachable).Take(1).Subscribe(_ => Connect());
    });

    public void RegisterProduct(string productId, ProductType productType)
    {
        if (availableProducts.TryAdd(productId, productType))
            priceDataStreams.Add(productId, new(StorePriceData.Empty));
    }

    public IObservable<StorePriceData> GetPriceDataForProduct(string productId) => priceDataStreams.TryGetValue(productId, out var prices)
        ? prices.AsObservable()
        : throw new ArgumentException($"Item {productId} not found in store.");

    public void BuyProductID(string productId, Action<ShopPurchase> onSuccess, Action onFailure)
    {
        if (runningPurchase is not null)
            throw new InvalidOperationException("Purchasing in progress. You cannot process more than one purchase at this same time.");
        runningPurchase = new(productId, onSuccess, onFailure);
        reachability.IsInternetReachable(InAppPurchaserInitializationStatus == InAppPurchaserInitializationStatus.Initialized ? Purchase : ConnectFirst, Fail);
    }

    public void Confirm(ShopPurchase purchase) => shop.Confirm(purchase);

    public bool IsProductAvailableToPurchase(string productId) =>
        InAppPurchaserInitializationStatus == InAppPurchaserInitializationStatus.Initialized && shop.GetProductWithId(productId) is { AvailableToPurchase: true };

    public IObservable<bool> RestorePurchases() => platformSourcing.Platform == Platform.iOS
        ? Observable.Create<bool>(observer =>
        {
            IsRestoringPurchases = true;
            shop.RestoreTransactions(succeeded =>
            {
                IsRestoringPurchases = false;
                observer.OnNext(succeeded);
                observer.OnCompleted();
            });
            return () => { };
        })
        : Observable.Throw<bool>(new InvalidOperationException("You can't force restore on other platforms than iOS."));

    public void OnInitialized()
    {
        InAppPurchaserInitializationStatus = InAppPurchaserInitializationStatus.Initialized;
        foreach (var (id, prices) in priceDataStreams.ToList())
            prices.OnNext(PriceOf(id));
        if (runningPurchase is { IsWaitingForShop: true })
            Purchase();
    }

    public void OnInitializeFailed(string reason)
    {
        InAppPurchaserInitializationStatus = InAppPurchaserInitializationStatus.FailedToInitialize;
        foreach (var prices in priceDataStreams.Values.ToList())
            prices.OnNext(StorePriceData.Unknown);
        Log.Info($"OnInitializeFailed InitializationFailureReason: {reason}");
        if (runningPurchase is { IsWaitingForShop: true })
            Fail();
    }

    public void ProcessPurchase(ShopPurchase purchase)
    {
        var id = purchase.Product.Id;
        if (runningPurchase is { IsWaitingForShop: false } own && own.ProductId == id)
        {
            // First over, then told: the next purchase may begin within the call.
            runningPurchase = null;
            own.OnSuccess(purchase);
        }
        else if (availableProducts.TryGetValue(id, out var type) && type == ProductType.Consumable)
        {
            Log.Info($"{id} was delivered outside a purchase: it brings nothing.");
            Confirm(purchase);
        }
        else
        {
            // Between two countries nobody is there to take it, and a restaurant that is being replaced can't keep it.
            productRestoredSubject.OnNext(purchase);
        }
    }

    public void OnPurchaseFailed(string productId, string reason)
    {
        if (runningPurchase?.ProductId == productId)
            Fail();
    }

    public void Dispose() => reconnectionSubscription?.Dispose();

    private void Connect()
    {
        reconnectionSubscription?.Dispose();
        reconnectionSubscription = null;
        shop.Initialize(availableProducts, this);
    }

    /// <summary>The shop's next answer decides, whatever it is.</summary>
    private void ConnectFirst()
    {
        Log.Info("Store did not initialize successfully. Operation is not available.");
        runningPurchase!.IsWaitingForShop = true;
        Connect();
    }

    private void Purchase()
    {
        var id = runningPurchase!.ProductId;
        runningPurchase.IsWaitingForShop = false;
        if (IsProductAvailableToPurchase(id))
        {
            shop.InitiatePurchase(id);
            return;
        }
        Log.Info("Purchase failed! Product, either is not found or is not available for purchase");
        Fail();
    }

    private void Fail()
    {
        var failed = runningPurchase;
        runningPurchase = null;
        failed?.OnFailure();
    }

    private StorePriceData PriceOf(string productId)
    {
        if (shop.GetProductWithId(productId) is { } product)
            return new(product.LocalizedPriceString, product.LocalizedPrice);
        Log.Info($"Item {productId} not found in store.");
        return StorePriceData.Unknown;
    }

    private sealed class RunningPurchase(string productId, Action<ShopPurchase> onSuccess, Action onFailure)
    {
        public string ProductId { get; } = productId;

        public Action<ShopPurchase> OnSuccess { get; } = onSuccess;

        public Action OnFailure { get; } = onFailure;

        public bool IsWaitingForShop { get; set; }
    }
}
