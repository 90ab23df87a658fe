using NVorbis;

namespace Sizzlecrest.Engine.Audio;

/// <summary>A sound from the assets.</summary>
public sealed class SoundClip
{
    private readonly Func<Stream> open;

    internal SoundClip(string path, Func<Stream> open)
    {
        Path = path;
        this.open = open;
        using var file = open();
        var head = OggHead.Read(file);
        (Length, Channels, SampleRate) = (head.Samples / (double)head.SampleRate, head.Channels, head.SampleRate);
    }

    /// <summary>Below the assets folder, without extension.</summary>
    public string Path { get; }

    /// <summary>Seconds.</summary>
    public double Length { get; }

    /// <summary>1 or 2.</summary>
    public int Channels { get; }

    /// <summary>Samples a second for each channel.</summary>
    public int SampleRate { get; }

    /// <summary>Opens the sound to be decoded.</summary>
    public VorbisReader Read() => new(open(), closeOnDispose: true);
}
