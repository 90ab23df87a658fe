using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui;

public static partial class GameShapes
{
    /// <summary>Popups are drawn with a broader pen than what lies behind them.</summary>
    private const float LargeBorders = 1.35f;
    private const float LargeRibbon = 1.2f;

    /// <summary>Pops up when its animator plays "Show" with "Visible" at 1, and goes again with -1.</summary>
    private const string ShowClips = """
        {
          "clips": { "Show": { "time": 0.3, "keys": {
            "Backdrop": { "alpha": [[0, 0], [0.2, 1]] },
            "Window": { "alpha": [[0, 0], [0.05, 1]], "sx": [[0, 0.8], [0.18, 1.06, "out"], [0.3, 1]], "sy": [[0, 0.8], [0.18, 1.06, "out"], [0.3, 1]] } } } },
          "layers": [{ "states": { "Show": { "speed": "Visible" } } }]
        }
        """;

    private const string BreathingClips = """
        {
          "clips": { "breathe": { "time": 1.6, "loop": true, "keys": {
            ".": { "sx": [[0, 1], [0.8, 1.035], [1.6, 1]], "sy": [[0, 1], [0.8, 1.035], [1.6, 1]], "turn": [[0, -1.2], [0.8, 1.2], [1.6, -1.2]] } } } },
          "layers": [{ "start": "breathe", "states": { "breathe": {} } }]
        }
        """;

    /// <summary>
    /// A window over a dimmed screen, with its contents from top to bottom; the first child is the backdrop. What belongs to the
    /// window's edge is written first: a <see cref="Ribbon(string)"/>, a <see cref="CloseButton"/>.
    /// </summary>
    public static SceneObject Popup(params ReadOnlySpan<SceneObject> content) => PopupOf(Window(content));

    /// <summary>The window of a popup alone.</summary>
    public static SceneObject Window(params ReadOnlySpan<SceneObject> content)
    {
        var top = 56;
        foreach (var shape in content)
        {
            if (shape.Name != "Ribbon")
                continue;
            // Beside a close button there's less room.
            shape.LocalScale = new(content.ToArray().Any(other => other.Name == CloseSign) ? 1 : LargeRibbon);
            top = 130;
        }
        return Column(content).On("UI/popup_panel").With<Image>(panel => panel.BorderScale = LargeBorders)
            .Padded(new(56, top, 56, 64)).Spaced(Theme.WideGap).Wide(Theme.PopupWidth).At(Align.Centre);
    }

    /// <summary>A popup that brings its own window.</summary>
    public static SceneObject PopupOf(SceneObject window) => Box(
            Box().Named("Backdrop").With<Image>(image => image.Color = Theme.Backdrop).With<TouchArea>().With<Afterimage>(light => light.Seconds = .2f).Filling(),
            window.Named("Window").With<Group>().With<Afterimage>(paper => paper.EndScale = .86f))
        .Named("Popup").Filling().With<ObjectFigure>(figure => figure.Use(ShowClips)).With<Animator>();

    /// <summary>Rays behind the window, for the best of news.</summary>
    public static SceneObject Radiant(this SceneObject popup)
    {
        popup.Child("Backdrop")!.Holding(Picture("UI/rays").Tinted(Color.White.WithAlpha(.4f)).Sized(3000, 3000).At(Align.Centre, 0, 180));
        return popup;
    }

    /// <summary>The title on the upper edge of a popup or a panel.</summary>
    public static SceneObject Ribbon(string text) => Ribbon(out _, text);

    /// <summary>The same, with a title that code writes.</summary>
    /// <param name="title">Its letters.</param>
    /// <param name="text">What they say at first.</param>
    /// <param name="kind">"blue", "gold", "green", "pink" or "violet" instead of red; "short" for narrow windows, also "short_blue".</param>
    public static SceneObject Ribbon(out Label title, string text = "", string kind = "") =>
        Row(OneLine(out title, Theme.TitleOn(kind.Replace("short", "").Trim('_')), text)).Named("Ribbon").Painted(kind.Length == 0 ? "UI/ribbon" : "UI/ribbon_" + kind)
            .Padded(new(116, 0, 116, 42)).Sized(kind.StartsWith("short", StringComparison.Ordinal) ? 580 : 860, 182).At(Align.Top, 0, 70);

    /// <summary>The picture that says what a popup is about, from the folder "Popups".</summary>
    public static SceneObject Scene(string picture) => Picture($"Popups/{picture}").Sized(980, 528);

    /// <summary>Something new, in golden rays.</summary>
    public static SceneObject InRays(SceneObject prize) =>
        Box(Picture("UI/rays").Tinted(Theme.Gold.WithAlpha(.5f)).Filling(), prize.At(Align.Centre)).Sized(900, 470);

    /// <summary>Swells a little and sinks again, without end: for pictures before which one has to wait.</summary>
    public static SceneObject Breathing(this SceneObject shape) => shape.With<ObjectFigure>(figure => figure.Use(BreathingClips)).With<Animator>();

    /// <summary>A large sheet of paper for lists; its contents stand from top to bottom.</summary>
    public static SceneObject Panel(params ReadOnlySpan<SceneObject> content) =>
        Column(content).Named("Panel").On("UI/menu_panel").Padded(new(36, 116, 36, 50)).Spaced(Theme.CellGap).Wide(Theme.PanelWidth);

    /// <summary>The buttons of a popup: beside each other, of the same width, and larger than elsewhere.</summary>
    public static SceneObject Buttons(params ReadOnlySpan<SceneObject> buttons)
    {
        foreach (var button in buttons)
        {
            button.Growing().High(Theme.LargeButtonHeight);
            var face = button.Child("Face")!;
            face.Require<Image>().BorderScale = LargeBorders;
            face.Child("Content")!.Padded(new(54, 8, 54, 14));
            foreach (var label in button.GetAllInChildren<Label>())
                label.FontSizeMax = label.Style.Size * Theme.LargeButtonHeight / Theme.ButtonHeight;
        }
        return Row(buttons).Named("Buttons").Spaced(Theme.WideGap).Growing();
    }
}
