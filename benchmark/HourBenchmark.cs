/*
 * Runs 300 objects, which reckon their angle in the fixed step and apply it in the frame, through
 * 3600 * 60 = 216,000 frames without waiting between them, and tells Measuring whether that stayed
 * within 20 seconds.
 */
using System.Diagnostics;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Benchmark;

/// <summary>How long an hour of play takes without a window.</summary>
internal static class HourBenchmark
{
    private sealed class Busy : Component
    {
        private float angle;

        protected override void OnFixedStep() => angle += StageTime.FixedDelta * 90;

        protected override void OnFrame() => Owner.LocalTurn = angle;
    }

    public static void Run()
    {
        using var stage = new Stage(Measuring.Device);
        for (var i = 0; i < 300; i++)
            stage.Scenes.Lasting.Add(new SceneObject($"{i}")).Add<Busy>();
        // Building the stage and its objects is left out of the time.
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < 3600 * 60; frame++)
            stage.RunFrame(1 / 60d);
        var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Measuring.Tell($"An hour with 300 active objects takes {seconds:0.0} s without a window.", seconds <= 20);
    }
}
