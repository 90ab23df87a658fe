namespace Sizzlecrest.Ui.Audio;

/// <summary>Plays sounds whenever a stream emits. The caller owns the subscription.</summary>
public interface IOnActionSFXCreator<T>
{
    IDisposable SetActivationStream(IObservable<T> activationStream);

    /// <summary>Plays as if the stream had emitted the value.</summary>
    void CreateSoundWithoutStream(T emitedValueSusbstitute);
}

/// <summary>Ends a loop whenever a stream emits.</summary>
public interface IOnActionAmbientCreator<T>
{
    IDisposable SetDesactivationStream(IObservable<T> desactivationStream);

    void DesactivateSoundWithoutStream(T emitedValueSusbstitute);
}

/// <summary>What all triggers share: a value comes in, none or some paths go to the effects channel.</summary>
public abstract class SfxTrigger<T>(IAudioManager audioManager) : IOnActionSFXCreator<T>
{
    public IDisposable SetActivationStream(IObservable<T> activationStream) => activationStream.Subscribe(CreateSoundWithoutStream);

    public void CreateSoundWithoutStream(T emitedValueSusbstitute)
    {
        foreach (var path in SoundsFor(emitedValueSusbstitute))
            audioManager.SfxPlayingObserver.OnNext(new Sound(path));
    }

    protected abstract IEnumerable<string> SoundsFor(T value);
}

/// <summary>Always the same effect.</summary>
public sealed class OnActionSfxCreator(IAudioManager audioManager, string soundPath) : SfxTrigger<Unit>(audioManager)
{
    protected override IEnumerable<string> SoundsFor(Unit value) => [soundPath];
}

/// <summary>One effect for true, another for false.</summary>
public sealed class OnActionBoolSfxCreator(IAudioManager audioManager, string activationSound, string desactivationSound)
    : SfxTrigger<bool>(audioManager)
{
    protected override IEnumerable<string> SoundsFor(bool value) => [value ? activationSound : desactivationSound];
}

/// <summary>Several effects at once, each on a voice of its own.</summary>
public sealed class OnActionMultipleSfxCreator(IAudioManager audioManager, List<string> sounds) : SfxTrigger<Unit>(audioManager)
{
    protected override IEnumerable<string> SoundsFor(Unit value) => sounds;
}

/// <summary>One of several effects, by chance.</summary>
public sealed class OnActionRandomSfxCreator(IAudioManager audioManager, List<string> randomSounds) : SfxTrigger<Unit>(audioManager)
{
    protected override IEnumerable<string> SoundsFor(Unit value) => [randomSounds[Engine.Stage.Current.Random.Next(randomSounds.Count)]];
}

/// <summary>The effect that belongs to the value; silence for a value without one.</summary>
public sealed class OnActionChoiceCreator<T>(Dictionary<T, string> choiceDictionary, IAudioManager audioManager) : SfxTrigger<T>(audioManager)
    where T : notnull
{
    protected override IEnumerable<string> SoundsFor(T value) => choiceDictionary.TryGetValue(value, out var path) ? [path] : [];
}

/// <summary>Starts a loop, and ends it on a second stream.</summary>
public sealed class OnActionAmbientCreator(IAudioManager audioManager, string filePath) : IOnActionSFXCreator<Unit>, IOnActionAmbientCreator<Unit>
{
    public IDisposable SetActivationStream(IObservable<Unit> activationStream) => activationStream.Subscribe(CreateSoundWithoutStream);

    public void CreateSoundWithoutStream(Unit emitedValueSusbstitute) => audioManager.AmbientPlayingObserver.OnNext(new Sound(filePath));

    public IDisposable SetDesactivationStream(IObservable<Unit> desactivationStream) => desactivationStream.Subscribe(DesactivateSoundWithoutStream);

    public void DesactivateSoundWithoutStream(Unit emitedValueSusbstitute) => audioManager.AmbientFinishObsever.OnNext(new Sound(filePath));
}
