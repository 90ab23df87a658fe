using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Benchmark;

/// <summary>What a frame allocates when nobody touches the restaurant.</summary>
internal static class RestBenchmark
{
    public static void Run()
    {
        using var stage = new Stage(Measuring.Device);
        WorldLayers.SetUp(stage.Screen);
        stage.Scenes.Lasting.Add(new SceneObject("camera")).Add<Camera>();
        var restaurant = stage.Scenes.Lasting.Add(RestaurantScene.Build(stage, Country.italy));
        using var renderer = new Renderer(stage, new NoGraphics());
        // What is seen for the first time has to be painted, also what happens only now and then.
        foreach (var figure in restaurant.GetAllInChildren<RigPlayer>())
        {
            foreach (var clip in figure.Figure.Rig.Clips.Values)
            {
                figure.Play(clip.Name, loops: false);
                Draw((int)(clip.Time * 60));
            }
        }
        Draw(1000);
        // A busy machine may still be painting.
        while (!renderer.IsSettled)
            Draw(100);
        // A picture that has just come to rest is painted once more, sharper. What frames need themselves, each round shows.
        var allocated = Math.Min(Measure(), Math.Min(Measure(), Measure()));
        Measuring.Tell($"The restaurant at rest allocates {allocated / 1000d:0.#} bytes a frame.", allocated == 0);

        long Measure()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Draw(1000);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void Draw(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                stage.RunFrame(1 / 60d);
                renderer.Draw();
            }
        }
    }
}
