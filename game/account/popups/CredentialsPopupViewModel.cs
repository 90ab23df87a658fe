using System.Net;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Account.Popups;

/// <summary>A form that is sent to the account service. It stays open until that has agreed, and then forgets what was typed.</summary>
public abstract class CredentialsPopupViewModel(IAudioManager audioManager) : TwoOptionsPopupViewModel(audioManager)
{
    private const int LongestReason = 110;

    private readonly Subject<string> errorSubject = new();
    private readonly BehaviorSubject<bool> progressSubject = new(false);
    private IDisposable? attempt;

    /// <summary>What the player has already written elsewhere.</summary>
    public string KnownEmail { get; private set; } = "";

    /// <summary>Where the player should write on after an error: 0 is the address, 1 the password.</summary>
    public int LineToMend { get; private set; }

    protected string Email { get; private set; } = "";

    protected string Password { get; private set; } = "";

    /// <summary>What to show below the fields.</summary>
    public IObservable<string> ErrorStream => errorSubject.AsObservable();

    /// <summary>Whether the service is being asked; starts with the current value.</summary>
    public IObservable<bool> ProgressStream => progressSubject.AsObservable();

    /// <summary>Addresses are the same whatever their case, and copied ones bring spaces along.</summary>
    public void EmailUpdated(string email) => Email = email.Trim().ToLowerInvariant();

    public void PasswordUpdated(string password) => Password = password;

    public void OpenPopup(string knownEmail)
    {
        KnownEmail = knownEmail;
        OpenPopup();
    }

    /// <summary>Gives up what was sent, too: whoever comes back finds a new form.</summary>
    public override void HidePopup()
    {
        attempt?.Dispose();
        progressSubject.OnNext(false);
        base.HidePopup();
        (Email, Password, KnownEmail) = ("", "", "");
    }

    protected override void OnAccept()
    {
        if (progressSubject.Value)
            return;
        if (FindFault() is { } fault)
        {
            Tell(fault, isEmailWrong: !CredentialsValidator.ValidateEmail(Email));
            return;
        }
        progressSubject.OnNext(true);
        attempt = Send().Subscribe(_ => { }, OnRefusal, OnAgreement);
        attempt.AddToDisposeBag(disposeBag);
    }

    /// <summary>What the player has to change first, or null.</summary>
    protected virtual string? FindFault() =>
        CredentialsValidator.ValidateEmail(Email) ? null : ScriptLocalization.POPUP_AUTHENTICATION_ERROR.EMAIL;

    protected abstract IObservable<Unit> Send();

    /// <summary>The popup is hidden by then.</summary>
    protected abstract void Proceed();

    private void OnAgreement()
    {
        HidePopup();
        Proceed();
    }

    private void OnRefusal(Exception fault)
    {
        progressSubject.OnNext(false);
        Tell(Explain(fault as RequestException), isEmailWrong: fault is RequestException { StatusCode: HttpStatusCode.Conflict });
    }

    private void Tell(string error, bool isEmailWrong)
    {
        LineToMend = isEmailWrong ? 0 : 1;
        errorSubject.OnNext(error);
    }

    private string Explain(RequestException? fault)
    {
        switch (fault?.StatusCode)
        {
            case HttpStatusCode.Unauthorized:
                return ScriptLocalization.POPUP_AUTHENTICATION_ERROR.INVALID_CREDENTIALS;
            case HttpStatusCode.Conflict:
                return ScriptLocalization.POPUP_AUTHENTICATION_ERROR.EMAIL_TAKEN;
            case HttpStatusCode.TooManyRequests when fault.ReasonWithin(LongestReason) is { } reason:
                return reason;
            case { } status:
                ErrorReporting.ReportException($"Unhandled error code in {GetType().Name}", $"Error code - {(int)status}");
                break;
        }
        return ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO;
    }
}
