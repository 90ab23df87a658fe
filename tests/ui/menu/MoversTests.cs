/*
 * Checks three pieces of moving layout on a bare stage: a column that closes and opens gaps, a
 * text that shrinks or scrolls, and a ribbon that reuses its items. Each test builds its shapes,
 * lets time pass with Run and measures positions. Halfway values are checked as ranges and resting
 * values exactly, which tells a movement from a jump.
 */
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Hud;
using Sizzlecrest.Ui.Menu.Scrolling;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Menu;

public sealed class MoversTests : StageTest
{
    private static readonly Color Normal = Color.Parse("#102030");
    private static readonly Color Waiting = Color.Parse("#A0B0C0");

    [Fact]
    public void What_is_below_a_capsule_slides_when_it_comes_and_goes()
    {
        var (mission, boost) = (Box().Sized(700, 138).Hidden(), Box().Sized(760, 212));
        stage.Scenes.Lasting.Add(UnfoldingPlace.Column([mission, boost]));
        Run(.02);
        // Measured once before the loop, so both passes compare with the place the boost has while
        // the mission is hidden.
        var top = Top();
        foreach (var (isThere, down) in new[] { (true, 138 + Theme.Gap), (false, 0) })
        {
            mission.SetActive(isThere);
            Run(.1);
            // After .1 seconds the boost must be on its way in either direction; a jump would give
            // 0 or the full 138 plus the gap.
            Assert.InRange(top - Top(), 20, 130);
            Run(.2);
            Assert.Equal(down, top - Top());
        }

        float Top() => boost.Require<UiRect>().WorldCorners.UpperLeft.Y;
    }

    [Fact]
    public void A_text_that_does_not_fit_shrinks_a_little_or_runs_by_and_rests_at_its_beginning()
    {
        // Wrapping is off because a text broken into lines would never be too wide. A speed of
        // 1000 units a second makes the times below easy to work out.
        var line = Row(Label(out var label, new TextStyle { Size = 40 }).With<Label>(label => label.Wraps = false)).At(Align.Centre)
            .With<MarqueeEffect>(marquee => (marquee.ScrollSpeed, marquee.NormalColor, marquee.TransitionalColor) = (1000, Normal, Waiting)).With(out MarqueeEffect marquee);
        stage.Scenes.Lasting.Add(Box(line).Sized(300, 60));

        marquee.InitializeLabel("Short");
        Assert.Equal(Waiting, label.Color);
        Run(.3);
        Assert.Equal((Normal, 0f), (label.Color, marquee.UiRect.AnchoredPosition.X));

        marquee.InitializeLabel("A little bit too long");
        Run(.3);
        // Slightly too long: the size drops below 40 but not under 32, and the text then fills the
        // window of 300 almost wholly.
        Assert.InRange(label.FontSize, 32, 39);
        Assert.InRange(marquee.UiRect.Width, 280, 301);

        marquee.InitializeLabel("A text that is far too long for its window");
        // Too long to shrink, so the size stays 40, and after 2.1 seconds the text still rests at
        // its beginning.
        Run(2.1);
        var width = marquee.UiRect.Width;
        Assert.Equal((40, 0), (label.FontSize, marquee.UiRect.AnchoredPosition.X));
        Run(.3);
        // In .3 seconds it could run 300 units, but it has done 150 to 250, so it set off shortly
        // after the last check.
        Assert.InRange(marquee.UiRect.AnchoredPosition.X, -250, -150);
        // One round is the text's width plus the window's: a width of 900 would take 1.2 seconds.
        // It is then back at 0 and rests again.
        Run((width + 300) / 1000);
        Assert.Equal(0, marquee.UiRect.AnchoredPosition.X);
        Run(1.5);
        Assert.Equal(0, marquee.UiRect.AnchoredPosition.X);

        // The new text comes while the line is hidden; once shown, it must still reach its normal
        // colour and stand at 0.
        line.SetActive(false);
        marquee.InitializeLabel("Short");
        Run(1);
        line.SetActive(true);
        Run(.3);
        Assert.Equal((Normal, 0f), (label.Color, marquee.UiRect.AnchoredPosition.X));
    }

    [Fact]
    public void An_endless_ribbon_fills_its_items_anew()
    {
        var grid = Grid(20, new(100, 100)).With<GridLayout>(grid => (grid.Constraint, grid.ConstraintCount) = (GridConstraint.FixedRows, 1));
        var window = Scroll(out var scroll, grid, isAcross: true).Sized(300, 100);
        stage.Scenes.Lasting.Add(window);
        var ribbon = window.Add<InfiniteScroll>(ribbon => ribbon.OverridenScroll = scroll);
        for (var i = 0; i < 13; i++)
            ribbon.AddToScrollView(Box().Named($"{i}").Sized(100, 100));
        // An item leaving the front is numbered after the current last one, so the names stay an
        // unbroken row; the other stream does the same towards the front.
        ribbon.FirstObjectRecyclingStream.Subscribe(item => item.Name = $"{int.Parse(ribbon.LastObject!.Name, null) + 1}");
        ribbon.LastObjectRecyclingStream.Subscribe(item => item.Name = $"{int.Parse(ribbon.FirstObject!.Name, null) - 1}");
        Run(.1);
        ribbon.SetScrollHorizontaPositionToFocusItem(6);
        Run(.1);

        // Twenty items on and twenty back, by less than an item at a time, as fingers move it.
        foreach (var (way, middle) in new[] { (-40f, 26), (40f, 6) })
        {
            for (var i = 0; i < 50; i++)
            {
                // Fifty steps of 40 make 2000 units, twenty items of 100, so the middle goes from
                // 6 to 26 and back to 6.
                scroll.Content!.Owner.LocalPosition += new Vector2(way, 0);
                Run(.02);
            }
            Assert.Equal(middle, Middle());
        }

        // The number of the item whose centre is nearest to that of the window.
        int Middle() => int.Parse(grid.Children.MinBy(item => MathF.Abs(item.Position.X - window.Position.X))!.Name, null);
    }
}
