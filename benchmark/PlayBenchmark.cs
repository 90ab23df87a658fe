using System.Runtime;
using Microsoft.Xna.Framework;
using Sizzlecrest.Composition;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Benchmark;

/// <summary>Plays the real game from its first start on, and tells the longest frame of everything that is done.</summary>
internal sealed class PlayBenchmark : StageWindow
{
    private readonly IEnumerator<PlayStep> steps;
    private readonly List<StepLog> log = [new("start")];
    private double wait;

    private PlayBenchmark(Stage stage, GameComposition game) : base(stage, "Play", (640, 1136))
    {
        steps = new Play(stage, game, this).Steps().GetEnumerator();
        Measured += cost => log[^1].Note(cost);
    }

    /// <summary>Whether the player is here.</summary>
    public bool IsWatched { get; set; } = true;

    protected override bool HasFocus => IsWatched;

    public static void Measure()
    {
        // As in the game: the first run ever compiles more than those that follow.
        ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(Path.Combine(Path.GetTempPath(), "sizzlecrest-benchmark")).FullName);
        ProfileOptimization.StartProfile("played");
        var folder = Directory.CreateTempSubdirectory("sizzlecrest-benchmark");
        var device = new Device(folder.FullName);
        using (var backend = new Backend(null, device.DataFolder))
        {
            using var stage = new Stage(device);
            backend.Use();
            using var window = new PlayBenchmark(stage, GameComposition.Open(stage));
            window.Run();
            StepLog.Tell(window.log);
        }
        folder.Delete(recursive: true);
    }

    public void Resize(int width, int height)
    {
        var graphics = (GraphicsDeviceManager)Services.GetService(typeof(IGraphicsDeviceManager));
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (width, height);
        graphics.ApplyChanges();
    }

    protected override void Update(GameTime gameTime)
    {
        wait -= gameTime.ElapsedGameTime.TotalSeconds;
        if (wait <= 0)
            TakeStep();
        base.Update(gameTime);
    }

    private void TakeStep()
    {
        if (!steps.MoveNext())
        {
            Exit();
            return;
        }
        (var name, wait) = steps.Current;
        if (log[^1].Name != name)
            log.Add(new(name));
    }
}
