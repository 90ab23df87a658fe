/*
 * Checks when routines take their steps, by logging each step and comparing the log with a line of
 * text. Say is the routine used in most places and logs its name with a step number. Frames runs
 * the stage, puts a bar after each frame, and returns and empties the log. Steps logged before
 * that call therefore stand ahead of the first bar.
 */
using System.Collections;
using System.Reactive.Subjects;
using Sizzlecrest.Engine;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine;

public sealed class RoutineTests : StageTest
{
    private readonly Host host;
    private readonly List<string> log = [];

    public RoutineTests() => host = stage.Scenes.Lasting.Add(new SceneObject("host")).Add<Host>();

    private sealed class Host : Component;

    private IEnumerator Say(string name, params object?[] waits)
    {
        log.Add(name + "0");
        for (var i = 0; i < waits.Length; i++)
        {
            yield return waits[i];
            log.Add(name + (i + 1));
        }
    }

    private string Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            stage.RunFrame(.1);
            log.Add("|");
        }
        var text = string.Join(" ", log);
        log.Clear();
        return text;
    }

    [Fact]
    public void The_first_step_runs_at_once_and_the_rest_in_the_order_of_the_starts()
    {
        host.StartRoutine(Say("a", null, null));
        host.StartRoutine(Say("b", null, null));
        Assert.Equal("a0 b0 a1 b1 | a2 b2 | |", Frames(3));
    }

    [Fact]
    public void Every_kind_of_wait_ends_when_it_should()
    {
        var ready = false;
        using var stream = new Subject<int>();
        // The waits come from functions, so each is made just before its own round. Frames last .1
        // seconds, so a wait of .25 ends in the third, at .3. The condition and the stream are
        // released after two frames and also give x1 in the third.
        var cases = new (string Name, Func<object> Wait, string Expected)[]
        {
            ("nested", () => Say("n", [null]), "x0 n0 n1 x1 | | | |"),
            ("seconds", () => Wait.Seconds(.25), "x0 | | x1 | |"),
            ("condition", () => Wait.Until(() => ready), "x0 | | x1 | |"),
            ("stream", () => Wait.For(stream), "x0 | | x1 | |"),
            ("fixed step", () => Wait.FixedStep, "x0 x1 | | | |"),
            ("end of frame", () => Wait.EndOfFrame, "x0 x1 | | | |"),
        };
        foreach (var (name, wait, expected) in cases)
        {
            // The round before left this true, which would end the condition too early.
            ready = false;
            host.StartRoutine(Say("x", wait()));
            var seen = Frames(2);
            ready = true;
            if (name == "stream")
                stream.OnCompleted();
            Assert.Equal((name, expected), (name, seen + " " + Frames(2)));
        }
    }

    [Fact]
    public void A_routine_ends_with_its_object_and_a_stop_lets_the_running_step_finish()
    {
        var waiting = host.StartRoutine(Say("a", null, null));
        host.Owner.SetActive(false);
        host.Owner.SetActive(true);
        Assert.True(waiting.IsOver);

        // A component that is switched off goes on with its routines, until its object is.
        waiting = host.StartRoutine(Say("b", null, null, null));
        host.IsEnabled = false;
        // a0 is left over from the first routine. No a1 follows, so switching the object back on
        // did not resume it.
        Assert.Equal("a0 b0 b1 |", Frames(1));
        host.Owner.SetActive(false);
        Assert.True(waiting.IsOver);
        (host.IsEnabled, waiting) = (true, null);
        host.Owner.SetActive(true);

        Routine? own = null;
        own = host.StartRoutine(StopsItself());
        Assert.Equal("stopping finished | |", Frames(2));

        IEnumerator StopsItself()
        {
            // The first step runs inside StartRoutine, before own is assigned, so the stop must
            // come in a later step.
            yield return null;
            log.Add("stopping");
            own!.Stop();
            log.Add("finished");
            yield return null;
            log.Add("never");
        }
    }
}
