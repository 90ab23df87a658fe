namespace Sizzlecrest.Core.Cloud;

/// <summary>
/// The player's account; at most one is signed in. A stream begins its work when it is subscribed to, emits nothing, and completes or
/// fails between two frames: with a <see cref="Backend.RequestException"/> when the backend refused it or wasn't there.
/// </summary>
public interface IAccountAuthenticationImpl
{
    /// <summary>Whether somebody is signed in; repeated to later subscribers.</summary>
    IObservable<bool> UserAuthenticationStream { get; }

    bool UserAuthenticated { get; }

    /// <summary>The account and this device have the same restaurant. After a log-in the player still has to agree to that.</summary>
    bool IsKept { get; }

    /// <summary>Of whoever is signed in, or was.</summary>
    string UserId { get; }

    /// <summary>Of whoever is signed in, or was.</summary>
    string UserEmail { get; }

    IObservable<Unit> CreateNewUser(string email, string password);

    IObservable<Unit> LogInUser(string email, string password);

    void LogOut();

    /// <summary>Has a letter sent with which a new password can be set. Nobody hears whether there is such an account.</summary>
    void ResetPassword(string email);
}
