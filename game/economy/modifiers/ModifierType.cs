namespace Sizzlecrest.Economy.Modifiers;

/// <summary>The kinds of rewards and penalties. Saved: the values stay.</summary>
public enum ModifierType
{
    BankStatement = 0,
    BoilingCoins = 1,
    CutValue = 2,
    InvestmentsIncome = 3,
    InvestmentLoss = 4,
    StarsReward = 5,
    Puzzle = 6,
    Investment = 7,
    PowerBlender = 8,
    SpecialOrder = 9,
    ChangeCoins = 10,
}
