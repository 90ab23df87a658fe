using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Idle.Restaurant;

/// <summary>Lets a figure in the background be heard: the events of its clips are names of small sounds.</summary>
internal sealed class MomentSounds : Component
{
    public void ConstructWithInjection(IAudioManager audioManager) =>
        Owner.Require<RigPlayer>().Happened += one => audioManager.SfxPlayingObserver.OnNext(new Sound($"Audio/SFXSmall/{one.Name}"));
}
