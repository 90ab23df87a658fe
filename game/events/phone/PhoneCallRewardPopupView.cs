/*
 * Thanks the player and shows the reward with a single button to collect it. Build takes the
 * shared parts in their watched form, without a story or a portrait, and ShowContents fills them
 * from the view model.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Phone;

public sealed class PhoneCallRewardPopupView : InfoPopupView<PhoneCallRewardPopupViewModel>
{
    private PhonePopupParts parts = null!;
    private Label confirmButtonLabel = null!;

    public static SceneObject Build()
    {
        // With isWatched the sticker shows a tape with a check instead of the badge text.
        var parts = new PhonePopupParts(isWatched: true);
        return Popup(parts.Title, parts.Call, parts.Reward, Buttons(Button(out var collect, out var text, Look.Money).Named("CollectButton")))
            .With<PhoneCallRewardPopupView>(view => (view.parts, view.ConfirmButton, view.confirmButtonLabel) = (parts, collect, text));
    }

    protected override void ShowContents()
    {
        parts.Show(ViewModel.CurrentCountry, ScriptLocalization.GENERAL.THANK_YOU, "thanks", ViewModel.Reward);
        confirmButtonLabel.Text = ViewModel.ButtonText;
    }
}
