using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Ui.Audio;

/// <summary>Plays one track in a loop, and lets the next one rise while the others fade, within a second.</summary>
public sealed class CrossFadeMusicPlayer(SceneObject audioSourceContainer)
{
    private readonly List<Track> tracks = [];
    private Track? wanted;
    private float soundVolume;

    private sealed class Track(Voice voice)
    {
        public Voice Voice => voice;

        /// <summary>How far it has risen, from 0 to 1.</summary>
        public float Level { get; set; }
    }

    /// <summary>Changes the track; none fades out to silence.</summary>
    public void PlayMusic(SoundClip? clip)
    {
        wanted = null;
        if (clip is not null)
        {
            wanted = tracks.Find(track => !track.Voice.IsPlaying) ?? AddTrack();
            wanted.Level = 0;
            wanted.Voice.Volume = 0;
            wanted.Voice.Clip = clip;
            wanted.Voice.Play();
        }
        // Nobody hears a fade while the music is off.
        if (soundVolume == 0)
            Fade(1);
    }

    public void SetSoundVolume(float soundVolume)
    {
        this.soundVolume = soundVolume;
        Fade(0);
    }

    public void Update(float seconds) => Fade(seconds);

    /// <summary>Each track goes on from the level that it has.</summary>
    private void Fade(float seconds)
    {
        foreach (var track in tracks)
        {
            track.Level = Math.Clamp(track.Level + (track == wanted ? seconds : -seconds), 0, 1);
            track.Voice.Volume = track.Level * soundVolume;
            if (track.Level == 0 && track != wanted)
                track.Voice.Stop();
        }
    }

    private Track AddTrack()
    {
        tracks.Add(new(audioSourceContainer.Add<Voice>(voice => voice.Loops = true)));
        return tracks[^1];
    }
}
