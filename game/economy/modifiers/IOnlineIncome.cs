namespace Sizzlecrest.Economy.Modifiers;

/// <summary>What the restaurant earns by itself.</summary>
public interface IOnlineIncome
{
    /// <summary>Coins a second, with every multiplier that counts at the moment.</summary>
    double RealOnlineInvestmentsIncome { get; }

    /// <summary>What a reward pays for a second: an income below one coin counts as one.</summary>
    double WorthOfSecond => Math.Max(1, RealOnlineInvestmentsIncome);
}
