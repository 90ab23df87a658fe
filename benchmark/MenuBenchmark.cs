/*
 * Runs the real game in a window, taps one tab of the menu at fixed frames and keeps the longest
 * processor time of a frame in each stretch of 60. Update taps and advances the stage, Draw
 * paints, takes the time since Update began and moves the frame counter on. The counter stands
 * still until the main scene is there and the loading scene is gone.
 */
using Microsoft.Xna.Framework;
using Sizzlecrest.Core.Startup;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Benchmark;

/// <summary>What the hardest frame asks of the game's thread while the fullest card opens, for the first time and again, in the real game.</summary>
internal sealed class MenuBenchmark : StageWindow
{
    private const int Investments = 1;
    private const int FramesEach = 60;
    private readonly GameComposition game;
    /// <summary>
    /// One for each stretch: the card opens at frame 0, closes at 60, opens again at 120 and closes
    /// at 180. Only 0 and 2, the openings, are told.
    /// </summary>
    private readonly double[] longest = new double[4];
    private SceneObject? tab;
    /// <summary>
    /// The negative frames let the game settle after loading; the tab is looked up halfway, at -60.
    /// </summary>
    private int frame = -120;
    private double start;

    private MenuBenchmark(Stage stage, GameComposition game) : base(stage, "Menu", (640, 1136)) => this.game = game;

    public static void Measure()
    {
        var device = new Device(Path.Combine(Path.GetTempPath(), "sizzlecrest-benchmark"));
        using var backend = new Backend(null, device.DataFolder);
        using var stage = new Stage(device);
        backend.Use();
        using var window = new MenuBenchmark(stage, GameComposition.Open(stage));
        window.Run();
    }

    protected override void Update(GameTime gameTime)
    {
        // Taken before the tap, so that the work it sets off in Update counts together with that
        // of Draw.
        start = ProcessorTime.Seconds;
        if (frame == -FramesEach)
            tab = game.Get<IGuiController>().MenuView.TabBarContainer.Children[Investments];
        if (frame >= 0 && frame % FramesEach == 0)
            Tap(tab!);
        Stage.RunFrame(1 / 60d);
    }

    protected override void Draw(GameTime gameTime)
    {
        base.Draw(gameTime);
        var taken = (ProcessorTime.Seconds - start) * 1000;
        if (Stage.Scenes.Find(Scenes.MainSceneName) is null || Stage.Scenes.Find(Scenes.LoadingScene) is not null)
            return;
        if (frame >= 0)
            longest[frame / FramesEach] = Math.Max(longest[frame / FramesEach], taken);
        if (++frame < longest.Length * FramesEach)
            return;
        Exit();
        Console.WriteLine($"The hardest frame while the fullest card opens takes {longest[0]:0.0} ms the first time, {longest[2]:0.0} ms the second.");
    }

    private void Tap(SceneObject target)
    {
        // The corners are in the world, so they go through a camera that shows the tab before a
        // finger can press there.
        var camera = Stage.Screen.Cameras.First(camera => camera.Shows(target));
        Stage.Fingers.Press(camera.ToScreen(target.Require<UiRect>().WorldCorners.Centre));
        Stage.Fingers.Release();
    }
}
