/*
 * Plays three clips one after another on a figure in the test stage and logs four events of its
 * RigPlayer in one list, so that their order across the clips can be compared.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Engine.Animation;

public sealed class RigPlayerTests : StageTest
{
    [Fact]
    public void A_figure_tells_how_its_clips_begin_and_end()
    {
        var rig = Rig.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "engine/animation/wobbler.json")));
        var figure = stage.Scenes.Lasting.Add(new SceneObject("wobbler"));
        // Any picture will do, as only the events are looked at.
        figure.Add<RigDrawing>().Use(rig, _ => stage.Assets.Picture("UI/Icons/coin"));
        var player = figure.Add<RigPlayer>();
        var log = new List<string>();
        player.Started += clip => log.Add($"start {clip}");
        player.Interrupted += clip => log.Add($"interrupt {clip}");
        player.Ended += clip => log.Add($"end {clip}");
        player.Completed += clip => log.Add($"complete {clip}");

        player.Play("fast");
        // Runs at least .05 seconds longer than the clip, so that it surely completes.
        for (var seconds = player.Length("fast") + .05; seconds > 0; seconds -= .05)
            stage.RunFrame(.05);
        player.Play("once");
        // At double speed, half of the clip's length is enough.
        for (var seconds = player.Length("once") / 2 + .05; seconds > 0; seconds -= .05)
        {
            player.Speed = 2;
            stage.RunFrame(.05);
        }
        player.Play("slow");
        // A completed "fast" is still interrupted and ended when "once" takes over, while "once"
        // ends without an interruption.
        Assert.Equal(
            ["start fast", "complete fast", "interrupt fast", "end fast", "start once", "complete once", "end once", "start slow"], log);
    }
}
