/*
 * Measures the same moving picture drawn in two ways and compares their median cost per frame. The
 * constructor builds the scene objects, LoadContent makes a matching coin texture and digit font
 * for SpriteBatch, and Draw then alternates between DrawTree and DrawStraight in turns of 60
 * frames. Both take their positions from Place and their numbers from NumberAt, which depend only
 * on the frame counter and an index, so the two ways get equal work. After the last turn the
 * window exits and the ratio of the medians is told to Measuring, with 1.5 as the limit.
 */
using System.Globalization;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using SkiaSharp;
using Color = Microsoft.Xna.Framework.Color;
using Vector2 = Microsoft.Xna.Framework.Vector2;

namespace Sizzlecrest.Benchmark;

/// <summary>
/// The processor time of 2,000 moving, turned, tinted sprites and 100 changing numbers: through the scene tree,
/// and the same pictures straight through MonoGame's SpriteBatch. Both take turns in one window.
/// </summary>
internal sealed class DrawingBenchmark : StageWindow
{
    private const int Sprites = 2000;
    private const int Labels = 100;
    private const int FramesEach = 60;
    /// <summary>
    /// A round is one turn of each way, so the whole run is 12 * 2 * 60 = 1440 frames.
    /// </summary>
    private const int Rounds = 12;
    private readonly List<(SceneObject Object, PictureDrawing Drawing)> sprites = [];
    private readonly List<Label> labels = [];
    private readonly List<double> throughTree = [];
    private readonly List<double> straight = [];
    /// <summary>
    /// These three need the graphics device, so they stay null until LoadContent has run.
    /// </summary>
    private SpriteBatch batch = null!;
    private Texture2D coin = null!;
    private SpriteFont font = null!;
    private int frame;

    private DrawingBenchmark(Stage stage) : base(stage, "Drawing", (640, 1136))
    {
        stage.Scenes.Lasting.Add(new SceneObject("camera")).Add<Camera>();
        var picture = stage.Assets.Picture("TextSprites/coin");
        var style = new TextStyle { Size = 20 };
        for (var i = 0; i < Sprites; i++)
        {
            var added = stage.Scenes.Lasting.Add(new SceneObject("sprite"));
            sprites.Add((added, added.Add<PictureDrawing>(drawing => drawing.Picture = picture)));
        }
        for (var i = 0; i < Labels; i++)
        {
            // Five labels to a row: label 7 is in column 2 of row 1, at x = 2 * 120 - 300 = -60.
            // With the origin in the middle of the 640 wide window, that is pixel 260, the same x
            // as in DrawStraight.
            var added = stage.Scenes.Lasting.Add(new SceneObject("label") { LocalPosition = new(i % 5 * 120 - 300, i / 5 * 50 - 500) });
            labels.Add(added.Add<Label>(label => (label.Style, label.Alignment) = (style, System.Numerics.Vector2.Zero)));
        }
    }

    public static void Measure()
    {
        // The window is disposed before the stage it shows, as usings end in reverse order. Run
        // returns only after Draw has called Exit.
        using var stage = new Stage(Measuring.Device);
        using var window = new DrawingBenchmark(stage);
        window.Run();
    }

    protected override void LoadContent()
    {
        batch = new(GraphicsDevice);
        coin = new(GraphicsDevice, 32, 32);
        using var picture = new SKBitmap(new SKImageInfo(32, 32, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
            canvas.DrawCircle(16, 16, 15, new SKPaint { Color = SKColors.Gold, IsAntialias = true });
        // The pixels are premultiplied, which the default blending of SpriteBatch.Begin expects;
        // with plain alpha the smooth edge of the circle would come out too bright.
        coin.SetData(picture.Bytes);
        font = MakeFont();
    }

    /// <summary>The digits in the size in which the labels show them.</summary>
    private SpriteFont MakeFont()
    {
        using var sheet = new SKBitmap(new SKImageInfo(256, 32, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var typeface = SKTypeface.FromStream(Stage.Assets.Open("Fonts/Fredoka-SemiBold", "ttf"));
        using var face = new SKFont(typeface, 20);
        using (var canvas = new SKCanvas(sheet))
        {
            // Each digit gets a cell 16 pixels wide, so 7 starts at x = 112. The glyph rectangles
            // below cut the sheet by the same step and have to change with it.
            for (var digit = 0; digit < 10; digit++)
                canvas.DrawText($"{digit}", digit * 16, 22, SKTextAlign.Left, face, new SKPaint { Color = SKColors.White, IsAntialias = true });
        }
        var texture = new Texture2D(GraphicsDevice, 256, 32);
        texture.SetData(sheet.Bytes);
        // The middle number of the kerning, 12, is how far a digit moves the pen, although its
        // cell is 16 wide. The characters are listed in rising order, which SpriteFont needs to
        // find them.
        return new(texture, [.. Enumerable.Range(0, 10).Select(digit => new Rectangle(digit * 16, 0, 16, 32))],
            [.. Enumerable.Repeat(new Rectangle(0, 0, 16, 32), 10)], [.. "0123456789"], 32, 0, [.. Enumerable.Repeat(new Vector3(0, 12, 0), 10)], '0');
    }

    /// <summary>
    /// Nothing advances the stage here: DrawTree does it within the measured span, so that the
    /// tree's own frame work counts.
    /// </summary>
    protected override void Update(GameTime gameTime) { }

    protected override void Draw(GameTime gameTime)
    {
        // Frames 0 to 59 go through the tree, 60 to 119 straight, 120 to 179 through the tree
        // again. Short turns spread a slow moment of the machine over both ways.
        var isStraight = frame / FramesEach % 2 == 1;
        GraphicsDevice.Clear(Color.Black);
        var before = SystemClock.ThreadWork;
        if (isStraight)
            DrawStraight();
        else
            DrawTree();
        var taken = SystemClock.ThreadWork - before;

        // The first frames of each turn warm up.
        if (frame >= 4 * FramesEach && frame % FramesEach > 10)
            (isStraight ? straight : throughTree).Add(taken);
        // With the first four turns and the first eleven frames of each later one left out, each
        // way keeps 10 * 49 = 490 samples.
        if (++frame < Rounds * 2 * FramesEach)
            return;
        Exit();
        var (tree, plain) = (Measuring.Median(throughTree), Measuring.Median(straight));
        Measuring.Tell($"{Sprites} sprites and {Labels} changing numbers: {tree * 1000:0.00} ms through the scene tree, "
            + $"{plain * 1000:0.00} ms straight; {tree / plain:0.00} times as much.", tree / plain <= 1.5);
    }

    private void DrawTree()
    {
        for (var i = 0; i < sprites.Count; i++)
        {
            // Place counts y downwards from the upper left corner, the tree upwards from the
            // middle: (620, 28) becomes (300, 540).
            var (x, y, turn, shade) = Place(i);
            var (moved, drawing) = sprites[i];
            moved.LocalPosition = new(x - 320, 568 - y);
            moved.LocalTurn = turn;
            drawing.Color = new(255, shade, 255);
        }
        for (var i = 0; i < labels.Count; i++)
            labels[i].Text = NumberAt(i);
        // The changes above only take effect in the picture through this frame, so it belongs to
        // the cost of the tree.
        Stage.RunFrame(1 / 60d);
        Renderer.Draw();
    }

    private void DrawStraight()
    {
        batch.Begin();
        for (var i = 0; i < Sprites; i++)
        {
            var (x, y, turn, shade) = Place(i);
            // SpriteBatch wants radians, while Place gives degrees. The origin of 16 is the middle
            // of the 32 pixel coin, so it turns about its centre.
            batch.Draw(coin, new Vector2(x, y), null, new Color(255, shade, 255), turn * (MathF.PI / 180), new(16), 1, SpriteEffects.None, 0);
        }
        for (var i = 0; i < Labels; i++)
            batch.DrawString(font, NumberAt(i), new(i % 5 * 120 + 20, i / 5 * 50 + 50), Color.White);
        batch.End();
    }

    /// <summary>
    /// The largest number, at frame 1439 and label 99, is about 21.8 million. It fits an int and is
    /// never negative, so the font gets by with ten digits.
    /// </summary>
    private string NumberAt(int label) => (frame * 7919 + label * 104729).ToString(CultureInfo.InvariantCulture);

    private (float X, float Y, float Turn, byte Shade) Place(int i)
    {
        // The index shifts the time, so the sprites spread over the path. x stays within 20 to 620
        // and y within 28 to 1108; the shade wraps round at 256.
        var time = frame * .02f + i;
        return (320 + 300 * MathF.Sin(time * 1.3f), 568 + 540 * MathF.Cos(time * .7f), time * 50, (byte)(frame + i));
    }
}
