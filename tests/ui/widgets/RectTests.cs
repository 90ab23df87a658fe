using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class RectTests : WidgetStage
{
    [Fact]
    public void Rectangles_fit_the_screen()
    {
        var data = new UiRectData(UiRectAnchorsMode.Stretched, UiRectAnchorsMode.Tight, Width: 200, PositionX: 30, BottomOffset: 50, TopOffset: -10);
        Show(Box(
            Box().Filling().With<DynamicUiRect>(out var dynamic),
            Box().Filling().With<VerticallyClampedRectWithStretchedAnchors>(out var clamped)).Sized(600, 900));
        dynamic.RegularUiRectData = data;
        dynamic.SafeAreaUiRectData = data with { TopOffset = -100 };
        foreach (var (isCut, top) in new[] { (false, -10), (true, -100) })
        {
            dynamic.Initialize(isCut);
            var rect = dynamic.Owner.Require<UiRect>();
            Assert.Equal((50, top, 30, 200), (rect.LowerLeftOffset.Y, rect.UpperRightOffset.Y, rect.AnchoredPosition.X, rect.SizeDelta.X));
        }
        foreach (var (min, max, low, high, bottom, top) in new[]
        {
            (200, 800, true, true, 50, -50), (200, 800, true, false, 100, 0), (200, 1000, true, true, 0, 0), (1000, 1200, false, true, 0, 100),
        })
        {
            (clamped.HeightConstraints, clamped.UseMinOffset, clamped.UseMaxOffset) = (new(min, max), low, high);
            clamped.AdjustRect();
            var rect = clamped.Owner.Require<UiRect>();
            Assert.Equal((bottom, top), (rect.LowerLeftOffset.Y, rect.UpperRightOffset.Y));
        }

        Assert.False(SafeAreaHandler.IsScreenCut);
        stage.Screen.Cut = (30, 80);
        Assert.Equal((true, 30, 80), (SafeAreaHandler.IsScreenCut, SafeAreaHandler.BottomPadding, SafeAreaHandler.TopPadding));
    }

    [Fact]
    public void Cells_fill_their_grid()
    {
        foreach (var (constraint, count, recounts, expected) in new[]
        {
            (GridConstraint.FixedColumns, 3, false, (200f, 100f, 3)), (GridConstraint.FixedRows, 1, false, (600f / 7, 300f, 1)),
            // Three rows are too low, two are not.
            (GridConstraint.FixedColumns, 3, true, (150f, 150f, 4)),
        })
        {
            Show(Box([.. Enumerable.Range(0, 7).Select(_ => Box())]).Sized(600, 300).With<GridLayoutScaling>(made =>
            {
                (made.Constraint, made.ConstraintCount, made.ShouldRecountConstraint) = (constraint, count, recounts);
                (made.MinConstraint, made.MinCellSize, made.MaxCellSize) = (count, new(10, 120), new(400));
            }).With<GridLayoutScaling>(out var grid));
            Assert.Equal(expected, (grid.CellSize.X, grid.CellSize.Y, grid.ConstraintCount));
        }
    }

    [Fact]
    public void A_new_popup_settles_out_of_sight()
    {
        var popup = Box(Box().Sized(100, 100).Named("content")).Filling().Hidden().With<Animator>();
        Show(Box(Box(), popup, Box()).Filling());
        OffscreenUiRebuilder.Settle(popup).Subscribe(_ => Seen.Add("value"), () => Seen.Add("back"));
        Assert.True(popup.ActiveSelf);
        Frames(3);
        Assert.False(new Sizzlecrest.Engine.Rect(Vector2.Zero, new(640, 1136)).Overlaps(popup.Require<UiRect>().GetWorldRect(new(.5f))));
        Assert.Empty(Seen);
        Frames(2);
        Assert.Equal(["back"], Seen);
        Assert.Equal((false, 1, Vector2.Zero), (popup.ActiveSelf, popup.SiblingIndex, popup.Require<UiRect>().AnchoredPosition));
        Assert.Null(popup.Get<OffscreenUiRebuilder>());
    }
}
