using System.Numerics;
using System.Runtime.InteropServices;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Desktop;

/// <summary>Passes on what happens to the window: mouse and touches as fingers, keys, texts, minimising.</summary>
internal sealed class WindowInput : IDisposable
{
    private const int MouseFinger = 0;
    private readonly Stage stage;
    private readonly nint window;
    private readonly Action change;
    private readonly Sdl.EventFilter filter;
    private Vector2 mouse;

    /// <param name="stage">Whose fingers and keys they are.</param>
    /// <param name="window">What the mouse moves over.</param>
    /// <param name="change">Is told when the window may look different.</param>
    public WindowInput(Stage stage, nint window, Action change)
    {
        this.change = change;
        this.stage = stage;
        this.window = window;
        filter = (_, happened) =>
        {
            Take(happened);
            return 0;
        };
        Sdl.AddEventWatch(filter, 0);
    }

    private void Take(nint address)
    {
        var happened = Marshal.PtrToStructure<Sdl.Event>(address);
        switch (happened.Type)
        {
            case Sdl.EventType.MouseMotion when happened.Mouse != Sdl.TouchMouse:
                mouse = FindMouse(happened);
                stage.Fingers.Move(mouse, MouseFinger);
                break;
            case Sdl.EventType.MouseDown when happened.Mouse != Sdl.TouchMouse && happened.MouseButton == 1:
                mouse = FindMouse(happened);
                Press(mouse, MouseFinger);
                break;
            case Sdl.EventType.MouseUp when happened.Mouse != Sdl.TouchMouse && happened.MouseButton == 1:
                stage.Fingers.Release(MouseFinger);
                break;
            case Sdl.EventType.MouseWheel when happened.Mouse != Sdl.TouchMouse:
                stage.Fingers.Wheel(mouse, happened.WheelY);
                break;
            case Sdl.EventType.FingerDown when Sdl.GetTouchDeviceType(happened.TouchDevice) == 0:
                Press(ToScreen(new(happened.FingerX, happened.FingerY)), IdOf(happened));
                break;
            case Sdl.EventType.FingerMotion:
                stage.Fingers.Move(ToScreen(new(happened.FingerX, happened.FingerY)), IdOf(happened));
                break;
            case Sdl.EventType.FingerUp:
                stage.Fingers.Release(IdOf(happened));
                break;
            case Sdl.EventType.KeyDown when IsPasting(happened):
                // Read only in its turn: that takes in what happens meanwhile, such as that Ctrl is let go before this event has ended.
                stage.Keyboard.Paste(() => Sdl.ClipboardText);
                break;
            case Sdl.EventType.KeyDown:
                stage.Keyboard.Press(KeyOf(happened));
                break;
            // Cyrillic letters and others come also while Ctrl is held.
            case Sdl.EventType.TextInput when !IsCommand(Sdl.GetHeldModifiers()):
                stage.Keyboard.Type(Sdl.TextOf(address));
                break;
            case Sdl.EventType.Window:
                change();
                if (happened.WindowEvent is Sdl.WindowMinimised or Sdl.WindowRestored)
                {
                    var isMinimised = happened.WindowEvent == Sdl.WindowMinimised;
                    stage.Post(() => stage.SetMinimised(isMinimised));
                }
                break;
        }
    }

    /// <summary>A press beside the play area is none.</summary>
    private void Press(Vector2 point, int finger)
    {
        if (new Rect(Vector2.Zero, stage.Screen.Size).Contains(point))
            stage.Fingers.Press(point, finger);
    }

    private Vector2 FindMouse(in Sdl.Event happened)
    {
        var (width, height) = Sdl.GetSize(window);
        return ToScreen(new Vector2(happened.MouseX, happened.MouseY) / new Vector2(width, height));
    }

    private Vector2 ToScreen(Vector2 share) =>
        new Vector2(share.X, 1 - share.Y) * stage.Screen.WindowSize - stage.Screen.PlayArea.Corner;

    private static int IdOf(in Sdl.Event happened) => (int)(happened.Finger % 1_000_000_007) + 1;

    private static bool IsPasting(in Sdl.Event happened) =>
        IsCommand(happened, 'v', 25) || (happened.KeySymbol == 0x40000049 && (happened.KeyModifiers & Sdl.KeyModifiers.Shift) != 0);

    /// <summary>Whether a letter is pressed with Ctrl. A keyboard without Latin letters has it where the English one has.</summary>
    private static bool IsCommand(in Sdl.Event happened, int letter, int englishPlace) => IsCommand(happened.KeyModifiers)
        && (happened.KeySymbol == letter || (happened.KeyPlace == englishPlace && Sdl.FindKeyPlace(letter) == 0));

    /// <summary>Windows says Ctrl and Alt for AltGr, which types letters such as @ and ą.</summary>
    private static bool IsCommand(Sdl.KeyModifiers held) =>
        (held & Sdl.KeyModifiers.Alt) == 0 && (held & (OperatingSystem.IsMacOS() ? Sdl.KeyModifiers.Command : Sdl.KeyModifiers.Control)) != 0;

    private static Key KeyOf(in Sdl.Event happened) => happened.KeySymbol switch
    {
        _ when IsCommand(happened, 'a', 4) => Key.SelectAll,
        13 or 0x40000058 => Key.Enter,
        // Held down, it would go through all that is open.
        27 when happened.KeyRepeats == 0 => Key.Escape,
        8 => Key.Backspace,
        127 => Key.Delete,
        9 => (happened.KeyModifiers & Sdl.KeyModifiers.Shift) != 0 ? Key.BackTab : Key.Tab,
        0x40000050 => Key.Left,
        0x4000004F => Key.Right,
        0x4000004A => Key.Home,
        0x4000004D => Key.End,
        _ => Key.Other,
    };

    public void Dispose() => Sdl.RemoveEventWatch(filter, 0);
}
