using Sizzlecrest.Economy.Prices;

namespace Sizzlecrest.Economy.Wallet;

/// <summary>The coins of the current country and the stars, which all countries share.</summary>
public interface IBank
{
    double Coins { get; }

    double Stars { get; }

    IObservable<double> CoinsAmountStream { get; }

    IObservable<double> StarsAmountStream { get; }

    /// <summary>Every caller also reports a resource event of exactly this amount, in the same frame.</summary>
    void AddCoins(double amount);

    void RemoveCoins(double amount);

    bool CanSpendCoins(InGamePrice price);

    void AddStars(double amount);

    void RemoveStars(double amount);

    bool CanSpendStars(InGamePrice price);
}

/// <summary>A bank that tops up: the tutorial must never ask for what the player can't pay.</summary>
public interface ICreditBank : IBank
{
    void EnsureCoins(double amount);

    void EnsureStars(double stars);
}
