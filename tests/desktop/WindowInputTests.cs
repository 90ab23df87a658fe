using System.Runtime.InteropServices;
using Sizzlecrest.Desktop;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Desktop;

public sealed class WindowInputTests : StageTest
{
    private const string Library = "libSDL2-2.0.so.0";
    private const int LeftControl = 0x40;
    private const int RightAlt = 0x200;

    /// <summary>One after the other: all windows share what is held, and hear each other's keys.</summary>
    private static readonly Lock Keys = new();

    [Fact]
    public void A_letter_is_typed_unless_it_is_a_command()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The window library has another name here.");
        using var alone = Keys.EnterScope();
        var log = new List<string>();
        stage.Keyboard.Pressed += key => log.Add($"{key}");
        stage.Keyboard.Typed += log.Add;
        using var input = new WindowInput(stage, 0, () => { });
        Press(0);
        Press(LeftControl);
        // AltGr on Windows.
        Press(LeftControl | RightAlt);
        Assert.Equal(["Other", "ą", "SelectAll", "Other", "ą"], log);
    }

    [Fact]
    public void What_is_pasted_keeps_its_place_among_the_keys()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The window library has another name here.");
        using var alone = Keys.EnterScope();
        var log = new List<string>();
        stage.Keyboard.Pressed += key => log.Add($"{key}");
        stage.Keyboard.Typed += text => log.Add($"'{text}'");
        using var input = new WindowInput(stage, 0, () => { });
        foreach (var (symbol, held) in new[] { (9, 0), ((int)'v', LeftControl), (13, 0) })
        {
            var pressed = new Sdl.Event { Type = Sdl.EventType.KeyDown, KeySymbol = symbol, KeyModifiers = (Sdl.KeyModifiers)held };
            Push(ref pressed);
        }
        stage.RunFrame(.02);
        // Without a window, nothing has been copied.
        Assert.Equal(["Tab", "''", "Enter"], log);
    }

    private void Press(int held)
    {
        SetHeldModifiers(held);
        var pressed = new Sdl.Event { Type = Sdl.EventType.KeyDown, KeySymbol = 'a', KeyModifiers = (Sdl.KeyModifiers)held };
        Push(ref pressed);
        // The two bytes of "ą", where a text event has its text.
        var typed = new Sdl.Event { Type = Sdl.EventType.TextInput, WindowEvent = 0xC4, KeyRepeats = 0x85 };
        Push(ref typed);
        SetHeldModifiers(0);
        stage.RunFrame(.02);
    }

    [DllImport(Library, EntryPoint = "SDL_PushEvent")]
    private static extern int Push(ref Sdl.Event happened);

    [DllImport(Library, EntryPoint = "SDL_SetModState")]
    private static extern void SetHeldModifiers(int held);
}
