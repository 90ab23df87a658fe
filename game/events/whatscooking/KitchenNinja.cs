using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>Whether the player owns the one who can double any reward of the pots. He may be delivered at any time.</summary>
public sealed class KitchenNinja(PurchasableManager purchasableManager, ITransactionHandler transactionHandler) : IPermanentGoods, IDisposable
{
    private readonly Subject<Unit> arrivalSubject = new();
    private readonly DisposeBag disposeBag = new();

    /// <summary>He has just been delivered.</summary>
    public IObservable<Unit> ArrivalStream => arrivalSubject.AsObservable();

    public bool IsPurchased { get; private set; }

    private PurchasableModel? Model => purchasableManager.PurchasableModels.FirstOrDefault(model => model.PurchasableType == PurchasableType.kitchen_ninja);

    public void Initialize(bool isPurchased)
    {
        IsPurchased = isPurchased;
        if (Model is { } ninja)
            TransactionOutputListener.TransactionSucceed(transactionHandler, ninja.Price.Id).Subscribe(_ => Arrive()).AddToDisposeBag(disposeBag);
    }

    public bool Owns(string productId) => IsPurchased && productId == Model?.Price.Id;

    public void Dispose() => disposeBag.ClearDisposables();

    private void Arrive()
    {
        IsPurchased = true;
        arrivalSubject.OnNext(Unit.Default);
    }
}
