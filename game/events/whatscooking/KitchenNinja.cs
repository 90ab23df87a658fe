using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Transactions;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>Whether the player owns the one who doubles every reward of the pots. He may be delivered at any time.</summary>
public sealed class KitchenNinja(PurchasableManager purchasableManager, ITransactionHandler transactionHandler) : IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public bool IsPurchased { get; private set; }

    public void Initialize(bool isPurchased)
    {
        IsPurchased = isPurchased;
        if (purchasableManager.PurchasableModels.FirstOrDefault(model => model.PurchasableType == PurchasableType.kitchen_ninja) is { } ninja)
            TransactionOutputListener.TransactionSucceed(transactionHandler, ninja.Price.Id).Subscribe(_ => IsPurchased = true).AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();
}
