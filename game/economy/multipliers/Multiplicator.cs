namespace Sizzlecrest.Economy.Multipliers;

/// <summary>Who grants a factor. Saved with timed modifiers: the values stay.</summary>
public enum MultiplicationSource
{
    Restoration = 0,
    Animal = 1,
    Achievement = 2,
    Mission = 3,
    KitchenUp = 4,
    Knife = 5,
    Hat = 6,
    Glove = 7,
    Cloche = 8,
    WhatsCooking = 9,
    Recipe = 10,
    Phone = 11,
    Microwave = 12,
    Aggregator = 13,
    CookiesOfFortune = 14,
    SpecialOrder = 15,
}

/// <summary>Which incomes a factor raises.</summary>
public enum MultiplicationTarget
{
    AllIncome = 0,
    OnlineIncomeAndCutValue = 1,
    CutValue = 2,
    InvestmentsOnline = 3,
    InvestmentsOffline = 4,
    CoinsFromCloches = 5,
}

public enum MultiplicatorType
{
    /// <summary>Stays for good.</summary>
    Permanent = 0,

    /// <summary>Goes when its boost ends.</summary>
    Periodical = 1,
}

/// <summary>One factor. Whoever adds it keeps the object in order to take it away again.</summary>
public sealed class Multiplicator(
    double value,
    MultiplicationSource multiplicationSource,
    MultiplicationTarget multiplicationTarget,
    MultiplicatorType multiplicatorType)
{
    public double Value { get; } = value;

    public MultiplicationSource MultiplicationSource { get; } = multiplicationSource;

    public MultiplicationTarget MultiplicationTarget { get; } = multiplicationTarget;

    public MultiplicatorType MultiplicatorType { get; } = multiplicatorType;
}
