using System.Numerics;
using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>Texture pages that hold everything drawn, each thing painted for the size at which it is shown.</summary>
internal sealed class Atlas(IGraphics graphics)
{
    private const int PageSize = 2048;
    private const int Border = 1;
    private readonly List<Page> pages = [];

    private sealed class Page(int number, int size)
    {
        public readonly int Number = number;
        public readonly int Size = size;
        public int X, Y = 8, RowHeight;
    }

    /// <summary>The region of a raster for that many pixels per unit.</summary>
    public AtlasRegion? Find(Raster raster, float pixelsPerUnit)
    {
        if (raster.Region is { } region && pixelsPerUnit <= region.PixelsPerUnit * 1.1f && pixelsPerUnit >= region.PixelsPerUnit * .5f)
            return region;
        return pixelsPerUnit > 0 ? raster.Region = Paint(raster, pixelsPerUnit) : null;
    }

    /// <summary>A white spot, on the given page if possible.</summary>
    public (int Page, Vector2 Place) White(int preferredPage)
    {
        if (pages.Count == 0)
            AddPage(PageSize);
        var page = pages.Find(page => page.Number == preferredPage) ?? pages[0];
        return (page.Number, new Vector2(2f / page.Size));
    }

    private AtlasRegion Paint(Raster raster, float scale)
    {
        var size = raster.Size;
        scale = Math.Min(scale, 4000 / Math.Max(size.X, size.Y));
        var (width, height) = ((int)MathF.Ceiling(size.X * scale) + 2 * Border, (int)MathF.Ceiling(size.Y * scale) + 2 * Border);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear();
            canvas.Translate(Border, Border);
            canvas.Scale(scale);
            raster.Paint(canvas);
        }
        var (page, x, y) = Place(width, height);
        graphics.Upload(page.Number, x, y, width, height, bitmap.Bytes);
        var from = new Vector2(x + Border, y + Border);
        return new()
        {
            Page = page.Number,
            PixelsPerUnit = scale,
            From = from / page.Size,
            To = (from + size * scale) / page.Size,
            Pixel = new(1f / page.Size),
        };
    }

    private (Page Page, int X, int Y) Place(int width, int height)
    {
        foreach (var page in pages)
        {
            if (page.X + width > page.Size)
                (page.X, page.Y, page.RowHeight) = (0, page.Y + page.RowHeight, 0);
            if (page.X + width > page.Size || page.Y + height > page.Size)
                continue;
            page.X += width;
            page.RowHeight = Math.Max(page.RowHeight, height);
            return (page, page.X - width, page.Y);
        }
        AddPage(Math.Max(width, height) > PageSize - 8 ? 2 * PageSize : PageSize);
        return Place(width, height);
    }

    private void AddPage(int size)
    {
        var page = new Page(graphics.CreatePage(size, size), size);
        var white = new byte[4 * 4 * 4];
        Array.Fill(white, (byte)255);
        graphics.Upload(page.Number, 0, 0, 4, 4, white);
        pages.Add(page);
    }
}
