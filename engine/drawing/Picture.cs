/*
 * Reads the measures of an SVG when constructed, but leaves its drawing unread until something is
 * painted. Paint and ToBitmap both go through Read, which takes a ready drawing if there is one
 * and otherwise parses the file. No parsed drawing is kept in between, so each painting opens its
 * source again.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using Sizzlecrest.Engine.Resources;
using SkiaSharp;
using Svg.Skia;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>An SVG picture from the assets.</summary>
public sealed class Picture : Raster
{
    /// <summary>
    /// Called once per reading, possibly on a worker thread, and has to give a fresh stream each
    /// time, since each one is disposed after use.
    /// </summary>
    private readonly Func<Stream> open;
    private readonly Func<SKPicture?>? drawing;

    internal Picture(string path, Func<Stream> open, PictureFacts? known = null)
    {
        (Path, this.open) = (path, open);
        // With known facts the stream isn't opened here at all.
        if (known is not null)
        {
            (Size, Slice, IsSoft, Painted, drawing) = (known.Size, known.Slice, known.IsSoft, known.Painted, known.Drawing);
            return;
        }
        using var stream = open();
        // A DOCTYPE would make the reader throw by default; here it is skipped, and nothing
        // external is fetched.
        using var reader = XmlReader.Create(stream, new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null });
        reader.MoveToContent();
        var box = Numbers(reader.GetAttribute("viewBox"));
        // A viewBox of "0 0 64 32" gives 64 by 32; one without four numbers or with an empty side
        // falls back to width and height.
        Size = box is [_, _, > 0, > 0] ? new(box[2], box[3]) : new(Length(reader, "width"), Length(reader, "height"));
        Slice = Numbers(reader.GetAttribute("data-slice")) is [var left, var top, var right, var bottom] ? new(left, top, right, bottom) : default;
        IsSoft = reader.GetAttribute("data-soft") is not null;
    }

    /// <summary>Below the assets folder, without extension.</summary>
    public string Path { get; }

    /// <inheritdoc/>
    public override Vector2 Size { get; }

    /// <inheritdoc/>
    public override Slice Slice { get; }

    protected internal override bool IsSlow => true;

    protected internal override bool IsSoft { get; }

    internal override PackedPixels? Painted { get; }

    protected internal override void Paint(SKCanvas canvas) => Read(picture =>
    {
        // The picture is as large as its width and height say, which may differ from its viewBox.
        var bounds = picture.CullRect;
        // Empty bounds would mean dividing by zero.
        if (bounds is { Width: > 0, Height: > 0 })
            canvas.Scale(Size.X / bounds.Width, Size.Y / bounds.Height);
        canvas.DrawPicture(picture);
    });

    /// <summary>Opens what is to be drawn, for as long as it is used.</summary>
    internal void Read(Action<SKPicture> use)
    {
        // Disposed after use, as is the parsed one below, so the callback mustn't keep the
        // picture.
        using var known = drawing?.Invoke();
        if (known is not null)
        {
            use(known);
            return;
        }
        using var stream = open();
        using var svg = new SKSvg();
        // If loading yields null, the callback isn't run and nothing is painted.
        if (UnreadableAssetException.Read(Path + ".svg", () => svg.Load(stream)) is { } picture)
            use(picture);
    }

    /// <summary>Paints the picture with so many pixels along its longer side, for use outside the game's own screen.</summary>
    public SKBitmap ToBitmap(int pixels)
    {
        // For 200 by 100 units and 50 pixels the scale is .25, giving 50 by 25.
        var scale = pixels / Math.Max(Size.X, Size.Y);
        var bitmap = new SKBitmap(new SKImageInfo((int)MathF.Round(Size.X * scale), (int)MathF.Round(Size.Y * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(scale);
        Paint(canvas);
        return bitmap;
    }

    public override string ToString() => Path;

    private static float[] Numbers(string? text) => text is null ? [] :
        [.. text.Split([' ', ',', '\t', '\n'], StringSplitOptions.RemoveEmptyEntries).Select(part => float.Parse(part, CultureInfo.InvariantCulture))];

    /// <summary>
    /// "48px" gives 48; a missing, zero or negative length gives 100.
    /// </summary>
    private static float Length(XmlReader reader, string name) =>
        Numbers(reader.GetAttribute(name)?.Replace("px", "")) is [> 0 and var length] ? length : 100;
}
