using System.Numerics;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The receipt that loses its prizes.</summary>
public sealed class CofTrashReceiptView : Component
{
    private const float TitleSize = 100;
    private const string TitleTextColor = "C93A34";
    private const float PlaceSize = 172;
    private const int Columns = 4;

    /// <summary>So many fit into the bin when they are large.</summary>
    private const int Roomy = 8;

    /// <summary>The rim of the bin, seen from the receipt's middle.</summary>
    private const float BinHeight = -1160;
    private Label titleLabel = null!;
    private SceneObject[] places = [];

    /// <summary>Holds the prizes, wherever they are.</summary>
    public SceneObject ItemsContainer { get; private set; } = null!;

    /// <param name="view">Its view.</param>
    /// <param name="itemsContainer">The prizes. They may be drawn elsewhere, as long as they lie over the receipt's middle.</param>
    public static SceneObject Build(out CofTrashReceiptView view, out SceneObject itemsContainer)
    {
        var items = itemsContainer = Box();
        var places = Enumerable.Range(0, CofPopupViewModel.ReceiptRewardMaxCount).Select(_ => Picture("Cof/Receipts/slot")).ToArray();
        return Picture("Cof/Receipts/lost").Named("Receipt").Holding(
                Label(out var title, Theme.Body with { Size = 42 }).Wide(900).At(Align.Top, 0, -36),
                Grid(Columns, new(PlaceSize), places).With<GridLayout>(grid => grid.Spacing = new(68, 34)).At(Align.Top, 0, -230))
            .With<CofTrashReceiptView>(view => (view.titleLabel, view.places, view.ItemsContainer) = (title, places, items)).With(out view);
    }

    public void SetViewModel(CofTrashReceiptViewModel viewModel)
    {
        titleLabel.Text = $"<color=#{TitleTextColor}><size={TitleSize}>{viewModel.Title}</size></color>\n{viewModel.Subtitle}";
        foreach (var old in ItemsContainer.Children.ToArray())
            old.DestroyNow();
        Owner.Require<UiRect>().LayOutNow();
        for (var i = 0; i < viewModel.ItemCount; i++)
        {
            // Not all land in one place.
            var item = CofTrashItemView.Build(PlaceSize, new Vector2((i % 3 - 1) * 120, BinHeight), viewModel.ItemCount > Roomy ? 1.15f : 1.5f);
            item.SetParent(ItemsContainer);
            item.LocalPosition = places[i].LocalPosition + places[i].Parent!.LocalPosition;
            item.Require<CofTrashItemView>().SetViewModel(viewModel.CreateBonusItemViewModel(i));
        }
    }
}
