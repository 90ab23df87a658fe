namespace Sizzlecrest.Economy.Modifiers;

/// <summary>What the restaurant earns by itself.</summary>
public interface IOnlineIncome
{
    /// <summary>Coins a second, with every multiplier that counts at the moment.</summary>
    double RealOnlineInvestmentsIncome { get; }
}
