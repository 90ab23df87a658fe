using System.Reactive.Disposables;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Account.Settings;

/// <summary>Shows who is signed in, and leads there and back.</summary>
public sealed class SettingsSettingsConnectViewModel : IDisposable
{
    private readonly ReplaySubject<bool> connectionStateSubject = new(1);
    private readonly SerialDisposable buttonSubscription = new();
    private readonly IAccountAuthenticationImpl account;
    private readonly AccountTie tie;
    private readonly IAccountConnection connection;
    private readonly AccountOptionsPopupViewModel options;
    private readonly AccountConnectionTwoOptionsPopupViewModel question;
    private readonly IDisposable accountSubscription;

    public SettingsSettingsConnectViewModel(
        IAccountAuthenticationImpl account,
        AccountTie tie,
        IAccountConnection connection,
        AccountOptionsPopupViewModel options,
        AccountConnectionTwoOptionsPopupViewModel question)
    {
        this.account = account;
        this.tie = tie;
        this.connection = connection;
        this.options = options;
        this.question = question;
        accountSubscription = account.UserAuthenticationStream.Subscribe(UpdateConnectionState);
    }

    /// <summary>Whether somebody is signed in; repeated to later subscribers.</summary>
    public IObservable<bool> ConnectionStateStream => connectionStateSubject.AsObservable();

    /// <summary>The e-mail address, or that there is none.</summary>
    public string UserEmail { get; private set; } = "";

    /// <summary>What a tap does next, in capital letters.</summary>
    public string ButtonLabelText =>
        (account.UserAuthenticated ? ScriptLocalization.POPUP_SETTINGS.DISCONNECT : ScriptLocalization.POPUP_SETTINGS.CONNECT).ToUpperInvariant();

    public ReactiveButtonViewModel CreateConnectButtonViewModel()
    {
        var button = new ReactiveButtonViewModel();
        buttonSubscription.Disposable = button.ButtonTapStream.Subscribe(_ => OnConnectionButtonTap());
        return button;
    }

    public void Dispose()
    {
        buttonSubscription.Dispose();
        accountSubscription.Dispose();
    }

    private void UpdateConnectionState(bool isConnected)
    {
        UserEmail = isConnected ? account.UserEmail : ScriptLocalization.POPUP_SETTINGS.CHEF_ID.ToUpperInvariant();
        connectionStateSubject.OnNext(isConnected);
    }

    private void OnConnectionButtonTap()
    {
        if (!account.UserAuthenticated)
            options.OpenPopup();
        else if (tie.State == TieState.Moved)
            // The reminder would promise what isn't so: another question follows.
            connection.Disconnect();
        else
            question.OpenPopup(
                new(
                    ScriptLocalization.POPUP_SETTINGS.DISCONNECT,
                    ScriptLocalization.POPUP_AUTHENTICATION_INFO.DISCONNECT_REMINDER,
                    ScriptLocalization.POPUP_SETTINGS.DISCONNECT,
                    ScriptLocalization.GENERAL.BACK,
                    IsActionDestructive: true),
                connection.Disconnect);
    }
}
