using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using NVorbis;
using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Desktop;

/// <summary>One sound on the speakers, from the call that starts it until it is over.</summary>
internal abstract class PlayingSound : IPlayingSound, IDisposable
{
    private float volume = 1;
    private bool isStopped;

    protected SoundEffectInstance? Instance { get; private set; }

    public float Volume
    {
        set
        {
            volume = value;
            if (Instance is not null && !isStopped)
                Instance.Volume = value;
        }
    }

    public bool IsOver => isStopped || Instance is { State: SoundState.Stopped };

    public void Stop()
    {
        if (isStopped)
            return;
        isStopped = true;
        Instance?.Stop();
    }

    public void SetPaused(bool isPaused)
    {
        if (isStopped)
            return;
        if (isPaused)
            Instance?.Pause();
        else if (Instance is { State: SoundState.Paused })
            Instance.Resume();
    }

    /// <summary>Starts the sound once it is ready.</summary>
    public void Update()
    {
        if (Instance is not null || isStopped || Make() is not { } made)
            return;
        Instance = made;
        made.Volume = volume;
        made.Play();
    }

    /// <summary>Null as long as the sound is being decoded.</summary>
    protected abstract SoundEffectInstance? Make();

    public virtual void Dispose()
    {
        Stop();
        Instance?.Dispose();
    }
}

/// <summary>A short sound that was decoded as a whole.</summary>
internal sealed class KeptSound(Task<SoundEffect> effect, bool loops) : PlayingSound
{
    protected override SoundEffectInstance? Make()
    {
        if (!effect.IsCompleted)
            return null;
        var made = effect.Result.CreateInstance();
        made.IsLooped = loops;
        return made;
    }
}

/// <summary>Music: it is decoded in quarters of a second, two seconds ahead, and its end joins its beginning without a gap.</summary>
internal sealed class StreamedSound(SoundClip clip, bool loops) : PlayingSound
{
    private const int Waiting = 8;
    private readonly VorbisReader reader = clip.Read();
    private readonly byte[] buffer = new byte[clip.SampleRate / 4 * clip.Channels * 2];

    protected override SoundEffectInstance Make()
    {
        var made = new DynamicSoundEffectInstance(clip.SampleRate, (AudioChannels)clip.Channels);
        made.BufferNeeded += (_, _) => Fill(made);
        Fill(made);
        return made;
    }

    private void Fill(DynamicSoundEffectInstance instance)
    {
        while (instance.PendingBufferCount < Waiting)
        {
            var count = Pcm.Read(reader, buffer);
            if (count > 0)
                instance.SubmitBuffer(buffer, 0, count);
            if (count == buffer.Length)
                continue;
            if (!loops)
                return;
            reader.SeekTo(0);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        reader.Dispose();
    }
}

/// <summary>Decodes into the 16-bit samples that the speakers take.</summary>
internal static class Pcm
{
    /// <summary>Fills the buffer as far as the sound goes and returns the number of bytes.</summary>
    public static int Read(VorbisReader reader, byte[] buffer)
    {
        var samples = MemoryMarshal.Cast<byte, short>(buffer.AsSpan());
        Span<float> decoded = stackalloc float[4096];
        var count = 0;
        while (count < samples.Length)
        {
            var read = reader.ReadSamples(decoded[..Math.Min(decoded.Length, samples.Length - count)]);
            if (read == 0)
                break;
            foreach (var sample in decoded[..read])
                samples[count++] = (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
        }
        return count * 2;
    }
}
