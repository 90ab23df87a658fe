using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>The pot minigame. The names are part of the save format.</summary>
public sealed class WhatsCookingSaveLoadDataV1(
    WhatsCookingProgressDataV1 whatsCookingProgressData,
    double timeToWhatsCooking,
    bool kitchenNinjaPurchased)
{
    private readonly WhatsCookingProgressDataV1 whatsCookingProgressData = whatsCookingProgressData;
    private readonly double timeToWhatsCooking = timeToWhatsCooking;
    private readonly bool kitchenNinjaPurchased = kitchenNinjaPurchased;

    public WhatsCookingProgressDataV1 WhatsCookingProgressData => whatsCookingProgressData;

    /// <summary>In seconds; 0 or less while a game is shown.</summary>
    public double TimeToWhatsCooking => timeToWhatsCooking;

    public bool KitchenNinjaPurchased => kitchenNinjaPurchased;
}

/// <summary>A game that was begun. The names are part of the save format.</summary>
public sealed class WhatsCookingProgressDataV1(
    List<ModifierSaveLoadData> modifiers,
    bool revealPurchased,
    int chosenPotIndex,
    bool skipDoublePurchased,
    bool advertisementWatched)
{
    private readonly List<ModifierSaveLoadData> modifiers = modifiers;
    private readonly bool revealPurchased = revealPurchased;
    private readonly int chosenPotIndex = chosenPotIndex;
    private readonly bool skipDoublePurchased = skipDoublePurchased;
    private readonly bool advertisementWatched = advertisementWatched;

    /// <summary>The rewards in the order of the pots.</summary>
    public IReadOnlyList<ModifierSaveLoadData> Modifiers => modifiers;

    public bool RevealPurchased => revealPurchased;

    /// <summary>-1 when no pot was chosen.</summary>
    public int ChosenPotIndex => chosenPotIndex;

    public bool SkipDoublePurchased => skipDoublePurchased;

    public bool AdvertisementWatched => advertisementWatched;
}
