using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

internal static class ButtonBoards
{
    [Gallery("Widgets/Buttons")]
    private static SceneObject Buttons()
    {
        var rows = new List<SceneObject>();
        foreach (var (look, text) in new[]
        {
            (Look.Buy, "BUY"), (Look.Stars, "<sprite name=star> 15"), (Look.Money, "$1.99"), (Look.Danger, "RESET"),
            (Look.Quiet, "LATER"), (Look.Double, "DOUBLE"), (Look.Info, "GO!"),
        })
        {
            rows.Add(Row(
                Button(out _, look, text),
                Samples.Held(Button(out _, look, text)),
                Button(out var disabled, look, text)).Spaced(20));
            disabled.SetButtonInteractable(false);
        }
        return Column([.. rows]).Spaced(10).At(Align.Centre);
    }

    [Gallery("Widgets/Popup")]
    private static SceneObject Popup() => GameShapes.Popup(
            Ribbon("Welcome back!"),
            CloseButton(out _),
            Scene("welcome_back"),
            Label("Your restaurants earned", Theme.Story),
            Label("<sprite name=coin>1.25M", Theme.Prize),
            GameShapes.Buttons(Button(out _, Look.Buy, "COLLECT"), Button(out _, Look.Double, "DOUBLE").Taped(130)))
        .With<Animator>(out var animator)
        .Then(() =>
        {
            animator.SetFloat("Visible", 1);
            animator.Play("Show");
        });
}
