using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Text;

/// <summary>A letter, a picture or a break of a text, with what the tags around it say.</summary>
internal struct TextPiece
{
    /// <summary>The character; 0 for a picture.</summary>
    public int Rune;

    /// <summary>The picture's name, for <c>&lt;sprite name=…&gt;</c>.</summary>
    public string? Sprite;

    /// <summary>The picture itself.</summary>
    public Raster? Picture;

    public float Size;

    /// <summary>Null is the label's own colour.</summary>
    public Color? Color;

    /// <summary>How far above the line it stands.</summary>
    public float Lift;

    /// <summary>The width that every figure takes, where one was asked for.</summary>
    public float? Pitch;

    /// <summary>Whether the line may not be broken here.</summary>
    public bool HoldsTogether;

    // ---- Filled in by the layout

    public Font.Letter Letter;
    public float X;
    public float Y;
    public float Advance;

    public readonly bool IsSpace => Rune is ' ' or '\t';

    public readonly bool IsVisible => Sprite is not null || Rune > ' ';
}
