using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

internal static class ControlBoards
{
    [Gallery("Widgets/Controls")]
    private static SceneObject Controls()
    {
        var made = Column(
            Row(Samples.Switch(true), Samples.Switch(false)).Spaced(30),
            Samples.Bar(0), Samples.Bar(.02f), Samples.Bar(.4f), Samples.Bar(1),
            Row(SmallBar("green", .6f), SmallBar("blue", .1f)).Spaced(30),
            Field(out _, "Your e-mail").Wide(700),
            Written("chef@sizzlecrest.com"),
            Row(Pill(out _, "A pill"), CountBadge(out _, "x25"), CountBadge(out _, "x1,250"), NotificationBadge(out _, "3"), NotificationBadge(out _, "12")).Spaced(30),
            Row(SignButton(out _, "close"), SignButton(out _, "plus"), SignButton(out _, "gear")).Spaced(30),
            Row(Badge("x1", false), Badge("x250", false), Badge("x1,250,000", false), Badge("MAX", true)).Spaced(20),
            Row(Samples.Timed(.2f), Samples.Timed(.8f, isGood: false), Video(true), Video(false)).Spaced(20),
            CellTitle(out var title).Wide(1000),
            Row(Capsule("UI/Icons/coin", Price(out _, "12.5M")).Wide(360), Capsule("UI/Icons/star", Price(out _, "48")).Wide(300)).Spaced(90))
        .Spaced(18).At(Align.Centre);
        title.SetText("Helpers");
        return made;
    }

    [Gallery("Widgets/Ribbons")]
    private static SceneObject Ribbons() => Grid(2, new(620, 190), [.. new[] { "short", "short_blue", "short_gold", "short_green", "short_pink", "short_violet" }
            .Select(kind => Box(Ribbon(out _, "A title", kind).At(Align.Centre)))]).At(Align.Centre);

    private static SceneObject Badge(string text, bool isMaxed)
    {
        var made = CountIndicator(out var badge);
        badge.SetViewModel(new(text, isMaxed, ResponsiveUiRules.InvestmentCountRules, true));
        return Box(made).Sized(170, 80);
    }

    private static SceneObject Video(bool isTaped)
    {
        var made = VideoButton(out _, out var animator, Look.Double, "WATCH");
        animator.SetVideoStyleActive(isTaped);
        return made;
    }

    private static SceneObject SmallBar(string colour, float progress)
    {
        var made = ProgressBar(out var slider, colour, isSmall: true).Wide(400);
        slider.Value = progress;
        return made;
    }

    private static SceneObject Written(string text)
    {
        var made = Field(out var field, "").Wide(700);
        field.Text = text;
        return made;
    }
}
