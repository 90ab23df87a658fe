using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Scrolling;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Gallery.Widgets;

/// <summary>What moves by itself or under a finger.</summary>
internal static class MoverBoards
{
    [Gallery("Widgets/Movers")]
    private static SceneObject Movers() =>
        Column(Line("Chop 250 times"), Line("Buy Extra Virgin Olive Oil x25 online"), Ribbon()).Spaced(60).At(Align.Centre);

    /// <summary>A text that runs by when it doesn't fit.</summary>
    private static SceneObject Line(string text)
    {
        var words = Row(Label(out var label, Theme.Body)).At(Align.Centre).With<MarqueeEffect>(line =>
            (line.ScrollSpeed, line.NormalColor, line.TransitionalColor) = (160, Theme.SoftInk, Theme.SoftInk.WithAlpha(0))).With<MarqueeEffect>(out var marquee);
        label.Wraps = false;
        return Box(Box(words).Clipped().Filling(40, 0, 40, 0)).On("UI/pill").Sized(600, 90).Then(() => marquee.InitializeLabel(text));
    }

    /// <summary>Numbers without end, to be dragged.</summary>
    private static SceneObject Ribbon()
    {
        const int Items = 13;
        var grid = Grid(1, new(200, 200)).With<GridLayout>(grid => (grid.Constraint, grid.ConstraintCount) = (GridConstraint.FixedRows, 1));
        var made = Scroll(out var scroll, grid, isAcross: true).Sized(1000, 200).With<InfiniteScroll>(ribbon => ribbon.OverridenScroll = scroll).With<InfiniteScroll>(out var ribbon);
        return made.Then(() =>
        {
            for (var i = 0; i < Items; i++)
                ribbon.AddToScrollView(Box(Label($"{i}", Theme.Heading)).On("UI/cell").Named($"{i}"));
            ribbon.FirstObjectRecyclingStream.Subscribe(item => Fill(item, Number(ribbon.LastObject!) + 1));
            ribbon.LastObjectRecyclingStream.Subscribe(item => Fill(item, Number(ribbon.FirstObject!) - 1));
        });

        static int Number(SceneObject item) => int.Parse(item.Name, null);

        static void Fill(SceneObject item, int number)
        {
            item.Name = $"{number}";
            item.GetInChildren<Label>()!.Text = item.Name;
        }
    }
}
