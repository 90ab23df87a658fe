using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Desktop;

/// <summary>The native window: it turns the stage at the screen's pace and shows what the cameras see.</summary>
public sealed class GameWindow : Game
{
    private static readonly Microsoft.Xna.Framework.Color Letterbox = new(0x33, 0x18, 0x10);
    private readonly GraphicsDeviceManager manager;
    private readonly Stage stage;
    private Graphics? graphics;
    private Renderer? renderer;
    private WindowInput? input;

    public GameWindow(Stage stage, string title)
    {
        this.stage = stage;
        manager = new(this) { GraphicsProfile = GraphicsProfile.HiDef, SynchronizeWithVerticalRetrace = true };
        // As large as the screen allows, with room for the title bar.
        var height = Math.Min(1136, GraphicsAdapter.DefaultAdapter.CurrentDisplayMode.Height * 9 / 10);
        manager.PreferredBackBufferWidth = height * 640 / 1136;
        manager.PreferredBackBufferHeight = height;
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.FromMilliseconds(50);
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => FitScreen();
    }

    protected override void Initialize()
    {
        graphics = new(GraphicsDevice);
        renderer = new(stage, graphics);
        input = new(stage, () => Window.ClientBounds.Size.ToVector2().ToNumerics());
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
        if (stage.IsQuitting)
            Exit();
    }

    protected override void Draw(GameTime gameTime)
    {
        GraphicsDevice.Clear(Letterbox);
        renderer!.Draw();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        stage.Quit();
        base.OnExiting(sender, args);
    }

    protected override void UnloadContent()
    {
        input?.Dispose();
        graphics?.Dispose();
    }
}
