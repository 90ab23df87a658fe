using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>Where a purchase was started; it decides which popups explain a failure. Saved: the values stay.</summary>
public enum TransactionSource
{
    Menu = 0,

    /// <summary>Cookies of Fortune.</summary>
    Cof = 1,

    /// <summary>The minigame with the pots.</summary>
    Wc = 2,
}

/// <summary>A request to spend. Its id is the price's: it names the thing bought.</summary>
public interface ITransactionItemData
{
    string Id { get; }

    IPrice Price { get; }

    string ItemName { get; }

    string ItemSpritePath { get; }

    Picture? ItemSprite { get; }

    TransactionSource TransactionSource { get; }
}

public sealed class TransactionItemData(IPrice price, string itemName, string itemSpritePath, TransactionSource transactionSource)
    : ITransactionItemData
{
    public string Id => Price.Id;

    public IPrice Price { get; } = price;

    public string ItemName { get; } = itemName;

    public string ItemSpritePath { get; } = itemSpritePath;

    public Picture? ItemSprite => new ResourcesLoader().LoadSprite(ItemSpritePath);

    public TransactionSource TransactionSource { get; } = transactionSource;
}
