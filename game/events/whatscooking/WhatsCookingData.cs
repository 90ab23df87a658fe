namespace Sizzlecrest.Events.Whatscooking;

/// <summary>The rules of the pot minigame, field by field as the backend sends them.</summary>
public sealed class WhatsCookingData
{
    public int numberOfModifiersToGenerate = 3;
    public int doubleSkipCostInStars;
    public int revealCostInStars;

    /// <summary>What a reward is worth that the player has doubled.</summary>
    public double bonusMultiplier = 1;

    public WhatsCookingModifiersData modifiersData = new();
}

/// <summary>What may be in the pots. The chance of each kind is shared by its values.</summary>
public sealed class WhatsCookingModifiersData
{
    public WhatsCookingModifierInvestmentData investmentIncomeData = new();
    public WhatsCookingModifierBoilingCoinsData boilingCoinsData = new();
    public WhatsCookingModifierStarsData starsData = new();
    public WhatsCookingModifierCutValueData cutValueData = new();
}

/// <summary>Busy investments, by how long they last. Their factor is the same everywhere in the game.</summary>
public sealed class WhatsCookingModifierInvestmentData
{
    public double chance;
    public double multiplier;
    public double minDuration;
    public double maxDuration;
    public double durationStep = 1;
}

/// <summary>Seconds of income.</summary>
public sealed class WhatsCookingModifierBoilingCoinsData
{
    public double chance;
    public double minMultiplier;
    public double maxMultiplier;
    public double multiplierStep = 1;
}

public sealed class WhatsCookingModifierStarsData
{
    public double chance;
    public int minValue;
    public int maxValue;
    public int valueStep = 1;
}

/// <summary>Golden chops. They last as long as everywhere in the game.</summary>
public sealed class WhatsCookingModifierCutValueData
{
    public double chance;
    public double multiplier;
    public double duration;
}
