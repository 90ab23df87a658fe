using Sizzlecrest.Engine.Audio;

namespace Sizzlecrest.Ui.Audio;

/// <summary>
/// Plays what features ask for: at most five effects at a time, any number of loops, one track of music. It lives as long
/// as the game and times its sounds itself, so that none hangs on a scene.
/// </summary>
public sealed class AudioManager : Component, IAudioManager, IAudioActivator
{
    private const int CacheSize = 10;
    private const int SoundSourcesSFX = 5;
    private const int SoundSourcesAmbient = 2;

    private readonly Subject<ISound> sfxPlayingOutput = new();
    private readonly Subject<ISound> musicPlayingOutput = new();
    private readonly Subject<ISound> ambientPlayingOutput = new();
    private readonly Subject<ISound> ambientFinishOutput = new();
    private readonly Subject<Unit> musicDimmOutput = new();
    private readonly Subject<bool> musicActivationSubject = new();
    private readonly Subject<bool> sfxActivationSubject = new();
    private readonly LruCache<string, SoundClip> clipsCache = new(CacheSize);
    private AudioBalancer? playerBalancerSFX;
    private AudioBalancer? playerBalancerAmbient;
    private CrossFadeMusicPlayer? musicPlayer;

    public IObserver<ISound> SfxPlayingObserver => sfxPlayingOutput;

    public IObserver<ISound> MusicPlayingObserver => musicPlayingOutput;

    public IObserver<ISound> AmbientPlayingObserver => ambientPlayingOutput;

    public IObserver<ISound> AmbientFinishObsever => ambientFinishOutput;

    public IObserver<bool> MusicActivationObserver => musicActivationSubject;

    public IObserver<Unit> MusicDimmObserver => musicDimmOutput;

    public IObserver<bool> SFXActivationObserver => sfxActivationSubject;

    public void Initialize()
    {
        var effects = playerBalancerSFX = new LimitedBalancer(Owner, SoundSourcesSFX);
        var loops = playerBalancerAmbient = new OnDemandBalancer(Owner, SoundSourcesAmbient);
        var music = musicPlayer = new CrossFadeMusicPlayer(Owner);

        sfxPlayingOutput.Subscribe(sound => Play(sound, effects));
        musicPlayingOutput.Subscribe(sound => music.PlayMusic(Stage.Assets.Sound(sound.FilePath)));
        ambientPlayingOutput.Subscribe(sound => Play(sound, loops));
        ambientFinishOutput.Subscribe(loops.InterruptSound);
        musicDimmOutput.Subscribe(_ => music.PlayMusic(null));
        musicActivationSubject.Subscribe(isActive => music.SetSoundVolume(GetSoundVolume(isActive)));
        sfxActivationSubject.Subscribe(isActive =>
        {
            effects.SetSoundVolume(GetSoundVolume(isActive));
            loops.SetSoundVolume(GetSoundVolume(isActive));
        });
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        playerBalancerSFX?.Update(Stage.Time.UnscaledDelta);
        playerBalancerAmbient?.Update(Stage.Time.UnscaledDelta);
        musicPlayer?.Update(Stage.Time.UnscaledDelta);
    }

    private static float GetSoundVolume(bool isActive) => isActive ? 1 : 0;

    /// <summary>A clip that doesn't exist fails like one that finds no voice.</summary>
    private void Play(ISound sound, AudioBalancer balancer)
    {
        if (GetClip(sound.FilePath) is { } clip)
            balancer.PlaySound(sound, clip);
        else
            sound.OnFailedPlay?.Invoke();
    }

    private SoundClip? GetClip(string path)
    {
        if (clipsCache.Contains(path))
            return clipsCache.GetValue(path);
        var clip = Stage.Assets.Sound(path);
        if (clip is not null)
            clipsCache.AddValue(path, clip);
        return clip;
    }
}
