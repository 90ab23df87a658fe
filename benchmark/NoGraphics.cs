/*
 * Fulfils IGraphics without any output: pages are numbered from 1 upwards, uploads and draw calls
 * are dropped, and reading gives zeroed bytes, four for each pixel.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Benchmark;

/// <summary>Takes everything and draws nothing.</summary>
internal sealed class NoGraphics : IGraphics
{
    /// <summary>
    /// Numbers of deleted pages aren't given out again.
    /// </summary>
    private int lastPage;

    public int CreatePage(int width, int height, bool isTarget = false) => ++lastPage;

    public void DeletePage(int page) { }

    public void Upload(int page, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) { }

    public void Draw(in DrawPass pass, Vertex[] vertices, int vertexCount, IReadOnlyList<DrawCall> calls) { }

    public byte[] Read(Rect area) => new byte[(int)area.Width * (int)area.Height * 4];
}
