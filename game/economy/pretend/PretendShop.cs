/*
 * Plays the part of a platform shop: it reads its offers from a data file, asks the player through
 * PretendShopPanel and reports to the listener. ConstructWithInjection has to fill the products
 * and Initialize has to set the listener before anything is bought. Each accepted purchase is
 * noted as owed in the ledger, delivered through ProcessPurchase and settled only by Confirm.
 * Whatever is still owed is taken up again after the next Initialize.
 */
using System.Collections;
using System.Globalization;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Economy.Pretend;

/// <summary>
/// Stands in for the platform's shop and charges nothing. Otherwise it behaves like one: it takes its time, can refuse, and
/// still knows after the end of the game what it hasn't delivered.
/// </summary>
public sealed class PretendShop : Component, IShop
{
    private const string Currency = "USD";
    private const double SecondsToAnswer = .4;
    private const double SecondsToPay = .9;
    private const double SecondsToBeLate = 8;

    private readonly ShopLedger ledger = new();
    private readonly Dictionary<string, ShopProduct> products = [];
    private IReadOnlyDictionary<string, ProductType> sold = new Dictionary<string, ProductType>();
    private IShopListener? listener;

    public PretendShopPanel Panel { get; private set; } = null!;

    public static SceneObject Build()
    {
        var panel = PretendShopPanel.Build();
        return Shapes.Box(panel).Named("PretendShop").With<Canvas>().InFrontOfTheGame()
            .With<PretendShop>(shop => shop.Panel = panel.Require<PretendShopPanel>());
    }

    public void ConstructWithInjection(IResourcesLoader resourcesLoader, IJsonConverter jsonConverter)
    {
        var list = resourcesLoader.Read("DataFiles/Shared/pretend_shop", text => jsonConverter.ObjectFromJson<Dictionary<string, Offer>>(text));
        // The invariant culture keeps the point on every machine: a price of 4.5 becomes "$4.50".
        foreach (var (id, offer) in list)
            products[id] = new(id, offer.Title, "$" + offer.Price.ToString("0.00", CultureInfo.InvariantCulture), offer.Price, Currency);
    }

    public void Initialize(IReadOnlyDictionary<string, ProductType> products, IShopListener listener)
    {
        (sold, this.listener) = (products, listener);
        StartRoutine(Connect());
    }

    public ShopProduct? GetProductWithId(string productId) => products.GetValueOrDefault(productId);

    /// <summary>
    /// An unknown id throws here, whereas GetProductWithId answers null.
    /// </summary>
    public void InitiatePurchase(string productId) => StartRoutine(Sell(products[productId]));

    /// <summary>
    /// A consumable leaves the ledger altogether, while anything else moves to Owned, from where
    /// RestoreTransactions can deliver it again.
    /// </summary>
    public void Confirm(ShopPurchase purchase) =>
        ledger.Settle(purchase.Product.Id, isKept: sold.GetValueOrDefault(purchase.Product.Id) != ProductType.Consumable);

    /// <summary>
    /// Each product comes with a new transaction id. Confirming it again doesn't list it twice,
    /// since Settle checks Owned first.
    /// </summary>
    public void RestoreTransactions(Action<bool> onAnswer)
    {
        foreach (var id in ledger.Owned.ToList())
            Deliver(id);
        onAnswer(true);
    }

    private IEnumerator Connect()
    {
        yield return Wait.RealSeconds(SecondsToAnswer);
        listener!.OnInitialized();
        StartRoutine(DeliverWhatIsLate());
    }

    private IEnumerator Sell(ShopProduct product)
    {
        yield return Wait.RealSeconds(SecondsToAnswer);
        yield return WaitForPanel();
        // Filled in by the panel's callback; the loop below looks once a frame until a button has
        // been pressed.
        ShopAnswer? answer = null;
        Panel.Offer(product, given => answer = given);
        while (answer is null)
            yield return null;
        if (answer == ShopAnswer.Cancel)
        {
            Panel.Hide();
            listener!.OnPurchaseFailed(product.Id, "UserCancelled");
            yield break;
        }
        Panel.ShowBusy();
        yield return Wait.RealSeconds(SecondsToPay);
        Panel.Hide();
        // A refusal is tested first, so it leaves no note. If the note can't be written, the
        // purchase fails too, since an undelivered product would be forgotten at the end of the
        // game.
        if (answer == ShopAnswer.Refuse || !ledger.TryToOwe(product.Id))
        {
            listener!.OnPurchaseFailed(product.Id, "PaymentDeclined");
            yield break;
        }
        if (answer == ShopAnswer.DeliverLate)
        {
            // Reported as failed for now, but the note in the ledger stays, and DeliverWhatIsLate
            // finds it after the wait, or in the next run if the game ends before.
            listener!.OnPurchaseFailed(product.Id, "Pending");
            yield return Wait.RealSeconds(SecondsToBeLate);
            yield return DeliverWhatIsLate();
            yield break;
        }
        Deliver(product.Id);
        // The same product under a second transaction id, to test how the listener copes with a
        // repeated delivery.
        if (answer == ShopAnswer.DeliverTwice)
            Deliver(product.Id);
    }

    private void Deliver(string id) => listener!.ProcessPurchase(new(products[id], Guid.NewGuid().ToString("N")));

    /// <summary>What can be bought again and again brings the game nothing when it comes late, so that is called off.</summary>
    private IEnumerator DeliverWhatIsLate()
    {
        // Goes through a copy, because deliveries may be confirmed and shorten Owed on the way.
        // Ids that the data file no longer offers stay owed and untouched.
        foreach (var id in ledger.Owed.Where(products.ContainsKey).ToList())
        {
            yield return WaitForPanel();
            // A confirmation may have settled it while the panel was in the way.
            if (!ledger.Owed.Contains(id))
                continue;
            if (sold.GetValueOrDefault(id) != ProductType.Consumable)
            {
                // It stays owed until Confirm, so an unconfirmed delivery is tried again in the
                // next run.
                Deliver(id);
                continue;
            }
            ledger.Settle(id, isKept: false);
            Panel.TellOfCancelling(products[id]);
        }
    }

    /// <summary>The player may be about to buy the next thing.</summary>
    private IEnumerator WaitForPanel()
    {
        while (Panel.Owner.ActiveSelf)
            yield return null;
    }

    private sealed record Offer(string Title, decimal Price);
}
