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
    public string FormatHudIncome(double price) => price switch
    {
        < 1 => price.ToString("0.#", CultureInfo.CurrentCulture),
        < 1000 => price.ToString("#.##", Invariant),
        _ => WithSuffix(price, "#.## ", 999.99),
    };

    /// <summary>Coins to earn, or still missing. A fraction of one is one more, so that nothing is left only at 0.</summary>
    public string FormatWhole(double price) => FormatHudIncome(price < 1000 ? Math.Ceiling(Math.Round(price, 3)) : price);

    /// <summary>The balance: never shows more than there is.</summary>
    public string FormatBankStatement(double price)
    {
        if (price < 1)
            return price.ToString("0.#", Invariant);
        if (price < 1000)
            return Math.Truncate(price).ToString("#", Invariant);

        var rank = RankForPrice(price);
        if (rank == MaxRank && price / Thousands[rank] > 999.999)
            return "999.999+ " + SuffixForRank(rank);
        // A power of ten may come out of the division a hair too small.
        var thousandths = price / Thousands[rank - 1] * (1 + 1e-15);
        return (Math.Truncate(thousandths) / 1000).ToString("#.000 ", Invariant) + SuffixForRank(rank);
    }

    /// <summary>Incomes and prices of investments: three digits at most, cut off, not rounded.</summary>
    public string FormatInvestment(double price)
    {
        if (price < 1)
            return price.ToString("0.#", CultureInfo.CurrentCulture);
        var rank = RankForPrice(price);
        var text = (price / Thousands[rank]).ToString("#.##", Invariant);
        if (text.Length > 4 && text.Contains('.'))
            text = text[..(text[3] == '.' ? 3 : 4)];
        return rank == 0 ? text : $"{text} {SuffixForRank(rank)}";
    }

    /// <summary>The coins of one tap.</summary>
    public string FormatChefery(double price) => price switch
    {
        < 1 => price.ToString("0.##", CultureInfo.CurrentCulture),
        < 1000 => price.ToString("#.00", Invariant),
        _ => WithSuffix(price, "#.00 ", double.PositiveInfinity),
    };

    public string FormatOther(double price) => price switch
    {
        < 1 => price.ToString("0.#", CultureInfo.CurrentCulture),
        < 1000 => price.ToString("#.00", CultureInfo.CurrentCulture),
        _ => WithSuffix(price, "#.00 ", 999.99),
    };

    private string WithSuffix(double price, string format, double cap)
    {
        var rank = RankForPrice(price);
        var mantissa = price / Thousands[rank];
        return (rank == MaxRank && mantissa > cap ? "999.99+ " : mantissa.ToString(format, Invariant)) + SuffixForRank(rank);
    }
}
