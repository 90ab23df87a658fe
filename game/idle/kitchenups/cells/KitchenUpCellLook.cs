using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Kitchenups.Cells;

/// <summary>What the cards of the kitchen-ups look like.</summary>
public static class KitchenUpCellLook
{
    private const float TextWidth = 780;
    private const float ButtonWidth = 420;
    private const float PriceSize = 62;

    private static readonly Template Cell = new("KitchenUpCell", () => Make<KitchenUpCellView>());

    private static readonly Template BlenderCell = new("BlenderCell", () =>
    {
        var toggle = Toggle(out var button, out var look).At(Align.LowerLeft, 364, 46);
        return Make<BlenderKitchenUpCellView>(toggle)
            .With<BlenderKitchenUpCellView>(cell => (cell.SwitchButton, cell.Switch) = (button, look));
    });

    /// <summary>As many cards as there are kitchen-ups for sale.</summary>
    public static readonly Template Section = new("KitchenUps", () =>
        Column().Spaced(Theme.Gap).Stretching().With<KitchenUpsSectionView>(section => (section.ElementTemplate, section.BlenderTemplate) = (Cell, BlenderCell)));

    private static SceneObject Make<TView>(params ReadOnlySpan<SceneObject> more) where TView : KitchenUpCellView, new()
    {
        var plate = OnPlate(out var icon, "UI/Icons/star", "pink").At(Align.Left, 24, -4);
        plate.With<MultiStateImage>(frame => frame.SpritesForImage = [Plate("gold"), Plate("pink"), Plate("green")]);
        var bar = ProgressBar(out var purchased, "green").Named("Purchased").Sized(ButtonWidth, 84).At(Align.LowerRight, -30, 40)
            .Holding(OneLine(out var left, Look.Buy.Letters() with { Size = 50 }).Filling(20, 4, 20, 8));
        var pill = Row(Picture("UI/badge_worn").Sized(60, 60), OneLine(out var owned, Theme.Body with { Size = 42 })).Spaced(14).Named("Owned")
            .Painted("UI/pill").Padded((24, 0)).High(84).At(Align.LowerRight, -30, 40);
        var button = PurchaseButtonView.Make(out var buy, Look.Stars, "BuyButton").Sized(ButtonWidth, Theme.ButtonHeight).At(Align.LowerRight, -30, 26);
        buy.NextLevelLabel.Owner.SetActive(false);
        buy.BuyLabel.Style = buy.BuyLabel.Style with { Size = PriceSize };
        return MenuCell(
                plate,
                OneLine(out var title, Theme.Heading).Aligned(Align.Left).Sized(TextWidth, 80).At(Align.UpperLeft, 364, -20),
                Label(out var description, Theme.Body with { Size = 44 }).Aligned(Align.UpperLeft).Sized(TextWidth, 160).At(Align.UpperLeft, 364, -106),
                Fountain(out var fountain, "UI/Icons/star").At(Align.LowerRight, -240, 90),
                button, bar, pill)
            .Holding(more)
            .With<TView>(cell =>
            {
                (cell.TitleLabel, cell.DescriptionLabel, cell.Icon, cell.CellFrame) = (title, description, icon, plate.Require<MultiStateImage>());
                (cell.BuyButton, cell.PurchasedBar, cell.PurchasedLabel, cell.Fountain) = (buy, purchased, left, fountain);
                (cell.Owned, cell.OwnedLabel) = (pill, owned);
            });
    }

    private static Raster Plate(string colour) => Stage.Current.Assets.Picture("UI/plate_" + colour);
}
