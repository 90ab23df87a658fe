using System.Globalization;
using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Tests.Economy;

public sealed class PriceFormatterTests
{
    private readonly PriceFormatter formatter = new();

    public PriceFormatterTests() => CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    [Theory]
    [InlineData(0, "0", "0", "0", "0", "0")]
    [InlineData(.45, "0.5", "0.5", "0.5", "0.45", "0.5")]
    [InlineData(1.5, "1.5", "1", "1.5", "1.50", "1.50")]
    [InlineData(5, "5", "5", "5", "5.00", "5.00")]
    [InlineData(12.3456, "12.35", "12", "12.3", "12.35", "12.35")]
    [InlineData(123.45, "123.45", "123", "123", "123.45", "123.45")]
    [InlineData(999, "999", "999", "999", "999.00", "999.00")]
    [InlineData(1999.99, "2 K", "1.999 K", "2 K", "2.00 K", "2.00 K")]
    [InlineData(45678, "45.68 K", "45.678 K", "45.6 K", "45.68 K", "45.68 K")]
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
    public void Coins_that_are_missing_are_whole(double amount, string text) => Assert.Equal(text, formatter.FormatWhole(amount));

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
        Assert.Equal("0,5", formatter.FormatHudIncome(.45));
        Assert.Equal("0.5", formatter.FormatBankStatement(.45));
        Assert.Equal("12,35", formatter.FormatOther(12.3456));
        Assert.Equal("12.35", formatter.FormatHudIncome(12.3456));
    }
}
