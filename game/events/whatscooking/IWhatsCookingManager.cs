using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>The minigame with the three pots, as the rest of the restaurant sees it.</summary>
public interface IWhatsCookingManager
{
    /// <summary>From the first sign of the curtain until the player has chosen what to do with the reward.</summary>
    bool IsActive { get; }

    /// <summary>A game is up and all pots are still closed.</summary>
    bool IsChoosing { get; }

    /// <summary>The player owns the kitchen ninja, who can double any reward.</summary>
    bool KitchenUpNinjaPurchased { get; }

    WhatsCookingData WhatsCookingData { get; }

    /// <summary>Whether the restaurant is out of sight, told while the curtain covers the screen. Repeats its latest value to a new subscriber.</summary>
    IObservable<bool> WhatsCookingActiveStream { get; }

    /// <summary>The player has chosen; the curtain is about to fall.</summary>
    IObservable<Unit> WhatCookingFinishStream { get; }

    /// <summary>What was in the pot, once the restaurant is back and the player has it.</summary>
    IObservable<Modifier> RewardPaidStream { get; }

    /// <summary>The curtain has opened again, on the pots or on the restaurant.</summary>
    IObservable<Unit> AnimationFinishStream { get; }

    /// <summary>The pot that the player opens: 0 left, 1 middle, 2 right.</summary>
    IObservable<int> PotSelectedStream { get; }
}
