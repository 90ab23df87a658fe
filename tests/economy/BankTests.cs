using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Economy;

public sealed class BankTests : StageTest
{
    private readonly Reports reports = new();
    private readonly ProgressReset progressReset = new();
    private readonly BankWithAnalytics bank;

    public BankTests()
    {
        bank = new(progressReset, new());
        Load(coins: 100, stars: 2);
    }

    public override void Dispose()
    {
        bank.Dispose();
        base.Dispose();
        reports.Dispose();
    }

    private void Load(double coins, double stars)
    {
        bank.LoadCountryBankData(new(coins));
        bank.LoadSharedBankData(new(stars));
        bank.Initialize();
    }

    private void PassFrames()
    {
        stage.RunFrame(.02);
        stage.RunFrame(.02);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(double.NaN, 1)]
    [InlineData(double.PositiveInfinity, 1)]
    public void Coins_that_are_no_amount_change_nothing(double amount, int errors)
    {
        var values = 0;
        using var subscription = bank.CoinsAmountStream.Subscribe(_ => values++);
        bank.AddCoins(amount);
        PassFrames();
        Assert.Equal((100, 0, 1), (bank.Coins, bank.GetAccumulatedMoneysAndReset(), values));
        Assert.Equal(errors, reports.Errors.Count);
        Assert.All(reports.Errors, error => Assert.StartsWith("NaN error", error));
    }

    [Fact]
    public void A_change_of_nothing_is_not_reported()
    {
        Load(coins: 0, stars: 0);
        bank.AddReportedCoins(0, "tap");
        bank.RemoveReportedCoins(50, "tap");
        Assert.Empty(reports.Resources);
    }

    [Fact]
    public void The_balance_stays_between_nothing_and_the_largest_number()
    {
        bank.AddCoins(double.MaxValue);
        bank.AddCoins(double.MaxValue);
        Assert.Equal(double.MaxValue, bank.Coins);
        bank.RemoveCoins(double.MaxValue);
        Assert.Throws<ResourceException>(() => bank.RemoveCoins(1));
        Assert.Throws<ResourceException>(() => bank.RemoveStars(double.NaN));
        Assert.Equal((0, 2), (bank.Coins, bank.Stars));
    }

    [Fact]
    public void A_change_without_its_event_is_reported_a_frame_later()
    {
        bank.AddCoins(12.5);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new AddResourceAnalyticsEvent(Currency.coins, 12.5, "gameplay", "tap"));
        PassFrames();
        Assert.Empty(reports.Errors);

        bank.RemoveStars(2);
        Assert.Empty(reports.Errors);
        PassFrames();
        Assert.Equal(["Missing resource event report!: Income: False Currency: stars Value: 2"], reports.Errors);
    }

    [Theory]
    [InlineData(5, 7, 7, 0)]
    [InlineData(5, 2, 5, 2)]
    [InlineData(50, .1, 50, 2)]
    [InlineData(1e15, .3, 1e15, 2)]
    public void A_top_up_adds_just_what_is_missing_and_is_no_income(double wanted, double before, double after, int reported)
    {
        Load(before, before);
        bank.EnsureCoins(wanted);
        bank.EnsureStars(wanted);
        PassFrames();
        Assert.Equal((after, after), (bank.Coins, bank.Stars));
        Assert.Equal(0, bank.GetAccumulatedMoneysAndReset());
        Assert.Equal(reported, reports.Resources.Count(told => told.ItemId == "tutorial_ensurance"));
        Assert.Empty(reports.Errors);
    }

    /// <summary>In binary, most of these sums end a hair below the price.</summary>
    [Theory]
    [InlineData(25, 1.2, 30, "30")]
    [InlineData(200, 1.2, 240, "240")]
    [InlineData(150, 1.6, 240, "240")]
    [InlineData(10, 2.2, 22, "22")]
    [InlineData(50, 2.6, 130, "130")]
    [InlineData(125, 3.2, 400, "400")]
    [InlineData(2500, .4, 1000, "1.000 K")]
    [InlineData(30, 100 / 30d, 100, "100")]
    [InlineData(30, 100_000 / 30d, 100_000, "100.000 K")]
    [InlineData(4000, 3.2e9, 1.28e13, "12.800 T")]
    public void Many_small_sums_buy_what_they_add_up_to(int times, double amount, double price, string shown)
    {
        Load(0, 0);
        var asked = new InGamePrice("price", Currency.coins, price);
        for (var i = 0; i < times; i++)
        {
            Assert.False(bank.CanSpendCoins(asked));
            bank.AddCoins(amount);
        }
        Assert.Equal((true, shown), (bank.CanSpendCoins(asked), new PriceFormatter().FormatBankStatement(bank.Coins)));
        bank.RemoveCoins(price);
        Assert.Equal(0, bank.Coins, 1.0);
    }

    [Fact]
    public void Starting_over_costs_the_coins_and_leaves_the_stars()
    {
        bank.AddCoins(5);
        progressReset.ResetProgress();
        Assert.Equal((0, 0, 2), (bank.Coins, bank.GetAccumulatedMoneysAndReset(), bank.Stars));
        Assert.Equal((0, 2), (bank.SaveBankCountryData().Coins, bank.SaveBankSharedData().Stars));
    }
}
