/*
 * Shows the popups that sell stars, the kitchen ninja and the stars doubler, against a cast whose
 * shop, goods and prices are fixed here. Each board calls PopupBoards.Open with a new Shopkeeper,
 * and two of them first hand the popup a transaction of 50 stars. Shopkeeper binds one Shop for
 * prices, the daily limit and the doubler, along with the store's data, whose product ids lead
 * back to the prices in Shop.
 */
using System.Reactive.Subjects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Fortune.Roach;
using Sizzlecrest.Services.Shop;
using static Sizzlecrest.Gallery.Popups.PopupBoards;

namespace Sizzlecrest.Gallery.Popups;

/// <summary>Popups that sell something, with a shop whose prices are known at once.</summary>
internal static class OfferBoards
{
    [Gallery("Popups/BestDeal")]
    private static SceneObject BestDeal() => Open<BestDealPopupViewModel>(BestDealPopupView.Build, popup =>
        popup.PrepareFor(new TransactionItemData(new InGamePrice("", Currency.stars, 50), "", "", TransactionSource.Wc)), Shopkeeper());

    [Gallery("Popups/BuyKitchenNinja")]
    private static SceneObject BuyKitchenNinja() => Open<BuyKitchenNinjaPopupViewModel>(BuyKitchenNinjaPopupView.Build, cast: Shopkeeper());

    [Gallery("Popups/BuyStarsDoubler")]
    private static SceneObject BuyStarsDoubler() => Open<BuyStarsDoublerPopupViewModel>(BuyStarsDoublerPopupView.Build, cast: Shopkeeper());

    [Gallery("Popups/CockroachOffer")]
    private static SceneObject CockroachOffer() => Open<CockroachOfferPopupViewModel>(CockroachOfferPopupView.Build, popup =>
        popup.PrepareFor(new TransactionItemData(new InGamePrice("", Currency.stars, 50), "", "", TransactionSource.Cof)), Shopkeeper());

    /// <summary>
    /// Makes a new cast on each call, so the boards share neither shop nor data. The cast begins
    /// with 32.7 stars, fewer than the 50 that the two transactions ask for.
    /// </summary>
    private static Cast Shopkeeper() => new(bind =>
    {
        var shop = new Shop();
        bind.Instance<IPriceFetcher>(shop);
        bind.Instance<IStarsLimit>(shop);
        bind.Instance<IStarsDoubler>(shop);
        bind.New<BuyStarsDoublerPopupViewModel>();
        // The deal names its packs by id, so 2 and 4 have to be among the products.
        bind.Instance(new StoreData
        {
            products = [Pack(2, "STORE/PACK_2", "stars_pack_2", 60), Pack(3, "STORE/PACK_3", "stars_pack_3", 140), Pack(4, "STORE/PACK_4", "stars_pack_4", 300)],
            deal = new() { baseProductId = 2, dealProductId = 4 },
        });
        bind.Instance(new PurchasableCollectionData
        {
            PurchasablesData =
            [
                new()
                {
                    NameTag = "PURCHASABLES/NAMES/KITCHEN_NINJA",
                    DescriptionTag = "PURCHASABLES/DESCRIPTIONS/KITCHEN_NINJA",
                    IconPath = "Popups/KitchenNinjaPopup/icon_buykitchenninja",
                    Type = nameof(PurchasableType.kitchen_ninja),
                    PriceData = Price("kitchen_ninja"),
                },
            ],
        });
    }, stars: 32.7);

    /// <summary>
    /// The icon's name doubles as the id of the price: pack 2 gets stars_pack_2, for which Shop
    /// answers $1.99. Renaming an icon therefore means changing the switch in FetchPriceData too,
    /// or the pack falls to the default price. Pack 4 alone carries a bonus.
    /// </summary>
    private static StoreProductModelData Pack(int id, string name, string icon, double stars) => new()
    {
        Id = id,
        NameTag = name,
        IconName = icon,
        PriceData = Price(icon),
        Reward = new() { amount = stars, bonuses = id == 4 ? [new() { bonusIconPath = "Menu/Upgrades/CKG/Pets/hamster" }] : [] },
    };

    /// <summary>
    /// Describes a price in real money, with the same product id listed once for Android and once
    /// for iOS.
    /// </summary>
    private static PriceData Price(string id) => new()
    {
        Id = id,
        Currency = nameof(Currency.real),
        InAppCollectionData = new() { InAppProductsData = [.. new[] { "Android", "iOS" }.Select(platform => new InAppProductData { Id = id, ProductType = nameof(ProductType.Consumable), Platform = platform })] },
    };

    private sealed class Shop : IPriceFetcher, IStarsLimit, IStarsDoubler
    {
        public int DailyStarsLimit => 10;

        public bool DailyStarsLimitExceeded => false;

        /// <summary>
        /// Nothing is pushed into this subject, so subscribers wait without a value.
        /// </summary>
        public IObservable<bool> StarsFromClochesAvailabilityChangeStream { get; } = new Subject<bool>();

        public double DoubleStarMultiplier => 2;

        public bool DoubleStarPurchased => false;

        public IObservable<bool> DoubleStarActivationStream { get; } = new Subject<bool>();

        public void FetchPrice(string id, Action<string> onCompletion) => FetchPriceData(id, price => onCompletion(price.PriceString));

        /// <summary>
        /// Calls back before it returns, so the price is there at once. Ids without a row of their
        /// own, here stars_pack_4 and kitchen_ninja, cost 6.99.
        /// </summary>
        public void FetchPriceData(string id, Action<StorePriceData> onCompletion) =>
            onCompletion(id switch
            {
                "stars_pack_2" => new("$1.99", 1.99m),
                "stars_pack_3" => new("$3.99", 3.99m),
                _ => new("$6.99", 6.99m),
            });
    }
}
