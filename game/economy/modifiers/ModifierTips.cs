namespace Sizzlecrest.Economy.Modifiers;

/// <summary>A hint for the player on how to make the most of a reward.</summary>
public static class ModifierTips
{
    public static string GetInlineTagForModifier(ModifierType modifierType) => modifierType switch
    {
        ModifierType.CutValue => ScriptLocalization.REWARDS_TIPS.CUT_VALUE,
        ModifierType.BoilingCoins => ScriptLocalization.REWARDS_TIPS.BOILING_COINS,
        _ => "",
    };
}
