using System.Numerics;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>Draws what the cameras of a stage see.</summary>
public sealed class Renderer : IDisposable
{
    /// <summary>About a minute's.</summary>
    private const int PicturesUntilForgotten = 3600;

    /// <summary>While a window's edge is dragged, painting for each size on the way would be for nothing.</summary>
    private const int PicturesUntilSizeStays = 15;

    /// <summary>Often enough that the pictures of what is covered are never given up: less than <see cref="Atlas.SpareFrames"/>.</summary>
    private const int PicturesUntilCoveredIsKept = 50;

    private readonly Stage stage;
    private readonly IGraphics graphics;
    private readonly Atlas atlas;
    private readonly List<Pass> passes = [];
    private readonly DrawList covered;
    private readonly DrawingOrder drawingOrder;
    private readonly List<(WeakReference<CameraPicture> Picture, AtlasPage Page)> targets = [];
    private long pictures;
    private long startsAnewAt = long.MaxValue;

    /// <summary>What one camera sees in this frame, or without one what lies around the game. Each keeps its list for the next one.</summary>
    private sealed class Pass(Atlas atlas)
    {
        public DrawList List { get; } = new(atlas);

        public Camera? Camera { get; set; }

        public DrawPass Place { get; set; }
    }

    /// <summary>Draws onto a device, which may still be starting up.</summary>
    public Renderer(Stage stage, IGraphics graphics)
    {
        this.stage = stage;
        this.graphics = graphics;
        atlas = new(graphics) { FaultHandler = fault => stage.FaultHandler?.Invoke(fault, "a picture") };
        covered = new(atlas) { IsCovered = true };
        drawingOrder = new(stage);
        stage.Screen.Resized += AwaitSize;
        stage.Woken += Restore;
        StartAnew();
    }

    /// <summary>Whether everything has been painted as sharp as it gets.</summary>
    public bool IsSettled => atlas.IsIdle && startsAnewAt == long.MaxValue;

    /// <inheritdoc cref="Atlas.Awaited"/>
    public TimeSpan Awaited => atlas.Awaited;

    /// <summary>Whether something that is clearly seen was missing in what was drawn last.</summary>
    public bool LacksAny => atlas.LacksAny;

    /// <summary>Fills what is left of a window that is wider or higher than the game, again and again; it has to have no seam.</summary>
    public Raster? Surroundings { get; set; }

    /// <summary>
    /// Draws one frame, camera by camera; pictures for other cameras come first. Nothing is drawn before all that is seen is there:
    /// nobody sees a hole, and a texture page that changes while it is being drawn from would hold up the frame.
    /// </summary>
    public void Draw()
    {
        atlas.BeginFrame();
        if (++pictures % PicturesUntilForgotten == 0)
            stage.Fonts.ForgetUnused();
        if (pictures >= startsAnewAt)
            StartAnew();
        drawingOrder.Update();
        var count = PlacePasses();
        Collect(count);
        if (atlas.LacksAny)
        {
            atlas.FinishMissing();
            Collect(count);
        }
        if (pictures % PicturesUntilCoveredIsKept == 0)
            KeepCovered();
        for (var i = 0; i < count; i++)
        {
            var (camera, list) = (passes[i].Camera, passes[i].List);
            graphics.Draw(passes[i].Place, list.Vertices, list.VertexCount, camera?.CoveredArea is { } area ? list.CallsAround(area(), new(Vector2.Zero, camera.PixelSize)) : list.Calls);
        }
        if (stage.Screen.TakePhotoWishes() is { } taken)
            HandOver(TakePhoto(stage.Screen.PlayArea), taken);
    }

    /// <summary>What is covered comes back all at once, with whatever is new in it.</summary>
    private void KeepCovered()
    {
        for (var i = 0; i < stage.Screen.Cameras.Count; i++)
        {
            if (stage.Screen.Cameras[i] is { IsCovered: true } camera)
                Collect(covered, camera, background: null);
        }
    }

    /// <summary>What has been drawn in the whole window.</summary>
    public Photo TakePhoto() => TakePhoto(new(Vector2.Zero, stage.Screen.WindowSize));

    private void HandOver(Photo photo, Action<Photo> taken) => stage.Post(() => taken(photo));

    private Photo TakePhoto(Rect area) => new((int)area.Width, (int)area.Height, graphics.Read(area));

    /// <summary>The part of the screen that a camera's objects cover, in pixels.</summary>
    public Rect Measure(Camera camera)
    {
        drawingOrder.Update();
        var list = new DrawList(atlas);
        Collect(list, camera, background: null);
        if (list.VertexCount == 0)
            return default;
        var (low, high) = (list.Vertices[0].Position, list.Vertices[0].Position);
        foreach (ref readonly var vertex in list.Vertices.AsSpan(0, list.VertexCount))
            (low, high) = (Vector2.Min(low, vertex.Position), Vector2.Max(high, vertex.Position));
        return Rect.Between(low, high);
    }

    private int PlacePasses()
    {
        var cameras = stage.Screen.Cameras;
        var count = 0;
        for (var i = 0; i < cameras.Count; i++)
        {
            if (cameras[i].Target is { } target)
                Add(cameras[i], new(PageOf(target, cameras[i].PixelSize), new(Vector2.Zero, cameras[i].PixelSize)));
        }
        if (Surroundings is not null && stage.Screen.WindowSize != stage.Screen.Size)
            Add(null, new(0, new(Vector2.Zero, stage.Screen.WindowSize)));
        for (var i = 0; i < cameras.Count; i++)
        {
            if (cameras[i] is { Target: null, IsCovered: false })
                Add(cameras[i], new(0, stage.Screen.PlayArea));
        }
        return count;

        void Add(Camera? camera, DrawPass place)
        {
            if (count == passes.Count)
                passes.Add(new(atlas));
            (passes[count].Camera, passes[count].Place) = (camera, place);
            count++;
        }
    }

    private void Collect(int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (passes[i].Camera is { } camera)
                Collect(passes[i].List, camera, camera.Background);
            else
                Surround.Collect(passes[i].List, stage.Screen, Surroundings!);
        }
    }

    private void Collect(DrawList list, Camera camera, Color? background)
    {
        list.Clear(camera.PixelSize);
        var view = camera.ViewMatrix;
        if (background is { } paint)
        {
            list.Start(Matrix3x2.Identity, Color.White, null);
            list.AddRect(new(Vector2.Zero, camera.PixelSize), paint);
        }
        drawingOrder.Look(camera, view);
        foreach (ref readonly var entry in drawingOrder.Entries)
        {
            if (!drawingOrder.IsSeen(entry))
                continue;
            var drawable = entry.Drawable;
            ref readonly var group = ref drawingOrder.GroupOf(entry);
            var color = drawable.Tint * group.Color;
            var alpha = drawable.Alpha * group.Alpha;
            if (alpha != 1)
                color = color.WithAlpha(color.Alpha * alpha);
            if (color.A == 0 || group.Clip is { IsEmpty: true })
                continue;
            list.Start(drawable.Owner.Matrix * view, color, group.Clip);
            stage.Guard((drawable, list), static drawn => drawn.drawable.Draw(drawn.list));
        }
        list.CloseCall();
    }

    private int PageOf(CameraPicture picture, Vector2 pixels)
    {
        var (width, height) = ((int)pixels.X, (int)pixels.Y);
        if (picture.Region is { } region && region.Page.Width == width && region.Page.Height == height)
            return region.Page.Number;
        var page = new AtlasPage(graphics.CreatePage(width, height, isTarget: true), width, height) { IsTarget = true };
        picture.Region = new()
        {
            Page = page,
            PixelsPerUnit = width / picture.Size.X,
            From = Vector2.Zero,
            To = Vector2.One,
            HalfPixel = Vector2.Zero,
        };
        targets.Add((new(picture), page));
        ForgetOldTargets();
        return page.Number;
    }

    private void ForgetOldTargets()
    {
        for (var i = targets.Count - 1; i >= 0; i--)
        {
            var (reference, page) = targets[i];
            if (reference.TryGetTarget(out var picture) && picture.Region?.Page == page)
                continue;
            graphics.DeletePage(page.Number);
            targets.RemoveAt(i);
        }
    }

    private void AwaitSize()
    {
        if (pictures == 0)
            StartAnew();
        else
            startsAnewAt = pictures + PicturesUntilSizeStays;
    }

    /// <summary>Everything is painted again for the window's new size; until then the old pictures are stretched.</summary>
    private void StartAnew()
    {
        startsAnewAt = long.MaxValue;
        atlas.Age(Math.Max(stage.Screen.Size.X / 1280, stage.Screen.Size.Y / 2272));
    }

    /// <summary>Some graphics cards lose their pictures while the machine sleeps, and don't tell.</summary>
    private void Restore()
    {
        graphics.Restore();
        atlas.GiveUpPages(areLost: true);
        foreach (var (reference, _) in targets)
        {
            if (reference.TryGetTarget(out var picture))
                picture.Lose();
        }
    }

    /// <summary>Lets go of the stage; the pages are the device's own.</summary>
    public void Dispose()
    {
        stage.Screen.Resized -= AwaitSize;
        stage.Woken -= Restore;
    }
}
