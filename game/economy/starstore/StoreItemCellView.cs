using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>A pack of stars in the menu, with what it costs in the shop.</summary>
public sealed class StoreItemCellView : SectionElementView
{
    private const float Height = 330;
    private const float PriceSize = 64;

    public static readonly Template Cell = new("StoreItemCell", Build);

    private Label titleLabel = null!;
    private Label starsLabel = null!;
    private Label costLabel = null!;
    private Image icon = null!;
    private Image bonusIcon = null!;
    private SceneObject bonusBadge = null!;
    private ReactiveButtonView buyButton = null!;

    public void SetViewModel(StoreItemCellViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        titleLabel.Text = viewModel.ItemName;
        starsLabel.Text = $"{InlineIcons.Star} {viewModel.StarsAmount.ToString(CultureInfo.CurrentCulture)}";
        icon.Picture = viewModel.Icon;
        if (viewModel.HasBonus)
            bonusIcon.Picture = Stage.Assets.Picture(viewModel.BonusIconPath);
        viewModel.BonusObtainedStream.Subscribe(isObtained => bonusBadge.SetActive(viewModel.HasBonus && !isObtained)).AddToDisposeBag(disposeBag);
        viewModel.GetPriceDescription(price => costLabel.Text = price);
        buyButton.Tap.Subscribe(_ => viewModel.Buy()).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        var cell = new StoreItemCellView();
        var made = MenuCell(
                OnPlate(out cell.icon, "UI/Icons/star", "pink").Sized(300, 308).At(Align.Left, 24, -4),
                OneLine(out cell.titleLabel, Theme.Heading).Named("Title").Aligned(Align.Left).Sized(740, 80).At(Align.UpperLeft, 364, -40),
                Row(OneLine(out cell.starsLabel, Theme.Number with { Size = 84, Color = Theme.Stars }))
                    .Named("Stars").Painted("UI/row_stars").Aligned(Align.Left).Padded(new(20, 0, 350, 0)).Sized(782, 126).At(Align.UpperLeft, 354, -152),
                Button(out cell.buyButton, Look.Money, ButtonText(out cell.costLabel, Look.Money).With<Label>(label => label.FontSizeMax = PriceSize)).Named("BuyButton").Sized(350, 150).At(Align.LowerRight, -28, 40),
                BonusTag.Build(out cell.bonusIcon, 370).At(Align.UpperRight, -24, -32).As(out cell.bonusBadge))
            .High(Height);
        made.Attach(cell);
        return made;
    }
}
