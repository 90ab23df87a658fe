using System.Diagnostics;
using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// Texture pages that hold everything drawn, each thing painted for the size at which it is shown. What is seen for the first
/// time is unpacked at once if it was ever painted, and else awaited; a better size follows in the background, once a thing stands still.
/// </summary>
internal sealed class Atlas(IGraphics graphics)
{
    private const int PageSize = 1024;

    private const int LargestPage = 4096;

    /// <summary>From this size on, pages that haven't been drawn for a while are given up, and others are emptied.</summary>
    private const long ComfortableBytes = 32 << 20;

    /// <summary>A page of which less is drawn is worth emptying.</summary>
    private const float WorthItsPlace = .5f;

    /// <summary>How far a picture may be enlarged before it is painted anew while it still grows.</summary>
    public const float Stretch = 1.3f;

    /// <summary>Pictures with fewer pixels are unpacked at once; several threads share the others of a frame.</summary>
    private const int WorthSharing = 128 * 128;

    private const int ForgottenFrames = 300;

    /// <summary>The same for pages that something else has replaced, or that held one thing for a moment.</summary>
    public const int SpareFrames = 60;

    /// <summary>Nothing new has come onto the pages for so long that a frame has time for more.</summary>
    private const int CalmFrames = 10;

    /// <summary>For taking over what has been painted. The rest of it waits for the next frame.</summary>
    private static readonly TimeSpan TimeInFrame = TimeSpan.FromMilliseconds(4);

    private readonly List<AtlasPage> pages = [];
    private readonly RasterPainter painter = new();
    private readonly List<PaintJob> missing = [];
    private int inWork;

    /// <summary>An empty page for what opens next: without a graphics card, making one takes most of a frame.</summary>
    private int? readyPage;
    private long lastKept;
    private long bytes;
    private long frame;

    /// <summary>Pixels for one unit of the interface's canvas: the size at which most pictures are shown.</summary>
    private float naturalScale = 1;

    /// <summary>Whether something that is clearly seen could not be drawn because it isn't there.</summary>
    public bool LacksAny { get; private set; }

    /// <summary>Is told when a raster can't be painted.</summary>
    public Action<Exception>? FaultHandler { get; set; }

    public bool IsIdle => inWork == 0;

    /// <summary>The frame since which everything is painted for the window's present size.</summary>
    public long AgedFrame { get; private set; }

    /// <summary>Lets everything be painted again, little by little, for another size of the window.</summary>
    public void Age(float newNaturalScale)
    {
        naturalScale = newNaturalScale;
        AgedFrame = frame;
        foreach (var page in pages)
            page.IsOld = true;
    }

    /// <summary>Takes over what was painted since the last frame.</summary>
    public void BeginFrame()
    {
        frame++;
        LacksAny = false;
        TakeFinished();
        GiveUpPages();
        if (IsIdle && frame > lastKept + CalmFrames)
            readyPage ??= graphics.CreatePage(PageSize, PageSize);
    }

    /// <summary>How long all frames together have waited for pictures that others painted.</summary>
    public TimeSpan Awaited { get; private set; }

    /// <summary>Sees to it that the same frame can be drawn with all that was missing.</summary>
    public void FinishMissing()
    {
        foreach (var job in missing)
            job.TryRun();
        var start = Stopwatch.GetTimestamp();
        while (!missing.TrueForAll(static job => job.IsDone))
            Thread.Sleep(1);
        Awaited += Stopwatch.GetElapsedTime(start);
        missing.ForEach(Take);
        missing.Clear();
        LacksAny = false;
    }

    /// <summary>Whether what was painted for one size needn't be painted anew for another: in the same window, a hair's breadth doesn't count.</summary>
    public static bool IsSame(float scale, float other, bool isSameWindow) => MathF.Abs(scale / other - 1) < (isSameWindow ? .01f : .001f);

    /// <summary>The region to draw for that many pixels per unit; null while there is none. The frame waits for it if it is clearly seen.</summary>
    public AtlasRegion? Find(Raster raster, float scale, bool isSeen)
    {
        if (raster.Entry is not { } entry || entry.Atlas != this)
            raster.Entry = entry = new(this, raster);
        if (entry.Shown is not { } shown || entry.ShownScale != scale || shown.Page.IsOld)
            return scale > 0 && float.IsFinite(scale) ? FindBest(entry, scale, isSeen) : null;
        shown.Page.LastUsed = shown.LastUsed = frame;
        return shown;
    }

    /// <summary>A white spot, on the given page if possible.</summary>
    public (AtlasPage Page, Vector2 Place) White(AtlasPage? preferred)
    {
        var page = preferred is { IsTarget: false } ? preferred : pages.Find(page => !page.IsOld) ?? AddPage(PageSize, PageSize);
        return (page, new Vector2(4f / page.Width, 4f / page.Height));
    }

    private AtlasRegion? FindBest(AtlasEntry entry, float scale, bool isSeen)
    {
        if (entry.Raster is CameraPicture picture)
        {
            LacksAny |= isSeen && picture.Region is null;
            return picture.Region;
        }
        var best = entry.Best(scale);
        if (best?.IsRightFor(scale) == true)
        {
            (entry.Shown, entry.ShownScale) = (best, scale);
        }
        else if (best is null && entry.AtHand(scale) is { } packed)
        {
            var (stopgap, pixels) = (new PaintJob(entry, packed.Scale, packed.IsLargest, packed) { IsStopgap = true }, entry.Raster.Size * packed.Scale);
            if (!isSeen || (entry.Job is null ? pixels.X * pixels.Y >= WorthSharing : entry.Job.Packed == packed))
                return Await(entry.Job ?? stopgap, isSeen);
            best = RunNow(stopgap);
        }
        else if (!entry.Raster.IsSlow)
        {
            if (best is null || entry.IsSteady(scale, frame))
                best = RunNow(JobFor(entry, scale));
        }
        else if (best is null)
            return Await(entry.Job ?? JobFor(entry, Math.Max(scale, naturalScale)), isSeen);
        else if (entry.IsSteady(scale, frame))
            PaintLater(entry, scale);
        else if (scale > best.PixelsPerUnit * Stretch)
            PaintLater(entry, scale > naturalScale ? scale * Stretch : naturalScale);
        else if (best.Page.IsOld && frame > AgedFrame + SpareFrames)
            // What never stands still moves to a fresh page all the same, and doesn't stay as it was painted for a smaller window.
            PaintLater(entry, scale);
        else if (best.IsStopgap && frame > best.Since + SpareFrames && best.PixelsPerUnit < Math.Min(scale, naturalScale) * .99f)
            PaintLater(entry, Math.Max(scale, naturalScale));

        if (best is not null)
            best.Page.LastUsed = best.LastUsed = frame;
        return best;
    }

    /// <summary>The frame waits for what is clearly seen. What lies outside, is covered or only begins to fade in gets ready meanwhile.</summary>
    private AtlasRegion? Await(PaintJob job, bool isSeen)
    {
        Begin(job, isUrgent: isSeen);
        if (isSeen)
            missing.Add(job);
        LacksAny |= isSeen;
        return null;
    }

    private void PaintLater(AtlasEntry entry, float scale) => Begin(entry.Job ?? JobFor(entry, scale), isUrgent: false);

    /// <summary>Whatever has begun already can become urgent.</summary>
    private void Begin(PaintJob job, bool isUrgent)
    {
        if (job.Entry.Job is null)
        {
            job.Entry.Job = job;
            inWork++;
        }
        else if (!isUrgent)
            return;
        painter.Add(job, isUrgent);
    }

    private AtlasRegion RunNow(PaintJob job)
    {
        job.TryRun();
        return Keep(job);
    }

    private PaintJob JobFor(AtlasEntry entry, float scale)
    {
        var size = entry.Raster.Size;
        var largest = (LargestPage - 16) / Math.Max(1, Math.Max(size.X, size.Y));
        if (entry.Raster.IsSoft)
            largest = Math.Min(largest, naturalScale);
        return entry.PackedFor(Math.Min(scale, largest)) is { } packed
            ? new(entry, packed.Scale, packed.IsLargest, packed)
            : new(entry, Math.Min(scale, largest), scale >= largest);
    }

    private void TakeFinished()
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < TimeInFrame && painter.TryTake(out var job))
            Take(job!);
    }

    private void Take(PaintJob job)
    {
        // A frame has awaited it and taken it over already.
        if (job.Entry.Job != job)
            return;
        job.Entry.Job = null;
        inWork--;
        if (job.Packed is not null)
            job.Entry.Keep(job.Packed);
        Keep(job);
    }

    private AtlasRegion Keep(PaintJob job)
    {
        if (job.Fault is not null)
            FaultHandler?.Invoke(job.Fault);
        var (width, height) = (job.Pixels.Width, job.Pixels.Height);
        var (page, x, y) = Place(width, height);
        graphics.Upload(page.Number, x, y, width, height, job.Pixels.GetPixelSpan());
        job.Dispose();
        page.IsSpare |= job.Scale > naturalScale * 1.1f && width * height * 8L > page.Bytes;
        var corner = new Vector2(x + PaintJob.Border, y + PaintJob.Border);
        var pageSize = new Vector2(page.Width, page.Height);
        var region = new AtlasRegion
        {
            Page = page,
            PixelsPerUnit = job.Scale,
            IsLargest = job.IsLargest,
            IsForThisWindow = job.Packed is null || job.Packed != job.Entry.Raster.Painted,
            From = corner / pageSize,
            To = (corner + job.Entry.Raster.Size * job.Scale) / pageSize,
            HalfPixel = new Vector2(.5f) / pageSize,
            Entry = job.Entry,
            IsStopgap = job.IsStopgap,
            Since = frame,
            LastUsed = frame,
        };
        lastKept = frame;
        page.Regions.Add(region);
        job.Entry.Regions.Add(region);
        return region;
    }

    private (AtlasPage Page, int X, int Y) Place(int width, int height)
    {
        foreach (var page in pages)
        {
            if (!page.IsOld && width <= page.Width / 2 && height <= page.Height / 2 && page.TryPlace(width, height, out var x, out var y))
                return (page, x, y);
        }
        // Large pictures get a page of their own, which goes when they aren't needed any more.
        var isLarge = width > PageSize / 2 || height > PageSize / 2;
        var added = isLarge ? AddPage(Math.Max(width, AtlasPage.White), height + AtlasPage.White) : AddPage(PageSize, PageSize);
        return added.TryPlace(width, height, out var left, out var top)
            ? (added, left, top)
            : throw new InvalidOperationException($"{width} × {height} pixels fit on no page.");
    }

    private AtlasPage AddPage(int width, int height)
    {
        int? number = null;
        if ((width, height) == (PageSize, PageSize))
            (number, readyPage) = (readyPage, null);
        var page = new AtlasPage(number ?? graphics.CreatePage(width, height), width, height) { LastUsed = frame };
        Span<byte> white = stackalloc byte[AtlasPage.White * AtlasPage.White * 4];
        white.Fill(255);
        graphics.Upload(page.Number, 0, 0, AtlasPage.White, AtlasPage.White, white);
        pages.Add(page);
        bytes += page.Bytes;
        return page;
    }

    /// <summary>Those that aren't needed any more, or all if they may be lost: then whatever is drawn comes onto new ones first.</summary>
    public void GiveUpPages(bool areLost = false)
    {
        for (var i = pages.Count - 1; i >= 0; i--)
        {
            var page = pages[i];
            var isUnused = page.LastUsed + (page.IsSpare || page.IsOld ? SpareFrames : ForgottenFrames) <= frame;
            if (!areLost && !(isUnused && (page.IsOld || page.IsSpare || bytes > ComfortableBytes)))
                continue;
            bytes -= page.Bytes;
            page.IsOld = page.IsDeleted = true;
            if (readyPage is null && (page.Width, page.Height) == (PageSize, PageSize))
                readyPage = page.Number;
            else
                graphics.DeletePage(page.Number);
            pages.RemoveAt(i);
        }
        if (bytes > ComfortableBytes && frame % SpareFrames == 0 && frame > AgedFrame + ForgottenFrames)
            EmptyPage();
    }

    /// <summary>
    /// Popups that were closed leave their pictures on pages from which others are still drawn. Those move away from there, one
    /// page at a time so that no frame has to wait for it.
    /// </summary>
    private void EmptyPage()
    {
        var (emptiest, least) = ((AtlasPage?)null, WorthItsPlace);
        foreach (var page in pages)
        {
            if (!page.IsOld && !page.IsSpare && page.ShareDrawnSince(frame - ForgottenFrames) is var drawn && drawn < least)
                (emptiest, least) = (page, drawn);
        }
        if (emptiest is not null)
            emptiest.IsOld = true;
    }
}
