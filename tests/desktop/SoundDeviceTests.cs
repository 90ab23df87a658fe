using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Desktop;

public sealed class SoundDeviceTests
{
    /// <summary>The program has only one set of them.</summary>
    private static readonly Lock Speakers = new();

    [Theory]
    [InlineData("Audio/SFXSmall/chop3")]
    [InlineData("Audio/Music/theme_italy")]
    public void A_sound_that_cannot_be_played_stays_silent_and_is_reported_once(string path)
    {
        using var alone = Speakers.EnterScope();
        using var device = new FakeDevice();
        using var reports = new Reports();
        using var stage = new Stage(device) { FaultHandler = new FaultReporting().Report };
        using var sounds = new SoundDevice(stage);
        Assert.SkipUnless(SpinWait.SpinUntil(() => { sounds.Update(); return sounds.CanBeHeard; }, 5000), "There are no speakers.");

        var content = File.ReadAllBytes(Path.Combine(Assets.FindFolder(), path + ".ogg"));
        // What the decoder has to know before it begins.
        content.AsSpan(500, 200).Clear();
        var copy = Path.Combine(device.DataFolder, path + ".ogg");
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.WriteAllBytes(copy, content);
        var clip = new Assets(device.DataFolder).Sound(path)!;

        for (var time = 0; time < 2; time++)
        {
            var sound = (PlayingSound)sounds.Play(clip, loops: true, 0);
            Assert.True(SpinWait.SpinUntil(() => { sounds.Update(); return sound.IsOver; }, 20_000));
        }
        Assert.Contains(path, Assert.Single(reports.Errors));
    }
}
