using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>Sells packs of stars for real money.</summary>
public interface IStore
{
    /// <summary>Whether the bonus of a first purchase was given: now, then its change.</summary>
    IObservable<bool> BonusObtainedStream { get; }

    /// <summary>In the order of the rules.</summary>
    IReadOnlyList<StoreProductModel> StoreProductsModels { get; }

    Deal Deal { get; }
}

public sealed class Store(
    StoreData data,
    IBank bank,
    IInAppPurchaser inAppPurchaser,
    IPriceFetcher priceFetcher,
    IPlatformSourcing platformSourcing,
    ITransactionHandler transactionHandler,
    IScriptLocalization scriptLocalization,
    IResourcesLoader resourcesLoader) : IStore, IDisposable
{
    private const string Icons = "Menu/Upgrades/Store/Icons/";
    private readonly BehaviorSubject<bool> bonusObtainedSubject = new(false);
    private readonly DisposeBag disposeBag = new();

    public IObservable<bool> BonusObtainedStream => bonusObtainedSubject.DistinctUntilChanged();

    public IReadOnlyList<StoreProductModel> StoreProductsModels { get; private set; } = [];

    public Deal Deal => data.deal;

    public void LoadStoreData(StoreSaveLoadDataV1? record) => bonusObtainedSubject.OnNext(record is { BonusObtained: true });

    public StoreSaveLoadDataV1 SaveStoreData() => new(bonusObtainedSubject.Value);

    public void Initialize()
    {
        StoreProductsModels = data.products.MakeEach("Pack of stars left out", Build, pack => pack.NameTag, pack => pack.Price.Id);
        foreach (var pack in StoreProductsModels)
        {
            TransactionOutputListener.TransactionSucceed(transactionHandler, pack.Price.Id).Subscribe(_ => Deliver(pack)).AddToDisposeBag(disposeBag);
            inAppPurchaser.RegisterProduct(pack.Price.Id, pack.Price.Product.ProductType);
        }
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Deliver(StoreProductModel pack)
    {
        bank.AddReportedStars(pack.StarsAmount, $"store_{pack.Id}");
        if (pack.HasAdditionalBonus)
            bonusObtainedSubject.OnNext(true);
    }

    private StoreProductModel Build(StoreProductModelData pack)
    {
        var icon = $"{Icons}Regular/{pack.IconName}";
        return new(
            pack.Id,
            scriptLocalization.Get(pack.NameTag),
            pack.Reward.amount,
            (InAppPrice)pack.PriceData.GetPrice(priceFetcher, platformSourcing),
            icon,
            resourcesLoader.LoadSprite(icon),
            resourcesLoader.LoadSprite($"{Icons}WithGlow/{pack.IconName}"),
            pack.Reward.bonuses.FirstOrDefault()?.bonusIconPath ?? "");
    }
}
