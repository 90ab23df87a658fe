namespace Sizzlecrest.Engine.Drawing;

/// <summary>What an atlas knows of one raster: its regions, and at which sizes it is drawn.</summary>
internal sealed class AtlasEntry(Atlas atlas, Raster raster)
{
    private const int SteadyFrames = 6;

    /// <summary>Few are drawn at more than three sizes at once.</summary>
    private const int UsualSizes = 3;

    /// <summary>The sizes at which the raster was drawn lately.</summary>
    private readonly Ask[] asks = new Ask[UsualSizes];

    /// <summary>What was painted lately.</summary>
    private readonly List<PackedPixels> packed = [];
    private long packedSince;

    private struct Ask
    {
        public float Scale;
        public int Frames;
        public long Last;
    }

    public Atlas Atlas => atlas;

    public Raster Raster => raster;

    public List<AtlasRegion> Regions { get; } = new(1);

    /// <summary>The region that was painted exactly for <see cref="ShownScale"/>.</summary>
    public AtlasRegion? Shown { get; set; }

    public float ShownScale { get; set; }

    /// <summary>What is being painted, if anything.</summary>
    public PaintJob? Job { get; set; }

    /// <summary>The region that was painted for that size; else the one that looks best, from a page that stays if possible.</summary>
    public AtlasRegion? Best(float scale)
    {
        AtlasRegion? best = null;
        for (var i = Regions.Count - 1; i >= 0; i--)
        {
            var region = Regions[i];
            if (region.Page.IsDeleted)
                Regions.RemoveAt(i);
            else if (region.IsRightFor(scale))
                return region;
            else if (best is null || IsBetter(region, best, scale))
                best = region;
        }
        return best;
    }

    /// <summary>What was painted for that size, if it was.</summary>
    public PackedPixels? PackedFor(float scale) =>
        raster.Painted is { } painted && Atlas.IsSame(painted.Scale, scale, isSameWindow: false) ? painted
            : packed.Find(pixels => Atlas.IsSame(pixels.Scale, scale, isSameWindow: packedSince == atlas.AgedFrame));

    /// <summary>What can be shown at once, if need be at another size until that has been painted.</summary>
    public PackedPixels? AtHand(float scale) => PackedFor(scale) ?? raster.Painted ?? packed.LastOrDefault();

    /// <summary>Keeps what was painted, so that it comes back quickly after its page has gone.</summary>
    public void Keep(PackedPixels pixels)
    {
        if (pixels == raster.Painted)
            return;
        // The others were painted for another size of the window.
        if (packedSince != atlas.AgedFrame)
            packed.Clear();
        packedSince = atlas.AgedFrame;
        if (packed.Contains(pixels))
            return;
        if (packed.Count == UsualSizes)
            packed.RemoveAt(0);
        packed.Add(pixels);
    }

    /// <summary>Whoever is drawn from an old page keeps it in memory; a little less sharpness is worth less.</summary>
    private static bool IsBetter(AtlasRegion one, AtlasRegion other, float scale)
    {
        var (stays, otherStays) = (IsFresh(one), IsFresh(other));
        if (stays != otherStays)
            return stays;
        return other.PixelsPerUnit < scale * .99f
            ? one.PixelsPerUnit > other.PixelsPerUnit
            : one.PixelsPerUnit >= scale * .99f && one.PixelsPerUnit < other.PixelsPerUnit;

        bool IsFresh(AtlasRegion region) => !region.Page.IsOld && region.PixelsPerUnit * Atlas.Stretch >= scale;
    }

    /// <summary>Whether the raster has been drawn at this very size for some frames, and so isn't growing or shrinking.</summary>
    public bool IsSteady(float scale, long frame)
    {
        var oldest = 0;
        for (var i = 0; i < asks.Length; i++)
        {
            ref var ask = ref asks[i];
            if (MathF.Abs(ask.Scale - scale) <= scale * 1e-4f)
            {
                if (ask.Last != frame)
                    ask.Frames = ask.Last == frame - 1 ? ask.Frames + 1 : 0;
                ask.Last = frame;
                return ask.Frames >= SteadyFrames;
            }
            if (ask.Last < asks[oldest].Last)
                oldest = i;
        }
        asks[oldest] = new() { Scale = scale, Last = frame };
        return false;
    }
}
