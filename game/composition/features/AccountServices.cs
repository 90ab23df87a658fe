using Sizzlecrest.Account;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Sharing;

namespace Sizzlecrest.Composition;

internal static class AccountServices
{
    public static void Install(Bindings bind)
    {
        bind.Popup<SettingsPopupViewModel>(SettingsPopupView.Build);
        bind.Popup<ResetCountryPopupViewModel>(ResetCountryPopupView.Build);
        bind.Popup<AccountConnectionInfoPopupViewModel>(AccountConnectionInfoPopupView.Build);
        bind.Popup<AccountConnectionTwoOptionsPopupViewModel>(AccountConnectionTwoOptionsPopupView.Build);
        bind.Popup<AccountAtWorkPopupViewModel>(AccountAtWorkPopupView.Build);
        bind.Popup<AccountOptionsPopupViewModel>(AccountOptionsPopupView.Build);
        bind.Popup<LogInPopupViewModel>(LogInPopupView.Build);
        bind.Popup<SignUpPopupViewModel>(SignUpPopupView.Build);
        bind.Popup<ResetPasswordPopupViewModel>(ResetPasswordPopupView.Build);
        bind.New<SettingsSettingsConnectViewModel>();
        bind.OnDemand<SocialServicesProvider>();
    }

    /// <summary>What asks a backend.</summary>
    public static void InstallConnection(Bindings bind)
    {
        bind.New<AccountAuthenticationImplAdapter>();
        bind.New<AccountCopy>();
        bind.New<AccountConnection>();
    }
}
