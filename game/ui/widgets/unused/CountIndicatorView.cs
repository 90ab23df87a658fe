/*
 * Binds a badge's label, picture and visibility to the three streams of a CountIndicatorViewModel.
 * SetViewModel builds a resizer for the label and its container, drops the earlier subscriptions
 * and makes new ones. The streams hand their latest value to a new subscriber, so the badge is up
 * to date when that call returns.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A badge with a number, as wide as the number needs.</summary>
public class CountIndicatorView : SubscribingComponent
{
    private TextContainerAutoresizer textContainerAutoresizer = null!;

    public Label CountText { get; set; } = null!;

    /// <summary>Grows with the text.</summary>
    public UiRect CountRootObject { get; set; } = null!;

    public Image IndicatorImage { get; set; } = null!;

    public Raster? CountIndicatorGraphic { get; set; }

    public Raster? MaxedIndicatorGraphic { get; set; }

    public void SetViewModel(CountIndicatorViewModel viewModel)
    {
        // Must exist before the text stream is subscribed to, which delivers its current text at
        // once. The rules are read here only, so replacing them on the view-model later needs
        // another SetViewModel.
        textContainerAutoresizer = new(new ResponsiveRichTextAdapter(CountText), CountRootObject, viewModel.Rules);
        disposeBag.ClearDisposables();
        viewModel.TextChangeStream.Subscribe(textContainerAutoresizer.ChangeText).AddToDisposeBag(disposeBag);
        viewModel.IconChangeStream.Subscribe(SetIcon).AddToDisposeBag(disposeBag);
        viewModel.ActivationStream.Subscribe(Owner.SetActive).AddToDisposeBag(disposeBag);
    }

    private void SetIcon(bool isMaxed) => IndicatorImage.Picture = isMaxed ? MaxedIndicatorGraphic : CountIndicatorGraphic;
}
