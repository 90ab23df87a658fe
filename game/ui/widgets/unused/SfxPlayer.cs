using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Plays all its clips at once, as loud as the voice beside it. The player's switch for sounds doesn't count here.</summary>
public sealed class SfxPlayer : Component
{
    public List<SoundClip> Sounds { get; init; } = [];

    public void PlaySounds()
    {
        foreach (var sound in Sounds)
            Stage.SoundDevice?.Play(sound, loops: false, Owner.Require<Voice>().Volume);
    }
}
