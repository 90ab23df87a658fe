using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Whatscooking;

/// <param name="potIndex">0 is the left one; the makers count from 1.</param>
public sealed class WhatsCookingPotSelectionAnalyticsEvent(int potIndex)
    : DesignAnalyticsEvent(Whole("potId", potIndex + 1), "WhatsCooking", "PotSelection");

public sealed class WhatsCookingPotsRevealAnalyticsEvent() : DesignAnalyticsEvent("WhatsCooking", "PotsReveal");

/// <summary>What the player has done with a reward or penalty.</summary>
public abstract class WhatsCookingChoiceAnalyticsEvent(string choice, ModifierType modifierType)
    : DesignAnalyticsEvent("WhatsCooking", choice, modifierType.ToString());

public sealed class WhatsCookingModifierAcceptAnalyticsEvent(ModifierType type) : WhatsCookingChoiceAnalyticsEvent("ModifierAccept", type);

public sealed class WhatsCookingPenaltySkippedWithAdAnalyticsEvent(ModifierType type) : WhatsCookingChoiceAnalyticsEvent("SkipWithAd", type);

public sealed class WhatsCookingRewardDoubledWithAdAnalyticsEvent(ModifierType type) : WhatsCookingChoiceAnalyticsEvent("DoubleWithAd", type);

public sealed class WhatsCookingPenaltySkippedWithStarsAnalyticsEvent(ModifierType type) : WhatsCookingChoiceAnalyticsEvent("SkipWithStars", type);

public sealed class WhatsCookingRewardDoubledWithStarsAnalyticsEvent(ModifierType type) : WhatsCookingChoiceAnalyticsEvent("DoubleWithStars", type);

public sealed class WhatsCookingPenaltySkippedWithKitchenNinjaAnalyticsEvent(ModifierType type)
    : WhatsCookingChoiceAnalyticsEvent("SkipWithKitchenNinja", type);

public sealed class WhatsCookingRewardDoubledWithKitchenNinjaAnalyticsEvent(ModifierType type)
    : WhatsCookingChoiceAnalyticsEvent("DoubleWithKitchenNinja", type);
