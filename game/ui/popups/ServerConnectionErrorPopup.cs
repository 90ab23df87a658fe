using System.Reactive.Disposables;
using System.Text.Json;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Tells that the backend can't be reached, at any time, and lets the player try again.</summary>
public sealed class ServerConnectionErrorPopup : Component
{
    private const int LongestReason = 300;
    private readonly SerialDisposable buttonSubscription = new();

    /// <summary>Set by the template.</summary>
    public Label HeaderLabel { get; set; } = null!;

    /// <summary>Set by the template.</summary>
    public Label DescriptionLabel { get; set; } = null!;

    /// <summary>Set by the template.</summary>
    public Label ButtonLabel { get; set; } = null!;

    /// <summary>Set by the template.</summary>
    public Button ExitButton { get; set; } = null!;

    public void ActivateConnectionErrorPopup(string headerText, Exception exception, Action onExitButtonClick)
    {
        Show(headerText, exception switch
        {
            RequestException request => request.ReasonWithin(LongestReason) ?? ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO,
            JsonException => ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO,
            _ => exception.Message,
        }, ScriptLocalization.GENERAL.RETRY, onExitButtonClick);
    }

    private void Show(string title, string description, string button, Action onExitButtonClick)
    {
        (HeaderLabel.Text, DescriptionLabel.Text, ButtonLabel.Text) = (title, description, button.ToUpperInvariant());
        buttonSubscription.Disposable = ExitButton.Clicks.Subscribe(_ => onExitButtonClick());
        if (Owner.ActiveSelf)
            return;
        Owner.SetActive(true);
        var animator = Owner.Require<Animator>();
        animator.SetFloat("Visible", 1);
        animator.Play("Show");
    }

    /// <summary>Tells something else that went wrong. The button closes it first.</summary>
    /// <param name="title">In a few words.</param>
    /// <param name="description">What the player can do.</param>
    /// <param name="tryAgain">Without it there is nothing to repeat, and the button only says that it was read.</param>
    public void Tell(string title, string description, Action? tryAgain = null)
    {
        ExitButton.IsWayOut = tryAgain is null;
        Show(title, description, tryAgain is null ? ScriptLocalization.GENERAL.OKAY : ScriptLocalization.GENERAL.RETRY, () =>
        {
            HideError();
            tryAgain?.Invoke();
        });
    }

    public void HideError() => Owner.SetActive(false);

    protected override void OnDestroy()
    {
        buttonSubscription.Dispose();
        base.OnDestroy();
    }
}
