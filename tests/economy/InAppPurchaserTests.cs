/*
 * Runs an InAppPurchaser through short scripts and compares what came of them with one line of
 * log. The test class plays the shop and the network itself: Do turns each word of a script into a
 * call to the purchaser or a change of the network, and the purchaser's calls back into the class,
 * its prices and its purchase callbacks write to the log. Since all share that log, the order of
 * events is checked along with the events.
 */
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Tests.Economy;

/// <summary>Between a network that comes and goes and a shop that answers when it likes.</summary>
public sealed class InAppPurchaserTests : IShop, IReachability
{
    /// <summary>
    /// Tells its current value on subscription, and IsInternetReachable reads the same value, so
    /// both ways of asking agree.
    /// </summary>
    private readonly BehaviorSubject<bool> network = new(true);
    private readonly List<string> log = [];
    private readonly InAppPurchaser purchaser;
    private readonly IDisposable restorer;

    public InAppPurchaserTests()
    {
        purchaser = new(this, new PlatformSourcing(), this);
        // Pack is registered under two kinds. The scripts expect a late pack to be confirmed and
        // not restored, so it has to go on counting as consumable.
        purchaser.RegisterProduct("pack", ProductType.Consumable);
        purchaser.RegisterProduct("pack", ProductType.NonConsumable);
        purchaser.RegisterProduct("hat", ProductType.NonConsumable);
        // Subscribed before any step, which is why each expected log starts with the empty price
        // '' that holds until the shop is ready.
        purchaser.GetPriceDataForProduct("pack").Subscribe(price => log.Add($"'{price.PriceString}'"));
        restorer = purchaser.ProductRestoredStream.Subscribe(purchase => log.Add("restored " + purchase.Product.Id));
    }

    /// <summary>
    /// In "buy hat pack pack hat" the purchase waits for a pack, so the hat is restored without
    /// ending it. The first pack ends it as bought, the second finds nobody waiting and is just
    /// confirmed, and the last hat is restored again.
    /// </summary>
    [Theory]
    [InlineData("connect ready", "'', connecting, '$1'")]
    [InlineData("connect closed connect ready", "'', connecting, 'N/A', connecting, '$1'")]
    // After an outage one new connection is enough.
    [InlineData("offline connect connect online offline online ready", "'', 'N/A', 'N/A', connecting, '$1'")]
    [InlineData("connect ready buy pack", "'', connecting, '$1', asked, bought pack")]
    [InlineData("connect ready buy refuse buy pack", "'', connecting, '$1', asked, failed, asked, bought pack")]
    // What comes late or twice: only what belongs to the player for good is handed on.
    [InlineData("connect ready buy hat pack pack hat", "'', connecting, '$1', asked, restored hat, bought pack, confirmed pack, restored hat")]
    [InlineData("connect ready fly hat", "'', connecting, '$1'")]
    [InlineData("connect ready pack", "'', connecting, '$1', confirmed pack")]
    [InlineData("connect ready offline buy", "'', connecting, '$1', failed")]
    [InlineData("connect ready soldout buy", "'', connecting, '$1', failed")]
    // Who buys before the shop is ready waits for its next answer, whatever that is.
    [InlineData("buy ready pack", "'', connecting, '$1', asked, bought pack")]
    [InlineData("buy closed buy", "'', connecting, 'N/A', failed, connecting")]
    [InlineData("connect ready buy buy pack", "'', connecting, '$1', asked, refused: Purchasing in progress. You cannot process more than one purchase at this same time., bought pack")]
    public void A_purchase_ends_once(string steps, string expected)
    {
        foreach (var step in steps.Split(' '))
            Do(step);
        Assert.Equal(expected, string.Join(", ", log));
    }

    [Fact]
    public void Nothing_is_said_about_products_that_nobody_declared() =>
        Assert.Equal("Item sock not found in store.", Assert.Throws<ArgumentException>(() => purchaser.GetPriceDataForProduct("sock")).Message);

    /// <summary>
    /// Starts false for each script, because xUnit makes a new instance of the class for each case.
    /// </summary>
    private bool isSoldOut;

    private void Do(string step)
    {
        switch (step)
        {
            case "online" or "offline":
                network.OnNext(step == "online");
                break;
            case "connect":
                purchaser.InitializeStore();
                break;
            case "ready":
                purchaser.OnInitialized();
                break;
            case "closed":
                purchaser.OnInitializeFailed("NoProductsAvailable");
                break;
            case "soldout":
                isSoldOut = true;
                break;
            case "refuse":
                purchaser.OnPurchaseFailed("pack", "PaymentDeclined");
                break;
            case "fly":
                // With nobody listening for restored products, a hat that arrives is neither
                // handed on nor confirmed.
                restorer.Dispose();
                break;
            case "buy":
                // A second purchase during a running one throws; caught here, the refusal takes
                // its place in the log and the script goes on.
                try
                {
                    purchaser.BuyProductID("pack", purchase => log.Add("bought " + purchase.Product.Id), () => log.Add("failed"));
                }
                catch (InvalidOperationException fault)
                {
                    log.Add("refused: " + fault.Message);
                }
                break;
            default:
                // Any other word is a product id that the shop delivers, asked for or not, so a
                // misspelt step becomes a purchase.
                purchaser.ProcessPurchase(new(GetProductWithId(step)!, "1"));
                break;
        }
    }

    /// <summary>
    /// Gives no answer by itself: "ready" or "closed" does, which lets a script put other steps in
    /// between.
    /// </summary>
    void IShop.Initialize(IReadOnlyDictionary<string, ProductType> products, IShopListener listener) => log.Add("connecting");

    public ShopProduct? GetProductWithId(string productId) => new(productId, productId, "$1", 1, "USD", !isSoldOut);

    void IShop.InitiatePurchase(string productId) => log.Add("asked");

    void IShop.Confirm(ShopPurchase purchase) => log.Add("confirmed " + purchase.Product.Id);

    void IShop.RestoreTransactions(Action<bool> onAnswer) => onAnswer(true);

    public IObservable<bool> StatusStream => network;

    void IReachability.IsInternetReachable(Action reachable, Action notReachable) => (network.Value ? reachable : notReachable)();
}
