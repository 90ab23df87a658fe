using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Sizzlecrest.Engine.Drawing;
using Rect = Sizzlecrest.Engine.Rect;

namespace Sizzlecrest.Desktop;

/// <summary>Texture pages and quads on the graphics card.</summary>
internal sealed class Graphics : IGraphics, IDisposable
{
    /// <summary>As many quads as 16-bit indices can reach.</summary>
    private const int QuadsAtOnce = 16384;

    private static readonly VertexDeclaration Declaration = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(12, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0));

    private static readonly RasterizerState Clipping = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    private GraphicsDevice device = null!;
    private SpriteEffect effect = null!;
    private IndexBuffer indices = null!;
    private readonly Dictionary<int, Texture2D> pages = [];

    /// <summary>Pixels go to the card through this, some rows at a time.</summary>
    private readonly byte[] band = new byte[1 << 18];
    private DynamicVertexBuffer buffer = null!;
    private int lastPage;

    /// <summary>Must be called before anything is drawn, but pictures can be painted earlier.</summary>
    public void Use(GraphicsDevice made)
    {
        device = made;
        // Cameras that draw into pictures must not wipe the window.
        device.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        effect = new(device);
        buffer = new(device, Declaration, 4096, BufferUsage.WriteOnly);
        indices = new(device, IndexElementSize.SixteenBits, QuadsAtOnce * 6, BufferUsage.WriteOnly);
        Restore();
    }

    public void Restore()
    {
        var corners = new ushort[QuadsAtOnce * 6];
        for (var quad = 0; quad < QuadsAtOnce; quad++)
        {
            for (var i = 0; i < 6; i++)
                corners[quad * 6 + i] = (ushort)(quad * 4 + i switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        }
        indices.SetData(corners);
    }

    public int CreatePage(int width, int height, bool isTarget = false)
    {
        pages[++lastPage] = isTarget ? new RenderTarget2D(device, width, height) : new Texture2D(device, width, height);
        return lastPage;
    }

    public void DeletePage(int page)
    {
        if (pages.Remove(page, out var texture))
            texture.Dispose();
    }

    public void Upload(int page, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        var row = width * 4;
        for (var done = 0; done < height;)
        {
            var rows = Math.Min(height - done, band.Length / row);
            pixels.Slice(done * row, rows * row).CopyTo(band);
            pages[page].SetData(0, new Rectangle(x, y + done, width, rows), band, 0, rows * row);
            done += rows;
        }
    }

    public void Draw(in DrawPass pass, Vertex[] vertices, int vertexCount, IReadOnlyList<DrawCall> calls)
    {
        if (pass.Target != 0)
        {
            device.SetRenderTarget((RenderTarget2D)pages[pass.Target]);
            device.Clear(Microsoft.Xna.Framework.Color.Transparent);
        }
        if (vertexCount > 0)
            DrawQuads(pass, vertices, vertexCount, calls);
        if (pass.Target != 0)
            device.SetRenderTarget(null);
    }

    private void DrawQuads(in DrawPass pass, Vertex[] vertices, int vertexCount, IReadOnlyList<DrawCall> calls)
    {
        if (buffer.VertexCount < vertexCount)
        {
            buffer.Dispose();
            buffer = new(device, Declaration, vertices.Length, BufferUsage.WriteOnly);
        }
        buffer.SetData(vertices, 0, vertexCount, SetDataOptions.Discard);

        var height = pass.Target == 0 ? device.PresentationParameters.BackBufferHeight : (int)pass.Area.Top;
        var area = ToPixels(pass.Area, height);
        device.Viewport = new(area);
        device.SetVertexBuffer(buffer);
        device.Indices = indices;
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = Clipping;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        effect.TransformMatrix = Matrix.CreateScale(1, -1, 1) * Matrix.CreateTranslation(0, area.Height, 0);
        effect.CurrentTechnique.Passes[0].Apply();
        for (var i = 0; i < calls.Count; i++)
        {
            var call = calls[i];
            device.ScissorRectangle = call.Clip is { } clip
                ? Rectangle.Intersect(area, ToPixels(clip with { X = clip.X + pass.Area.X, Y = clip.Y + pass.Area.Y }, height))
                : area;
            device.Textures[0] = pages[call.Page];
            for (var done = 0; done < call.Quads; done += QuadsAtOnce)
                device.DrawIndexedPrimitives(PrimitiveType.TriangleList, (call.FirstQuad + done) * 4, 0, Math.Min(QuadsAtOnce, call.Quads - done) * 2);
        }
    }

    public byte[] Read(Rect area)
    {
        var part = ToPixels(area, device.PresentationParameters.BackBufferHeight);
        var pixels = new byte[part.Width * part.Height * 4];
        device.GetBackBufferData(part, pixels, 0, pixels.Length);
        return pixels;
    }

    private static Rectangle ToPixels(Rect area, int height)
    {
        var (left, top) = ((int)MathF.Round(area.X), (int)MathF.Round(height - area.Top));
        return new(left, top, (int)MathF.Round(area.Right) - left, (int)MathF.Round(height - area.Y) - top);
    }

    public void Dispose()
    {
        foreach (var page in pages.Values)
            page.Dispose();
        buffer?.Dispose();
        indices?.Dispose();
        effect?.Dispose();
    }
}
