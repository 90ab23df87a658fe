using System.Numerics;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>The little that drawing needs of a graphics device: texture pages and quads.</summary>
public interface IGraphics
{
    /// <summary>Makes an empty texture page and returns its number, never 0.</summary>
    int CreatePage(int width, int height, bool isTarget = false);

    /// <summary>Gives up a page; nothing draws from it any more.</summary>
    void DeletePage(int page);

    /// <summary>Puts back what lies on the card beside the pages, in case it was lost.</summary>
    void Restore() { }

    /// <summary>Puts premultiplied RGBA pixels, top row first, into a page. The corner counts from the page's upper left.</summary>
    void Upload(int page, int x, int y, int width, int height, ReadOnlySpan<byte> pixels);

    /// <summary>Draws one picture of a camera.</summary>
    void Draw(in DrawPass pass, Vertex[] vertices, int vertexCount, IReadOnlyList<DrawCall> calls);

    /// <summary>Reads RGBA pixels, top row first, of what has been drawn in a part of the window, in pixels from its lower left.</summary>
    byte[] Read(Rect area);
}

/// <summary>What a camera draws into: the window (0) or a page, which is emptied first, and which part of it, in pixels from the lower left.</summary>
public readonly record struct DrawPass(int Target, Rect Area);

/// <summary>Quads that are drawn at once: each one is four vertices, around the edge.</summary>
/// <param name="Page">The texture page.</param>
/// <param name="FirstQuad">Counts quads from the beginning of the vertices.</param>
/// <param name="Quads">How many.</param>
/// <param name="Clip">In pixels of the pass's area; null for all of it.</param>
public readonly record struct DrawCall(int Page, int FirstQuad, int Quads, Rect? Clip);

/// <summary>A corner of a quad: pixels from the area's lower left, premultiplied RGBA, and the place in the page from 0 to 1.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    public Vector2 Position;
    public uint Color;
    public Vector2 Place;
}
