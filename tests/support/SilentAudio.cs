using System.Reactive;
using System.Reactive.Subjects;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Tests.Support;

/// <summary>Keeps the paths of the sounds that were asked for.</summary>
public sealed class SilentAudio : IAudioManager
{
    private readonly Subject<ISound> effects = new();
    private readonly Subject<ISound> loops = new();
    private readonly Subject<ISound> endings = new();

    public SilentAudio()
    {
        effects.Subscribe(sound =>
        {
            Effects.Add(sound.FilePath);
            Heard?.Invoke(sound.FilePath);
        });
        loops.Subscribe(sound => Loops.Add(sound.FilePath));
        endings.Subscribe(sound => Loops.Remove(sound.FilePath));
    }

    public event Action<string>? Heard;

    public List<string> Effects { get; } = [];

    /// <summary>Those that go on.</summary>
    public List<string> Loops { get; } = [];

    public IObserver<ISound> SfxPlayingObserver => effects;

    public IObserver<ISound> MusicPlayingObserver { get; } = new Subject<ISound>();

    public IObserver<ISound> AmbientPlayingObserver => loops;

    public IObserver<ISound> AmbientFinishObsever => endings;

    public IObserver<bool> MusicActivationObserver { get; } = new Subject<bool>();

    public IObserver<Unit> MusicDimmObserver { get; } = new Subject<Unit>();

    public void Initialize() { }
}
