using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Text.Json;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Tells that the backend can't be reached, at any time, and lets the player try again.</summary>
public sealed class ServerConnectionErrorPopup : Component
{
    private readonly SerialDisposable buttonSubscription = new();

    /// <summary>Set by the template.</summary>
    public Label HeaderLabel { get; set; } = null!;

    /// <summary>Set by the template.</summary>
    public Label DescriptionLabel { get; set; } = null!;

    /// <summary>Set by the template.</summary>
    public Button ExitButton { get; set; } = null!;

    public void ActivateConnectionErrorPopup(string headerText, Exception exception, Action onExitButtonClick)
    {
        HeaderLabel.Text = headerText;
        DescriptionLabel.Text = exception switch
        {
            RequestException request => request.Reason ?? ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO,
            JsonException => ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO,
            _ => exception.Message,
        };
        buttonSubscription.Disposable = ExitButton.Clicks.Subscribe(_ => onExitButtonClick());
        if (Owner.ActiveSelf)
            return;
        Owner.SetActive(true);
        var animator = Owner.Require<Animator>();
        animator.SetFloat("Visible", 1);
        animator.Play("Show");
    }

    public void HideError() => Owner.SetActive(false);

    protected override void OnDestroy()
    {
        buttonSubscription.Dispose();
        base.OnDestroy();
    }
}
