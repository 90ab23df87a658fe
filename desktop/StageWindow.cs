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

    /// <summary>On macOS the driver would wait without end while the screen is off, and the game couldn't save.</summary>
    private static readonly bool WaitsForScreen = !OperatingSystem.IsMacOS();

    /// <summary>How long the window sleeps while it needs no pictures.</summary>
    private static readonly TimeSpan Unseen = TimeSpan.FromMilliseconds(50);

    private readonly Stage stage;
    private readonly PosixSignalRegistration[] signals;
    private readonly Graphics graphics = new();
    private WindowInput? input;
    private SoundDevice? sound;
    private volatile bool wasToldToEnd;
    private bool isPrepared;
    private readonly FrameMeter meter;
    private readonly EarlyCollection earlyCollection = new();
    private readonly bool hasUsualSize;
    private WindowsMessages? messages;
    private WindowPlace? place;
    private bool mayHaveMoved;
    private bool isInFrame;
    private bool isHeld;
    private bool hasShown;
    private bool hasRested;
    private int turns;
    private volatile bool isHeldByMessage;

    static StageWindow() => Sdl.LeaveControllersAlone();

    public StageWindow(Stage stage, string title, (int Width, int Height)? size = null)
    {
        this.stage = stage;
        Sdl.AllowScreenSaver();
        hasUsualSize = size is null;
        var (width, height) = size ?? Display.First.UsualSize;
        _ = new GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = WaitsForScreen,
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        // Known before the device is there, so that pictures are painted while it is being set up.
        stage.Screen.Resize(width, height);
        Pace = new(stage) { HasDriverThatWaits = WaitsForScreen };
        Renderer = new(stage, graphics) { Surroundings = stage.Assets.Picture("UI/surround") };
        meter = new(() => Renderer.Awaited);
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => FitScreen();
        Sdl.MessageOpens += LetGo;
        signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, EndSoon))];
    }

    /// <summary>Is told once, when the first picture has been shown.</summary>
    public event Action? Shown;

    /// <summary>Is told once in each absence of the player: when nothing moves any more.</summary>
    public event Action? Rested;

    /// <summary>Hears what each frame has cost, from the second on.</summary>
    public event Action<FrameCost>? Measured;

    /// <summary>When pictures are shown.</summary>
    public PicturePace Pace { get; }

    protected Stage Stage => stage;

    protected Renderer Renderer { get; }

    /// <summary>Whether the player is here.</summary>
    protected virtual bool HasFocus => IsActive;

    /// <summary>Ends the loop instead of the process, so that the game can save.</summary>
    private void EndSoon(PosixSignalContext signal)
    {
        signal.Cancel = !isHeldByMessage;
        wasToldToEnd = true;
    }

    /// <summary>The loop's next turn comes only once the player has read the message, if at all: what is to be saved is saved before.</summary>
    private void LetGo()
    {
        stage.SetFocus(false);
        isHeldByMessage = true;
    }

    protected override void Initialize()
    {
        graphics.Use(GraphicsDevice);
        input = new(stage, Window.Handle, () =>
        {
            Pace.NoteChange();
            mayHaveMoved = true;
        });
        if (OperatingSystem.IsWindows())
        {
            var handle = Sdl.GetSystemHandle(Window.Handle);
            messages = new(handle, GoOnWhileHeld, EndAtOnce);
            WindowsIcon.Show(handle);
        }
        else
        {
            PaintIcon();
        }
        stage.SoundDevice = sound = new(stage);
        FitScreen();
        base.Initialize();
        place = new(Window.Handle, isCentred: hasUsualSize);
    }

    /// <summary>Beside the start, which would take longer otherwise.</summary>
    private void PaintIcon()
    {
        var picture = stage.Assets.Picture("UI/window_icon");
        stage.RunBeside(() =>
        {
            var icon = picture.ToBitmap(128);
            stage.Post(() =>
            {
                using (icon)
                    Sdl.SetIcon(Window.Handle, icon.GetPixelSpan(), icon.Width);
            });
        });
    }

    private void FitScreen()
    {
        var presentation = GraphicsDevice.PresentationParameters;
        stage.Screen.Resize(presentation.BackBufferWidth, presentation.BackBufferHeight);
    }

    /// <summary>Turns the game while Windows keeps the thread, unless a frame itself waits there for an answer.</summary>
    private void GoOnWhileHeld()
    {
        if (isInFrame || stage.IsQuitting)
            return;
        isHeld = true;
        FollowSize();
        Tick();
        isHeld = false;
    }

    /// <summary>MonoGame hears of the new size only afterwards.</summary>
    private void FollowSize()
    {
        var (width, height) = Sdl.GetSize(Window.Handle);
        var presentation = GraphicsDevice.PresentationParameters;
        if ((presentation.BackBufferWidth, presentation.BackBufferHeight) == (width, height))
            return;
        (presentation.BackBufferWidth, presentation.BackBufferHeight) = (width, height);
        GraphicsDevice.Viewport = new(0, 0, width, height);
        FitScreen();
    }

    /// <summary>Saves before it returns, as nothing may come after it.</summary>
    private void EndAtOnce()
    {
        stage.Quit();
        wasToldToEnd = true;
    }

    protected override void Update(GameTime gameTime)
    {
        isInFrame = true;
        isHeldByMessage = false;
        if (mayHaveMoved && !isHeld)
        {
            mayHaveMoved = false;
            place?.Follow();
            Pace.ScreenRate = Sdl.GetScreenRate(Window.Handle);
            // With a new size, MonoGame sets them back.
            turns = 0;
        }
        stage.SetFocus(HasFocus);
        hasRested &= !HasFocus;
        stage.RunFrame(gameTime.ElapsedGameTime.TotalSeconds);
        sound?.Update();
        ExitIfTold();
        if (!isPrepared)
            Prepare(gameTime);
        isInFrame = false;
    }

    /// <summary>
    /// The first frame is turned before the window is shown. Its picture is drawn unseen: everything is painted then,
    /// and the driver learns the window's size, so that the player never sees an empty or a cut one.
    /// </summary>
    private void Prepare(GameTime gameTime)
    {
        isPrepared = true;
        Draw(gameTime);
        GraphicsDevice.Present();
    }

    protected void ExitIfTold()
    {
        // The loop can only be left from its own turns.
        if (!isHeld && (wasToldToEnd || stage.IsQuitting))
            Exit();
    }

    protected override bool BeginDraw()
    {
        if (!Renderer.IsSettled)
            Pace.NoteChange();
        if (Pace.NeedsPicture())
            return base.BeginDraw();
        if (!hasRested)
            Rested?.Invoke();
        hasRested = true;
        Thread.Sleep(Unseen);
        meter.Begin();
        return false;
    }

    protected override void Draw(GameTime gameTime)
    {
        isInFrame = true;
        GraphicsDevice.Clear(Letterbox);
        Renderer.Draw();
        isInFrame = false;
    }

    protected override void EndDraw()
    {
        if (WaitsForScreen && turns != Pace.Turns)
            Sdl.SetTurns(turns = Pace.Turns);
        meter.BeginShowing();
        base.EndDraw();
        var cost = meter.End();
        if (hasShown)
            Measured?.Invoke(cost);
        hasShown = true;
        Shown?.Invoke();
        Shown = null;
        Pace.Wait();
        meter.Begin();
        earlyCollection.Follow(cost);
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
        Sdl.MessageOpens -= LetGo;
        messages?.Dispose();
        input?.Dispose();
        Renderer.Dispose();
        graphics.Dispose();
    }
}
