/*
 * Checks what the stage does around its frames: window events, posted calls, timed streams and
 * faults in components. Tests drive the stage by hand with RunFrame, SetFocus and similar calls,
 * while components, callbacks and the fault handler write to one log. Its order shows what ran,
 * and a missing entry shows what was held back.
 */
using System.Reactive.Linq;
using Sizzlecrest.Engine;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine;

public sealed class StageTests : StageTest
{
    private readonly List<string> log = [];

    private sealed class Listener(List<string> log) : Component
    {
        protected override void OnApplication(ApplicationEvent happened) => log.Add($"{Name} {happened}");
    }

    private sealed class Broken(List<string> log) : Component
    {
        protected override void OnCreate() => throw new InvalidOperationException("creation");

        protected override void OnFrame() => log.Add("a frame of something broken");
    }

    private sealed class BreaksLater : Component
    {
        protected override void OnEnable() => throw new InvalidOperationException("enabling");

        protected override void OnDestroy() => throw new InvalidOperationException("the end");
    }

    [Fact]
    public void Components_that_are_on_hear_what_happens_to_the_window()
    {
        stage.Scenes.Lasting.Add(new SceneObject("on")).Attach(new Listener(log));
        var off = stage.Scenes.Lasting.Add(new SceneObject("off"));
        off.Attach(new Listener(log));
        off.SetActive(false);

        stage.SetFocus(false);
        stage.SetFocus(false);
        stage.SetMinimised(true);
        stage.Quit();
        stage.Quit();
        // The repeated calls add nothing, because only a change is announced. The inactive object
        // hears none of it.
        Assert.Equal(["on FocusLost", "on Minimised", "on Quitting"], log);
    }

    [Fact]
    public void Results_arrive_between_frames_and_never_inside_the_call_that_posts_them()
    {
        // The outer call waits for the next frame. The one it posts while running waits for the
        // frame after that, so each frame adds one entry.
        stage.Post(() =>
        {
            stage.Post(() => log.Add("second"));
            log.Add("first");
        });
        Assert.Empty(log);
        // They also arrive while the window has no focus.
        stage.SetFocus(false);
        stage.RunFrame(.02);
        Assert.Equal(["first"], log);
        stage.RunFrame(.02);
        Assert.Equal(["first", "second"], log);
    }

    [Fact]
    public void Timed_streams_stand_still_without_focus()
    {
        // Five frames make .25 seconds, which brings 0 at .1 and 1 at .2. The 10 seconds without
        // focus do not count, so the last .06 reaches .31 and brings just 2.
        Observable.Interval(TimeSpan.FromSeconds(.1), stage.Scheduler).Subscribe(number => log.Add($"{number}"));
        for (var i = 0; i < 5; i++)
            stage.RunFrame(.05);
        stage.SetFocus(false);
        stage.RunFrame(10);
        stage.SetFocus(true);
        stage.RunFrame(.06);
        Assert.Equal(["0", "1", "2"], log);
    }

    [Fact]
    public void One_broken_component_is_told_of_and_leaves_the_others_alone()
    {
        stage.FaultHandler = (fault, place) => log.Add($"{fault.Message} in {place}");
        var broken = new SceneObject("broken");
        broken.Attach(new Broken(log));
        broken.Add<BreaksLater>();
        broken.Attach(new Listener(log));
        stage.Scenes.Lasting.Add(broken);
        stage.RunFrame(.02);
        stage.SetMinimised(true);
        broken.DestroyNow();
        // Broken gets no frames after its failed creation, so its log line is missing. BreaksLater
        // fails when enabled but is still told of its end, and the listener on the same object
        // goes on hearing events.
        Assert.Equal(
            ["creation in Broken of 'broken'", "enabling in BreaksLater of 'broken'", "broken Minimised", "the end in BreaksLater of 'broken'"], log);
    }
}
