using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using NVorbis;
using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Desktop;

/// <summary>One sound on the speakers, from the call that starts it until it is over.</summary>
internal abstract class PlayingSound(SoundClip clip) : IPlayingSound, IDisposable
{
    private float volume = 1;
    private bool isStopped;

    protected SoundClip Clip => clip;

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

    public virtual bool IsOver => isStopped || Instance is { State: SoundState.Stopped };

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

    /// <summary>Once a frame: starts the sound when it is ready.</summary>
    public virtual void Update()
    {
        if (Instance is not null || isStopped || Make() is not { } made)
            return;
        Instance = made;
        made.Volume = volume;
        made.Play();
    }

    /// <summary>Null as long as the sound is being decoded.</summary>
    protected abstract SoundEffectInstance? Make();

    /// <summary>Names it in reports of faults.</summary>
    public sealed override string ToString() => clip.Path;

    public virtual void Dispose()
    {
        Stop();
        Instance?.Dispose();
    }
}

/// <summary>A short sound that was decoded as a whole.</summary>
internal sealed class KeptSound(SoundClip clip, Func<Task<SoundEffect>> effect, bool loops) : PlayingSound(clip)
{
    protected override SoundEffectInstance? Make()
    {
        if (effect() is not { IsCompleted: true } decoded)
            return null;
        var made = decoded.GetAwaiter().GetResult().CreateInstance();
        made.IsLooped = loops;
        return made;
    }
}

/// <summary>Music: it is decoded in the background, a second at a time, and its end joins its beginning without a gap.</summary>
internal sealed class StreamedSound(SoundClip clip, bool loops) : PlayingSound(clip)
{
    private const int SecondsAhead = 2;
    private readonly byte[] second = new byte[clip.SampleRate * clip.Channels * 2];
    private VorbisReader? reader;
    private Task<int>? decoding;
    private bool isDecoded;

    public override bool IsOver => base.IsOver || (isDecoded && Instance is DynamicSoundEffectInstance { PendingBufferCount: 0 });

    public override void Update()
    {
        decoding ??= Task.Run(DecodeSecond);
        base.Update();
        if (Instance is DynamicSoundEffectInstance instance)
            Feed(instance);
    }

    protected override SoundEffectInstance? Make()
    {
        if (decoding is not { IsCompleted: true })
            return null;
        var made = new DynamicSoundEffectInstance(Clip.SampleRate, (AudioChannels)Clip.Channels);
        Feed(made);
        return made;
    }

    private void Feed(DynamicSoundEffectInstance instance)
    {
        if (isDecoded || decoding is not { IsCompleted: true } || instance.PendingBufferCount >= SecondsAhead)
            return;
        var count = decoding.GetAwaiter().GetResult();
        if (count > 0)
            instance.SubmitBuffer(second, 0, count);
        isDecoded = count < second.Length;
        if (!isDecoded)
            decoding = Task.Run(DecodeSecond);
    }

    private int DecodeSecond()
    {
        reader ??= Clip.Read();
        var count = Pcm.Read(reader, second);
        while (loops && count < second.Length && reader.TotalSamples > 0)
        {
            reader.SeekTo(0);
            count += Pcm.Read(reader, second.AsSpan(count));
        }
        return count;
    }

    public override void Dispose()
    {
        base.Dispose();
        decoding?.ContinueWith(_ => reader?.Dispose(), TaskScheduler.Default);
    }
}

/// <summary>Decodes into the 16-bit samples that the speakers take.</summary>
internal static class Pcm
{
    /// <summary>Fills the buffer as far as the sound goes and returns the number of bytes.</summary>
    public static int Read(VorbisReader reader, Span<byte> buffer)
    {
        var samples = MemoryMarshal.Cast<byte, short>(buffer);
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
