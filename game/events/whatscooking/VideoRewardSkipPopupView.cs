using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Whatscooking;

public sealed class VideoRewardSkipPopupView : InfoPopupView<VideoRewardSkipPopupViewModel>
{
    private const int ThankYouForWatchingFontSize = 45;
    private Image skippedItemImage = null!;
    private Label descriptionLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_VIDEO_SKIP.TITLE),
            Scene("stage_night").Holding(Picture(out var image, "ModifiersIcons/icon_lose_coins").Sized(400, 400).At(Align.Centre).Breathing()),
            Label(out var description, Theme.Story),
            Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.GENERAL.OK)))
        .With<VideoRewardSkipPopupView>(view => (view.ConfirmButton, view.skippedItemImage, view.descriptionLabel) = (confirm, image, description));

    protected override void ShowContents()
    {
        skippedItemImage.Picture = ViewModel.SkippedItemIcon;
        descriptionLabel.Text = ScriptLocalization.POPUP_VIDEO_SKIP.DESCRIPTION
            .Replace("{1{", $"<color={Theme.Good}>").Replace("}1}", "</color>").Replace("#1", ViewModel.SkippedItemName)
            + $"\n<size={ThankYouForWatchingFontSize}>{ScriptLocalization.POPUP_DESCRIPTION.VIDEO_REWARD_SKIP}</size>";
    }
}
