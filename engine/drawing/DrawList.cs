using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// Collects what a camera sees, as quads. Everything is given in the units of the drawn object, y upwards;
/// place, tint and clip of the object are already set when its <see cref="Drawable.Draw"/> is called.
/// </summary>
public sealed class DrawList
{
    /// <summary>Out of 255: whatever fades in can still come a frame later.</summary>
    private const int HardlySeen = 25;

    private readonly Atlas atlas;
    private readonly List<DrawCall> calls = [];
    private readonly List<DrawCall> callsAround = [];
    private Vertex[] vertices = new Vertex[4096];
    private int count;
    private AtlasPage? page;
    private int callStart;
    private Rect? clip;
    private Rect screen;

    internal DrawList(Atlas atlas) => this.atlas = atlas;

    /// <summary>Leads from the drawn object's units to pixels. Set it to draw elsewhere, and it stays until the next object.</summary>
    public Matrix3x2 Matrix { get; set; }

    /// <summary>Tints whatever is added next.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether what is added next adds its light to what lies below, instead of covering it.</summary>
    public bool Glows { get; set; }

    /// <summary>Pixels for one unit of the drawn object.</summary>
    public float PixelsPerUnit => MathF.Sqrt(MathF.Abs(Matrix.GetDeterminant()));

    /// <summary>Nothing of it is drawn, so no picture is awaited.</summary>
    internal bool IsCovered { get; init; }

    internal Vertex[] Vertices => vertices;

    internal int VertexCount => count;

    internal List<DrawCall> Calls => calls;

    /// <summary>Whether an area of the drawn object lies outside of what may be drawn on.</summary>
    public bool Misses(in Rect area) => clip is { } open && !open.Overlaps(area.Transform(Matrix));

    // ---- Pictures

    /// <summary>A picture that fills an area. A negative width or height mirrors it.</summary>
    public void Add(Raster raster, in Rect area) => Add(raster, area, Color.White);

    /// <inheritdoc cref="Add(Raster, in Rect)"/>
    public void Add(Raster raster, in Rect area, Color color)
    {
        if (Find(raster, area.Size, area) is not { } region)
            return;
        // Half a transparent pixel around the picture keeps the edges of turned ones smooth; beyond it lies the next picture.
        var border = area.Size / raster.Size / region.PixelsPerUnit / 2;
        var corner = Vector2.Transform(area.Corner - border, Matrix);
        var across = Vector2.TransformNormal(new(area.Width + 2 * border.X, 0), Matrix);
        var up = Vector2.TransformNormal(new(0, area.Height + 2 * border.Y), Matrix);
        var (from, to) = (region.From - region.HalfPixel, region.To + region.HalfPixel);
        AddQuad(region.Page, corner, corner + across, corner + across + up, corner + up, from, to, Premultiply(color));
    }

    /// <summary>A part of a picture: <paramref name="part"/> goes from 0,0 (lower left) to 1,1 and lands on the area.</summary>
    public void AddPart(Raster raster, in Rect part, in Rect area, Color color)
    {
        if (part.IsEmpty || Find(raster, area.Size / part.Size, area) is not { } region)
            return;
        var corner = Vector2.Transform(area.Corner, Matrix);
        var across = Vector2.TransformNormal(new(area.Width, 0), Matrix);
        var up = Vector2.TransformNormal(new(0, area.Height), Matrix);
        var size = region.To - region.From;
        AddQuad(region.Page, corner, corner + across, corner + across + up, corner + up,
            region.From + size * new Vector2(part.X, 1 - part.Top), region.From + size * new Vector2(part.Right, 1 - part.Y), Premultiply(color));
    }

    /// <summary>A picture whose borders keep their size while the middle is stretched.</summary>
    /// <param name="raster">The picture, whose slice says how wide the borders are.</param>
    /// <param name="area">Where it lands.</param>
    /// <param name="color">Its tint.</param>
    /// <param name="scale">Units of the area for one unit of the picture.</param>
    /// <param name="part">What is drawn of it, from 0,0 (lower left) to 1,1; all unless given.</param>
    public void AddSliced(Raster raster, in Rect area, Color color, float scale = 1, Rect? part = null)
    {
        var slice = raster.Slice;
        var size = raster.Size;
        if (Find(raster, size * scale, area) is not { } region)
            return;

        // Borders shrink together when the area is too small for them.
        var fit = Math.Min(scale, Math.Min(area.Width / Math.Max(1, slice.Left + slice.Right), area.Height / Math.Max(1, slice.Top + slice.Bottom)));
        var border = scale / region.PixelsPerUnit / 2;
        Span<float> x = [area.X - border, area.X + slice.Left * fit, area.Right - slice.Right * fit, area.Right + border];
        Span<float> y = [area.Y - border, area.Y + slice.Bottom * fit, area.Top - slice.Top * fit, area.Top + border];
        var unit = (region.To - region.From) / size;
        Span<float> u = [region.From.X - region.HalfPixel.X, region.From.X + slice.Left * unit.X, region.To.X - slice.Right * unit.X, region.To.X + region.HalfPixel.X];
        Span<float> v = [region.To.Y + region.HalfPixel.Y, region.To.Y - slice.Bottom * unit.Y, region.From.Y + slice.Top * unit.Y, region.From.Y - region.HalfPixel.Y];
        if (part is { } cut)
        {
            Cut(x, u, area.X + area.Width * cut.X, area.X + area.Width * cut.Right);
            Cut(y, v, area.Y + area.Height * cut.Y, area.Y + area.Height * cut.Top);
        }
        var tint = Premultiply(color);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                if (x[column + 1] <= x[column] || y[row + 1] <= y[row])
                    continue;
                AddQuad(region.Page,
                    Vector2.Transform(new(x[column], y[row]), Matrix), Vector2.Transform(new(x[column + 1], y[row]), Matrix),
                    Vector2.Transform(new(x[column + 1], y[row + 1]), Matrix), Vector2.Transform(new(x[column], y[row + 1]), Matrix),
                    new(u[column], v[row + 1]), new(u[column + 1], v[row]), tint);
            }
        }
    }

    /// <summary>Moves the edges of a sliced picture into a range, and the places in the page along with them.</summary>
    private static void Cut(Span<float> edges, Span<float> places, float from, float to)
    {
        ReadOnlySpan<float> oldEdges = [edges[0], edges[1], edges[2], edges[3]];
        ReadOnlySpan<float> oldPlaces = [places[0], places[1], places[2], places[3]];
        for (var i = 0; i < 4; i++)
        {
            edges[i] = Math.Clamp(edges[i], from, to);
            var next = 1;
            while (next < 3 && oldEdges[next] < edges[i])
                next++;
            var share = (edges[i] - oldEdges[next - 1]) / Math.Max(1e-6f, oldEdges[next] - oldEdges[next - 1]);
            places[i] = oldPlaces[next - 1] + (oldPlaces[next] - oldPlaces[next - 1]) * share;
        }
    }

    /// <summary>A picture on any quad, for slanted things: lower left, lower right, upper right, upper left.</summary>
    public void Add(Raster raster, Vector2 lowerLeft, Vector2 lowerRight, Vector2 upperRight, Vector2 upperLeft, Color color)
    {
        if (Find(raster, new(Vector2.Distance(lowerLeft, lowerRight), Vector2.Distance(lowerLeft, upperLeft))) is not { } region)
            return;
        AddQuad(region.Page, Vector2.Transform(lowerLeft, Matrix), Vector2.Transform(lowerRight, Matrix),
            Vector2.Transform(upperRight, Matrix), Vector2.Transform(upperLeft, Matrix), region.From, region.To, Premultiply(color));
    }

    /// <summary>A piece cut out of a picture that fills an area: the corners, around its edge, are shares of the area.</summary>
    public void AddPiece(Raster raster, in Rect area, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color color)
    {
        if (Find(raster, area.Size, area) is not { } region)
            return;
        var tint = Premultiply(color);
        var at = Reserve(region.Page);
        Span<Vector2> corners = [a, b, c, d];
        for (var i = 0; i < 4; i++)
        {
            vertices[at + i] = new()
            {
                Position = Vector2.Transform(area.Corner + area.Size * corners[i], Matrix),
                Color = tint,
                Place = region.From + (region.To - region.From) * new Vector2(corners[i].X, 1 - corners[i].Y),
            };
        }
    }

    // ---- Plain colours

    /// <summary>A plain rectangle.</summary>
    public void AddRect(in Rect area, Color color) => AddQuad(
        new(area.X, area.Y), new(area.Right, area.Y), new(area.Right, area.Top), new(area.X, area.Top), color, color, color, color);

    /// <summary>A quad with a colour at each corner, around its edge. Two equal corners make a triangle.</summary>
    public void AddQuad(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Color atA, Color atB, Color atC, Color atD)
    {
        var (whitePage, white) = atlas.White(page);
        var at = Reserve(whitePage);
        vertices[at] = new() { Position = Vector2.Transform(a, Matrix), Color = Premultiply(atA), Place = white };
        vertices[at + 1] = new() { Position = Vector2.Transform(b, Matrix), Color = Premultiply(atB), Place = white };
        vertices[at + 2] = new() { Position = Vector2.Transform(c, Matrix), Color = Premultiply(atC), Place = white };
        vertices[at + 3] = new() { Position = Vector2.Transform(d, Matrix), Color = Premultiply(atD), Place = white };
    }

    // ---- For the renderer

    /// <param name="size">How many pixels are seen.</param>
    internal void Clear(Vector2 size)
    {
        screen = new(Vector2.Zero, size);
        count = callStart = 0;
        page = null;
        clip = null;
        calls.Clear();
    }

    /// <summary>Sets everything for the next object.</summary>
    internal void Start(in Matrix3x2 matrix, Color color, Rect? clipArea)
    {
        Matrix = matrix;
        Color = color;
        Glows = false;
        if (clip == clipArea)
            return;
        CloseCall();
        clip = clipArea;
    }

    /// <summary>Ends the collection; the calls are complete afterwards.</summary>
    internal void CloseCall()
    {
        if (count > callStart)
            calls.Add(new(page!.Number, callStart / 4, (count - callStart) / 4, clip));
        callStart = count;
    }

    /// <summary>The same calls for what an area leaves free of the screen: nobody sees the pixels behind it.</summary>
    internal List<DrawCall> CallsAround(Rect covered, Rect screen)
    {
        // Whole pixels, so that each is drawn once or not at all.
        var (left, right, bottom, top) = (MathF.Ceiling(covered.X), MathF.Floor(covered.Right), MathF.Ceiling(covered.Y), MathF.Floor(covered.Top));
        if (left >= right || bottom >= top)
            return calls;
        callsAround.Clear();
        foreach (var call in calls)
        {
            var reached = BoundsOf(call);
            AddPart(call, reached, new(screen.X, top, screen.Width, screen.Top - top));
            AddPart(call, reached, new(screen.X, screen.Y, screen.Width, bottom - screen.Y));
            AddPart(call, reached, new(screen.X, bottom, left - screen.X, top - bottom));
            AddPart(call, reached, new(right, bottom, screen.Right - right, top - bottom));
        }
        return callsAround;
    }

    private void AddPart(in DrawCall call, Rect reached, Rect part)
    {
        var open = call.Clip?.Cut(part) ?? part;
        if (!open.IsEmpty && open.Overlaps(reached))
            callsAround.Add(call with { Clip = open });
    }

    private Rect BoundsOf(in DrawCall call)
    {
        var first = vertices[call.FirstQuad * 4].Position;
        var (low, high) = (first, first);
        foreach (ref readonly var vertex in vertices.AsSpan(call.FirstQuad * 4, call.Quads * 4))
            (low, high) = (Vector2.Min(low, vertex.Position), Vector2.Max(high, vertex.Position));
        return Rect.Between(low, high);
    }

    private AtlasRegion? Find(Raster raster, Vector2 shownSize, Rect? area = null)
    {
        var size = raster.Size;
        var across = MathF.Sqrt(Matrix.M11 * Matrix.M11 + Matrix.M12 * Matrix.M12) * MathF.Abs(shownSize.X) / size.X;
        var up = MathF.Sqrt(Matrix.M21 * Matrix.M21 + Matrix.M22 * Matrix.M22) * MathF.Abs(shownSize.Y) / size.Y;
        return atlas.Find(raster, Math.Max(across, up), isSeen: !IsCovered && Color.A > HardlySeen && area?.Transform(Matrix).Overlaps(screen) != false);
    }

    private uint Premultiply(Color color) => (color * Color).Premultiplied(Glows);

    private void AddQuad(AtlasPage onPage, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 from, Vector2 to, uint color)
    {
        var at = Reserve(onPage);
        vertices[at] = new() { Position = a, Color = color, Place = new(from.X, to.Y) };
        vertices[at + 1] = new() { Position = b, Color = color, Place = to };
        vertices[at + 2] = new() { Position = c, Color = color, Place = new(to.X, from.Y) };
        vertices[at + 3] = new() { Position = d, Color = color, Place = from };
    }

    private int Reserve(AtlasPage onPage)
    {
        if (onPage != page)
        {
            CloseCall();
            page = onPage;
        }
        if (count + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        count += 4;
        return count - 4;
    }
}
