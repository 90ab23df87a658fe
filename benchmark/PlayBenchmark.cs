using Microsoft.Xna.Framework;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Benchmark;

/// <summary>Plays the real game from its first start on, and tells the longest frame of everything that is done.</summary>
internal sealed class PlayBenchmark : StageWindow
{
    private readonly List<StepLog> log = [new("start")];
    private IEnumerator<PlayStep> steps = null!;
    private double wait;

    private PlayBenchmark(Stage stage) : base(stage, "Play", (640, 1136)) => Measured += cost => log[^1].Note(cost, isWhole: !Renderer.LacksAny);

    /// <summary>Whether the player is here. Otherwise the window is put away: beside another one the kitchen would go on.</summary>
    public bool IsWatched
    {
        get;
        set
        {
            field = value;
            Stage.SetMinimised(!value);
        }
    } = true;

    protected override bool HasFocus => IsWatched;

    public static void Measure()
    {
        // A new player each time. Only what was compiled stays, as the first run ever compiles more than those that follow.
        var folder = Directory.CreateDirectory(Path.Combine(Measuring.DataFolder, "played"));
        foreach (var old in folder.EnumerateDirectories())
            old.Delete(recursive: true);
        foreach (var old in folder.EnumerateFiles().Where(file => file.Name is not (GameRun.CompiledAtStart or GameRun.CompiledInPlay)))
            old.Delete();
        GameRun.Play(new Device(folder.FullName), null, new(), stage => new PlayBenchmark(stage), (window, game) =>
            window.steps = new Play(window.Stage, game, window).Steps().GetEnumerator());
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

    /// <summary>Whoever has seen enough closes the window, and is told as much.</summary>
    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        log[^1].End();
        StepLog.Tell(log);
        base.OnExiting(sender, args);
    }

    private void TakeStep()
    {
        if (!steps.MoveNext())
        {
            Exit();
            return;
        }
        (var name, wait) = steps.Current;
        if (log[^1].Name == name)
            return;
        log[^1].End();
        log.Add(new(name));
    }
}
