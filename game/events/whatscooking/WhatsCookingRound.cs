using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Whatscooking;

/// <summary>One game with the pots, from the drawing of its rewards until the chosen one is paid. All of it is saved.</summary>
/// <param name="modifiers">What the pots hold, from left to right.</param>
public sealed class WhatsCookingRound(IReadOnlyList<Modifier> modifiers)
{
    public const int Pots = 3;
    private const int NoPot = -1;

    public IReadOnlyList<Modifier> Modifiers { get; } = modifiers;

    public int SelectedPotIndex { get; set; } = NoPot;

    public bool IsPotSelected => SelectedPotIndex != NoPot;

    public Modifier SelectedModifier => Modifiers[SelectedPotIndex];

    public bool RevealPurchased { get; set; }

    /// <summary>The reward is paid twice, or the penalty not at all.</summary>
    public bool SkipDoublePurchased { get; set; }

    public bool AdvertisementWatched { get; set; }

    /// <summary>The saved game; null when it wasn't one, or was never begun.</summary>
    public static WhatsCookingRound? Load(WhatsCookingProgressDataV1? saved, IModifiersFactory modifiersFactory)
    {
        var modifiers = saved?.Modifiers?.Select(modifiersFactory.CreateModifier).OfType<Modifier>().ToList();
        if (saved is null || modifiers is not { Count: >= Pots })
            return null;
        return new(modifiers)
        {
            SelectedPotIndex = saved.ChosenPotIndex is >= 0 and < Pots ? saved.ChosenPotIndex : NoPot,
            RevealPurchased = saved.RevealPurchased,
            SkipDoublePurchased = saved.SkipDoublePurchased,
            AdvertisementWatched = saved.AdvertisementWatched,
        };
    }

    /// <param name="round">Null between two games.</param>
    public static WhatsCookingProgressDataV1 Save(WhatsCookingRound? round) => round is null
        ? new([], false, NoPot, false, false)
        : new([.. round.Modifiers.Select(modifier => modifier.Save())], round.RevealPurchased, round.SelectedPotIndex, round.SkipDoublePurchased, round.AdvertisementWatched);
}
