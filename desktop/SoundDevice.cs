using Microsoft.Xna.Framework.Audio;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Desktop;

/// <summary>Plays on the speakers, as far as there are any. Short sounds are decoded once and kept; long ones are decoded while they play.</summary>
internal sealed class SoundDevice(Stage stage) : ISoundDevice, IDisposable
{
    private const double LongSeconds = 8;
    private readonly Speakers speakers = new();
    private readonly Dictionary<string, Task<SoundEffect>> effects = [];
    private readonly List<PlayingSound> playing = [];
    private bool isPaused;

    public bool CanBeHeard => !isPaused && speakers.AreThere;

    public IPlayingSound Play(SoundClip clip, bool loops, float volume)
    {
        PlayingSound sound = clip.Length > LongSeconds ? new StreamedSound(clip, loops) : new KeptSound(clip, () => Effect(clip), loops);
        sound.Volume = volume;
        if (CanBeHeard)
            Update(sound);
        // Music waits. Nobody wants to hear a coin later.
        else if (sound is KeptSound && !loops)
            sound.Stop();
        playing.Add(sound);
        return sound;
    }

    public void SetPaused(bool isPaused)
    {
        this.isPaused = isPaused;
        foreach (var sound in playing)
            sound.SetPaused(isPaused);
    }

    /// <summary>Once a frame: starts what has been decoded, gives back what is over.</summary>
    public void Update()
    {
        speakers.Update();
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (CanBeHeard)
                Update(playing[i]);
            if (!playing[i].IsOver)
                continue;
            playing[i].Dispose();
            playing.RemoveAt(i);
        }
    }

    public void Dispose()
    {
        foreach (var sound in playing)
            sound.Dispose();
        playing.Clear();
        speakers.Dispose();
    }

    /// <summary>A damaged sound stays silent, and the game goes on.</summary>
    private void Update(PlayingSound sound)
    {
        if (!stage.Guard(sound, static playing => playing.Update()))
            sound.Stop();
    }

    private Task<SoundEffect> Effect(SoundClip clip)
    {
        if (!effects.TryGetValue(clip.Path, out var effect))
            effects[clip.Path] = effect = Task.Run(() => Decode(clip));
        return effect;
    }

    private static SoundEffect Decode(SoundClip clip)
    {
        using var reader = clip.Read();
        var bytes = new byte[(reader.TotalSamples + 1) * reader.Channels * 2];
        var count = Pcm.Read(reader, bytes);
        return new(bytes, 0, count, clip.SampleRate, (AudioChannels)clip.Channels, 0, 0);
    }
}
