namespace Sizzlecrest.Ui.Audio;

/// <summary>One request to play a clip. Every request is a new object.</summary>
public interface ISound
{
    /// <summary>The clip's resource path, such as "Audio/SFXSmall/button_click".</summary>
    string FilePath { get; }

    /// <summary>Called when a clip that plays once has reached its end.</summary>
    Action? OnEndPlay { get; }

    /// <summary>Called when an effect is dropped because all voices are busy.</summary>
    Action? OnFailedPlay { get; }
}

public sealed class Sound(string filePath, Action? onEndPlay, Action? onFailedPlay) : ISound
{
    public Sound(string path)
        : this(path, null, null)
    {
    }

    public string FilePath { get; } = filePath;

    public Action? OnEndPlay { get; } = onEndPlay;

    public Action? OnFailedPlay { get; } = onFailedPlay;
}
