using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Phone;

public sealed class PhoneCallPopupView : TwoOptionsPopupView<PhoneCallPopupViewModel>
{
    private PhonePopupParts parts = null!;
    private Label callerNameLabel = null!;
    private Label callMessageLabel = null!;
    private Label confirmButtonLabel = null!;

    public static SceneObject Build()
    {
        var parts = new PhonePopupParts();
        return Popup(
                parts.Title,
                parts.Call,
                Label(out var caller, Theme.Heading with { Size = 56 }),
                Label(out var story, Theme.Story with { Size = 54 }).Wide(920),
                parts.Reward,
                Buttons(
                    Button(out var decline, Look.Quiet, Translations.Get("PHONE/LABELS/DECLINE").ToUpperInvariant()).Named("DeclineButton"),
                    Button(out var accept, out var confirm, Look.Buy).Named("AcceptButton").Taped(110)))
            .With<PhoneCallPopupView>(view =>
            {
                (view.parts, view.callerNameLabel, view.callMessageLabel, view.confirmButtonLabel) = (parts, caller, story, confirm);
                (view.DeclineButton, view.AcceptButton) = (decline, accept);
            });
    }

    protected override void ShowContents()
    {
        parts.Show(ViewModel.CurrentCountry, ViewModel.EventTitle, "call", ViewModel.Reward);
        callerNameLabel.Text = $"~ {ViewModel.Call.CallerName}";
        callMessageLabel.Text = ViewModel.Call.Story;
        callerNameLabel.Color = callMessageLabel.Color = PhonePopupParts.InkOf(ViewModel.CurrentCountry);
        confirmButtonLabel.Text = ViewModel.ConfirmButtonText.ToUpperInvariant();
    }
}
