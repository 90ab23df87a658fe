using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Tests.Support;

/// <summary>Keeps what would be heard.</summary>
public sealed class RecordingSoundDevice : ISoundDevice
{
    private readonly List<Playing> playing = [];
    private bool isPaused;

    /// <summary>Names and volumes in percent of all sounds that weren't stopped, the oldest first. Nothing while they are paused.</summary>
    public string Heard => isPaused ? "" : string.Join(" ", playing.Select(sound => $"{sound.Name}:{sound.Volume * 100:0}"));

    public IPlayingSound Play(SoundClip clip, bool loops, float volume)
    {
        var sound = new Playing(this, Assets.NameOf(clip.Path)) { Volume = volume };
        playing.Add(sound);
        return sound;
    }

    public void SetPaused(bool isPaused) => this.isPaused = isPaused;

    private sealed class Playing(RecordingSoundDevice device, string name) : IPlayingSound
    {
        public string Name => name;

        public float Volume { get; set; }

        public void Stop() => device.playing.Remove(this);
    }
}
