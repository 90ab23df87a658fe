namespace Sizzlecrest.Economy.Wallet;

/// <summary>What all countries share of the wallet. The names are part of the save format.</summary>
public sealed class BankSharedSaveLoadDataV1(double stars)
{
    private readonly double stars = stars;

    public double Stars => stars;
}

/// <summary>The coins of one country. The names are part of the save format.</summary>
public sealed class BankCountrySaveLoadDataV1(double coins)
{
    private readonly double coins = coins;

    public double Coins => coins;
}
