using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Events.Platters;

public sealed class ServingPlatterSoundsPlayer(IAudioManager audioManager)
{
    private readonly OnActionSfxCreator falling = new(audioManager, "Audio/SFXMedium/platter_down");
    private readonly OnActionSfxCreator opening = new(audioManager, "Audio/SFXMedium/platter_Open");

    public void PlayFalling() => falling.CreateSoundWithoutStream(Unit.Default);

    public void PlayOpening() => opening.CreateSoundWithoutStream(Unit.Default);
}
