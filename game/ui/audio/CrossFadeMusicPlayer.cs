using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Ui.Audio;

/// <summary>Plays one track in a loop, and lets the next one rise while the old one fades, within a second.</summary>
public sealed class CrossFadeMusicPlayer(SceneObject audioSourceContainer)
{
    private readonly Voice sourcePrimary = audioSourceContainer.Add<Voice>(voice => voice.Loops = true);
    private readonly Voice sourceSecondary = audioSourceContainer.Add<Voice>(voice => voice.Loops = true);
    private Voice? lowering;
    private Voice? rising;

    // The share of the fading track, from 1 down to 0.
    private float level;
    private float soundVolume;

    /// <summary>Changes the track; none fades out to silence.</summary>
    public void PlayMusic(SoundClip? clip)
    {
        (lowering, rising) = sourcePrimary.IsPlaying ? (sourcePrimary, sourceSecondary) : (sourceSecondary, sourcePrimary);
        level = soundVolume > 0 ? 1 : 0;
        SetVolumes();
        rising.Clip = clip;
        rising.Play();
        if (level == 0)
            lowering.Stop();
    }

    public void SetSoundVolume(float soundVolume)
    {
        this.soundVolume = soundVolume;
        SetVolumes();
    }

    public void Update(float seconds)
    {
        if (level == 0)
            return;
        level = Math.Max(0, level - seconds);
        SetVolumes();
        if (level == 0)
            lowering?.Stop();
    }

    private void SetVolumes()
    {
        lowering?.Volume = level * soundVolume;
        rising?.Volume = (1 - level) * soundVolume;
    }
}
