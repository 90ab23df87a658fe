using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups;

/// <summary>What one question says, translated.</summary>
/// <param name="TitleText">In a few words.</param>
/// <param name="DescriptionText">What depends on the answer.</param>
/// <param name="AcceptButtonText">Names what happens.</param>
/// <param name="DeclineButtonText">Changes nothing.</param>
/// <param name="IsActionDestructive">Accepting erases or ends something, and the button looks like it.</param>
public sealed record AccountConnectionTwoOptionsPopupModel(
    string TitleText, string DescriptionText, string AcceptButtonText, string DeclineButtonText, bool IsActionDestructive)
{
    /// <summary>Declining changes something, too: only the player may do so.</summary>
    public bool NeedsAnswer { get; init; }
}

/// <summary>Asks anything around accounts.</summary>
public sealed class AccountConnectionTwoOptionsPopupViewModel(IAudioManager audioManager) : TwoOptionsPopupViewModel(audioManager), IAutomaticallyClosing
{
    private AccountConnectionTwoOptionsPopupModel model = new("", "", "", "", false);
    private Action? onAcceptTapAction;
    private Action? onDeclineButtonTap;

    public string TitleText => model.TitleText;

    public string DescriptionText => model.DescriptionText;

    public string AcceptButtonText => model.AcceptButtonText;

    public string DeclineButtonText => model.DeclineButtonText;

    public bool IsActionDestructive => model.IsActionDestructive;

    public bool NeedsAnswer => model.NeedsAnswer;

    public void OpenPopup(AccountConnectionTwoOptionsPopupModel model, Action? onAcceptTapAction, Action? onDeclineButtonTap = null)
    {
        (this.model, this.onAcceptTapAction, this.onDeclineButtonTap) = (model, onAcceptTapAction, onDeclineButtonTap);
        OpenPopup();
    }

    /// <summary>Whoever doesn't answer has declined, if that changes nothing.</summary>
    public void DismissAutomatically()
    {
        if (model.NeedsAnswer)
            HidePopup();
        else
            PushResponse(false);
    }

    protected override void OnAccept()
    {
        base.OnAccept();
        onAcceptTapAction?.Invoke();
    }

    protected override void OnDecline()
    {
        base.OnDecline();
        onDeclineButtonTap?.Invoke();
    }
}

public sealed class AccountConnectionTwoOptionsPopupView : TwoOptionsPopupView<AccountConnectionTwoOptionsPopupViewModel>
{
    /// <summary>Buttons say whole sentences here, and need air beside them.</summary>
    private static readonly Padding ButtonEdge = new(44, 8, 44, 14);

    private Label titleLabel = null!;
    private Label descriptionLabel = null!;
    private Label declineButtonLabel = null!;
    private Label acceptButtonLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title),
            Scene("account"),
            Label(out var description, Theme.Story).Named("Description"),
            Buttons(
                Button(out var decline, out var declineText, Look.Quiet).Named("DeclineButton"),
                Button(out var accept, out var acceptText, Look.Buy).Named("AcceptButton")))
        .With<AccountConnectionTwoOptionsPopupView>(view =>
        {
            (view.titleLabel, view.descriptionLabel) = (title, description);
            foreach (var text in new[] { declineText, acceptText })
                text.Owner.Parent!.Padded(ButtonEdge);
            (view.DeclineButton, view.declineButtonLabel) = (decline, declineText);
            (view.AcceptButton, view.acceptButtonLabel) = (accept, acceptText);
        });

    protected override void ShowContents()
    {
        titleLabel.Text = ViewModel.TitleText;
        descriptionLabel.Text = ViewModel.DescriptionText;
        declineButtonLabel.Text = ViewModel.DeclineButtonText.ToUpperInvariant();
        acceptButtonLabel.Text = ViewModel.AcceptButtonText.ToUpperInvariant();
        DeclineButton.Button.IsWayOut = !ViewModel.NeedsAnswer;
        AcceptButton.Wear(acceptButtonLabel, ViewModel.IsActionDestructive ? Look.Danger : Look.Buy);
    }
}
