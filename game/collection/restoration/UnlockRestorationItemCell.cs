using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>How much of what restorations bring is there, and the way to the next delivery.</summary>
public sealed class UnlockRestorationItemCellView : SectionElementView
{
    private IRestorationItemsDataSource items = null!;
    private RestorationItemDrawingPopupViewModel popup = null!;
    private ReactiveButtonView unlockButton = null!;
    private Label description = null!;
    private Label count = null!;
    private Image countBackground = null!;
    private SceneObject claimableMark = null!;
    private bool leavesAfterwards;

    public static Template Cell { get; } = new("UnlockRestorationItemCell", () => Build(new()));

    /// <summary>The same in a section of its own, which is only there while a delivery waits: on top of the card, nobody misses it.</summary>
    public static Template Delivery { get; } = new("DeliveryCell", () => Build(new() { leavesAfterwards = true }));

    public void ConstructWithInjection(IRestorationItemsDataSource items, RestorationItemDrawingPopupViewModel popup) => (this.items, this.popup) = (items, popup);

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        unlockButton.Tap.Subscribe(_ => popup.OpenPopup()).AddToDisposeBag(disposeBag);
        items.AvailableRestorationItemDrawsStream.Subscribe(_ => Show()).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build(UnlockRestorationItemCellView cell)
    {
        var made = MenuCell(
                OnPlate(out _, "Delivery/icon", "red").Sized(230, 230).At(Align.Left, 26, 2),
                NotificationBadge(out _, "!").At(Align.UpperLeft, 196, -10).As(out cell.claimableMark),
                Label(out cell.description, Theme.Body with { Size = 44 }).Aligned(Align.Left).Filling(284, 20, 380, 24),
                Row(OneLine(out cell.count, Theme.Number with { Size = 46, Color = Theme.SoftInk })).Painted("UI/badge_count").Padded((24, 0)).High(72)
                    .With(out cell.countBackground).At(Align.UpperRight, -30, -26),
                Button(out cell.unlockButton, Look.Buy, ScriptLocalization.POPUP_RESTORATION_DRAW.ACCEPT).Named("UnlockButton").Sized(320, 126).At(Align.LowerRight, -30, 28))
            .High(270);
        made.Attach(cell);
        return made;
    }

    private void Show()
    {
        var isMaxed = items.Locked.Count == 0;
        var canUnlock = items.HasDelivery;
        description.Text = isMaxed ? ScriptLocalization.DECORATIONS_CELL_UNLOCK_DESCRIPTION.MAXED
            : canUnlock ? ScriptLocalization.DECORATIONS_CELL_UNLOCK_DESCRIPTION.AVAILABLE
            : ScriptLocalization.DECORATIONS_CELL_UNLOCK_DESCRIPTION.LOCKED;
        count.Text = isMaxed ? ScriptLocalization.GENERAL.MAXED.ToUpperInvariant() : $"{items.UnlockedIds.Count}/{items.Drawable.Count}";
        countBackground.Picture = Stage.Assets.Picture(isMaxed ? "UI/badge_max" : "UI/badge_count");
        unlockButton.Owner.SetActive(canUnlock);
        claimableMark.SetActive(canUnlock);
        if (leavesAfterwards)
            ShowSection(Owner.GetInParents<SectionView>()!, canUnlock);
    }

    private static void ShowSection(SectionView section, bool isShown)
    {
        if (!isShown)
            section.ViewModel.DisableSectionElements(MenuIds.None);
        section.Owner.SetActive(isShown);
    }
}
