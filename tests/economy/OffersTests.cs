/*
 * Follows the offers that open when stars run short, a daily limit is reached or the ninja is
 * wanted. Most tests play the whole game, from the offer through the shop to the piñata that hands
 * over what was bought, with BuyInShop doing the middle part. One test uses a bare restaurant
 * instead, for which the class itself stands in as stars limit and doubler, driven by the two
 * subjects.
 */
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Economy;

/// <summary>What is offered when something is wanted that can't be had yet.</summary>
public sealed class OffersTests : IStarsLimit, IStarsDoubler
{
    private readonly BehaviorSubject<bool> starsLeft = new(true);
    private readonly BehaviorSubject<bool> doubled = new(false);

    public int DailyStarsLimit => 5;

    public bool DailyStarsLimitExceeded => false;

    public IObservable<bool> StarsFromClochesAvailabilityChangeStream => starsLeft;

    public double DoubleStarMultiplier => 2;

    public bool DoubleStarPurchased => doubled.Value;

    public IObservable<bool> DoubleStarActivationStream => doubled;

    /// <summary>
    /// Needs an offer that has already led to the shop. It returns with the piñata popup open, and
    /// the caller has to hide that before the purchase takes its full effect.
    /// </summary>
    private static void BuyInShop(TestGame game)
    {
        game.RunUntil(() => game.Stage.Find("Buy") is not null);
        game.Run(.5);
        game.Tap("Buy");
        game.RunUntil(() => game.Get<PiniataPopupViewModel>().IsActive);
    }

    [Fact]
    public void Missing_stars_lead_to_two_packs_and_make_room_for_the_one_bought()
    {
        using var game = TestGame.New();
        game.Get<IBank>().AddReportedStars(32.7, "test");
        game.Get<ITransactionHandler>().MakeTransaction(new TransactionItemData(new InGamePrice("reveal", Currency.stars, 50), "", "", TransactionSource.Wc));
        game.Run(3);
        // The price of 50 less 32.7 leaves 17.3, shown as 17. The 42% below compares stars per
        // dollar: 300 / 6.99 is 42.9 and 60 / 1.99 is 30.2, about 1.42 times as much.
        Assert.Contains("You need 17 more", game.Texts);
        // 60 stars for $1.99 against 300 for $6.99.
        Assert.Contains("42% MORE", game.Texts);

        var deal = game.Get<BestDealPopupViewModel>();
        deal.BuyBestDeal();
        BuyInShop(game);
        Assert.False(deal.IsActive);
        game.Get<PiniataPopupViewModel>().HidePopup();
        // 32.7 + 300: the pack is added in full, and the purchase that failed for want of stars
        // has taken nothing.
        Assert.Equal(332.7, game.Get<IBank>().Stars, 6);
        Assert.Equal("UI:OptionSelectedInPopup:BestDealCookiesOfFortune = 2", new ToldEvent(Assert.Single(game.Reports.Events.OfType<UIOptionSelectedInPopupAnalyticsEvent>())).First);
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void The_ninja_goes_to_work_once_for_who_accepts(bool isDeclined, int expected)
    {
        using var game = TestGame.New();
        var (offer, worked) = (game.Get<BuyKitchenNinjaPopupViewModel>(), 0);
        offer.OpenPopup(() => worked++);
        if (isDeclined)
        {
            offer.CreateViewModelForDeclineButton().OnTap();
            // Opened again without a callback. The one given before the refusal must be forgotten,
            // so the purchase that follows leaves the count at 0.
            offer.OpenPopup();
        }
        offer.CreateViewModelForAcceptButton().OnTap();
        BuyInShop(game);
        // While the piñata is open, the offer stays and the ninja hasn't started; both change
        // after it is hidden.
        Assert.Equal((true, 0), (offer.IsActive, worked));
        game.Get<PiniataPopupViewModel>().HidePopup();
        game.Run(1);
        Assert.Equal((false, expected), (offer.IsActive, worked));
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void More_stars_a_day_are_offered_at_each_limit_until_they_are_bought()
    {
        using var restaurant = new TestRestaurant(replace: bind =>
        {
            bind.Instance<IStarsLimit>(this);
            bind.Instance<IStarsDoubler>(this);
            bind.New<BuyStarsDoublerPopupViewModel>();
        });
        restaurant.Open();
        var (offer, opened) = (restaurant.Get<BuyStarsDoublerPopupViewModel>(), 0);
        offer.PopupActiveStream.Subscribe(isActive => opened += isActive ? 1 : 0);
        for (var day = 1; day <= 3; day++)
        {
            // Set before the limit is reached, so that on the third day the offer already finds
            // the doubler bought. Days 1 and 2 make the two openings.
            doubled.OnNext(day == 3);
            starsLeft.OnNext(false);
            restaurant.Run(2);
            offer.HidePopup();
            starsLeft.OnNext(true);
        }
        Assert.Equal(2, opened);
        // The limit of 5 times the multiplier of 2.
        Assert.Contains("10 stars", offer.Description);
    }

    [Fact]
    public void The_last_star_of_a_day_lands_before_more_are_offered()
    {
        using var game = TestGame.New();
        game.Stage.Random = new Lucky();
        var limit = game.Get<IDailyStarsLimitManagement>();
        // With three stars in each cloche, a third of the limit in cloches is enough to reach it.
        game.Get<IServingPlatterManager>().CommenceVipBreakfast(limit.DailyStarsLimit / 3);
        game.RunUntil(() => limit.DailyStarsLimitExceeded);
        // The limit counts a star as soon as it is won, while the bank gets it when it lands, so
        // for a moment the bank is behind.
        Assert.True(game.Get<IBank>().Stars < limit.DailyStarsLimit);
        game.RunUntil(() => game.Get<BuyStarsDoublerPopupViewModel>().IsActive, atMost: 2);
        Assert.Equal(limit.DailyStarsLimit, game.Get<IBank>().Stars);
        Assert.False(game.Get<Occupancy>().Has(Occupant.Prize));
    }

    /// <summary>Finds the rarest thing in each cloche: three stars.</summary>
    private sealed class Lucky : Random
    {
        /// <summary>
        /// Just under 1, the upper end of what NextSingle may return. Other draws stay random.
        /// </summary>
        public override float NextSingle() => .9999f;
    }
}
