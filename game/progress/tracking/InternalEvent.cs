namespace Sizzlecrest.Progress.Tracking;

/// <summary>What achievements may count. Each comes with a value: 1 unless told otherwise.</summary>
public enum InternalEventType
{
    /// <summary>A frame.</summary>
    Update = 0,

    /// <summary>The balance of coins.</summary>
    MoneyStatement = 1,

    /// <summary>The coins of one chop.</summary>
    ChopCoins = 2,

    /// <summary>The coins that a penalty took.</summary>
    MoneyLoss = 3,

    /// <summary>The new level, counted from 1.</summary>
    CheferyLevelUpgrade = 4,

    Tap = 5,

    /// <summary>Not told: the end says it all.</summary>
    TapFastStart = 6,

    /// <summary>For how many seconds the player was fast.</summary>
    TapFastEnd = 7,

    /// <summary>How many units of the investment there are now.</summary>
    InvestmentPurchase = 8,

    /// <summary>How many offline levels the investment has now.</summary>
    InvestmentOfflineLevelUpgrade = 9,

    InvestmentLoss = 10,
    ClocheOpen = 11,
    WhatsCookingPotOpened = 12,
    MissionCompleted = 13,
    WillTravelToAnotherCountry = 14,
    DidTravelToAnotherCountry = 15,
    RegionChange = 16,
    Restoration = 17,
    CkgOwn = 18,

    /// <summary>How many friends were added.</summary>
    SocialFriendAdd = 19,

    /// <summary>The pet's id.</summary>
    RestorationPetUnlock = 20,

    /// <summary>The level at which the game ended.</summary>
    CookiesOfFortuneLevel = 21,

    CookiesOfFortunePlay = 22,

    /// <summary>How many of them.</summary>
    CookiesOfFortuneRoachKill = 23,

    PuzzleUnlock = 24,
    CharacterCustomizationApplied = 25,
    ShareRestaurant = 26,
    MicrowavePlay = 27,
    AchievementFinished = 28,
}

/// <summary>The kinds of things that the chef collects. Saved and named by rules: the values stay.</summary>
public enum CkgType
{
    Hat = 0,
    Knife = 1,
    Glove = 2,
    Pet = 3,
    RecipeOnline = 4,
    RecipeOffline = 5,
    RecipeOnlineTotal = 6,
}

/// <summary>What a puzzle shows, and so what it brings.</summary>
public enum CofPuzzleType
{
    Pet = 0,
    Region = 1,
}

/// <summary>Something has happened in a country. At most one of the details is given, where the type has one.</summary>
public readonly record struct InternalEvent(InternalEventType Type, double Value, Country Country)
{
    public int? RegionId { get; init; }

    public int? InvestmentIndex { get; init; }

    public CkgType? CkgType { get; init; }

    public CofPuzzleType? PuzzleType { get; init; }
}
