using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Ui;

/// <summary>How an image that is only partly filled grows.</summary>
public enum ImageFill
{
    Whole,
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,

    /// <summary>From the top, like a clock's hand.</summary>
    Clockwise,
    Anticlockwise,
}

/// <summary>A picture that fills its rectangle. Pictures that say so are stretched in nine parts.</summary>
public class Image : Drawable, ILayoutWish
{
    private UiRect? rect;
    private Raster? picture;

    /// <summary>Null shows a plain area in the image's colour.</summary>
    public Raster? Picture
    {
        get => picture;
        set
        {
            if (picture == value)
                return;
            picture = value;
            Owner.Get<UiRect>()?.MarkLayout();
        }
    }

    /// <summary>Shows the picture without its colours.</summary>
    public bool IsGreyed { get; set; }

    /// <summary>Leaves space at two sides instead of distorting the picture.</summary>
    public bool KeepsAspect { get; set; }

    /// <summary>Swaps left and right.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>From where a partly filled image grows.</summary>
    public ImageFill Fill { get; set; }

    /// <summary>The part that is filled, from 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>The size of the borders of a picture stretched in nine parts.</summary>
    public float BorderScale { get; set; } = 1;

    /// <summary>What the picture fills.</summary>
    public UiRect Rect => rect ??= Owner.Require<UiRect>();

    /// <inheritdoc/>
    public Wish? WishFor(Axis axis) => picture is { Slice.IsEmpty: true } ? Wish.Exactly(picture.Size.Along(axis)) : null;

    protected internal override void Draw(DrawList list)
    {
        var area = Rect.Area;
        if (area.IsEmpty || list.Misses(area))
            return;
        if (picture is null)
        {
            list.AddRect(Part(area), Color.White);
            return;
        }
        var shown = IsGreyed ? picture.Greyed : picture;
        if (KeepsAspect)
        {
            var scale = Math.Min(area.Width / picture.Size.X, area.Height / picture.Size.Y);
            area = Engine.Rect.Around(area.Centre, picture.Size * scale);
        }
        if (IsMirrored)
            list.Matrix = Matrix3x2.CreateScale(-1, 1, area.Centre) * list.Matrix;
        var isWhole = Fill == ImageFill.Whole || FillAmount >= 1;
        if (!isWhole && Fill is ImageFill.Clockwise or ImageFill.Anticlockwise)
            CircleFill.Draw(list, shown, area, FillAmount, Fill == ImageFill.Clockwise);
        else if (!shown.Slice.IsEmpty)
            list.AddSliced(shown, area, Color.White, BorderScale, isWhole ? null : Part(new(0, 0, 1, 1)));
        else if (isWhole)
            list.Add(shown, area);
        else
            list.AddPart(shown, Part(new(0, 0, 1, 1)), Part(area), Color.White);
    }

    private Rect Part(in Rect whole)
    {
        var amount = Math.Clamp(FillAmount, 0, 1);
        return Fill switch
        {
            ImageFill.FromLeft => whole with { Width = whole.Width * amount },
            ImageFill.FromRight => whole with { X = whole.X + whole.Width * (1 - amount), Width = whole.Width * amount },
            ImageFill.FromBottom => whole with { Height = whole.Height * amount },
            ImageFill.FromTop => whole with { Y = whole.Y + whole.Height * (1 - amount), Height = whole.Height * amount },
            _ => whole,
        };
    }
}
