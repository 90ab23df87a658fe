using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Economy.Effects;

/// <summary>What is heard when a reward is collected; silence for boosts, which are seen to begin.</summary>
public sealed class RewardSounds(IAudioManager audioManager) : SfxTrigger<ModifierType>(audioManager)
{
    protected override IEnumerable<string> SoundsFor(ModifierType reward) => reward switch
    {
        ModifierType.BoilingCoins => ["Audio/SFXMedium/platter_coins_big"],
        ModifierType.StarsReward => ["Audio/SFXMedium/platter_stars"],
        _ => [],
    };
}
