using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui;

/// <summary>How the interface looks: every colour, letter and distance that more than one screen uses. Lengths are units of the canvas.</summary>
public static class Theme
{
    // ---- Colours

    public static readonly Color Ink = Color.Parse("#4B2417");
    public static readonly Color SoftInk = Color.Parse("#8A5A3C");
    public static readonly Color PaleInk = Color.Parse("#8B7763");
    public static readonly Color Paper = Color.Parse("#FFF6E3");
    public static readonly Color Gold = Color.Parse("#FFC93C");
    public static readonly Color Stars = Color.Parse("#D93A7C");
    public static readonly Color Good = Color.Parse("#3F9A2B");
    public static readonly Color Wrong = Color.Parse("#C23A2E");
    public static readonly Color Online = Color.Parse("#1F8499");
    public static readonly Color Offline = Color.Parse("#6B4DB8");

    /// <summary>Lies over everything behind a popup.</summary>
    public static readonly Color Backdrop = Color.Parse("#2B120CA8");

    // ---- Letters

    private const string SemiBold = "Fonts/Fredoka-SemiBold";
    private const string Bold = "Fonts/Fredoka-Bold";

    /// <summary>Running text on paper.</summary>
    public static readonly TextStyle Body = new() { Font = SemiBold, Size = 50, Color = SoftInk };

    /// <summary>What a popup says.</summary>
    public static readonly TextStyle Story = Body with { Size = 58 };

    /// <summary>The smallest letters there are.</summary>
    public static readonly TextStyle Small = Body with { Size = 36 };

    /// <summary>Names of things, on cells and above sections.</summary>
    public static readonly TextStyle Heading = new() { Font = Bold, Size = 60, Color = Ink };

    /// <summary>Numbers on paper.</summary>
    public static readonly TextStyle Number = new() { Font = Bold, Size = 62, Color = Ink, PictureSize = 1.1f };

    /// <summary>The number that a whole popup is about.</summary>
    public static readonly TextStyle Prize = new()
    {
        Font = Bold,
        Size = 170,
        Color = Gold,
        Outline = .085f,
        OutlineColor = Ink,
        Drop = .075f,
        DropColor = Ink,
    };

    /// <summary>White letters on a ribbon, which is arched: red unless a colour is named.</summary>
    public static TextStyle TitleOn(string ribbon)
    {
        var edge = ribbon switch
        {
            "blue" => "#176678",
            "gold" => "#B4661A",
            "green" => "#2F7D21",
            "pink" => "#AD2A62",
            "violet" => "#4F3796",
            _ => "#8E2F23",
        };
        return OnColor(80, edge) with { Arch = 20, Outline = .115f };
    }

    /// <summary>White letters with an outline in a darker tone of what they lie on.</summary>
    public static TextStyle OnColor(float size, string outline) => new()
    {
        Font = Bold,
        Size = size,
        Color = Color.White,
        Outline = .13f,
        OutlineColor = Color.Parse(outline),
        Drop = .05f,
        DropColor = Color.Parse(outline),
    };

    /// <summary>The same letters on a grey button: what it tells must be easy to read.</summary>
    public static TextStyle OnGrey(TextStyle style) => style with { Color = Ink, Outline = 0, Drop = 0, Pictures = null };

    /// <summary>The same on something that can't be pressed now.</summary>
    public static TextStyle Disabled(TextStyle style) => OnGrey(style) with { HasGreyPictures = true };

    /// <summary>What marks a selected cell starts a little larger than it stays.</summary>
    public const float SelectedScale = 1.05f;

    // ---- Lengths

    /// <summary>Between things that belong together.</summary>
    public const float Gap = 16;

    /// <summary>Between one thing and the next.</summary>
    public const float WideGap = 36;

    public const float CellGap = 6;
    public const float ButtonHeight = 136;
    public const float LargeButtonHeight = 196;
    public const float ButtonWidth = 300;
    public const float PopupWidth = 1100;
    public const float PanelWidth = 1236;
    public const float CellWidth = 1164;
    public const float CellHeight = 436;
}
