using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Ui.Audio;

/// <summary>The voices of one channel. Idle ones are taken from the head of their list and come back at its tail.</summary>
public abstract class AudioBalancer
{
    private const float FadeSeconds = .4f;
    private readonly LinkedList<Voice> freeVoices = [];

    // The newest first.
    private readonly List<(ISound Sound, Voice Voice)> playing = [];
    private readonly List<Voice> fading = [];
    private float soundLevel = 1;

    protected AudioBalancer(SceneObject audioSourceContainer, int soundSourcesSize)
    {
        (AudioSourceContainer, SoundSourcesSize) = (audioSourceContainer, soundSourcesSize);
        for (var i = 0; i < soundSourcesSize; i++)
            freeVoices.AddFirst(audioSourceContainer.Add<Voice>());
    }

    protected SceneObject AudioSourceContainer { get; }

    protected int SoundSourcesSize { get; }

    protected int FreeVoices => freeVoices.Count;

    protected abstract bool Loops { get; }

    public void PlaySound(ISound sound, SoundClip clip)
    {
        if (TakeVoice() is not { } voice)
        {
            sound.OnFailedPlay?.Invoke();
            return;
        }
        playing.Insert(0, (sound, voice));
        (voice.Clip, voice.Loops, voice.Volume) = (clip, Loops, soundLevel);
        voice.Play();
    }

    /// <summary>Fades the sound of that clip which was started last, if there is one.</summary>
    public void InterruptSound(ISound sound)
    {
        var index = playing.FindIndex(other => other.Sound.FilePath == sound.FilePath);
        if (index < 0)
            return;
        fading.Add(playing[index].Voice);
        playing.RemoveAt(index);
    }

    /// <summary>Also for what is playing: at 0 it goes on in silence.</summary>
    public void SetSoundVolume(float volume)
    {
        soundLevel = volume;
        foreach (var (_, voice) in playing)
            voice.Volume = volume;
        foreach (var voice in fading)
            voice.Volume = Math.Min(voice.Volume, volume);
    }

    /// <summary>Once a frame: frees the voices whose clips have ended or faded.</summary>
    public void Update(float seconds)
    {
        for (var i = fading.Count - 1; i >= 0; i--)
        {
            var voice = fading[i];
            voice.Volume -= seconds / FadeSeconds;
            if (voice.Volume > 0)
                continue;
            fading.RemoveAt(i);
            Free(voice);
        }
        // An end may start or stop other sounds.
        while (playing.FindLastIndex(static one => !one.Voice.IsPlaying) is >= 0 and var ended)
        {
            var (sound, voice) = playing[ended];
            playing.RemoveAt(ended);
            Free(voice);
            sound.OnEndPlay?.Invoke();
        }
    }

    /// <summary>What happens when no voice is idle.</summary>
    protected abstract Voice? AddVoice();

    protected virtual void TakeBack(Voice voice) => freeVoices.AddLast(voice);

    private Voice? TakeVoice()
    {
        if (freeVoices.First is not { } first)
            return AddVoice();
        freeVoices.RemoveFirst();
        return first.Value;
    }

    private void Free(Voice voice)
    {
        voice.Stop();
        voice.Clip = null;
        TakeBack(voice);
    }
}

/// <summary>For effects: what comes while all voices are busy is dropped.</summary>
public sealed class LimitedBalancer(SceneObject audioSourceContainer, int soundSourcesSize) : AudioBalancer(audioSourceContainer, soundSourcesSize)
{
    protected override bool Loops => false;

    protected override Voice? AddVoice() => null;
}

/// <summary>For loops: there is always another voice, and what is too many goes again.</summary>
public sealed class OnDemandBalancer(SceneObject audioSourceContainer, int initialSoundSourcesSize)
    : AudioBalancer(audioSourceContainer, initialSoundSourcesSize)
{
    protected override bool Loops => true;

    protected override Voice? AddVoice() => AudioSourceContainer.Add<Voice>();

    protected override void TakeBack(Voice voice)
    {
        if (FreeVoices > SoundSourcesSize)
            voice.Remove();
        else
            base.TakeBack(voice);
    }
}
