namespace Sizzlecrest.Engine.Audio;

/// <summary>What makes sounds heard. A machine without one plays silently.</summary>
public interface ISoundDevice
{
    /// <summary>Starts a clip and returns the handle by which it is changed and stopped.</summary>
    IPlayingSound Play(SoundClip clip, bool loops, float volume);

    /// <summary>Holds all sounds where they are, or lets them go on.</summary>
    void SetPaused(bool isPaused);
}

/// <summary>A clip that is being heard.</summary>
public interface IPlayingSound
{
    /// <summary>0 to 1.</summary>
    float Volume { set; }

    /// <summary>Ends it for good.</summary>
    void Stop();
}
