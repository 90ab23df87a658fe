using System.Reactive.Linq;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Adverts;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Pretend;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Economy;

/// <summary>What is paid for outside the game arrives once, whatever the shop, the network and the power do.</summary>
public sealed class ShopTests : IDisposable
{
    private const string Pack = "stars_pack_300";
    private const string Paid = "$6.99 from ";
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Theory]
    // What, from where, and how it ends: the popups, what is saved while the last one is open, the stars, and what analytics hear.
    [InlineData(Pack, TransactionSource.Menu, "Buy", "PurchaseInProgress, Piniata", "paid", 300, Paid + "Menu, store_4")]
    [InlineData(Pack, TransactionSource.Wc, "Buy", "PurchaseInProgress, Piniata", "paid", 300, Paid + "Wc, store_4")]
    [InlineData(Pack, TransactionSource.Menu, "DeliverTwice", "PurchaseInProgress, Piniata", "paid", 300, Paid + "Menu, store_4")]
    [InlineData(Pack, TransactionSource.Menu, "DeliverLate", "PurchaseInProgress, InAppPurchaseFailed", "PurchaseFail", 0, "")]
    [InlineData(Pack, TransactionSource.Menu, "Refuse", "PurchaseInProgress, InAppPurchaseFailed", "PurchaseFail", 0, "")]
    [InlineData(Pack, TransactionSource.Wc, "Cancel", "PurchaseInProgress, InAppPurchaseFailed", "PurchaseFail", 0, "")]
    [InlineData(Pack, TransactionSource.Menu, "Escape", "PurchaseInProgress, InAppPurchaseFailed", "PurchaseFail", 0, "")]
    [InlineData(Pack, TransactionSource.Menu, "offline", "PurchaseInProgress, Offline", "", 0, "")]
    [InlineData("advert", TransactionSource.Menu, "watch", "PurchaseInProgress", "", 0, "")]
    [InlineData("advert", TransactionSource.Wc, "SkipButton", "PurchaseInProgress", "", 0, "")]
    [InlineData("advert", TransactionSource.Menu, "offline", "PurchaseInProgress", "", 0, "")]
    [InlineData("coins", TransactionSource.Menu, "dear", "YouNeedCoins", "", 0, "")]
    [InlineData("coins", TransactionSource.Wc, "dear", "", "", 0, "")]
    [InlineData("stars", TransactionSource.Menu, "dear", "NotEnoughStars", "", 0, "")]
    [InlineData("stars", TransactionSource.Wc, "dear", "BestDeal", "", 0, "")]
    public void Every_way_to_pay_ends_as_it_should(
        string what, TransactionSource source, string end, string popups, string saved, double stars, string told)
    {
        using var game = Start();
        var seen = Watch(game);
        var outcomes = new List<bool>();
        game.Get<ITransactionHandler>().ResolvedTransactionsStream.Subscribe(output => outcomes.Add(output.Succeed));
        if (end == "offline")
        {
            game.Backend.Answer = _ => throw new RequestException("The cable is out.");
            game.Run(11);
        }
        Order(game, what, source);
        if (end == "watch")
            game.Run(8);
        else if (end == "Escape")
        {
            game.RunUntil(() => game.Stage.Find("PretendShopPanel") is not null);
            game.Run(.5);
            game.Stage.Keyboard.Press(Key.Escape);
        }
        else if (end is not ("offline" or "dear"))
            TapWhenThere(game, end);
        game.Run(3);

        Assert.Equal(popups, string.Join(", ", seen));
        Assert.Equal(saved, SavedState(game));
        if (game.Get<IPopupsManager>().IsPopupsStackPopulated)
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(12);
        Assert.Equal([end is "Buy" or "DeliverTwice" or "watch"], outcomes);
        Assert.Equal((stars, "", false), (game.Get<IBank>().Stars, SavedState(game), game.Get<ITransactionHandler>().ProcessingInProgress));
        Assert.Equal(told, string.Join(", ", Sales(game).Concat(game.Reports.Resources.Select(change => change.ItemId))));
        Assert.Equal(end == "DeliverLate", game.Stage.Find("PretendShopPanel") is not null);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void The_restaurant_waits_behind_the_shop_until_the_chef_naps()
    {
        using var game = Start();
        Order(game, Pack, TransactionSource.Menu);
        game.Run(170, .1);
        Assert.True(game.Get<PurchaseInProgressPopupViewModel>().IsActive);
        game.Run(20, .1);
        Assert.True(game.Get<ISleepModeSystem>().SleepModeActive);
        game.Tap("Buy");
        game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
        Assert.False(game.Get<ISleepModeSystem>().SleepModeActive);
        Assert.False(game.Get<Occupancy>().Has(Occupant.Shop));
    }

    [Fact]
    public void Stars_are_there_once_wherever_the_power_fails_during_a_purchase()
    {
        var (stars, change, wasCut) = (0d, 0, true);
        for (; wasCut; change += 3)
        {
            Assert.True(change < 200, "Buying never comes to its end.");
            using (var game = Start())
            {
                Order(game, Pack, TransactionSource.Menu);
                game.RunUntil(() => game.Stage.Find("Buy") is not null);
                game.Run(.5);
                wasCut = PowerCut.At(change, () =>
                {
                    game.Tap("Buy");
                    game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
                    game.Run(3);
                    game.Get<PiniataPopupViewModel>().HidePopup();
                    game.Run(3);
                });
            }
            using var next = Start();
            next.Get<PiniataPopupViewModel>().HidePopup();
            next.Get<IGameSaving>().Save();
            var now = next.Get<IBank>().Stars;
            Assert.True(now == stars + 300 || wasCut && now == stars, $"{now} stars after {stars} + 300, cut off at change {change}");
            stars = now;
        }
        Assert.True(change > 10);
    }

    [Fact]
    public void Who_fails_when_stars_arrive_costs_no_pack()
    {
        using (var game = Start())
        {
            game.Stage.FaultHandler = new FaultReporting().Report;
            game.Get<IBank>().StarsAmountStream.Subscribe(stars =>
            {
                if (stars == 300)
                    throw new InvalidOperationException("no label");
            });
            for (var pack = 1; pack <= 3; pack++)
            {
                Order(game, Pack, TransactionSource.Menu);
                TapWhenThere(game, "Buy");
                game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
                game.Get<PiniataPopupViewModel>().HidePopup();
                game.Run(1);
                Assert.Equal(300 * pack, game.Get<IBank>().Stars);
            }
            Assert.Single(game.Reports.Errors);
            game.Get<IGameSaving>().Save();
        }
        using var next = Start();
        Assert.Equal(900, next.Get<IBank>().Stars);
    }

    [Theory]
    [InlineData("DeliverLate", false)]
    [InlineData("DeliverLate", true)]
    [InlineData("DeliverTwice", false)]
    [InlineData("DeliverTwice", true)]
    public void A_blender_arrives_once_however_often_the_shop_delivers_it(string end, bool endsMeanwhile)
    {
        var game = Start();
        var told = game.Reports.Events;
        Order(game, "blender", TransactionSource.Menu);
        TapWhenThere(game, end);
        game.Run(2);
        if (endsMeanwhile)
        {
            game.Dispose();
            game = Start();
        }
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(10);
        game.Get<IGameSaving>().Save();
        game.Dispose();

        using var next = Start();
        Assert.Single(told.Union(game.Reports.Events).Concat(next.Reports.Events).OfType<BusinessAnalyticsEvent>());
        Assert.Equal(1, next.Get<IKitchenUpsManager>().LevelableBlender!.NextBlenderLevel);
        Assert.Empty(next.Get<InAppProductRestorer>().SaveInAppPurchaseRestorerData().ProductsToRestore);
        Assert.Null(next.Stage.Find("PretendShopPanel"));
    }

    /// <summary>What nobody could save is called off if it can be bought again, and else delivered once more.</summary>
    [Theory]
    [InlineData(Pack, false, 0, "")]
    [InlineData(Pack, true, 300, Paid + "Wc")]
    [InlineData("ninja", false, 0, Paid + "Wc")]
    [InlineData("ninja", true, 0, Paid + "Wc")]
    public void A_sale_counts_once_it_is_saved(string what, bool isSavedLater, double stars, string expected)
    {
        var told = new List<string>();
        using (var game = Start())
        {
            var saves = SavePaths.Saves;
            game.Get<IGameSaving>().Save();
            Directory.Move(saves, saves + " away");
            File.WriteAllText(saves, "in the way");
            Order(game, what, TransactionSource.Wc);
            TapWhenThere(game, "Buy");
            game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
            Assert.Equal([what == "ninja" ? "kitchen_ninja" : what], new ShopLedger().Owed);
            Assert.Empty(Sales(game));
            File.Delete(saves);
            Directory.Move(saves + " away", saves);
            if (isSavedLater)
            {
                // The disk is a real one, and the game's seconds are shorter than its own.
                game.RunUntil(() => new ShopLedger().Owed.Count == 0, atMost: 600);
            }
            told.AddRange(Sales(game));
        }
        using var next = Start();
        next.Run(2);
        Assert.Equal(what == Pack && !isSavedLater, next.Stage.Find("PretendShopPanel") is not null);
        next.Get<IPopupsManager>().CloseAllActivePopups(null);
        Assert.Equal((stars, what == "ninja"), (next.Get<IBank>().Stars, next.Get<KitchenNinja>().IsPurchased));
        Assert.Equal(expected, string.Join(", ", told.Concat(Sales(next))));
        Assert.Empty(new ShopLedger().Owed);
    }

    [Fact]
    public void A_late_blender_is_there_once_wherever_the_power_fails()
    {
        var (change, wasCut) = (0, true);
        for (; wasCut; change += 4)
        {
            using var another = new FakeDevice();
            using (var game = Start(another))
            {
                Order(game, "blender", TransactionSource.Menu);
                TapWhenThere(game, "DeliverLate");
                game.Run(8.8);
                wasCut = PowerCut.At(change, () => game.Run(1));
            }
            using var next = Start(another);
            next.Run(1);
            next.Get<IPopupsManager>().CloseAllActivePopups(null);
            Assert.Equal(1, next.Get<IKitchenUpsManager>().LevelableBlender!.NextBlenderLevel);
        }
        Assert.True(change > 4);
    }

    [Fact]
    public void What_is_delivered_during_a_flight_waits_at_the_next_restaurant()
    {
        using var game = Start();
        game.Get<TravelAgency>().UnlockTraveling();
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        Order(game, "blender", TransactionSource.Menu);
        TapWhenThere(game, "DeliverLate");
        game.Run(2);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(4);
        game.Get<TravelPopupViewModel>().CreateViewModelsForCountryViews()[1].CountrySelectionButtonViewModel.OnTap();
        game.RunUntil(() => game.Stage.Scenes.Find(Scenes.TravelSceneName) is not null);
        game.RunUntil(() => game.IsReady);
        game.Run(2);
        Assert.Equal(1, game.Get<IKitchenUpsManager>().LevelableBlender!.NextBlenderLevel);
    }

    [Fact]
    public void A_late_answer_of_the_shop_leaves_the_next_purchase_alone()
    {
        using var game = Start();
        Order(game, Pack, TransactionSource.Menu);
        TapWhenThere(game, "DeliverLate");
        game.Run(2);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        Order(game, Pack, TransactionSource.Menu);
        game.Run(10);
        game.Tap("Buy");
        game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
        game.Get<PiniataPopupViewModel>().HidePopup();
        game.Run(1);
        Assert.Equal(300, game.Get<IBank>().Stars);
        game.Tap("PretendShopPanel/Cancel");
    }

    [Fact]
    public void A_pack_that_is_still_in_the_piniata_is_there_again_after_a_restart()
    {
        using (var game = Start())
        {
            Order(game, Pack, TransactionSource.Menu);
            TapWhenThere(game, "Buy");
            game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
            Assert.Equal(0, game.Get<IBank>().Stars);
        }
        for (var start = 0; start < 2; start++)
        {
            using var game = Start();
            Assert.Equal(start == 0, game.Get<PiniataPopupViewModel>().IsActive);
            game.Get<PiniataPopupViewModel>().HidePopup();
            Assert.Equal((300, ""), (game.Get<IBank>().Stars, SavedState(game)));
        }
    }

    [Fact]
    public void The_shop_knows_a_price_for_everything_that_the_rules_sell()
    {
        using var game = Start();
        var rules = string.Concat(Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "rules")).Select(File.ReadAllText));
        var sold = System.Text.RegularExpressions.Regex.Matches(rules, @"""Id"":\s*""(\w+)"",\s*""ProductType""").Select(match => match.Groups[1].Value).Distinct().ToList();
        Assert.True(sold.Count > 10);
        Assert.DoesNotContain(sold, id => game.Get<Services.Shop.IShop>().GetProductWithId(id) is null);
    }

    private TestGame Start(FakeDevice? another = null)
    {
        var game = TestGame.Unstarted(another ?? device);
        // Testers can have a shop fail.
        var settings = FakeBackend.Settings;
        ConfigData.Use(new()
        {
            Environment = AppEnvironment.Staging,
            Servers = new() { [AppEnvironment.Staging] = settings.Servers[settings.Environment] },
            SaveKey = settings.SaveKey,
            PackageKey = settings.PackageKey,
        });
        game.Open();
        game.RunUntil(() => game.IsReady);
        game.Run(1);
        return game;
    }

    private static void Order(TestGame game, string what, TransactionSource source)
    {
        IPrice price = what switch
        {
            "advert" => new AdPrice(what, Currency.advertisment, new Placements.OfflineIncome()),
            "coins" => new InGamePrice(what, Currency.coins, 1e9),
            "stars" => new InGamePrice(what, Currency.stars, 1e9),
            "ninja" => game.Get<BuyKitchenNinjaPopupViewModel>().Ninja!.Price,
            "blender" => game.Get<IKitchenUpsManager>().LevelableBlender!.Price,
            _ => game.Get<IStore>().StoreProductsModels.First(pack => pack.Price.Id == what).Price,
        };
        game.Get<ITransactionHandler>().MakeTransaction(new TransactionItemData(price, what, "", source));
    }

    private static IEnumerable<string> Sales(TestGame game) =>
        game.Reports.Events.OfType<BusinessAnalyticsEvent>().Select(paid => $"${paid.Amount} from {paid.CartType}");

    private static void TapWhenThere(TestGame game, string button)
    {
        game.RunUntil(() => game.Stage.Find(button) is not null);
        game.Run(.5);
        game.Tap(button);
    }

    private static List<string> Watch(TestGame game)
    {
        var seen = new List<string>();
        foreach (var popup in (BasePopupViewModel[])
            [
                game.Get<PurchaseInProgressPopupViewModel>(), game.Get<InAppPurchaseFailedPopupViewModel>(), game.Get<OfflinePopupViewModel>(),
                game.Get<PiniataPopupViewModel>(), game.Get<YouNeedCoinsPopupViewModel>(), game.Get<NotEnoughStarsPopupViewModel>(), game.Get<BestDealPopupViewModel>(),
                game.Get<AdUnavailablePopupViewModel>(),
            ])
            popup.PopupActiveStream.Where(isActive => isActive).Subscribe(_ => seen.Add(popup.GetType().Name.Replace("PopupViewModel", "")));
        return seen;
    }

    /// <summary>With what the next start would go on: something paid, or the reason of a failure.</summary>
    private static string SavedState(TestGame game)
    {
        game.Get<IGameSaving>().Save();
        var staged = BinarySerializer.Load<TransactionStagingData>(SavePaths.InSaves(SavePaths.StagingFile))!.StagedTransaction;
        return staged?.TransactionState switch
        {
            TransactionToClaimState => "paid",
            TransactionToFailState failing => failing.FailReason.ToString(),
            _ => "",
        };
    }
}
