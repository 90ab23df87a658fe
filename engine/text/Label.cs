using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Engine.Text;

/// <summary>
/// A text with tags. In the interface it stands within its rectangle; in the world, where there is none, around its object.
/// Tags: sprite, size, color, voffset, mspace, nobr, uppercase.
/// </summary>
public sealed class Label : Drawable, ILayoutWish
{
    private readonly TextLayout layout = new();
    private readonly TextPainter painter = new();
    private string text = "";
    private TextStyle style = new();
    private float? fontSize;
    private float? fontSizeMax;
    private float fontSizeMin = 20;
    private bool autoSizes;
    private bool wraps = true;
    private bool hasTags = true;
    private int maxLines;
    private Vector2 alignment = Align.Centre;
    private bool isUnread = true;
    private bool isUnplaced = true;
    private Vector2 placedFor;
    private float shrink = 1;

    /// <summary>The text with its tags.</summary>
    public string Text
    {
        get => text;
        set => Change(ref text, value ?? "");
    }

    /// <summary>Font, size, colours and outline. Setting it sets the label's colour too.</summary>
    public TextStyle Style
    {
        get => style;
        set
        {
            Color = value.Color;
            Change(ref style, value);
        }
    }

    /// <summary>The size of the letters; the style's unless set here.</summary>
    public float FontSize { get => fontSize ?? style.Size; set => Change(ref fontSize, value); }

    /// <summary>Makes the letters smaller until the text fits, between the two limits.</summary>
    public bool AutoSizes { get => autoSizes; set => Change(ref autoSizes, value); }

    /// <summary>Letters never become smaller than this.</summary>
    public float FontSizeMin { get => fontSizeMin; set => Change(ref fontSizeMin, value); }

    /// <summary>Letters start from this size.</summary>
    public float FontSizeMax { get => fontSizeMax ?? FontSize; set => Change(ref fontSizeMax, value); }

    /// <summary>Whether lines that are too long are broken.</summary>
    public bool Wraps { get => wraps; set => Change(ref wraps, value); }

    /// <summary>Off for what players write: their text stands as it is.</summary>
    public bool HasTags { get => hasTags; set => Change(ref hasTags, value); }

    /// <summary>Further lines are left out; 0 allows any number.</summary>
    public int MaxLines { get => maxLines; set => Change(ref maxLines, value); }

    /// <summary>Where the text stands in its rectangle, or around its object.</summary>
    public Vector2 Alignment { get => alignment; set => Change(ref alignment, value); }

    /// <summary>Shows only so many letters and pictures, without moving any; null shows all.</summary>
    public int? VisibleLetters { get; set; }

    /// <summary>The size that the text needs when no line is broken, at its largest letters.</summary>
    public Vector2 PreferredSize => new(PreferredWidth, HeightAt(float.MaxValue));

    /// <summary>The width that the text needs when no line is broken.</summary>
    public float PreferredWidth
    {
        get
        {
            Read();
            return layout.NaturalWidth;
        }
    }

    /// <summary>The height that the text needs at its rectangle's width.</summary>
    public float PreferredHeight => HeightAt(Owner.Get<UiRect>()?.Width ?? float.MaxValue);

    /// <summary>The size at which the letters are shown, after shrinking.</summary>
    public float ShownFontSize
    {
        get
        {
            Place(Room);
            return (autoSizes ? FontSizeMax : FontSize) * shrink;
        }
    }

    private Vector2 Room => Owner.Get<UiRect>()?.Size ?? new(float.MaxValue);

    /// <inheritdoc/>
    public Wish? WishFor(Axis axis)
    {
        if (axis == Axis.Vertical)
            return new(autoSizes ? 0 : PreferredHeight, PreferredHeight);
        var width = PreferredWidth;
        return new(autoSizes || wraps ? 0 : width, width);
    }

    /// <summary>Drawing tints letters and outlines apart, so only the opacity goes to both.</summary>
    protected internal override Color Tint => Color.White.WithAlpha(Color.Alpha);

    protected internal override void Draw(DrawList list)
    {
        if (text.Length == 0)
            return;
        var area = Owner.Get<UiRect>()?.Area;
        // Texts may hang over their rectangles, but not by far.
        if (area is { } whole && list.Misses(whole.Grow(2 * FontSizeMax + Math.Max(0, PreferredWidth - whole.Width))))
            return;
        Place(Room);
        var size = new Vector2(layout.Width, layout.Height) * shrink;
        var corner = area is { } rect
            ? rect.Corner + (rect.Size - size) * alignment + new Vector2(0, size.Y)
            : new Vector2(-size.X * alignment.X, size.Y * (1 - alignment.Y));
        painter.Draw(list, layout, style, Color with { A = 255 }, corner, shrink, VisibleLetters ?? int.MaxValue);
    }

    private void Read()
    {
        if (!isUnread)
            return;
        isUnread = false;
        layout.PictureSize = style.PictureSize;
        layout.Read(text, Stage.Fonts[style.Font], autoSizes ? FontSizeMax : FontSize, style.LineSpacing, hasTags);
        layout.FindPictures(Stage.Assets, style.Pictures);
    }

    private float HeightAt(float width)
    {
        Read();
        isUnplaced = true;
        layout.Break(wraps ? width : float.MaxValue, 0, maxLines);
        return layout.Height;
    }

    private void Place(Vector2 room)
    {
        if (!isUnplaced && placedFor == room)
            return;
        Read();
        (isUnplaced, placedFor) = (false, room);
        FitInto(room);
        // A last word alone looks lost below a long line.
        layout.Balance(alignment.X, wraps ? room.X / shrink : float.MaxValue);
    }

    private void FitInto(Vector2 room)
    {
        shrink = 1;
        if (BreaksToFit(room, 1) || !autoSizes)
            return;
        // The largest size that fits, to a quarter of a unit.
        var (low, high) = (Math.Min(1, fontSizeMin / FontSizeMax), 1f);
        while ((high - low) * FontSizeMax > .25f)
        {
            var middle = (low + high) / 2;
            if (BreaksToFit(room, middle))
                low = middle;
            else
                high = middle;
        }
        shrink = low;
        BreaksToFit(room, low);
    }

    private bool BreaksToFit(Vector2 room, float scale)
    {
        layout.Break(wraps ? room.X / scale : float.MaxValue, alignment.X, maxLines);
        return !layout.IsCut && !layout.HasBrokenWord && layout.Width * scale <= room.X + .02f && layout.Height * scale <= room.Y + .02f;
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isUnread = isUnplaced = true;
        Owner.Get<UiRect>()?.MarkLayout();
    }
}
