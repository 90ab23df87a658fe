namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Where a reward comes from; it decides how the reward is drawn and which effect shows it.</summary>
public enum InGameEvent
{
    None = 0,
    Missions = 1,
    WhatsCooking = 2,
    Phone = 3,
    ServingPlatter = 4,
    Microwave = 5,
    CookiesOfFortune = 6,
    KitchenUps = 7,
    WhatsCookingTutorial = 8,
    SpecialOrder = 9,
}
