using System.Reactive;
using System.Reactive.Subjects;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Tests.Support;

/// <summary>Keeps the paths of the effects that were asked for.</summary>
public sealed class SilentAudio : IAudioManager
{
    private readonly Subject<ISound> effects = new();
    private readonly Subject<ISound> others = new();

    public SilentAudio() => effects.Subscribe(sound =>
    {
        Effects.Add(sound.FilePath);
        Heard?.Invoke(sound.FilePath);
    });

    public event Action<string>? Heard;

    public List<string> Effects { get; } = [];

    public IObserver<ISound> SfxPlayingObserver => effects;

    public IObserver<ISound> MusicPlayingObserver => others;

    public IObserver<ISound> AmbientPlayingObserver => others;

    public IObserver<ISound> AmbientFinishObsever => others;

    public IObserver<bool> MusicActivationObserver { get; } = new Subject<bool>();

    public IObserver<Unit> MusicDimmObserver { get; } = new Subject<Unit>();

    public void Initialize() { }
}
