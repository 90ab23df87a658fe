using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Desktop;

/// <summary>The speakers. Short sounds are decoded once and kept; long ones are decoded while they play.</summary>
internal sealed class SoundDevice : ISoundDevice, IDisposable
{
    private const double LongSeconds = 8;
    private readonly Dictionary<string, Task<SoundEffect>> effects = [];
    private readonly List<PlayingSound> playing = [];
    private bool isPaused;

    /// <summary>The machine's device, or null when it has none.</summary>
    public static SoundDevice? Find()
    {
        SilenceDriver();
        try
        {
            SoundEffect.Initialize();
            return new();
        }
        catch (NoAudioHardwareException)
        {
            return null;
        }
    }

    public IPlayingSound Play(SoundClip clip, bool loops, float volume)
    {
        PlayingSound sound = clip.Length > LongSeconds ? new StreamedSound(clip, loops) : new KeptSound(Effect(clip), loops);
        sound.Volume = volume;
        if (!isPaused)
            sound.Update();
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
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            if (!isPaused)
                playing[i].Update();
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
    }

    /// <summary>Linux' sound library complains on the console when a machine has no speakers; nobody needs to know.</summary>
    private static unsafe void SilenceDriver()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore() { }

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
