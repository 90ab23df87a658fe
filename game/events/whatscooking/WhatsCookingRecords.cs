using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>The pot minigame. The names are part of the save format.</summary>
/// <param name="TimeToWhatsCooking">In seconds; 0 or less while a game is shown.</param>
public sealed record WhatsCookingSaveLoadDataV1(
    WhatsCookingProgressDataV1 WhatsCookingProgressData,
    double TimeToWhatsCooking,
    bool KitchenNinjaPurchased);

/// <summary>A game that was begun. The names are part of the save format.</summary>
/// <param name="Modifiers">The rewards in the order of the pots.</param>
/// <param name="ChosenPotIndex">-1 when no pot was chosen.</param>
public sealed record WhatsCookingProgressDataV1(
    List<ModifierSaveLoadData> Modifiers,
    bool RevealPurchased,
    int ChosenPotIndex,
    bool SkipDoublePurchased,
    bool AdvertisementWatched);
