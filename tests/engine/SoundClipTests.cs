/*
 * Compares the length, channels and sample rate of each ogg clip with what its decoder reports,
 * turning length times rate into a rounded sample count.
 */
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Tests.Engine;

public sealed class SoundClipTests
{
    [Fact]
    public void Every_clip_is_as_long_as_what_can_be_decoded_of_it()
    {
        var assets = new Assets(Assets.FindFolder());
        var paths = assets.List("Audio", "ogg");
        // Without this, an empty list would let the test pass unchecked.
        Assert.NotEmpty(paths);
        foreach (var path in paths)
        {
            var clip = assets.Sound(path)!;
            using var reader = UnreadableAssetException.Read(path, clip.Read);
            var samples = (long)Math.Round(clip.Length * clip.SampleRate);
            Assert.Equal((path, reader.TotalSamples, reader.Channels, reader.SampleRate), (path, samples, clip.Channels, clip.SampleRate));
        }
    }
}
