using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

internal static class ControlBoards
{
    [Gallery("Widgets/Controls")]
    private static SceneObject Controls() =>
        Column(
            Row(Samples.Switch(true), Samples.Switch(false)).Spaced(30),
            Samples.Bar(0), Samples.Bar(.02f), Samples.Bar(.4f), Samples.Bar(1),
            Row(SmallBar("green", .6f), SmallBar("blue", .1f)).Spaced(30),
            Field(out _, "Your e-mail").Wide(700),
            Written("chef@sizzlecrest.com"),
            Row(CountBadge(out _, "x25"), CountBadge(out _, "x1,250"), NotificationBadge(out _, "3"), NotificationBadge(out _, "12")).Spaced(30),
            Row(SignButton(out _, "close"), SignButton(out _, "plus"), SignButton(out _, "gear")).Spaced(30))
        .Spaced(18).At(Align.Centre);

    [Gallery("Widgets/Ribbons")]
    private static SceneObject Ribbons() => Grid(2, new(620, 190), [.. new[] { "short", "short_blue", "short_gold", "short_green", "short_pink", "short_violet" }
            .Select(kind => Box(Ribbon(out _, "A title", kind).At(Align.Centre)))]).At(Align.Centre);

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
