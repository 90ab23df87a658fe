using System.Text.RegularExpressions;

namespace Sizzlecrest.Account;

/// <summary>What can be said of an address and a password without asking anybody.</summary>
public static partial class CredentialsValidator
{
    public const int ShortestPassword = 6;

    /// <summary>No mail server takes a longer one.</summary>
    public const int LongestEmail = 254;

    public static bool ValidateEmail(string? email) => email is { Length: > 0 and <= LongestEmail } && Email().IsMatch(email);

    public static bool ValidatePasswordLength(string? password) => password?.Length >= ShortestPassword;

    public static bool ValidatePasswordsTheSame(string? password, string? confirmingPassword) => !string.IsNullOrEmpty(password) && password == confirmingPassword;

    /// <summary>A quoted name or one of lower-case letters, digits and signs with single dots between them; then a domain, or an address in brackets.</summary>
    [GeneratedRegex(
        """^(?(")(".+?(?<!\\)"@)|(([0-9a-z]((\.(?!\.))|[-!#\$%&'\*\+/=\?\^`\{\}\|~\w])*)(?<=[0-9a-z])@))(?(\[)(\[(\d{1,3}\.){3}\d{1,3}\])|(([0-9a-z][-\w]*\.)+[a-z0-9][\-a-z0-9]{0,22}[a-z0-9]))\z""")]
    private static partial Regex Email();
}
