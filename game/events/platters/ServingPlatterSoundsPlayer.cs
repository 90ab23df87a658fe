using System.Reactive;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Events.Platters;

public sealed class ServingPlatterSoundsPlayer(IAudioManager audioManager)
{
    private readonly OnActionSfxCreator falling = new(audioManager, "Audio/SFXMedium/platter_down");
    private readonly OnActionSfxCreator opening = new(audioManager, "Audio/SFXMedium/platter_Open");
    private readonly OnActionSfxCreator stars = new(audioManager, "Audio/SFXMedium/platter_stars");
    private readonly OnActionSfxCreator fewCoins = new(audioManager, "Audio/SFXMedium/platter_coins_small");
    private readonly OnActionSfxCreator manyCoins = new(audioManager, "Audio/SFXMedium/platter_coins_big");

    public void PlayFalling() => falling.CreateSoundWithoutStream(Unit.Default);

    public void PlayOpening() => opening.CreateSoundWithoutStream(Unit.Default);

    public void PlayClaimed(Modifier reward)
    {
        var sound = (reward.ModifierType, reward.Value) switch
        {
            (ModifierType.StarsReward, _) => stars,
            (ModifierType.BoilingCoins, < 150) => fewCoins,
            (ModifierType.BoilingCoins, _) => manyCoins,
            _ => null,
        };
        sound?.CreateSoundWithoutStream(Unit.Default);
    }
}
