/*
 * Lays out the popup for a doubled reward and fills it from its view model. Build makes the parts
 * and hands those that change to the view; ShowContents then sets them at each showing. The
 * payment isn't made here, but by the action given to the view model's OpenPopup.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Popups;

public sealed class DoubledRewardPopupView : InfoPopupView<DoubledRewardPopupViewModel>
{
    private Image modifierIcon = null!;
    private Label buttonLabel = null!;
    private SceneObject videoMark = null!;
    private SceneObject thankYouForWatchingLabel = null!;

    /// <summary>
    /// The coin is only a first picture, replaced by the reward's icon in ShowContents.
    /// </summary>
    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_DOUBLED_REWARD.TITLE, "violet"),
            Scene("stage_night").Holding(
                Picture(out var icon, "UI/Icons/coin").Sized(400, 400).At(Align.Centre).Breathing(),
                Picture("Order/sticker").Turned(12).At(Align.Centre, 176, 120).Holding(Label("x2", Theme.OnColor(84, "#B4661A")).At(Align.Centre, 0, -2)),
                Picture("UI/Buttons/video_tape").Sized(176, 149).At(Align.Centre, 250, -140).As(out var mark)),
            Label(ScriptLocalization.POPUP_DESCRIPTION.VIDEO_REWARD_SKIP, Theme.Story).As(out var thanks),
            Buttons(Button(out var confirm, out var text, Look.Double).Named("CollectButton")))
        .With<DoubledRewardPopupView>(view =>
        {
            (view.modifierIcon, view.videoMark, view.thankYouForWatchingLabel) = (icon, mark, thanks);
            (view.ConfirmButton, view.buttonLabel) = (confirm, text);
        });

    protected override void ShowContents()
    {
        modifierIcon.Picture = ViewModel.Icon;
        buttonLabel.Text = ViewModel.ButtonText;
        // The tape and the thanks go together, and both are set each time, so that nothing stays
        // from an earlier showing with an advert.
        videoMark.SetActive(ViewModel.ShowingAfterVideo);
        thankYouForWatchingLabel.SetActive(ViewModel.ShowingAfterVideo);
    }
}
