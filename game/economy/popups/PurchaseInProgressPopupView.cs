/*
 * Shows a breathing picture and one line of text while a purchase runs. Build keeps the label in
 * the view, and SetViewModel fills it.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Has no button: it goes when the purchase is over.</summary>
public sealed class PurchaseInProgressPopupView : BasePopupView<PurchaseInProgressPopupViewModel>
{
    private Label infoLabel = null!;

    public static SceneObject Build() => Popup(
            Scene("purchase_in_progress").Breathing(),
            Column(Label(out var info, Theme.Story)).Padded(new(0, 0, 0, 24)))
        .With<PurchaseInProgressPopupView>(view => view.infoLabel = info);

    public override void SetViewModel(PurchaseInProgressPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        // Info is set once when the view model is made, so it needs no refresh at later openings.
        infoLabel.Text = viewModel.Info;
    }
}
