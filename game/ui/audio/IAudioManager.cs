namespace Sizzlecrest.Ui.Audio;

/// <summary>The game's one sound service. Features push requests into its observers and never touch a voice.</summary>
public interface IAudioManager
{
    /// <summary>Plays a sound effect.</summary>
    IObserver<ISound> SfxPlayingObserver { get; }

    /// <summary>Changes the music track.</summary>
    IObserver<ISound> MusicPlayingObserver { get; }

    /// <summary>Starts a loop that goes on until it is finished.</summary>
    IObserver<ISound> AmbientPlayingObserver { get; }

    /// <summary>Stops the loop with the same clip that was started last.</summary>
    IObserver<ISound> AmbientFinishObsever { get; }

    /// <summary>Music on or off.</summary>
    IObserver<bool> MusicActivationObserver { get; }

    /// <summary>Fades the music out to silence.</summary>
    IObserver<Unit> MusicDimmObserver { get; }

    void Initialize();
}

/// <summary>Turns the channels on and off, as the player's settings say.</summary>
public interface IAudioActivator
{
    IObserver<bool> MusicActivationObserver { get; }

    IObserver<bool> SFXActivationObserver { get; }
}
