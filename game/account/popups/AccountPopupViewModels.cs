using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Account.Popups;

/// <summary>Leads to a new account or to one that is there.</summary>
public sealed class AccountOptionsPopupViewModel(IAudioManager audioManager, SignUpPopupViewModel signUp, LogInPopupViewModel logIn) : BasePopupViewModel(audioManager)
{
    public ReactiveButtonViewModel CreateSignUpButtonViewModel() => ButtonThat(() => GoTo(signUp));

    public ReactiveButtonViewModel CreateLogInButtonViewModel() => ButtonThat(() => GoTo(logIn));

    public ReactiveButtonViewModel CreateBackButtonViewModel() => ButtonThat(HidePopup);

    private void GoTo(CredentialsPopupViewModel popup)
    {
        HidePopup();
        popup.OpenPopup();
    }
}

public sealed class LogInPopupViewModel(
    IAudioManager audioManager, IAccountAuthenticationImpl account, IAccountConnection connection, ResetPasswordPopupViewModel resetPassword)
    : CredentialsPopupViewModel(audioManager)
{
    public ReactiveButtonViewModel CreateForgotPasswordButtonViewModel() => ButtonThat(() =>
    {
        var email = Email;
        HidePopup();
        resetPassword.OpenPopup(email);
    });

    protected override IObservable<Unit> Send() => account.LogInUser(Email, Password);

    protected override void Proceed() => connection.Connect(ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS);
}

public sealed class SignUpPopupViewModel(IAudioManager audioManager, IAccountAuthenticationImpl account, IAccountConnection connection)
    : CredentialsPopupViewModel(audioManager)
{
    private string passwordConfirmed = "";

    public void ConfirmedPasswordUpdated(string password) => passwordConfirmed = password;

    public override void HidePopup()
    {
        base.HidePopup();
        passwordConfirmed = "";
    }

    protected override string? FindFault() => base.FindFault()
        ?? (!CredentialsValidator.ValidatePasswordLength(Password)
            ? ScriptLocalization.POPUP_AUTHENTICATION_ERROR.PASSWORD_SHORT.Replace("#1", $"{CredentialsValidator.ShortestPassword}")
            : !CredentialsValidator.ValidatePasswordsTheSame(Password, passwordConfirmed) ? ScriptLocalization.POPUP_AUTHENTICATION_ERROR.PASSWORD_MISMATCH
            : null);

    protected override IObservable<Unit> Send() => account.CreateNewUser(Email, Password);

    protected override void Proceed() => connection.Connect(ScriptLocalization.POPUP_AUTHENTICATION.REGISTRATION_COMPLETE);
}

/// <summary>Says the same whether or not there is such an account: that is nobody else's business.</summary>
public sealed class ResetPasswordPopupViewModel(IAudioManager audioManager, IAccountAuthenticationImpl account, AccountConnectionInfoPopupViewModel info)
    : CredentialsPopupViewModel(audioManager)
{
    protected override IObservable<Unit> Send() => Observable.Defer(() =>
    {
        account.ResetPassword(Email);
        return Observable.Empty<Unit>();
    });

    protected override void Proceed() => info.OpenPopup(new(
        ScriptLocalization.POPUP_AUTHENTICATION.RESET_PASSWORD,
        AccountTexts.LetterSent,
        ScriptLocalization.GENERAL.BACK));
}
