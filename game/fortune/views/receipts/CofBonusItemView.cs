using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A prize with its number, and a badge if it is pieces of a puzzle. Without a prize its place is empty.</summary>
public sealed class CofBonusItemView : Component
{
    private const string Slot = "Cof/Receipts/slot";

    /// <summary>The foot of the picture, as a share of the height. Investments have tall pictures.</summary>
    private const float NormalAnchorY = .19f;
    private const float InvestmentAnchorY = .15f;

    private const float FlightSeconds = .4f;

    private Image place = null!;
    private Raster[] places = [];
    private UiRect iconContainer = null!;
    private SceneObject puzzleContainer = null!;
    private Image icon = null!;
    private Label countLabel = null!;
    private UIMovementController flight = null!;
    private UIScaleController shrinking = null!;

    /// <summary>For a receipt.</summary>
    public static SceneObject OnSlot(float size) => Build(size, size * .3f, Slot, Slot);

    /// <summary>For something more festive.</summary>
    public static SceneObject OnPlate(float size) => Build(size, size * .29f, "UI/plate_gold", "UI/plate_violet");

    /// <returns>Whether that is something new.</returns>
    public bool SetViewModel(CofBonusItemViewModel? viewModel)
    {
        var text = viewModel?.MultiplierString ?? "";
        var isNew = icon.Picture != viewModel?.Icon || countLabel.Text != text;
        if (isNew)
            Scaler.Settle(Owner, text.Length == 0 ? 1 : 1.25f);
        Land();
        (icon.Picture, countLabel.Text) = (viewModel?.Icon, text);
        countLabel.Owner.SetActive(text.Length > 0);
        iconContainer.Owner.SetActive(viewModel?.Icon is not null);
        puzzleContainer.SetActive(viewModel?.ItemType == CofBonusItemType.Puzzle);
        place.Picture = places[viewModel?.ItemType == CofBonusItemType.Puzzle ? 1 : 0];
        iconContainer.AnchorMin = iconContainer.AnchorMin with { Y = viewModel?.ItemType == CofBonusItemType.Investment ? InvestmentAnchorY : NormalAnchorY };
        return isNew;
    }

    /// <summary>Lets the prize fly to its place.</summary>
    /// <param name="start">From where in the scene.</param>
    /// <param name="size">How large it is there.</param>
    public void ComeFrom(Vector2 start, float size)
    {
        (iconContainer.Owner.Position, iconContainer.Owner.LocalScale) = (start, new(size / iconContainer.Height));
        flight.LerpTo(Vector2.Zero, () => Scaler.Settle(Owner, 1.25f));
        shrinking.LerpTo(Vector2.One);
    }

    private void Land()
    {
        flight.StopLerping();
        shrinking.StopLerping();
        (iconContainer.AnchoredPosition, iconContainer.Owner.LocalScale) = (Vector2.Zero, Vector2.One);
    }

    private static SceneObject Build(float size, float letters, string place, string placeOfPuzzle) => Box(
            Picture(out var back, place).Filling(),
            Box(Picture(out var icon, "UI/Icons/star").With<Image>(icon => icon.KeepsAspect = true).Filling())
                .Filling().With<UiRect>(rect => (rect.AnchorMin, rect.AnchorMax) = (new(.13f, NormalAnchorY), new(.87f, .95f)))
                .With(out UiRect iconContainer).With(out UIMovementController flight).With(out UIScaleController shrinking).Hidden(),
            Picture("Cof/Receipts/piece").Sized(size * .36f, size * .35f).At(Align.UpperRight, size * .05f, size * .05f).As(out var piece).Hidden(),
            OneLine(out var count, Theme.OnColor(letters, "#7A4A30") with { Outline = .16f }).Wide(size * 1.1f).At(Align.Bottom, 0, size * -.08f))
        .Named("Prize").Sized(size, size)
        .With<CofBonusItemView>(view =>
        {
            (view.place, view.places) = (back, [Stage.Current.Assets.Picture(place), Stage.Current.Assets.Picture(placeOfPuzzle)]);
            (view.iconContainer, view.icon, view.puzzleContainer, view.countLabel) = (iconContainer, icon, piece, count);
            (view.flight, view.shrinking) = (flight, shrinking);
            flight.SetDuration(FlightSeconds);
            shrinking.SetDuration(FlightSeconds);
        });
}
