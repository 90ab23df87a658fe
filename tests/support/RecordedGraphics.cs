using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Tests.Support;

/// <summary>A graphics card that only remembers what it was told.</summary>
public sealed class RecordedGraphics : IGraphics
{
    private int lastPage;

    /// <summary>One pass of a camera: where it went, and its quads in order.</summary>
    public sealed record Pass(DrawPass Target, IReadOnlyList<Quad> Quads, IReadOnlyList<DrawCall> Calls);

    public readonly record struct Quad(Vector2 LowerLeft, Vector2 UpperRight, uint Color, int Page);

    public Dictionary<int, (int Width, int Height)> Pages { get; } = [];

    /// <summary>What was last put onto a page.</summary>
    public byte[] Uploaded { get; private set; } = [];

    public List<Pass> Passes { get; } = [];

    /// <summary>When off, nothing is remembered, and nothing allocated.</summary>
    public bool IsRecording { get; set; } = true;

    public int CreatePage(int width, int height, bool isTarget = false)
    {
        Pages[++lastPage] = (width, height);
        return lastPage;
    }

    public void DeletePage(int page) => Assert.True(Pages.Remove(page));

    public void Upload(int page, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        Assert.True(x + width <= Pages[page].Width && y + height <= Pages[page].Height && pixels.Length >= width * height * 4);
        if (IsRecording)
            Uploaded = pixels.ToArray();
    }

    public void Draw(in DrawPass pass, Vertex[] vertices, int vertexCount, IReadOnlyList<DrawCall> calls)
    {
        if (!IsRecording)
            return;
        var quads = new List<Quad>();
        foreach (var call in calls)
        {
            Assert.Contains(call.Page, Pages);
            for (var i = call.FirstQuad; i < call.FirstQuad + call.Quads; i++)
                quads.Add(new(vertices[i * 4].Position, vertices[i * 4 + 2].Position, vertices[i * 4].Color, call.Page));
        }
        Assert.Equal(vertexCount, calls.DistinctBy(call => call.FirstQuad).Sum(call => call.Quads) * 4);
        Passes.Add(new(pass, quads, [.. calls]));
    }

    public byte[] Read(Rect area) => new byte[(int)area.Width * (int)area.Height * 4];
}
