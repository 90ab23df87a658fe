using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Text;

/// <summary>How letters look. The game's theme names its styles once and hands them to its labels.</summary>
public sealed record TextStyle
{
    internal const float UsualPictureSize = 1.16f;

    internal const float ArchSpan = 500;

    /// <summary>The path of the font below the assets folder.</summary>
    public string Font { get; init; } = "Fonts/Fredoka-SemiBold";

    /// <summary>In units of the label's object.</summary>
    public float Size { get; init; } = 40;

    /// <summary>Of letters without a colour of their own.</summary>
    public Color Color { get; init; } = Color.White;

    /// <summary>The outline's width as a share of the letter's size; 0 has none.</summary>
    public float Outline { get; init; }

    /// <summary>Of the stroke around the letters.</summary>
    public Color OutlineColor { get; init; } = Color.Black;

    /// <summary>How far the letters seem to stand out: their outline, once more and lower by this share of their size.</summary>
    public float Drop { get; init; }

    /// <summary>Of what seems to stand out below them.</summary>
    public Color DropColor { get; init; } = Color.Black;

    /// <summary>The height of pictures between the letters, as a share of the letters'.</summary>
    public float PictureSize { get; init; } = UsualPictureSize;

    /// <summary>A folder of pictures that look better with these letters, below that of the usual ones; it needn't have all.</summary>
    public string? Pictures { get; init; }

    /// <summary>Whether pictures between the letters lose their colours.</summary>
    public bool HasGreyPictures { get; init; }

    /// <summary>Letters stand on an arch: how much lower they are 500 units from the middle.</summary>
    public float Arch { get; init; }

    /// <summary>The distance of lines, as a share of what the font asks for.</summary>
    public float LineSpacing { get; init; } = 1;
}
