/*
 * Stands in for the graphics card with Skia bitmaps. Pages are created and filled by number, Draw
 * paints quads from them onto the paper or onto another page, and Read copies a part of the paper
 * out as bytes. Areas, clips and positions count y upwards while the rows of a bitmap go down, so
 * Draw flips its canvas and Read turns its rows around.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using SkiaSharp;

namespace Sizzlecrest.Tests.Engine.Ui;

/// <summary>Draws onto a picture in memory, so that tests can look at what a player would see.</summary>
internal sealed class PaperGraphics(int width, int height) : IGraphics, IDisposable
{
    /// <summary>
    /// Numbers begin at 1, because 0 as a target means the paper. A deleted page keeps its entry,
    /// so that the count goes on and no number is given twice.
    /// </summary>
    private readonly Dictionary<int, SKBitmap> pages = [];

    public SKBitmap Paper { get; } = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));

    /// <summary>How often a batch of quads was drawn since the start.</summary>
    public int Calls { get; private set; }

    /// <summary>
    /// isTarget makes no difference, as any bitmap can be drawn on and read from.
    /// </summary>
    public int CreatePage(int width, int height, bool isTarget = false)
    {
        pages[pages.Count + 1] = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        return pages.Count;
    }

    public void DeletePage(int page) => pages[page].Dispose();

    public void Upload(int page, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        // The pixels come without gaps, four bytes each, but a page can be wider than the part, so
        // each row is copied to its own place. On a page 256 wide, a part at (2, 1) begins at byte
        // (256 + 2) * 4 = 1032.
        var target = pages[page].GetPixelSpan();
        for (var row = 0; row < height; row++)
            pixels.Slice(row * width * 4, width * 4).CopyTo(target[(((y + row) * pages[page].Width + x) * 4)..]);
        // The bytes were changed past Skia, which has to be told so that it doesn't use an older
        // copy.
        pages[page].NotifyPixelsChanged();
    }

    public void Draw(in DrawPass pass, Vertex[] vertices, int vertexCount, IReadOnlyList<DrawCall> calls)
    {
        using var canvas = new SKCanvas(pass.Target == 0 ? Paper : pages[pass.Target]);
        // With the flip below, y is counted up from the lower edge: on a paper 256 high and an
        // area at 0, a y of 10 lands at 246.
        canvas.Translate(pass.Area.X, Paper.Height - pass.Area.Y);
        canvas.Scale(1, -1);
        foreach (var call in calls)
        {
            Calls++;
            // Save and Restore keep the clip of one call from cutting the next.
            canvas.Save();
            if (call.Clip is { } clip)
                canvas.ClipRect(new(clip.X, clip.Y, clip.Right, clip.Top));
            // A quad has four vertices, so quad 2 begins at vertex 8.
            Draw(canvas, pages[call.Page], vertices.AsSpan(call.FirstQuad * 4, call.Quads * 4));
            canvas.Restore();
        }
    }

    public byte[] Read(Rect area)
    {
        var part = new byte[(int)area.Width * (int)area.Height * 4];
        // The highest row comes first. On a paper 256 high, an area with its top at 100 begins in
        // row 156. The area has to lie within the paper, or Slice throws.
        for (var row = 0; row < (int)area.Height; row++)
            Paper.GetPixelSpan().Slice(((Paper.Height - (int)area.Top + row) * Paper.Width + (int)area.X) * 4, (int)area.Width * 4).CopyTo(part.AsSpan(row * (int)area.Width * 4));
        return part;
    }

    public void Dispose()
    {
        Paper.Dispose();
        foreach (var page in pages.Values)
            page.Dispose();
    }

    private static void Draw(SKCanvas canvas, SKBitmap page, ReadOnlySpan<Vertex> quads)
    {
        var places = new SKPoint[quads.Length];
        var texels = new SKPoint[quads.Length];
        var colors = new SKColor[quads.Length];
        var indices = new ushort[quads.Length / 4 * 6];
        for (var i = 0; i < quads.Length; i++)
        {
            var vertex = quads[i];
            places[i] = new(vertex.Position.X, vertex.Position.Y);
            // Place is a share of the page, while the shader wants pixels.
            texels[i] = new(vertex.Place.X * page.Width, vertex.Place.Y * page.Height);
            colors[i] = Unmultiply(vertex.Color);
        }
        for (var quad = 0; quad < quads.Length / 4; quad++)
        {
            // Two triangles that share the diagonal from corner 0 to corner 2. The indices are
            // ushorts, so one call can hold up to 16384 quads.
            ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
            for (var i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + corners[i]);
        }
        using var image = SKImage.FromBitmap(page);
        using var paint = new SKPaint { Shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear)) };
        using var mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, places, texels, colors, indices);
        // Modulate multiplies the pixels of the page by the colours of the vertices, which tints
        // and fades them.
        canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
    }

    /// <summary>
    /// Skia takes colours whose parts are not yet multiplied by their opacity, so that is undone
    /// here. Opacity is in the highest byte and red in the lowest: 0x80000080 has 128 of each, and
    /// 128 * 255 / 128 gives a full red of 255.
    /// </summary>
    private static SKColor Unmultiply(uint color)
    {
        var alpha = color >> 24;
        // An opacity of 0 would divide by zero, and a part greater than the opacity would not fit
        // into a byte.
        byte Part(int shift) => alpha == 0 ? (byte)0 : (byte)Math.Min(255, (color >> shift & 255) * 255 / alpha);
        return new(Part(0), Part(8), Part(16), (byte)alpha);
    }
}
