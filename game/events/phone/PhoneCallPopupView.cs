/*
 * Shows a caller's story with the reward at stake, and lets the player accept or decline. Build
 * lays out the scene and hands its pieces to the view; ShowContents then fills them from the view
 * model, so that pictures, texts and ink follow the current country. Title, operator and reward
 * are left to PhonePopupParts, which the reward popup uses too.
 */
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Phone;

public sealed class PhoneCallPopupView : TwoOptionsPopupView<PhoneCallPopupViewModel>
{
    private PhonePopupParts parts = null!;
    private Image portrait = null!;
    private Label callerNameLabel = null!;
    private Label callMessageLabel = null!;
    private Label confirmButtonLabel = null!;

    public static SceneObject Build()
    {
        var parts = new PhonePopupParts();
        var popup = Popup(
                parts.Title,
                parts.Call,
                Row(
                    Picture(out var photo, "Phone/Italy/caller-1").Sized(245, 280).Turned(4),
                    Column(Label(out var caller, Theme.Heading with { Size = 56 }), Label(out var story, Theme.Story with { Size = 50 })).Spaced(Theme.Gap).Aligned(Align.Left).Growing())
                    .Spaced(Theme.WideGap).Wide(964),
                parts.Reward,
                Buttons(
                    Button(out var decline, Look.Quiet, ScriptLocalization.PHONE_LABELS.DECLINE).Named("DeclineButton"),
                    Button(out var accept, out var confirm, Look.Buy).Named("AcceptButton").Taped(110)))
            .With<PhoneCallPopupView>(view =>
            {
                // ShowContents relies on these fields, so a piece added to the layout has to be
                // handed over here as well.
                view.portrait = photo;
                (view.parts, view.callerNameLabel, view.callMessageLabel, view.confirmButtonLabel) = (parts, caller, story, confirm);
                (view.DeclineButton, view.AcceptButton) = (decline, accept);
            });
        caller.Alignment = story.Alignment = Align.Left;
        return popup;
    }

    protected override void ShowContents()
    {
        parts.Show(ViewModel.CurrentCountry, ViewModel.EventTitle, "call", ViewModel.Reward);
        // The path was put together by PhoneBook.CallOf, for instance caller-3 in the folder of
        // the country.
        portrait.Picture = Stage.Assets.Picture(ViewModel.Call.Portrait);
        callerNameLabel.Text = $"~ {ViewModel.Call.CallerName}";
        callMessageLabel.Text = ViewModel.Call.Story;
        callerNameLabel.Color = callMessageLabel.Color = PhonePopupParts.InkOf(ViewModel.CurrentCountry);
        // The invariant culture keeps the capitals the same on every device; under Turkish rules
        // an i would become a dotted capital.
        confirmButtonLabel.Text = ViewModel.ConfirmButtonText.ToUpperInvariant();
    }
}
