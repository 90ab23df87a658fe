using System.Reactive;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Events.Platters;

public sealed class ServingPlatterSoundsPlayer(IAudioManager audioManager)
{
    private readonly OnActionSfxCreator falling = new(audioManager, "Audio/SFXMedium/platter_down");
    private readonly OnActionSfxCreator opening = new(audioManager, "Audio/SFXMedium/platter_Open");
    private readonly OnActionSfxCreator fewCoins = new(audioManager, "Audio/SFXMedium/platter_coins_small");
    private readonly RewardSounds rewards = new(audioManager);

    public void PlayFalling() => falling.CreateSoundWithoutStream(Unit.Default);

    public void PlayOpening() => opening.CreateSoundWithoutStream(Unit.Default);

    public void PlayClaimed(Modifier reward)
    {
        if (reward is { ModifierType: ModifierType.BoilingCoins, Value: < 150 })
            fewCoins.CreateSoundWithoutStream(Unit.Default);
        else
            rewards.CreateSoundWithoutStream(reward.ModifierType);
    }
}
