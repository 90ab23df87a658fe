using System.Globalization;

namespace Sizzlecrest.Economy.Numbers;

/// <summary>Writes amounts as a short number and a suffix of powers of a thousand, in the style of each kind of label.</summary>
public sealed class PriceFormatter
{
    private static readonly string[] Suffixes =
    [
        "", "K", "M", "B", "T", "Qa", "Qi", "Sx", "Sp", "Oc", "No",
        "Dc", "Ud", "Dd", "Td", "Qad", "Qid", "Sxd", "Spd", "Ocd", "Nod", "Omg",
    ];

    private static readonly double[] Thousands =
        [.. Suffixes.Select((_, rank) => double.Parse($"1e{3 * rank}", CultureInfo.InvariantCulture))];

    private static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    private static int MaxRank => Suffixes.Length - 1;

    /// <summary>How many thousands the amount is divided by before it is shown.</summary>
    public int RankForPrice(double price)
    {
        var rank = 0;
        while (rank < MaxRank && price > 999.999999999999)
        {
            price /= 1000;
            rank++;
        }
        return rank;
    }

    public string SuffixForRank(int rank) => Suffixes[Math.Min(MaxRank, rank)];

    /// <summary>Incomes and rewards.</summary>
    public string FormatHudIncome(double price) => price < 1 ? Small(price) : Write(price, ToHundredths, "0.##", cap: 999.99);

    /// <summary>Coins to earn, or still missing. A fraction of one is one more, so that nothing is left only at 0.</summary>
    public string FormatNeeded(double price) => Write(price, (number, rank) => Amounts.RoundUp(number, rank == 0 ? 0 : 2), "0.##", cap: 999.99);

    /// <summary>What is earned of them.</summary>
    public string FormatEarned(double price) => Write(price, (number, rank) => Amounts.CutOff(number, rank == 0 ? 0 : 2), "0.##", cap: 999.99);

    /// <summary>The balance: never shows more than there is.</summary>
    public string FormatBankStatement(double price) => Amounts.Clean(price) switch
    {
        < 1 and var amount => Amounts.CutOff(amount, 1).ToString("0.#", Invariant),
        < 1000 and var amount => Write(amount, (number, _) => Amounts.CutOff(number, 0), "0"),
        var amount => Write(amount, (number, _) => Amounts.CutOff(number, 3), "0.000", cap: 999.999),
    };

    /// <summary>Incomes of investments: three digits at most, cut off, not rounded.</summary>
    public string FormatInvestment(double price) => price < 1 ? Small(price) : Write(price, ToThreeDigits, "0.##");

    /// <summary>Prices: three digits at most. Whoever has what is written can pay it.</summary>
    public string FormatPrice(double price) => Write(price, (number, _) => Amounts.RoundUp(number, DecimalsOfThreeDigits(number)), "0.##");

    /// <summary>The coins of one tap.</summary>
    public string FormatChefery(double price) => price < 1 ? Small(price) : Write(price, ToHundredths, "0.00");

    public string FormatOther(double price) =>
        price < 1 ? Small(price) : Write(price, ToHundredths, "0.00", cap: 999.99, price < 1000 ? CultureInfo.CurrentCulture : Invariant);

    private static string Small(double price) => price.ToString("0.##", CultureInfo.CurrentCulture);

    private static double ToHundredths(double number, int rank) => Math.Round(number, 2, MidpointRounding.AwayFromZero);

    private static double ToThreeDigits(double number, int rank)
    {
        number = ToHundredths(number, rank);
        return Amounts.CutOff(number, DecimalsOfThreeDigits(number));
    }

    private static int DecimalsOfThreeDigits(double number) => number < 10 ? 2 : number < 100 ? 1 : 0;

    /// <param name="price">The amount.</param>
    /// <param name="round">Gets the number before the suffix, and its rank.</param>
    /// <param name="format">Of that number.</param>
    /// <param name="cap">The largest number that is written with the last suffix.</param>
    /// <param name="culture">Whose decimal sign it has.</param>
    private string Write(double price, Func<double, int, double> round, string format, double cap = double.PositiveInfinity, CultureInfo? culture = null)
    {
        var rank = RankForPrice(price);
        var number = round(price / Thousands[rank], rank);
        // Rounded, it may have reached the next suffix.
        if (number >= 1000 && rank < MaxRank)
            (number, rank) = (number / 1000, rank + 1);
        var text = number > cap ? cap.ToString(Invariant) + "+" : number.ToString(format, culture ?? Invariant);
        return rank == 0 ? text : $"{text} {SuffixForRank(rank)}";
    }
}
