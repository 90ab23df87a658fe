using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class AnimationPlayerTests : WidgetStage
{
    private const string Pulse = """
        { "clips": { "Pulse": { "time": 1, "keys": { ".": { "sx": [[0, 1], [1, 2]] } } } }, "layers": [{ "states": { "Pulse": { "speed": "Direction" } } }] }
        """;

    private double Now => Math.Round(stage.Time.Now - started, 1);

    private double started;

    private void Start() => started = stage.Time.Now;

    [Fact]
    public void A_pulse_goes_there_and_back_from_wherever_it_stands()
    {
        var animator = Show(Box().With<ObjectFigure>(figure => figure.Use(Pulse)).With<Animator>()).Require<Animator>();
        var player = new ForwardAndReverseAnimationPlayer(animator, "Pulse");
        player.AnimationFinishedStream.Subscribe(_ => Seen.Add($"end {Now}"));
        Start();
        player.RunPlayer();
        Frames(4);
        // Half way up it starts again, and has 0.6 s left upwards.
        player.RunPlayer();
        Frames(7);
        Assert.Equal(-1, animator.GetFloat("Direction"));
        Frames(15);
        Assert.Single(Seen);
        Assert.InRange(double.Parse(Seen[0][4..], System.Globalization.CultureInfo.CurrentCulture), 2, 2.2);
        Assert.Equal(1, animator.Owner.Pose.M11);
    }

    [Fact]
    public void A_sequence_plays_each_clip_as_often_as_asked()
    {
        var figure = new SceneObject("Chef");
        figure.Add<RigDrawing>().Use("Rigs/Chef/chef");
        var rig = figure.Add<RigPlayer>();
        stage.Scenes.Lasting.Add(figure);
        rig.Started += clip => Seen.Add(clip);
        var (first, second) = (rig.Figure.Rig.Clips.Keys.First(), rig.Figure.Rig.Clips.Keys.Last());
        var player = new SequenceAnimationPlayer(rig)
            .AddAnimation(new AnimationContainer(first, 2, () => Seen.Add("done")))
            .AddAnimation(new AnimationContainer(second, 0, () => Seen.Add("none")));
        player.AnimationFinishedStream.Subscribe(_ => Seen.Add("end"));
        player.RunPlayer();
        Frames((int)(rig.Length(first) * 2 / Frame) + 3);
        Assert.Equal([first, first, "done", "none", "end"], Seen);

        // A loop that has nothing to play must not hang, and can be stopped from inside.
        Seen.Clear();
        var rounds = 0;
        SequenceAnimationPlayer loop = null!;
        loop = new SequenceAnimationPlayer(rig, new AnimationContainer(first, 0, () =>
        {
            if (++rounds == 3)
                loop.StopAnimationCoroutine();
        })).SetRepeating(true).RepeatFrom(0);
        loop.RunPlayer();
        Frames(10);
        Assert.Equal(3, rounds);
    }

    [Fact]
    public void A_sequencer_keeps_its_rhythm()
    {
        var sequencer = new Sequencer();
        Start();
        sequencer.AddStep(() => Seen.Add($"a {Now}"), .25f);
        sequencer.AddStep(() => Seen.Add($"b {Now}"), .25f);
        sequencer.RunSequence(shouldRepeat: true);
        for (var i = 0; i < 10; i++)
        {
            Frames(1);
            sequencer.Update();
        }
        // Steps at 0.25 s distance on frames of 0.1 s: late ones don't delay the next.
        Assert.Equal(["a 0", "b 0.3", "a 0.5", "b 0.8", "a 1"], Seen.Select(line => line.Replace(',', '.')));

        sequencer.ClearSequence();
        Seen.Clear();
        sequencer.AddStep(() => Seen.Add("last"), 1);
        sequencer.AddStep(sequencer.ClearSequence, 1);
        sequencer.RunSequence(shouldRepeat: true);
        for (var i = 0; i < 40; i++)
        {
            Frames(1);
            sequencer.Update();
        }
        Assert.Equal(["last"], Seen);
    }
}
