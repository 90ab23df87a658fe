using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui;

public static partial class GameShapes
{
    /// <summary>A card in a menu, which glows while it is selected; its children stay where they are put.</summary>
    public static SceneObject MenuCell(params ReadOnlySpan<SceneObject> content) =>
        Box(Picture("UI/card_selected").Named("Selected").With<ActiveCellPartController>().Filling(-8, -8, -8, -8))
            .Holding(content).Named("Cell").Painted("UI/cell").Sized(Theme.CellWidth, Theme.CellHeight)
            .With<UIButton>().With<ButtonSoundsPlayer>(player => player.Sound = "Audio/SFXSmall/menu_cell_tap");

    /// <summary>A large picture on a plate: red, green, blue, violet, gold, pink, orange, teal or locked.</summary>
    public static SceneObject OnPlate(out Image icon, string picture, string plate = "red") =>
        Picture($"UI/plate_{plate}").Holding(Picture(out icon, picture).With<Image>(image => image.KeepsAspect = true).Filling(12, 4, 12, 12));

    /// <summary>What an investment earns while the player is here.</summary>
    public static SceneObject OnlineIncome(out Label income, string text = "") => Income(out income, text, online: true);

    /// <summary>What an investment earns while the player is away.</summary>
    public static SceneObject OfflineIncome(out Label income, string text = "") => Income(out income, text, online: false);

    // A button lies over the right end of the row.
    private static SceneObject Income(out Label income, string text, bool online) =>
        Row(Picture($"UI/Icons/{(online ? "sun" : "moon")}").Sized(76, 76), OneLine(out income, Theme.Number with { Color = online ? Theme.Online : Theme.Offline }, text))
            .Named(online ? "OnlineIncome" : "OfflineIncome").Painted(online ? "UI/row_online" : "UI/row_offline")
            .Aligned(Align.Left).Padded(new(14, 0, 334, 0)).Spaced(8).Sized(780, 126);

    /// <summary>How many there are, in the corner of a cell: "x25".</summary>
    public static SceneObject CountBadge(out Label count, string text = "") =>
        Row(OneLine(out count, Theme.Number with { Size = 46, Color = Theme.SoftInk }, text)).Named("CountBadge")
            .Painted("UI/badge_count").Padded((24, 0)).High(72);

    /// <summary>A small word on something special.</summary>
    public static SceneObject GoldBadge(out Label label, string text = "") =>
        Row(OneLine(out label, Theme.Number with { Size = 34, Color = Theme.SoftInk }, text)).Named("GoldBadge").Painted("UI/badge_max").Padded((16, 0)).High(52);

    /// <summary>A red spot that asks for attention, on a corner of something.</summary>
    public static SceneObject NotificationBadge(out Label count, string text = "") =>
        Picture("UI/badge_notification").Holding(OneLine(out count, Theme.OnColor(40, "#A32A1F") with { Drop = 0 }, text).Filling(15, 2, 15, 8));

    /// <summary>Lies on a picture that fingers don't feel.</summary>
    public static SceneObject Painted(this SceneObject shape, string picture) =>
        shape.With<Image>(image => image.Picture = Stage.Current.Assets.Picture(picture));

    /// <summary>A text that stays in one line and becomes smaller when there is no room.</summary>
    public static SceneObject OneLine(out Label label, TextStyle style, string text = "") =>
        Label(out label, style, text).With<Label>(label => (label.Wraps, label.AutoSizes, label.FontSizeMin) = (false, true, 26));
}
