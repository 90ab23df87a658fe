using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

internal static class PanelBoards
{
    [Gallery("Widgets/Panel")]
    private static SceneObject Panel() => Investments().At(Align.Centre);

    public static SceneObject Investments() => GameShapes.Panel(
            Ribbon("Investments"),
            CloseButton(out _),
            Investment("Espresso Machine", "Investments/Italy/espresso_machine", "red"),
            Investment("Herb Gardening", "Investments/Italy/herb_gardening", "green"),
            LockedCell(
                OnLockedPlate(out _, "Investments/Italy/olive_farm").At(Align.Left, 24, -4),
                Label("Olive Farm", Theme.Heading with { Color = Theme.PaleInk }).At(Align.UpperLeft, 364, -84),
                Row(Label("Unlocks at", Theme.Number with { Size = 48, Color = Theme.PaleInk }), Price(out _, "<sprite name=coin>10K")).Spaced(14)
                    .Painted("UI/row_locked").Sized(780, 118).At(Align.UpperRight, -28, -168)));

    private static SceneObject Investment(string name, string picture, string plate) => Cell(
        OnPlate(out _, picture, plate).At(Align.Left, 24, -4),
        Label(name, Theme.Heading).At(Align.UpperLeft, 364, -24),
        CountBadge(out _, "x25").At(Align.UpperRight, -28, -28),
        OnlineIncome(out _, "<sprite name=coin>1.2K/s").At(Align.UpperLeft, 354, -115),
        OfflineIncome(out _, "<sprite name=coin>1.2K/s").At(Align.UpperLeft, 354, -262),
        Button(out _, Look.Buy, "BUY <sprite name=coin> 4.5K").Wide(320).At(Align.UpperRight, -30, -110),
        Button(out _, Look.Stars, "<sprite name=star> 2").Wide(320).At(Align.UpperRight, -30, -257));
}
