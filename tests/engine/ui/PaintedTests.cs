/*
 * Paints pieces of user interface with the real Renderer onto a bitmap and compares a few of its
 * pixels. The constructor joins stage, renderer and paper and sets up a camera and an empty
 * canvas. Look then shows one shape at a time in the lower left corner, draws it, reads nine
 * pixels as letters and destroys the shape, so that a case leaves nothing behind for the next.
 */
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using SkiaSharp;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Engine.Ui;

/// <summary>Looks at what a player sees: a screen of 128 × 256 pixels, ten canvas units to the pixel.</summary>
public sealed class PaintedTests : StageTest
{
    private readonly PaperGraphics paper = new(128, 256);
    private readonly Renderer renderer;
    private readonly SceneObject canvas;

    public PaintedTests()
    {
        // The stage has to have the size of the paper, or the pixels that Look reads would show
        // other places.
        stage.Screen.Resize(128, 256);
        renderer = new Renderer(stage, paper);
        stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        canvas = stage.Scenes.Lasting.Add(Box().With<Canvas>());
    }

    public override void Dispose()
    {
        // The renderer goes first, while the stage that it shows and the paper that it draws on
        // still exist.
        renderer.Dispose();
        base.Dispose();
        paper.Dispose();
    }

    /// <summary>Red in its left half, blue in its right half; the outer tenths keep their size when it is sliced.</summary>
    private sealed class RedAndBlue(bool isSliced) : Raster
    {
        public override Vector2 Size => new(100);

        /// <summary>
        /// The halves meet in the middle of the stretched part, so a sliced picture shows the same
        /// letters as a whole one.
        /// </summary>
        public override Slice Slice => isSliced ? new(10, 10, 10, 10) : default;

        protected override void Paint(SKCanvas canvas)
        {
            canvas.DrawRect(0, 0, 50, 100, new() { Color = SKColors.Red });
            canvas.DrawRect(50, 0, 50, 100, new() { Color = SKColors.Blue });
        }
    }

    /// <summary>
    /// 800 units are 80 pixels, just the part of the screen that Look reads.
    /// </summary>
    private static SceneObject Picture(Action<Image> fill, bool isSliced = false) =>
        Box().Sized(800, 800).With<Image>(image => image.Picture = new RedAndBlue(isSliced)).With(fill);

    /// <summary>One letter for each of the nine places of the lowest 80 × 80 pixels: r, b, grey, white paper or another colour.</summary>
    private string Look(SceneObject shape)
    {
        shape.At(Align.LowerLeft).SetParent(canvas);
        stage.RunFrame(.02);
        // Drawing doesn't clear the paper, so an earlier case would shine through.
        paper.Paper.Erase(SKColors.White);
        renderer.Draw();
        shape.DestroyNow();
        var seen = "";
        // From the top row to the lowest, so that the three groups of letters stand as they do on
        // the screen.
        foreach (var y in new[] { 70, 40, 10 })
        {
            // The halves of a picture meet at 40, so two places lie in the left one and one in the
            // right, which tells "rrb" from the mirrored "bbr".
            foreach (var x in new[] { 10, 30, 70 })
            {
                // The places count up from below, the rows of the bitmap down from the top.
                var color = paper.Paper.GetPixel(x, 255 - y);
                // White, red and blue have to match exactly. Black counts as grey too: a blue tint
                // turns red into black, which gives "ggb".
                seen += color == SKColors.White ? '.' : color == SKColors.Red ? 'r' : color == SKColors.Blue ? 'b'
                    : Math.Abs(color.Red - color.Blue) < 50 ? 'g' : '?';
            }
            seen += ' ';
        }
        return seen.TrimEnd();
    }

    [Fact]
    public void Images_are_filled_sliced_greyed_and_cut()
    {
        // Expected letters follow from the pixels. Filled from the right by .8, a picture begins
        // at 16, so the place at 10 stays white. A turn starts at the top: .27 of it goes just
        // past the right, over the upper and middle places there, and .73 the other way covers the
        // rest. Only 400 high, a square picture lies between 20 and 60 across. The masked one
        // shows from 20 to 50, which holds just the middle place.
        var cases = new (string Name, SceneObject Shape, string Expected)[]
        {
            ("whole", Picture(_ => { }), "rrb rrb rrb"),
            ("mirrored", Picture(image => image.IsMirrored = true), "bbr bbr bbr"),
            ("sliced", Picture(_ => { }, isSliced: true), "rrb rrb rrb"),
            ("sliced and mirrored", Picture(image => image.IsMirrored = true, isSliced: true), "bbr bbr bbr"),
            ("part of a sliced one", Picture(image => (image.Fill, image.FillAmount) = (ImageFill.FromRight, .8f), isSliced: true), ".rb .rb .rb"),
            ("grey", Picture(image => image.IsGreyed = true), "ggg ggg ggg"),
            ("tinted", Picture(image => image.Color = new(0, 0, 255)), "ggb ggb ggb"),
            ("half from the left", Picture(image => (image.Fill, image.FillAmount) = (ImageFill.FromLeft, .5f)), "rr. rr. rr."),
            ("third from the top", Picture(image => (image.Fill, image.FillAmount) = (ImageFill.FromTop, .3f)), "rrb ... ..."),
            ("quarter of a turn", Picture(image => (image.Fill, image.FillAmount) = (ImageFill.Clockwise, .27f)), "..b ..b ..."),
            ("rest of a turn", Picture(image => (image.Fill, image.FillAmount) = (ImageFill.Anticlockwise, .73f)), "rr. rr. rrb"),
            ("own shape", Picture(image => image.KeepsAspect = true).High(400), "... ... .r."),
            ("masked", Box(Picture(_ => { }).At(Align.LowerLeft, 200, 200)).Sized(500, 500).Clipped(), "... .r. ..."),
            ("hidden", Box(Picture(_ => { })).Sized(800, 800).With<UiGroup>(group => group.Alpha = 0), "... ... ..."),
        };
        foreach (var (name, shape, expected) in cases)
            Assert.Equal((name, expected), (name, Look(shape)));
    }

    [Fact]
    public void Letters_have_their_colour_and_their_outline()
    {
        // A size of 1000 makes letters of 100 pixels, enough for the stem to cross all three rows.
        var style = new TextStyle { Size = 1000, Color = new(255, 0, 0), Outline = .1f, OutlineColor = new(0, 0, 255) };
        // The stem of the I stands in the middle, its outline around it.
        Assert.Equal(".r. .r. .r.", Look(Label("I", style).Sized(600, 800)));
        Assert.Equal("... ... ...", Look(Label("I", style).Sized(600, 800).With<Label>(label => label.VisibleLetters = 0)));

        // In the world, a text stands around its object.
        stage.Scenes.Lasting.Add(new SceneObject("eye")).Add<Camera>(camera => camera.FixedWidth = 640);
        // The camera shows 640 units on 128 pixels, 5 to each. From the middle of the screen,
        // (-170, -440) is 34 pixels to the left and 88 down, which is (30, 40), the middle place
        // of the nine. For the same reason a size of 500 looks like 1000 on the canvas.
        var sign = stage.Scenes.Lasting.Add(new SceneObject("sign") { LocalPosition = new(-170, -440) });
        sign.Add<Label>(label => (label.Style, label.Text) = (style with { Size = 500 }, "I"));
        // An empty box adds nothing to the picture, so the letters seen are those of the sign.
        Assert.Equal(".r. .r. .r.", Look(Box()));
        sign.DestroyNow();
        // An invisible letter must not leave its outline where the stem would be.
        Assert.Equal("... ... ...", Look(Label("<color=#00000000>I", style).Sized(600, 800)));
    }
}
