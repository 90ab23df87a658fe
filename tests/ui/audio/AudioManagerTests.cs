/*
 * Drives an AudioManager on a test stage and reads what a RecordingSoundDevice would let be heard,
 * as "clip:volume" in per cent. Sounds are pushed into the manager's observers, Run moves the
 * clock on in steps of Frame, and speaker.Heard is compared after it. Switches for sound and music
 * go through the settings, which an AudioSettingsMediator passes on. xUnit makes a new instance
 * for each test, so the device, the log and the settings start fresh.
 */
using System.Reactive;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Tests.Ui.Audio;

public sealed class AudioManagerTests : StageTest
{
    private const double Frame = .05;
    private const string Click = "Audio/SFXSmall/button_click";
    private const string Plane = "Audio/SFXMedium/plane_ambient";
    private const string Water = "Audio/SFXMedium/wc_boiling_water";
    private readonly RecordingSoundDevice speaker = new();
    private readonly List<string> log = [];
    private readonly AudioManager audio;
    private readonly SizzlecrestSettings settings;

    public AudioManagerTests()
    {
        // The recorder is in place before the manager is added and initialized, and the mediator
        // comes last because it works on the initialized manager.
        stage.SoundDevice = speaker;
        audio = stage.Scenes.Lasting.Add(new SceneObject("AudioManager")).Add<AudioManager>();
        settings = new(new PlatformSourcing());
        audio.Initialize();
        new AudioSettingsMediator(audio, settings).Initialize();
    }

    /// <summary>
    /// The first callback logs the bare name once the clip has run; the second logs "no " and the
    /// name when the clip can't be played.
    /// </summary>
    private void Effect(string path, string name) =>
        audio.SfxPlayingObserver.OnNext(new Sound(path, () => log.Add(name), () => log.Add("no " + name)));

    [Fact]
    public void Five_effects_play_at_once_and_each_gives_its_voice_back()
    {
        // Five voices take 1 to 5, so the sixth is refused at once, as is a path without a clip.
        for (var i = 1; i <= 6; i++)
            Effect(Click, $"{i}");
        Effect("Audio/SFXSmall/nothing", "unknown");
        Assert.Equal(["no 6", "no unknown"], log);

        log.Clear();
        Run(2, Frame);
        Assert.Equal(("1 2 3 4 5", ""), (string.Join(" ", log), speaker.Heard));
        // If a finished effect kept its voice, one of these five would be refused and log "no
        // again".
        for (var i = 0; i < 5; i++)
            Effect(Click, "again");
        Assert.DoesNotContain("no again", log);
    }

    [Fact]
    public void Loops_never_lack_a_voice_and_end_one_by_one()
    {
        foreach (var path in (string[])[Plane, Water, Plane, Water])
            audio.AmbientPlayingObserver.OnNext(new Sound(path));
        Run(60, Frame);
        // One finish ends one loop, here the later of the two planes. It fades over .4 seconds, so
        // it stands at 50 after .2 and is gone after .45.
        audio.AmbientFinishObsever.OnNext(new Sound(Plane));
        Run(.2, Frame);
        Assert.Equal("plane_ambient:100 wc_boiling_water:100 plane_ambient:50 wc_boiling_water:100", speaker.Heard);
        Run(.25, Frame);
        settings.ChangeOptionValue(SettingsOption.Sound, false);
        audio.AmbientPlayingObserver.OnNext(new Sound(Plane));
        Assert.Equal("plane_ambient:0 wc_boiling_water:0 wc_boiling_water:0 plane_ambient:0", speaker.Heard);

        settings.ChangeOptionValue(SettingsOption.Sound, true);
        // Two planes and two waters are left, so the third finish for a plane finds none and must
        // do no harm.
        foreach (var path in (string[])[Plane, Plane, Plane, Water, Water])
            audio.AmbientFinishObsever.OnNext(new Sound(path));
        Run(.5, Frame);
        Assert.Equal("", speaker.Heard);
    }

    [Fact]
    public void A_third_track_lets_both_others_fade_from_where_they_are()
    {
        audio.MusicPlayingObserver.OnNext(new Sound("Audio/Music/theme_italy"));
        Run(1, Frame);
        audio.MusicPlayingObserver.OnNext(new Sound("Audio/Music/theme_usa"));
        Run(.7, Frame);
        audio.MusicPlayingObserver.OnNext(new Sound("Audio/Music/theme_china"));
        // Volumes move by 100 a second from where they are: italy has lost 70 of its 100 in .7
        // seconds, and .2 seconds later each has moved by 20.
        Assert.Equal("theme_italy:30 theme_usa:70 theme_china:0", speaker.Heard);
        Run(.2, Frame);
        Assert.Equal("theme_italy:10 theme_usa:50 theme_china:20", speaker.Heard);
        Run(.8, Frame);
        Assert.Equal("theme_china:100", speaker.Heard);
    }

    [Fact]
    public void Music_fades_over_and_stays_silent_once_it_is_off()
    {
        var italy = new Sound("Audio/Music/theme_italy");
        var usa = new Sound("Audio/Music/theme_usa");
        audio.MusicPlayingObserver.OnNext(italy);
        Run(.5, Frame);
        Assert.Equal("theme_italy:50", speaker.Heard);
        Run(.6, Frame);
        audio.MusicPlayingObserver.OnNext(usa);
        Run(.25, Frame);
        Assert.Equal("theme_italy:75 theme_usa:25", speaker.Heard);

        // Switched off, the tracks keep running at volume 0, which is why they are still listed.
        settings.ChangeOptionValue(SettingsOption.Music, false);
        Run(.25, Frame);
        Assert.Equal("theme_italy:0 theme_usa:0", speaker.Heard);
        audio.MusicDimmObserver.OnNext(Unit.Default);
        audio.MusicPlayingObserver.OnNext(italy);
        Run(.1, Frame);
        Assert.Equal("theme_italy:0", speaker.Heard);
        // What was asked for during the silence is what comes back, at full volume and without a
        // fade.
        settings.ChangeOptionValue(SettingsOption.Music, true);
        Assert.Equal("theme_italy:100", speaker.Heard);

        audio.MusicDimmObserver.OnNext(Unit.Default);
        Run(1.1, Frame);
        Assert.Equal("", speaker.Heard);
    }
}
