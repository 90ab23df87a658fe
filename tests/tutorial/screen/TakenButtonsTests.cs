/*
 * Checks on a working menu that the tutorial can give an investment away through
 * FreeInvestmentButton and shut a button with BlockingCovers. The class is itself the tutorial's
 * progress: nothing is completed or free, and only the end of a step can be signalled, through
 * steps. Do starts a requirement and lets the game run for a moment, as the finder needs time to
 * find the buttons. Tap and TextOf then look buttons up by name, like a player who sees only what
 * is on the screen.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Ui.Menu;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Tutorial.Screen;

/// <summary>Buttons of the menu that the tutorial gives away or keeps shut.</summary>
public sealed class TakenButtonsTests : IDisposable, ITutorialProgress
{
    private readonly Subject<Unit> steps = new();
    private readonly TestMenu menu = new TestMenu().Ready();
    private readonly TutorialObjectFinder finder = new(Nobody.As<IScreenBlocker>());
    private readonly FreeInvestmentButton free;

    /// <summary>
    /// Runs after the field initialisers, so the menu and the finder are ready; this goes in as the
    /// source of step ends.
    /// </summary>
    public TakenButtonsTests() =>
        free = new(finder, this, menu.Restaurant.Investments, menu.Restaurant.Bank, menu.Restaurant.Transactions);

    public IObservable<Unit> OnStepEndStream => steps;

    bool ITutorialStateInfo.IsTutorialCompleted => false;

    bool ITutorialProgress.IsTutorialInFreeMode => false;

    bool ITutorialProgress.AreMissionsOver => false;

    IObservable<Unit> ITutorialProgress.TutorialAfterMissionStream => Observable.Never<Unit>();

    IObservable<Unit> ITutorialProgress.TutorialFreeModeStream => Observable.Never<Unit>();

    IObservable<Unit> ITutorialProgress.TutorialCompletedStream => Observable.Never<Unit>();

    private TestRestaurant Restaurant => menu.Restaurant;

    public void Dispose()
    {
        // Goes first, since it works on the bank and investments of the menu's restaurant.
        free.Dispose();
        menu.Dispose();
    }

    [Fact]
    public void A_hasty_player_gets_one_investment_free_and_pays_for_none()
    {
        OpenCard(1);
        var price = TextOf("ButtonOnlineLabel");
        Do(free.OfferOnline());
        Assert.Equal("FREE", TextOf("ButtonOnlineLabel"));
        var coins = Restaurant.Bank.Coins;

        // The first tap takes the gift. The other two come before the button has turned back and
        // must neither buy nor cost anything.
        Tap("ButtonOnline", "ButtonOnline", "ButtonOnline");
        Assert.Equal(1, Restaurant.Investments.GetOnlineInvestmentsCount(0));
        // A precision of 0 compares whole coins and lets fractions differ.
        Assert.Equal(coins, Restaurant.Bank.Coins, 0);

        Restaurant.Run(1);
        Assert.Contains("BUY", TextOf("ButtonOnlineLabel"));
        // The button sells again, but at another price than before, for one investment is owned by
        // now.
        Assert.NotEqual(price, TextOf("ButtonOnlineLabel"));
        Tap("ButtonOnline");
        Assert.Equal(2, Restaurant.Investments.GetOnlineInvestmentsCount(0));
        Assert.True(Restaurant.Bank.Coins < coins);
    }

    [Fact]
    public void Stars_are_only_given_for_a_purchase_that_goes_through()
    {
        // One is owned from the start, so that its offline level can be offered.
        Restaurant.Investments.ChangeInvestmentOnlineCount(0, 1);
        OpenCard(1);
        var levels = Restaurant.Investments.GetOfflineInvestmentCountReal(0);
        Do(free.OfferOffline());
        // Leaves an advert's transaction open, which keeps the purchase behind the button from
        // going through.
        Restaurant.Transactions.MakeTransaction(new TransactionItemData(new InGamePrice("advert", Currency.advertisment, 1), "", "", TransactionSource.Menu));
        Tap("ButtonOffline", "ButtonOffline");
        // Two refused taps leave the level as it was, and no gift of stars stays in the bank.
        Assert.Equal((5, levels), (Restaurant.Bank.Stars, Restaurant.Investments.GetOfflineInvestmentCountReal(0)));

        // Failing the advert ends the open transaction and clears the way for the purchase.
        Restaurant.Advert!.ChangeTransactionState(new TransactionToFailState(TransactionFailReason.PurchaseFail));
        Tap("ButtonOffline", "ButtonOffline");
        // Of two taps only one buys, and the stars are still 5: what was given has been spent on
        // the level.
        Assert.Equal((5, levels + 1), (Restaurant.Bank.Stars, Restaurant.Investments.GetOfflineInvestmentCountReal(0)));
    }

    [Fact]
    public void The_next_step_gives_the_button_back()
    {
        OpenCard(1);
        var price = TextOf("ButtonOnlineLabel");
        Do(free.OfferOnline());
        // Ends the step before the gift is taken, so the offer must lapse: the old price returns
        // and the next tap is paid for.
        steps.OnNext(Unit.Default);
        Assert.Equal(price, TextOf("ButtonOnlineLabel"));
        var coins = Restaurant.Bank.Coins;
        Tap("ButtonOnline");
        Assert.True(Restaurant.Bank.Coins < coins);
    }

    [Fact]
    public void A_cover_keeps_every_tap_from_its_button_until_it_goes()
    {
        var level = Restaurant.Chefery.CheferyLevel;
        var covers = new BlockingCovers(finder);
        // The card has never been open.
        Do(covers.Cover("CheferyCell", "CheferyCellUpgradeButton", Look.Buy, "NOT YET"));
        // The cover was requested while the card was shut and has to be in place once it opens.
        OpenCard(0);
        var (button, cover) = (See("CheferyCellUpgradeButton"), See("BlockingCover"));
        Assert.Equal(button.Require<UiRect>().Size, cover.Require<UiRect>().Size);
        // A change of size after covering shows that the cover follows its button and does not
        // just start out as large.
        button.Require<UiRect>().Size += new Vector2(40, 10);
        Assert.Equal(button.Require<UiRect>().Size, cover.Require<UiRect>().Size);
        Tap("CheferyCellUpgradeButton");
        Assert.Equal(level, Restaurant.Chefery.CheferyLevel);

        // Takes the same two names as Cover, by which the right cover is found.
        Do(covers.Uncover("CheferyCell", "CheferyCellUpgradeButton"));
        Tap("CheferyCellUpgradeButton");
        Assert.Equal(level + 1, Restaurant.Chefery.CheferyLevel);
    }

    /// <summary>As when the game is resumed behind both steps.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Covered_and_uncovered_at_once_a_button_is_free(bool isCoverFirst)
    {
        var covers = new BlockingCovers(finder);
        var both = new[] { covers.Cover("CheferyCell", "BuyButton", Look.Buy, "NOT YET"), covers.Uncover("CheferyCell", "BuyButton") };
        // False sorts before true, so the cover comes first exactly when isCoverFirst is true.
        // Merge subscribes to both in this order without waiting for the first to end.
        Do(both.OrderBy(it => it == both[0] != isCoverFirst).Merge());
        // The card is still shut, so inactive objects are searched too; a cover left there would
        // otherwise go unnoticed.
        Assert.Null(Restaurant.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<UiRect>(alsoInactive: true)).FirstOrDefault(rect => rect.Name == "BlockingCover"));
    }

    /// <summary>
    /// The second lets the card finish opening before anything on it is tapped.
    /// </summary>
    private void OpenCard(int card)
    {
        menu.TapTab(card);
        Restaurant.Run(1);
    }

    /// <summary>
    /// Each button is looked up just before its tap, since the previous tap may have changed the
    /// screen.
    /// </summary>
    private void Tap(params ReadOnlySpan<string> buttons)
    {
        foreach (var button in buttons)
            menu.Tap(See(button));
    }

    /// <summary>
    /// Does not check that the requirement completes; the tests judge it by what the button does
    /// afterwards.
    /// </summary>
    private void Do(IObservable<Unit> requirement)
    {
        requirement.Subscribe();
        Restaurant.Run(.1);
    }

    private SceneObject See(string name) => Restaurant.Stage.See(name);

    private string TextOf(string name) => See(name).Require<Label>().Text;
}
