/*
 * Lets a figure with a rig play for 2000 simulated seconds and checks when and how often it leaves
 * its idle clip. RigPlayer reports each clip it starts, and the list keeps the clip with the stage
 * time.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Tests.Ui.Effects;

public sealed class BackgroundAnimationsTests : StageTest
{
    [Theory]
    [InlineData(new float[0], 1)]
    [InlineData(new float[] { 3, 1 }, 3)]
    [InlineData(new float[] { 3, 1, 1 }, 1)]
    public void A_figure_does_something_else_now_and_then(float[] weights, double expectedRatio)
    {
        var figure = new SceneObject("Cloud");
        figure.Add<RigDrawing>().Use("Rigs/Cloud/cloud");
        var played = new List<(string Clip, double At)>();
        // The handler is attached before the figure joins the stage, so no start is missed.
        figure.Add<RigPlayer>().Started += clip => played.Add((clip, stage.Time.Now));
        figure.Add<BackgroundAnimationsController>(background =>
        {
            (background.IdleAnimationName, background.ThresholdTimeMin, background.ThresholdTimeMax) = ("hidden", 3, 4);
            background.DifferentAnimationProbabilities = [.. weights];
        });
        stage.Scenes.Lasting.Add(figure);
        // The figure has two other animations; other weights than two are told and don't count.
        ExpectErrors(weights.Length == 3 ? ["number of probabilities does not match number of animations in Cloud"] : []);
        for (var i = 0; i < 40000; i++)
            stage.RunFrame(.05);

        var others = played.Where(one => one.Clip != "hidden").ToList();
        // Gaps are measured from start to start without the idle clips between, so they may be
        // longer than the 3 to 4 seconds of the threshold.
        Assert.All(others.Zip(others.Skip(1)), pair => Assert.InRange(pair.Second.At - pair.First.At, 3.4, 6));
        // The choice is random, so the ratio may be off by 35 per cent: for weights 3 and 1 it may
        // lie between 1.95 and 4.05.
        Assert.Equal(expectedRatio, (double)others.Count(one => one.Clip == "show") / others.Count(one => one.Clip == "hide"), expectedRatio * .35);
    }
}
