using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Account.Popups;

/// <summary>What an account promises. One that the game's own server keeps lasts on this computer, and nobody sends its letters.</summary>
public static class AccountTexts
{
    private static bool IsHere => ConfigData.Outbox is not null;

    public static string Account => IsHere ? ScriptLocalization.POPUP_AUTHENTICATION_INFO.ACCOUNT_HERE : ScriptLocalization.POPUP_AUTHENTICATION_INFO.SIGN_UP;

    /// <summary>A form has room for two lines.</summary>
    public static string SignUp => IsHere ? ScriptLocalization.POPUP_AUTHENTICATION_INFO.SIGN_UP_HERE : ScriptLocalization.POPUP_AUTHENTICATION_INFO.SIGN_UP;

    public static string LogIn => IsHere ? ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOG_IN_HERE : ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOG_IN;

    public static string SignedUp => IsHere
        ? ScriptLocalization.POPUP_AUTHENTICATION_INFO.SUCCESSFUL_REGISTRATION_HERE
        : ScriptLocalization.POPUP_AUTHENTICATION_INFO.SUCCESSFUL_REGISTRATION;

    /// <summary>Tells the restaurant of this device from the other one, of which the game knows nothing.</summary>
    public static string ThisRestaurant(Country country, int cheferyLevel) => ScriptLocalization.POPUP_AUTHENTICATION_INFO.THIS_RESTAURANT
        .Replace("#1", new ScriptLocalizationAdapter().GetCountryInSentence(country)).Replace("#2", $"{cheferyLevel}");

    public static string ResetPassword => IsHere
        ? ScriptLocalization.POPUP_AUTHENTICATION_INFO.RESET_PASSWORD_HERE
        : ScriptLocalization.POPUP_AUTHENTICATION_INFO.RESET_PASSWORD;

    public static string LetterSent => ConfigData.Outbox is { } outbox
        ? ScriptLocalization.POPUP_AUTHENTICATION_INFO.RESET_PASSWORD_CONFIRMATION_HERE.Replace("#1", $"\n{outbox}\n")
        : ScriptLocalization.POPUP_AUTHENTICATION_INFO.RESET_PASSWORD_CONFIRMATION;
}
