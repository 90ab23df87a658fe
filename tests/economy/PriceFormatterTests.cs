using System.Globalization;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Tests.Economy;

public sealed class PriceFormatterTests
{
    private readonly PriceFormatter formatter = new();

    public PriceFormatterTests() => CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    [Theory]
    [InlineData(0, "0", "0", "0", "0", "0")]
    [InlineData(.45, "0.45", "0.4", "0.45", "0.45", "0.45")]
    [InlineData(1.5, "1.5", "1", "1.5", "1.50", "1.50")]
    [InlineData(5, "5", "5", "5", "5.00", "5.00")]
    [InlineData(12.3456, "12.35", "12", "12.3", "12.35", "12.35")]
    [InlineData(123.45, "123.45", "123", "123", "123.45", "123.45")]
    [InlineData(999, "999", "999", "999", "999.00", "999.00")]
    [InlineData(999.99998, "1 K", "999", "1 K", "1.00 K", "1.00 K")]
    [InlineData(1999.99, "2 K", "1.999 K", "2 K", "2.00 K", "2.00 K")]
    [InlineData(45678, "45.68 K", "45.678 K", "45.6 K", "45.68 K", "45.68 K")]
    [InlineData(999996, "1 M", "999.996 K", "1 M", "1.00 M", "1.00 M")]
    [InlineData(1234567, "1.23 M", "1.234 M", "1.23 M", "1.23 M", "1.23 M")]
    [InlineData(1e33, "1 Dc", "1.000 Dc", "1 Dc", "1.00 Dc", "1.00 Dc")]
    [InlineData(5e65, "500 Omg", "500.000 Omg", "500 Omg", "500.00 Omg", "500.00 Omg")]
    [InlineData(2e66, "999.99+ Omg", "999.999+ Omg", "2000 Omg", "2000.00 Omg", "999.99+ Omg")]
    public void Each_style_writes_an_amount_its_own_way(
        double amount, string hudIncome, string bankStatement, string investment, string chefery, string other)
    {
        Assert.Equal(hudIncome, formatter.FormatHudIncome(amount));
        Assert.Equal(bankStatement, formatter.FormatBankStatement(amount));
        Assert.Equal(investment, formatter.FormatInvestment(amount));
        Assert.Equal(chefery, formatter.FormatChefery(amount));
        Assert.Equal(other, formatter.FormatOther(amount));
    }

    [Fact]
    public void What_is_beyond_counting_is_capped_where_the_label_does() => Assert.Equal(
        ("999.99+ Omg", "999.999+ Omg", "999.99+ Omg"),
        (formatter.FormatHudIncome(double.PositiveInfinity), formatter.FormatBankStatement(double.PositiveInfinity), formatter.FormatOther(double.PositiveInfinity)));

    [Theory]
    [InlineData(0, "0")]
    [InlineData(.2, "1")]
    [InlineData(250.8, "251")]
    [InlineData(240.00000000000003, "240")]
    [InlineData(999.5, "1 K")]
    [InlineData(2930, "2.93 K")]
    [InlineData(1150000.2, "1.16 M")]
    public void Coins_that_are_missing_are_rounded_up(double amount, string text) => Assert.Equal(text, formatter.FormatNeeded(amount));

    [Theory]
    [InlineData(23.999999999999996, "24")]
    [InlineData(250.8, "250")]
    [InlineData(1159999, "1.15 M")]
    public void Coins_that_are_earned_are_cut_off(double amount, string text) => Assert.Equal(text, formatter.FormatEarned(amount));

    [Theory]
    [InlineData(30, "30")]
    [InlineData(9.001, "9.01")]
    [InlineData(50.7, "50.7")]
    [InlineData(184.063, "185")]
    [InlineData(185.00000000000003, "185")]
    [InlineData(1454.5, "1.46 K")]
    [InlineData(680923, "681 K")]
    [InlineData(999001, "1 M")]
    [InlineData(1.1e12, "1.1 T")]
    [InlineData(1.1000000000001e12, "1.1 T")]
    public void Whoever_has_what_is_written_can_pay_it(double price, string text) => Assert.Equal(text, formatter.FormatPrice(price));

    [Fact]
    public void A_round_balance_never_loses_a_thousandth()
    {
        for (var power = 3; power < 66; power++)
        {
            var amount = double.Parse($"1e{power}", CultureInfo.InvariantCulture);
            Assert.Equal($"1{new string('0', power % 3)}.000 {formatter.SuffixForRank(power / 3)}", formatter.FormatBankStatement(amount));
        }
    }

    [Fact]
    public void Small_amounts_use_the_players_own_decimal_sign_where_the_label_does()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        Assert.Equal("0,45", formatter.FormatHudIncome(.45));
        Assert.Equal("0.4", formatter.FormatBankStatement(.45));
        Assert.Equal("12,35", formatter.FormatOther(12.3456));
        Assert.Equal("12.35", formatter.FormatHudIncome(12.3456));
    }
}
