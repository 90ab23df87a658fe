namespace Sizzlecrest.Core.Cloud;

/// <summary>By which the account service knows who is signed in here: its answer, and the record that is kept. The names are part of both formats.</summary>
public sealed class AccountSession
{
    public string? id;
    public string? email;

    /// <summary>As good as the password until the player signs out. It is kept beside the saves and never among them, so that it doesn't travel.</summary>
    public string? token;

    /// <summary>The account's progress is still on its way to this device.</summary>
    public bool isArriving;

    public bool IsComplete => id is { Length: > 0 } && email is { Length: > 0 } && token is { Length: > 0 } && token.All(char.IsAsciiLetterOrDigit);
}
