/*
 * Builds small trees of boxes, rows, columns, grids and labels and checks where their rectangles
 * end up. Show puts a tree into the scene and runs a frame, in which the layouts do their work,
 * and Where then turns a rectangle into a short text to compare. The trees are centred on the
 * origin and y goes up, so the left and lower sides have negative places.
 */
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Engine.Ui;

public sealed class LayoutTests : StageTest
{
    private SceneObject Show(SceneObject shape)
    {
        stage.Scenes.Lasting.Add(shape);
        stage.RunFrame(.02);
        return shape;
    }

    /// <summary>Where a rectangle lies in the scene: left, bottom, width, height.</summary>
    private static string Where(SceneObject shape)
    {
        var (corner, rect) = (shape.Require<UiRect>().WorldCorners.LowerLeft, shape.Require<UiRect>());
        return FormattableString.Invariant($"{corner.X:0.#} {corner.Y:0.#} {rect.Width:0.#} {rect.Height:0.#}");
    }

    [Fact]
    public void Rectangles_follow_their_anchors()
    {
        // The parent reaches from -100 to 100 and from -50 to 50. Its upper right corner less 5 is
        // (95, 45), and less the size of 20 × 10 it is (75, 35).
        var pinned = Box().Sized(20, 10).At(Align.UpperRight, -5, -5);
        // The left side is at -100 + 10, the lower one at -50 + 40, and 200 - 40 by 100 - 60 are
        // left.
        var filling = Box().Filling(left: 10, top: 20, right: 30, bottom: 40);
        // The anchors span the left half in full height, and SizeDelta takes 10 off that height, 5
        // at each end.
        var half = Box().With<UiRect>(rect => (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta) = (new(0, 0), new(.5f, 1), new(0, -10)));
        var parent = Show(Box(pinned, filling, half).Sized(200, 100));
        Assert.Equal(["75 35 20 10", "-90 -10 160 40", "-100 -45 100 90"], [Where(pinned), Where(filling), Where(half)]);

        // No frame is run after this: anchored rectangles follow a new size at once.
        parent.Require<UiRect>().Size = new(400, 200);
        Assert.Equal(["175 85 20 10", "-190 -60 360 140", "-200 -95 200 190"], [Where(pinned), Where(filling), Where(half)]);

        var rect = filling.Require<UiRect>();
        // Offsets are measured from the anchors, so the distances from the right and the top are
        // negative.
        Assert.Equal((new Vector2(10, 40), new Vector2(-30, -20)), (rect.LowerLeftOffset, rect.UpperRightOffset));
        rect.Owner.LocalPosition += new Vector2(3, 4);
        Assert.Equal(new Vector2(13, 44), rect.LowerLeftOffset);
    }

    [Fact]
    public void Layouts_that_never_agree_are_named()
    {
        var child = Box().Sized(10, 10).Named("child");
        var row = Row(child).Fitted().Named("row");
        // Each new size of the row widens its child, which gives the fitted row a new size again,
        // without an end.
        row.Require<UiRect>().Resized += () => child.Require<LayoutElement>().PreferredWidth++;
        var fault = Assert.ThrowsAny<Exception>(() => Show(row));
        Assert.Contains("These layouts never agree: row", fault.Message);
    }

    [Fact]
    public void Rows_and_columns_share_out_their_space()
    {
        // Each case builds its own tree from a of 50 × 20, b of 30 × 40 and c of 20 × 20. In the
        // first, these are 100 wide together and so begin at -50. A growing b takes the spare 100
        // of a row and gets 130, but in a column it grows in width and keeps its height of 40. A
        // free or hidden b takes no room, so a and c begin at -(50 + 20) / 2 = -35.
        var cases = new (Func<SceneObject, SceneObject, SceneObject, SceneObject> Make, string Expected)[]
        {
            ((a, b, c) => Row(a, b, c).Sized(200, 100), "-50 -10 50 20, 0 -20 30 40, 30 -10 20 20"),
            ((a, b, c) => Row(a, b, c).Sized(200, 100).Aligned(Align.UpperLeft).Padded(new(1, 2, 3, 4)).Spaced(10),
                "-99 28 50 20, -39 8 30 40, 1 28 20 20"),
            ((a, b, c) => Row(a, b.Growing(), c).Sized(200, 100).Stretching(), "-100 -50 50 100, -50 -50 130 100, 80 -50 20 100"),
            ((a, b, c) => Column(a, b.Growing(), c).Sized(200, 100).Spaced(5), "-25 25 50 20, -100 -20 200 40, -10 -45 20 20"),
            ((a, b, c) => Row(a, b.Free(), c).Sized(200, 100), "-35 -10 50 20, -15 -20 30 40, 15 -10 20 20"),
            ((a, b, c) => Row(a, b.Hidden(), c).Fitted(), "-35 -10 50 20, -15 -20 30 40, 15 -10 20 20"),
            ((a, b, c) => Grid(2, new(30, 20), a, b, c).Spaced(10).Fitted(), "-35 5 30 20, 5 5 30 20, -35 -25 30 20"),
            ((a, b, c) => Grid(2, new(30, 20), a, b, c).Spaced(10).With<GridLayout>(grid => grid.CentresLastRow = true).Fitted(), "-35 5 30 20, 5 5 30 20, -15 -25 30 20"),
        };
        foreach (var (make, expected) in cases)
        {
            // New boxes for each case, because the case puts them into a parent of its own.
            var (a, b, c) = (Box().Sized(50, 20), Box().Sized(30, 40), Box().Sized(20, 20));
            Show(make(a, b, c));
            Assert.Equal(expected, $"{Where(a)}, {Where(b)}, {Where(c)}");
        }
    }

    [Fact]
    public void Texts_take_the_space_they_need_and_push_what_follows()
    {
        var style = new TextStyle { Size = 40 };
        var column = Show(Column(Label(out var label, style, "short"), Box().Named("next").Sized(10, 10)).Wide(300).Fitted());
        var next = column.Child("next")!;
        var (height, line) = (column.Require<UiRect>().Height, label.PreferredHeight);
        // The text is still on one line, so its preferred height is the height of a line.
        Assert.Equal(10 + line, height, 2);

        label.Text = "a text that needs more than one line here";
        stage.RunFrame(.02);
        // The longer text takes four lines, three more than before.
        Assert.Equal(height + 3 * line, column.Require<UiRect>().Height, 2);
        // The box stays at the lower edge of the grown column, so it was pushed down and not
        // covered.
        Assert.Equal(column.Require<UiRect>().WorldCorners.LowerLeft.Y, next.Require<UiRect>().WorldCorners.LowerLeft.Y, 2);

        // A switched-off popup can be laid out before it is shown.
        column.SetActive(false);
        label.Text = "short";
        // No frame is run here: the new height must be there as soon as the call returns.
        column.Require<UiRect>().LayOutNow();
        Assert.Equal(height, column.Require<UiRect>().Height, 2);
    }

    [Fact]
    public void Letters_shrink_until_their_text_fits()
    {
        var label = Show(Label("12,345,678", new TextStyle { Size = 80 }).Sized(200, 100)).Require<Label>();
        // Taken at the full size of 80, before AutoSizes may shrink the letters.
        var width = label.PreferredWidth;
        Assert.Equal(80, label.ShownFontSize);
        (label.AutoSizes, label.FontSizeMin) = (true, 30);
        // The width grows with the size, so 80 * 200 / width is the size that just fills the 200.
        Assert.Equal(80 * 200 / width, label.ShownFontSize, .3);
        label.Text = "12,345,678,901,234,567,890";
        Assert.Equal(30, label.ShownFontSize, .3);
        label.Text = "1";
        // The size of the style is also the largest: a short text gets it back and doesn't grow
        // beyond it.
        Assert.Equal(80, label.ShownFontSize);
    }

    [Fact]
    public void Nothing_is_laid_out_or_allocated_at_rest()
    {
        Show(Column(Row(Label("one", new TextStyle()), Box().Sized(10, 10)), Grid(3, new(10), Box(), Box())).Fitted());
        // One more frame, so that work left over from the first showing isn't counted.
        stage.RunFrame(.02);
        // Memory that is collected for another test meanwhile can be counted here, though hardly every time.
        Assert.Equal(0, Enumerable.Range(0, 5).Min(_ => AllocatedByFrames()));
    }

    /// <summary>
    /// Counts what this thread allocates, so the frames have to run on the thread of the test.
    /// </summary>
    private long AllocatedByFrames()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(2);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
