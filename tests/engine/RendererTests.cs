using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Tests.Support;
using SkiaSharp;

namespace Sizzlecrest.Tests.Engine;

public sealed class RendererTests : StageTest
{
    private readonly RecordedGraphics graphics = new();
    private readonly Renderer renderer;

    public RendererTests()
    {
        stage.Screen.Resize(640, 1136);
        stage.Screen.SetLayers("Back", "Front");
        renderer = new Renderer(stage, graphics);
    }

    public override void Dispose()
    {
        renderer.Dispose();
        base.Dispose();
    }

    /// <summary>A plain square that tells by its shade of red which one it is.</summary>
    private sealed class Square : Drawable
    {
        public byte Red { get; set; }

        protected override void Draw(DrawList list) => list.AddRect(new(0, 0, 10, 10), new(Red, 0, 0));
    }

    private sealed class Window : Group
    {
        public Rect Area { get; set; }

        protected override Rect? ClipArea => Area;
    }

    private sealed class Disc(float size, bool isSlow, bool isSoft = false) : Raster
    {
        public int Painted;

        /// <summary>Pixels per unit of the latest painting.</summary>
        public float Scale;

        public TimeSpan Takes { get; init; }

        public override Vector2 Size => new(size);

        protected override bool IsSlow => isSlow;

        protected override bool IsSoft => isSoft;

        protected override void Paint(SKCanvas canvas)
        {
            Thread.Sleep(Takes);
            Painted++;
            Scale = canvas.TotalMatrix.ScaleX;
            canvas.DrawCircle(size / 2, size / 2, size / 2, new SKPaint { Color = SKColors.White });
        }
    }

    private static SceneObject Make(byte red, params SceneObject[] children)
    {
        var made = new SceneObject($"{red}", children);
        made.Add<Square>(square => square.Red = red);
        return made;
    }

    private Camera AddCamera(Action<Camera>? fill = null) => stage.Scenes.Lasting.Add(new SceneObject("camera")).Add(fill);

    private SceneObject Show(Raster picture)
    {
        var shown = stage.Scenes.Lasting.Add(new SceneObject("picture"));
        shown.Add<PictureDrawing>(drawing => drawing.Picture = picture);
        return shown;
    }

    private RecordedGraphics.Pass Draw()
    {
        graphics.Passes.Clear();
        stage.RunFrame(.02);
        renderer.Draw();
        return graphics.Passes[^1];
    }

    private static string Order(RecordedGraphics.Pass pass) => string.Join(" ", pass.Quads.Select(quad => quad.Color & 255));

    [Fact]
    public void What_lies_behind_a_covered_area_is_not_drawn_and_each_pixel_around_it_once()
    {
        var eye = new SceneObject("Camera");
        var camera = eye.Add<Camera>(made => made.Background = Color.White);
        stage.Scenes.Lasting.Add(eye);
        camera.CoveredArea = () => new(100.5f, 200, 300, 600.7f);
        renderer.Draw();
        var calls = graphics.Passes[^1].Calls;
        foreach (var (x, y, times) in new[] { (0, 0, 1), (100, 500, 1), (101, 500, 0), (399, 799, 0), (400, 500, 1), (200, 199, 1), (200, 200, 0), (200, 800, 1), (639, 1135, 1), (50, 900, 1) })
            Assert.Equal((x, y, times), (x, y, calls.Count(call => call.Clip!.Value.Contains(new(x + .5f, y + .5f)))));
    }

    [Fact]
    public void Letters_are_kept_only_for_sizes_that_are_still_drawn()
    {
        var style = new TextStyle();
        var label = stage.Scenes.Lasting.Add(new SceneObject("label")).Add<Label>(label => label.Text = "12");
        stage.Scenes.Lasting.Add(new SceneObject("camera")).Add<Camera>();
        for (var size = 20; size < 50; size++)
        {
            label.Style = style with { Size = size };
            Draw(2);
        }
        var font = stage.Fonts[style.Font];
        Assert.InRange(font.PaintedSizes, 30, 60);
        graphics.IsRecording = false;
        Draw(7200);
        Assert.InRange(font.PaintedSizes, 1, 2);
        graphics.IsRecording = true;
        label.Text = "345";
        Draw(1);
        Assert.Equal(3, graphics.Passes[^1].Quads.Count);

        void Draw(int pictures)
        {
            for (; pictures > 0; pictures--)
            {
                stage.RunFrame(.02);
                renderer.Draw();
            }
        }
    }

    [Fact]
    public void Layers_come_before_orders_and_orders_before_the_tree()
    {
        AddCamera();
        var (near, low) = (Make(3), Make(4));
        (near.Layer, low.Order) = ("Front", -1);
        var face = Make(5, Make(6));
        face.Layer = Screen.InterfaceLayer;
        stage.Scenes.Lasting.Add(Make(1, Make(2), near, low));
        stage.Scenes.Lasting.Add(face);
        Assert.Equal("4 1 2 3", Order(Draw()));

        near.Layer = "Back";
        low.Order = 1;
        Assert.Equal("1 2 4 3", Order(Draw()));
        near.SetActive(false);
        Assert.Equal("1 2 4", Order(Draw()));

        AddCamera(camera => (camera.Layers, camera.Order) = ([Screen.InterfaceLayer], 1));
        Assert.Equal("5 6", Order(Draw()));
    }

    [Fact]
    public void Groups_fade_and_clip_all_below_them()
    {
        AddCamera();
        var inner = Make(200);
        var outer = new SceneObject("outer", inner) { LocalPosition = new(-320, -568) };
        outer.Add<Group>(group => group.Alpha = .5f);
        inner.Add<Window>(window => (window.Area, window.Alpha) = (new(0, 0, 5, 20), .5f));
        stage.Scenes.Lasting.Add(outer);
        stage.Scenes.Lasting.Add(Make(100));

        var pass = Draw();
        Assert.Equal([new Rect(0, 0, 5, 20), null], pass.Calls.Select(call => call.Clip));
        Assert.Equal(64u, pass.Quads[0].Color >> 24);
        Assert.InRange(pass.Quads[0].Color & 255, 49u, 51u);
        Assert.Equal(255u, pass.Quads[1].Color >> 24);

        outer.Require<Group>().Alpha = 0;
        Assert.Equal("100", Order(Draw()));
    }

    [Fact]
    public void Pictures_are_painted_for_the_size_at_which_they_stay()
    {
        AddCamera();
        var disc = new Disc(100, isSlow: true);
        var shown = stage.Scenes.Lasting.Add(new SceneObject("disc"));
        shown.Add<PictureDrawing>(drawing => drawing.Picture = disc);
        var quad = Assert.Single(Draw().Quads);
        Assert.Equal(51, quad.UpperRight.X - quad.LowerLeft.X, 1);

        // Growing and breathing costs nothing; coming to rest at another size brings a sharp picture.
        for (var i = 0; i < 40; i++)
        {
            shown.LocalScale = new(1 + .01f * (i % 7));
            Draw();
        }
        Assert.Equal(1, disc.Painted);
        shown.LocalScale = new(3);
        Settle();
        Assert.Equal(1.5, disc.Scale, .001);
        stage.Screen.Resize(1280, 2272);
        Settle();
        Assert.Equal(3, disc.Scale, .001);

        var painted = disc.Painted;
        Settle();
        Assert.Equal(painted, disc.Painted);
    }

    [Fact]
    public void Nothing_is_shown_without_its_pictures_however_long_they_take()
    {
        AddCamera();
        Draw();
        for (var shown = 1; shown <= 5; shown++)
        {
            Show(new Disc(100, isSlow: true) { Takes = TimeSpan.FromMilliseconds(60) });
            Assert.Equal((shown, false), (Draw().Quads.Count, renderer.LacksAny));
        }
    }

    [Theory]
    [InlineData("outside", true)]
    [InlineData("outside", false)]
    [InlineData("covered", true)]
    [InlineData("covered", false)]
    [InlineData("faint", true)]
    [InlineData("faint", false)]
    public void What_nobody_sees_yet_is_awaited_only_when_it_comes_too_soon(string why, bool hasTime)
    {
        var camera = AddCamera();
        AddCamera(other => other.Layers = []);
        var disc = new Disc(100, isSlow: true) { Takes = TimeSpan.FromMilliseconds(60) };
        var shown = Show(disc);
        var group = shown.Add<Group>();
        SetSeen(false);
        // What is covered is looked after now and then.
        for (var frame = 0; frame < 60; frame++)
        {
            Draw();
            Assert.Equal((false, TimeSpan.Zero), (renderer.LacksAny, renderer.Awaited));
        }
        if (hasTime)
            Settle();
        SetSeen(true);
        Draw();
        Assert.Equal((1, 1, false, hasTime), (graphics.Passes.Sum(pass => pass.Quads.Count), disc.Painted, renderer.LacksAny, renderer.Awaited == TimeSpan.Zero));

        void SetSeen(bool isSeen)
        {
            shown.LocalPosition = isSeen || why != "outside" ? default : new(0, 3000);
            camera.IsCovered = !isSeen && why == "covered";
            group.Alpha = isSeen || why != "faint" ? 1 : .05f;
        }
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("", true)]
    [InlineData("data-soft=''", false)]
    public void What_was_painted_with_the_build_looks_the_same_without_its_file(string kind, bool isGreyed)
    {
        var folder = Directory.CreateDirectory(Path.Combine(device.DataFolder, "assets")).FullName;
        var (original, painted) = (Path.Combine(folder, "hat.svg"), Path.Combine(device.DataFolder, "pictures"));
        File.WriteAllText(original, $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 90 60' data-slice='1 2 3 4' {kind}><circle cx='40' cy='30' r='25' fill='#C84' opacity='.7'/></svg>");
        AddCamera();
        var expected = Look(new Assets(folder));
        PaintedPictures.Write(new Assets(folder), painted);
        var svg = File.ReadAllText(original);
        File.WriteAllText(original, new(' ', svg.Length));
        Assert.Equal(expected, LookAtPainted());

        // Whatever is damaged is painted from its file again.
        File.WriteAllText(original, svg);
        var whole = File.ReadAllBytes(painted);
        foreach (var damage in (ReadOnlySpan<Func<byte[], byte[]>>)[
            static _ => [],
            static all => all[..^1],
            static all => all[..20],
            static all => [.. all.Select(static part => (byte)~part)],
            static all => [.. all[..40], .. new byte[BitConverter.ToInt32(all) - 40], .. all[BitConverter.ToInt32(all)..]],
            // A byte of the drawing's colour: it lies last before the list.
            static all => [.. all[..(BitConverter.ToInt32(all) - 25)], (byte)~all[BitConverter.ToInt32(all) - 25], .. all[(BitConverter.ToInt32(all) - 24)..]],
        ])
        {
            File.WriteAllBytes(painted += "x", damage(whole));
            Assert.Equal(expected, LookAtPainted());
        }

        (Vector2, Slice, string) LookAtPainted()
        {
            using var pictures = PaintedPictures.Open(painted);
            return Look(new Assets(folder, pictures));
        }

        (Vector2, Slice, string) Look(Assets assets)
        {
            var picture = assets.Picture("hat");
            var shown = Show(isGreyed ? picture.Greyed : picture);
            Assert.Single(Draw().Quads);
            var first = graphics.Uploaded;
            shown.LocalScale = new(1.2f);
            Settle();
            shown.Destroy();
            return (picture.Size, picture.Slice, Convert.ToHexString([.. first, .. graphics.Uploaded]));
        }
    }

    [Fact]
    public void A_soft_light_is_painted_once_for_any_size()
    {
        AddCamera();
        var light = new Disc(100, isSlow: true, isSoft: true);
        var shown = stage.Scenes.Lasting.Add(new SceneObject("light"));
        shown.Add<PictureDrawing>(drawing => drawing.Picture = light);
        for (var size = 1; size <= 30; size += 10)
        {
            shown.LocalScale = new(size);
            Settle();
        }
        Assert.Equal((1, .5f), (light.Painted, light.Scale));
    }

    [Fact]
    public void What_never_stands_still_gets_sharp_in_a_window_that_was_enlarged_while_it_was_away()
    {
        AddCamera();
        var disc = new Disc(100, isSlow: true);
        var shown = Show(disc);
        Settle();
        shown.SetActive(false);
        stage.Screen.Resize(800, 1420);
        for (var frame = 0; frame < 100; frame++)
            Draw();
        shown.SetActive(true);
        for (var frame = 0; frame < 100 || !renderer.IsSettled; frame++)
        {
            shown.LocalScale = new(1 + .02f * MathF.Sin(frame * .3f));
            Draw();
        }
        Assert.Equal((2, true), (disc.Painted, disc.Scale >= .625f));
    }

    [Fact]
    public void What_was_painted_for_other_sizes_of_the_window_is_given_back()
    {
        AddCamera();
        stage.Scenes.Lasting.Add(new SceneObject("disc")).Add<PictureDrawing>(drawing => drawing.Picture = new Disc(100, isSlow: true));
        var breathing = stage.Scenes.Lasting.Add(new SceneObject("breathing"));
        breathing.Add<PictureDrawing>(drawing => drawing.Picture = new Disc(100, isSlow: true));
        Settle();
        var pages = graphics.Pages.Count;
        for (var size = 1; size <= 6; size++)
        {
            stage.Screen.Resize(640 + 64 * size, 1136);
            Settle();
        }
        for (var frame = 0; frame < 700; frame++)
        {
            breathing.LocalScale = new(1 + .03f * MathF.Sin(frame * .1f));
            Draw();
        }
        Assert.Equal(pages, graphics.Pages.Count);
    }

    [Fact]
    public void Pictures_of_a_closed_popup_are_given_back_and_return_without_being_painted_again()
    {
        AddCamera();
        var popups = Enumerable.Range(0, 2).Select(_ => stage.Scenes.Lasting.Add(new SceneObject("popup"))).ToList();
        var discs = Enumerable.Range(0, 20).Select(_ => new Disc(2000, isSlow: true)).ToList();
        for (var i = 0; i < discs.Count; i++)
        {
            var shown = new SceneObject("disc");
            shown.SetParent(popups[i % 2]);
            shown.Add<PictureDrawing>(drawing => drawing.Picture = discs[i]);
        }
        foreach (var open in (int[])[0, 1, 0])
        {
            popups[1 - open].SetActive(false);
            popups[open].SetActive(true);
            Settle();
            for (var frame = 0; frame < 400; frame++)
                Draw();
            // The next popup finds an empty one.
            Assert.Equal(discs.Count / 2 + 1, graphics.Pages.Count);
            Assert.Equal(discs.Count / 2, Draw().Quads.Count);
        }
        Assert.All(discs, disc => Assert.Equal(1, disc.Painted));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_window_that_grows_by_a_hair_has_everything_painted_once_more(bool isSlow)
    {
        AddCamera();
        var disc = new Disc(100, isSlow);
        stage.Scenes.Lasting.Add(new SceneObject("disc")).Add<PictureDrawing>(drawing => drawing.Picture = disc);
        Settle();
        var painted = disc.Painted;
        stage.Screen.Resize(643, 1141);
        // A busy machine may need longer for the first time.
        for (var frame = 0; frame < 100 || disc.Painted == painted && frame < 5000; frame++)
        {
            Draw();
            Thread.Sleep(1);
        }
        Assert.Equal(painted + 1, disc.Painted);
    }

    [Fact]
    public void Nothing_is_painted_for_the_sizes_on_the_way_while_a_window_is_dragged()
    {
        AddCamera();
        var disc = new Disc(100, isSlow: true);
        Show(disc);
        Settle();
        for (var step = 1; step <= 50; step++)
        {
            stage.Screen.Resize(640 + 2 * step, 1136 + 4 * step);
            Draw();
            Thread.Sleep(1);
        }
        Assert.Equal(1, disc.Painted);
        Settle();
        Assert.Equal(2, disc.Painted);
    }

    /// <summary>Draws until nothing has been painted for a while.</summary>
    private void Settle()
    {
        for (var quiet = 0; quiet < 20;)
        {
            Draw();
            quiet = renderer.IsSettled ? quiet + 1 : 0;
            Thread.Yield();
        }
    }

    [Fact]
    public void A_camera_can_draw_into_a_picture_that_others_show()
    {
        var picture = new CameraPicture(new(200, 100));
        AddCamera(camera => (camera.Target, camera.Layers) = (picture, ["Back"]));
        AddCamera(camera => camera.Layers = ["Front"]);
        var inside = Make(7);
        inside.Layer = "Back";
        stage.Scenes.Lasting.Add(inside);
        var frame = stage.Scenes.Lasting.Add(new SceneObject("frame") { Layer = "Front" });
        frame.Add<PictureDrawing>(drawing => drawing.Picture = picture);
        var plain = Make(9);
        plain.SetParent(frame);

        Draw();
        var (first, second) = (graphics.Passes[0], graphics.Passes[1]);
        Assert.Equal("7", Order(first));
        Assert.Equal((100, 50), graphics.Pages[first.Target.Target]);
        Assert.Equal((0, first.Target.Target), (second.Target.Target, second.Quads[0].Page));
        // Plain colours have no place in it.
        Assert.NotEqual(first.Target.Target, second.Quads[1].Page);
    }

    /// <summary>The graphics card may have lost everything.</summary>
    [Fact]
    public void After_the_machine_has_slept_all_is_painted_again_before_it_is_seen()
    {
        var (disc, photo) = (new Disc(20, isSlow: false), new CameraPicture(new(200, 100)));
        var losses = 0;
        photo.Lost += () => losses++;
        AddCamera();
        var photographer = AddCamera(camera => camera.Target = photo).Owner;
        Show(disc);
        Show(photo);
        Draw();
        photographer.SetActive(false);
        device.Uptime += 1;
        Assert.Equal((2, 1, 0), (Draw().Quads.Count, disc.Painted, losses));
        device.Uptime += 5;
        Assert.Equal((1, 2, 1), (Draw().Quads.Count, disc.Painted, losses));
        photographer.SetActive(true);
        Assert.Equal((2, 2, 1), (Draw().Quads.Count, disc.Painted, losses));
    }

    [Fact]
    public void A_scene_at_rest_allocates_nothing()
    {
        AddCamera();
        for (var i = 0; i < 50; i++)
        {
            var disc = stage.Scenes.Lasting.Add(new SceneObject("disc") { LocalPosition = new(i, i) });
            disc.Add<PictureDrawing>(drawing => drawing.Picture = new Disc(20, isSlow: false));
        }
        stage.Scenes.Lasting.Add(new SceneObject("group", Make(1), Make(2))).Add<Window>(window => window.Area = new(0, 0, 50, 50));
        graphics.IsRecording = false;
        AllocatedByFrames();
        // Memory that is collected for another test meanwhile can be counted here, though hardly every time.
        Assert.Equal(0, Enumerable.Range(0, 5).Min(_ => AllocatedByFrames()));
    }

    private long AllocatedByFrames()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            stage.RunFrame(.016);
            renderer.Draw();
        }
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
