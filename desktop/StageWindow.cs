using System.Diagnostics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Desktop;

/// <summary>The native window: it turns the stage at the screen's pace and shows what the cameras see.</summary>
public class StageWindow : Game
{
    private static readonly Microsoft.Xna.Framework.Color Letterbox = new(0x33, 0x18, 0x10);
    private readonly Stage stage;
    private readonly PosixSignalRegistration[] signals;
    private Graphics? graphics;
    private WindowInput? input;
    private SoundDevice? sound;
    private volatile bool wasToldToEnd;
    private long lastPresent;

    public StageWindow(Stage stage, string title, (int Width, int Height)? size = null)
    {
        this.stage = stage;
        // As large as the screen allows, with room for the title bar.
        var height = Math.Min(1136, GraphicsAdapter.DefaultAdapter.CurrentDisplayMode.Height * 9 / 10);
        _ = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = true,
            PreferredBackBufferWidth = size?.Width ?? height * 640 / 1136,
            PreferredBackBufferHeight = size?.Height ?? height,
        };
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.FromMilliseconds(50);
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => FitScreen();
        signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, EndSoon))];
    }

    protected Stage Stage => stage;

    protected Renderer Renderer { get; private set; } = null!;

    /// <summary>Ends the loop instead of the process, so that the game can save.</summary>
    private void EndSoon(PosixSignalContext signal)
    {
        signal.Cancel = true;
        wasToldToEnd = true;
    }

    protected override void Initialize()
    {
        graphics = new(GraphicsDevice);
        Renderer = new(stage, graphics);
        input = new(stage, () => Window.ClientBounds.Size.ToVector2().ToNumerics());
        stage.SoundDevice = sound = SoundDevice.Find();
        FitScreen();
        base.Initialize();
    }

    private void FitScreen()
    {
        var presentation = GraphicsDevice.PresentationParameters;
        stage.Screen.Resize(presentation.BackBufferWidth, presentation.BackBufferHeight);
    }

    protected override void Update(GameTime gameTime)
    {
        stage.SetFocus(IsActive);
        stage.RunFrame(gameTime.ElapsedGameTime.TotalSeconds);
        sound?.Update();
        if (wasToldToEnd || stage.IsQuitting)
            Exit();
    }

    protected override void Draw(GameTime gameTime)
    {
        GraphicsDevice.Clear(Letterbox);
        Renderer.Draw();
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        // Some drivers don't wait for the screen; more pictures than it shows only cost power.
        var spare = 1000d / Sdl.RefreshRate(Window.Handle) - Stopwatch.GetElapsedTime(lastPresent).TotalMilliseconds;
        if (spare >= 2)
            Thread.Sleep((int)spare);
        lastPresent = Stopwatch.GetTimestamp();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        stage.Quit();
        stage.SoundDevice = null;
        sound?.Dispose();
        base.OnExiting(sender, args);
    }

    protected override void UnloadContent()
    {
        foreach (var signal in signals)
            signal.Dispose();
        input?.Dispose();
        Renderer?.Dispose();
        graphics?.Dispose();
    }
}
