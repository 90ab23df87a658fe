/*
 * Plays the whole game as a simple player would, to check that progress keeps its pace. Each round
 * chops once and then buys the cheapest thing if there are coins for it. Prices and results are
 * read from the game's services, but the buying is done by tapping buttons, and since game.Run
 * moves the time, a purchase costs playing time too.
 */
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Idle;

/// <summary>Plays with fingers, in the whole game.</summary>
public sealed class FirstHourTests : IDisposable
{
    private const double Frame = .1;
    private readonly TestGame game = TestGame.New();
    private readonly IInvestmentsDataSource investments;
    private readonly ICheferyManager chefery;
    private readonly IBank bank;

    public FirstHourTests()
    {
        investments = game.Get<IInvestmentsDataSource>();
        chefery = game.Get<ICheferyManager>();
        bank = game.Get<IBank>();
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(20)]
    [InlineData(60, Explicit = true)]
    public void Tapping_and_buying_what_is_cheapest_keeps_its_pace(int minutes)
    {
        // The marks lie on one continuous run and count from the same start: 20 minutes reaches
        // the first four rows, 60 all six.
        var expected = new (int Minute, int Investments, double CoinsPerSecond, int CheferyLevel)[]
        {
            (1, 1, 5.4, 1), (5, 2, 40, 2), (10, 2, 72, 4), (20, 3, 332, 6), (30, 4, 921, 7), (60, 5, 5400, 11),
        };
        var start = game.Stage.Time.Now;
        foreach (var (minute, owned, coinsPerSecond, cheferyLevel) in expected.TakeWhile(at => at.Minute <= minutes))
        {
            // The time is checked between rounds, so a round begun just before a mark is finished
            // first and the figures may be read slightly late.
            while (game.Stage.Time.Now < start + minute * 60)
            {
                Chop();
                BuyCheapest();
            }
            Pace.AssertNear(owned, investments.BoughtInvestmentsCount, $"investments after {minute} min");
            Pace.AssertNear(coinsPerSecond, investments.RealOnlineInvestmentsIncome, $"coins per second after {minute} min");
            Pace.AssertNear(cheferyLevel, chefery.CheferyLevel, $"chefery level after {minute} min");
        }
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>A tap on the chef, a fifth of a second long.</summary>
    private void Chop()
    {
        game.Stage.Fingers.Press(new(640, 1136));
        game.Run(Frame, Frame);
        game.Stage.Fingers.Release();
        game.Run(Frame, Frame);
    }

    private void BuyCheapest()
    {
        var cheapest = Enumerable.Range(0, investments.InvestmentsCount).MinBy(id => investments.GetOnlineInvestmentPrice(id).Amount);
        var price = investments.GetOnlineInvestmentPrice(cheapest).Amount;
        // Buys nothing while even the cheaper of the two, investment or chefery upgrade, costs
        // more than the bank holds. At equal prices the chefery wins.
        if (Math.Min(price, chefery.CheferyUpgradePrice) > bank.Coins)
            return;
        var isInvestment = price < chefery.CheferyUpgradePrice;
        game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Cell, isInvestment ? FocusableMenuSection.Investments : FocusableMenuSection.Business, isInvestment ? cheapest : 0);
        game.Run(1, Frame);
        game.Tap(isInvestment ? $"InvestmentCell{cheapest}/ButtonOnline" : "CheferyCell/BuyButton");
        game.Tap(isInvestment ? "InvestmentsCard/close" : "UpgradesCard/close");
        game.Run(.5, Frame);
        // A purchase may bring up this offer; it is declined so that it doesn't stay open during
        // the next chop.
        if (game.Texts.Contains("New decoration"))
        {
            game.TapText("LATER");
            game.Run(.5, Frame);
        }
    }
}
