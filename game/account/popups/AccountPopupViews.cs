using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Popups;

public sealed class AccountOptionsPopupView : BasePopupView<AccountOptionsPopupViewModel>
{
    private ReactiveButtonView signUpButton = null!;
    private ReactiveButtonView logInButton = null!;
    private ReactiveButtonView backButton = null!;

    public static SceneObject Build() => Popup(
            Ribbon(ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS),
            CloseButton(out var back),
            Scene("account"),
            Label(AccountTexts.Account, Theme.Story),
            Buttons(
                Button(out var logIn, Look.Info, ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN).Named("LogInButton"),
                Button(out var signUp, Look.Buy, ScriptLocalization.POPUP_AUTHENTICATION.SIGN_UP).Named("SignUpButton")))
        .With<AccountOptionsPopupView>(view => (view.signUpButton, view.logInButton, view.backButton) = (signUp, logIn, back));

    public override void SetViewModel(AccountOptionsPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        signUpButton.SetViewModel(viewModel.CreateSignUpButtonViewModel());
        logInButton.SetViewModel(viewModel.CreateLogInButtonViewModel());
        backButton.SetViewModel(viewModel.CreateBackButtonViewModel());
    }
}

public sealed class LogInPopupView : CredentialsPopupView<LogInPopupViewModel>
{
    private ForgotPasswordButtonView forgotPasswordButton = null!;

    public static SceneObject Build() => Form<LogInPopupView>(
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN,
            AccountTexts.LogIn,
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN,
            [
                new("EmailField", ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.EMAIL, (popup, text) => popup.EmailUpdated(text)),
                new("PasswordField", ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.PASSWORD, (popup, text) => popup.PasswordUpdated(text), IsSecret: true),
            ],
            ForgotPasswordButtonView.Build(out var forgot))
        .With<LogInPopupView>(view => view.forgotPasswordButton = forgot);

    public override void SetViewModel(LogInPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        forgotPasswordButton.SetViewModel(viewModel.CreateForgotPasswordButtonViewModel());
    }
}

public sealed class SignUpPopupView : CredentialsPopupView<SignUpPopupViewModel>
{
    public static SceneObject Build() => Form<SignUpPopupView>(
        ScriptLocalization.POPUP_AUTHENTICATION.SIGN_UP,
        AccountTexts.SignUp,
        ScriptLocalization.POPUP_AUTHENTICATION.SIGN_UP,
        [
            new("EmailField", ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.EMAIL, (popup, text) => popup.EmailUpdated(text)),
            new("PasswordField", ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.PASSWORD, (popup, text) => popup.PasswordUpdated(text), IsSecret: true),
            new("ConfirmPasswordField", ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.CONFIRM_PASSWORD, (popup, text) => popup.ConfirmedPasswordUpdated(text), IsSecret: true),
        ]);
}

public sealed class ResetPasswordPopupView : CredentialsPopupView<ResetPasswordPopupViewModel>
{
    public static SceneObject Build() => Form<ResetPasswordPopupView>(
        ScriptLocalization.POPUP_AUTHENTICATION.RESET_PASSWORD,
        AccountTexts.ResetPassword,
        ScriptLocalization.POPUP_AUTHENTICATION.SEND,
        [new("EmailField", ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.EMAIL, (popup, text) => popup.EmailUpdated(text))]);
}
