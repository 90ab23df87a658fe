/*
 * Holds one sound each for a ticket that appears, an order that is taken and a tip that is
 * offered, all made from the same audio manager and started directly by the order manager.
 */
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Events.Orders;

public sealed class SpecialOrderSoundsPlayer(IAudioManager audioManager)
{
    private readonly OnActionSfxCreator shown = new(audioManager, "Audio/SFXSmall/popup_open");
    private readonly OnActionSfxCreator started = new(audioManager, "Audio/SFXMedium/platter_coins_small");
    private readonly OnActionSfxCreator succeeded = new(audioManager, "Audio/SFXMedium/mission_completed");

    public void PlayShown() => shown.CreateSoundWithoutStream(Unit.Default);

    public void PlayStarted() => started.CreateSoundWithoutStream(Unit.Default);

    public void PlaySucceeded() => succeeded.CreateSoundWithoutStream(Unit.Default);
}
