namespace Sizzlecrest.Engine.Drawing;

/// <summary>One texture, filled shelf by shelf.</summary>
internal sealed class AtlasPage(int number, int width, int height)
{
    /// <summary>The upper left corner is white, for plain colours.</summary>
    public const int White = 8;

    private readonly List<Shelf> shelves = [new() { Y = 0, Height = White, X = White }];
    private int top = White;

    private sealed class Shelf
    {
        public int Y, Height, X;
    }

    public int Number { get; } = number;

    public int Width { get; } = width;

    public int Height { get; } = height;

    public int Bytes => Width * Height * 4;

    /// <summary>Holds what a camera draws, and nothing else.</summary>
    public bool IsTarget { get; init; }

    /// <summary>The frame in which something of the page was last drawn.</summary>
    public long LastUsed { get; set; }

    /// <summary>What is drawn from it is painted again elsewhere, and nothing new comes onto it.</summary>
    public bool IsOld { get; set; }

    /// <summary>Holds one thing that was enlarged for a moment, and goes after it.</summary>
    public bool IsSpare { get; set; }

    public bool IsDeleted { get; set; }

    public List<AtlasRegion> Regions { get; } = [];

    /// <summary>How much of what was painted here has been drawn since a frame.</summary>
    public float ShareDrawnSince(long since)
    {
        var (all, drawn) = (0f, 0f);
        foreach (var region in Regions)
        {
            all += region.Area;
            if (region.LastUsed >= since)
                drawn += region.Area;
        }
        return all == 0 ? 1 : drawn / all;
    }

    /// <summary>Finds room: on the lowest shelf that fits without wasting a third, else on a new one.</summary>
    public bool TryPlace(int wide, int high, out int x, out int y)
    {
        Shelf? found = null;
        foreach (var shelf in shelves)
        {
            if (shelf.Height >= high && shelf.Height <= high * 1.5f && shelf.X + wide <= Width && (found is null || shelf.Height < found.Height))
                found = shelf;
        }
        if (found is null && top + high <= Height && wide <= Width)
        {
            shelves.Add(found = new() { Y = top, Height = high });
            top += high;
        }
        (x, y) = (found?.X ?? 0, found?.Y ?? 0);
        if (found is not null)
            found.X += wide;
        return found is not null;
    }
}
