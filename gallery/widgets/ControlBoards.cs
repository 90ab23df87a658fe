using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

internal static class ControlBoards
{
    [Gallery("Widgets/Controls")]
    private static SceneObject Controls() => Column(
            Row(Switch(true), Switch(false)).Spaced(30),
            Bar(0), Bar(.02f), Bar(.4f), Bar(1),
            Row(SmallBar("green", .6f), SmallBar("pink", .1f)).Spaced(30),
            Field(out _, "Your e-mail").Wide(700),
            Written("chef@sizzlecrest.com"),
            Row(Pill(out _, "A pill"), CountBadge(out _, "x25"), CountBadge(out _, "x1,250"), NotificationBadge(out _, "3"), NotificationBadge(out _, "12")).Spaced(30),
            Row(SignButton(out _, "close"), SignButton(out _, "plus"), SignButton(out _, "gear")).Spaced(30),
            Row(Capsule("UI/Icons/coin", Price(out _, "12.5M")).Wide(360), Capsule("UI/Icons/star", Price(out _, "48")).Wide(300)).Spaced(90))
        .Spaced(24).At(Align.Centre);

    private static SceneObject Switch(bool isOn)
    {
        var made = Toggle(out _, out var toggle);
        toggle.SetOn(isOn);
        return made;
    }

    private static SceneObject Bar(float progress)
    {
        var made = LoadingBar(out CellLoadingElementView view).Wide(600);
        var model = new CellLoadingElementViewModel(1, .04f);
        view.SetViewModel(model);
        model.SetProgress(progress);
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
