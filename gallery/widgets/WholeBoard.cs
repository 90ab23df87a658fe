using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery.Idle;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

/// <summary>The widgets in the places that they have on the drawn board, to be laid beside it.</summary>
internal static class WholeBoard
{
    [Gallery("Widgets/Board")]
    private static SceneObject Board(Stage stage)
    {
        var made = Box(
            Column(
                    Ribbon(out _, "Welcome back!", "short"),
                    Picture("Popups/welcome_back").Sized(520, 280),
                    Label("Your restaurants earned", Theme.Body with { Size = 38 }),
                    Label("<sprite name=coin>1.25M", Theme.Prize with { Size = 112 }),
                    Row(Button(out _, Look.Buy, "COLLECT").Wide(252), Button(out _, Look.Double, "DOUBLE").Wide(252).Taped()).Spaced(16))
                .On("UI/popup_panel").Padded(new(30, 70, 30, 36)).Spaced(12).Wide(592).At(Align.UpperLeft, 28, -72),
            CellBoards.Investments().At(Align.Top, 0, -848)).Filling();
        var (y, at) = (22f, new Vector2(652, 0));
        foreach (var (look, text) in new[] { (Look.Buy, "BUY"), (Look.Stars, "<sprite name=star> 15"), (Look.Money, "$1.99"), (Look.Danger, "RESET") })
        {
            for (var column = 0; column < 3; column++)
            {
                var button = Button(out var view, look, text).Wide(188).At(Align.UpperLeft, at.X + 206 * column, -y);
                view.SetButtonInteractable(column < 2);
                made.Holding(column == 1 ? Samples.Held(button) : button);
            }
            y += 136;
        }
        made.Holding(
            NotificationBadge(out _, "3").At(Align.UpperLeft, 1098, -590),
            Samples.Switch(true).At(Align.UpperLeft, 652, -575), Samples.Switch(false).At(Align.UpperLeft, 838, -575),
            Samples.Bar(.3f).Wide(290).At(Align.UpperLeft, 652, -702), Samples.Bar(1).Holding(Label("MAX", Theme.OnColor(50, "#C9741A")).At(Align.Centre, 0, 2)).Wide(290).At(Align.UpperLeft, 962, -702));
        return made;
    }
}
