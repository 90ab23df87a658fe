using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Account.Settings;

/// <summary>Shows who is signed in, and leads there and back.</summary>
public sealed class SettingsSettingsConnectViewModel : IDisposable
{
    private readonly ReplaySubject<bool> connectionStateSubject = new(1);
    private readonly SerialDisposable connectionButtonSubscriptions = new();
    private readonly IAccountAuthenticationImpl account;
    private readonly IAccountConnection connection;
    private readonly AccountOptionsPopupViewModel options;
    private readonly AccountConnectionTwoOptionsPopupViewModel question;
    private readonly IDisposable accountSubscription;

    public SettingsSettingsConnectViewModel(
        IAccountAuthenticationImpl account, IAccountConnection connection, AccountOptionsPopupViewModel options, AccountConnectionTwoOptionsPopupViewModel question)
    {
        this.account = account;
        this.connection = connection;
        this.options = options;
        this.question = question;
        accountSubscription = account.UserAuthenticationStream.Subscribe(UpdateConnectionState);
    }

    /// <summary>Whether somebody is signed in; repeated to later subscribers.</summary>
    public IObservable<bool> ConnectionStateStream => connectionStateSubject.AsObservable();

    /// <summary>The e-mail address, or that there is none.</summary>
    public string UserEmail { get; private set; } = "";

    public SettingsSettingsConnectionButtonViewModel CreateConnectButtonViewModel()
    {
        var button = new SettingsSettingsConnectionButtonViewModel();
        connectionButtonSubscriptions.Disposable = new CompositeDisposable(
            ConnectionStateStream.Subscribe(button.SetConnectionState),
            button.ButtonTapStream.Subscribe(_ => OnConnectionButtonTap()));
        return button;
    }

    public void Dispose()
    {
        connectionButtonSubscriptions.Dispose();
        accountSubscription.Dispose();
    }

    private void UpdateConnectionState(bool isConnected)
    {
        UserEmail = isConnected ? account.UserEmail : ScriptLocalization.POPUP_SETTINGS.CHEF_ID.ToUpperInvariant();
        connectionStateSubject.OnNext(isConnected);
    }

    private void OnConnectionButtonTap()
    {
        if (account.UserAuthenticated)
            question.OpenPopup(
                new(
                    ScriptLocalization.POPUP_SETTINGS.DISCONNECT,
                    ScriptLocalization.POPUP_AUTHENTICATION_INFO.DISCONNECT_REMINDER,
                    ScriptLocalization.POPUP_SETTINGS.DISCONNECT.ToUpperInvariant(),
                    ScriptLocalization.GENERAL.BACK.ToUpperInvariant(),
                    IsActionDestructive: true),
                connection.Disconnect);
        else
            options.OpenPopup();
    }
}

/// <summary>Logs in or out, whichever is left to do.</summary>
public sealed class SettingsSettingsConnectionButtonViewModel : ReactiveButtonViewModel
{
    private readonly ReplaySubject<bool> connectionStateSubject = new(1);

    /// <summary>Whether somebody is signed in; repeated to later subscribers.</summary>
    public IObservable<bool> ConnectionStateStream => connectionStateSubject.AsObservable();

    public string ButtonLabelText { get; private set; } = "";

    public void SetConnectionState(bool isConnected)
    {
        ButtonLabelText = (isConnected ? ScriptLocalization.POPUP_SETTINGS.DISCONNECT : ScriptLocalization.POPUP_SETTINGS.CONNECT).ToUpperInvariant();
        connectionStateSubject.OnNext(isConnected);
    }
}
