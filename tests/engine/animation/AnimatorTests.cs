/*
 * Checks how an Animator plays clips on a small popup with one panel. The constructor gives the
 * figure its clips and adds the popup to the stage, so each test begins with the layers set up.
 * Tests then set parameters, play states and run frames, and read the result from the group's
 * alpha and the panel's position or matrix.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine.Animation;

public sealed class AnimatorTests : StageTest
{
    /// <summary>
    /// The key "." means the object that carries the figure, and other keys name its children. Show
    /// takes its speed from the float Visible, and Lift mixes low and high by Height. The second
    /// layer turns the panel while the first moves it, so both can work on it together.
    /// </summary>
    private const string Clips = """
        {"clips": {
           "show": {"time": 0.5, "events": [[0.25, "half"]], "keys": {".": {"alpha": [[0, 0], [0.5, 1, "line"]]}, "Panel": {"y": [[0, 100], [0.5, 0, "line"]]}}},
           "low": {"time": 1, "keys": {"Panel": {"x": [[0, 0]]}}}, "high": {"time": 1, "keys": {"Panel": {"x": [[0, 20]]}}}, "lift": {"blend": ["low", "high"]},
           "wobble": {"time": 1, "loop": true, "keys": {"Panel": {"turn": [[0, 0], [0.5, 10, "line"], [1, 0, "line"]]}}}},
         "layers": [
           {"states": {"Show": {"clip": "show", "speed": "Visible"}, "Lift": {"clip": "lift", "blend": "Height"}}},
           {"start": "Still", "states": {"Still": {"clip": "wobble", "speed": "none"}, "Wobble": {"clip": "wobble"}},
            "triggers": {"Go": "Wobble"}, "switches": {"IsCalm": ["Still", "Wobble"]}}]}
        """;

    private readonly SceneObject popup = new("Popup", new SceneObject("Panel") { LocalPosition = new(5, 5) });
    private readonly Animator animator;

    public AnimatorTests()
    {
        popup.Add<Group>();
        popup.Add<ObjectFigure>(figure => figure.Use(Clips));
        animator = popup.Add<Animator>();
        stage.Scenes.Lasting.Add(popup);
    }

    [Fact]
    public void A_state_takes_effect_at_once_and_its_progress_runs_on_both_ways()
    {
        animator.SetFloat("Visible", 1);
        animator.Play("Show");
        Assert.Equal((.5, 0d, 0f), (animator.Length(), animator.Progress(), popup.Get<Group>()!.Alpha));

        stage.RunFrame(.25);
        Assert.Equal(.5f, popup.Get<Group>()!.Alpha, 3);
        // Halfway through, the keyed y is 50. It is taken away from the panel's own 5, which gives
        // -45.
        Assert.Equal(-45, popup.Children[0].Position.Y, 3);
        for (var i = 0; i < 4; i++)
            stage.RunFrame(.25);
        // In all 1.25 seconds have run on a clip of .5, so progress is 2.5 while alpha holds its
        // last key.
        Assert.Equal((2.5, 1f), (animator.Progress(), popup.Get<Group>()!.Alpha));

        animator.Play("Show", from: 1);
        animator.SetFloat("Visible", -1);
        for (var i = 0; i < 4; i++)
            stage.RunFrame(.25);
        // One second backwards is two lengths of the clip, so progress goes from 1 to -1 and alpha
        // stays at its first key.
        Assert.Equal((-1d, 0f), (animator.Progress(), popup.Get<Group>()!.Alpha));
    }

    [Fact]
    public void At_speed_0_a_figure_is_posed_by_hand()
    {
        animator.Speed = 0;
        animator.SetFloat("Visible", 1);
        foreach (var share in new[] { .2f, .8f, .4f })
        {
            animator.Play("Show", from: share);
            Assert.Equal(share, popup.Get<Group>()!.Alpha, 3);
            stage.RunFrame(.1);
            Assert.Equal(share, popup.Get<Group>()!.Alpha, 3);
        }
        animator.Play("Lift");
        animator.SetFloat("Height", .5f);
        stage.RunFrame(.1);
        // Height still counts at speed 0: halfway between 0 and 20 is 10, added to the panel's own
        // 5.
        Assert.Equal(15, popup.Children[0].Position.X, 3);
    }

    [Fact]
    public void Layers_answer_to_triggers_and_switches_and_tell_their_events()
    {
        var events = new List<string>();
        animator.Happened += one => events.Add(one.Name);
        Assert.Equal("Still", animator.State(1));
        animator.SetTrigger("Go");
        animator.SetFloat("Visible", 1);
        animator.Play("Show");
        stage.RunFrame(.25);
        stage.RunFrame(.25);
        Assert.Equal(["half"], events);
        // After .5 seconds the wobble is at its peak of 10 degrees. The panel is not scaled, so
        // M12 is the sine of its turn, with the sign reversed.
        Assert.Equal(("Wobble", 10d), (animator.State(1), Math.Round(Math.Asin(-popup.Children[0].Matrix.M12) * 180 / Math.PI, 2)));
        animator.SetBool("IsCalm", true);
        Assert.Equal("Still", animator.State(1));
    }
}
