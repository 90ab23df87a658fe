/*
 * Answers for the account service from fixed values: the address given at construction decides
 * whether somebody is logged in. Signing up stays pending forever; logging in does too, or fails
 * with the given exception; logging out and resetting a password do nothing.
 */
using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Core.Cloud;

namespace Sizzlecrest.Gallery.Popups;

/// <summary>Somebody at the settings, logged in if there is an address, or who tries to.</summary>
internal sealed class Guest(string email = "", Exception? refusal = null) : IAccountAuthenticationImpl
{
    public IObservable<bool> UserAuthenticationStream => Observable.Return(UserAuthenticated);

    public bool UserAuthenticated => email.Length > 0;

    public bool IsKept => UserAuthenticated;

    public string UserId => "";

    public string UserEmail => email;

    public IObservable<Unit> CreateNewUser(string email, string password) => Observable.Never<Unit>();

    /// <summary>
    /// Never keeps the caller waiting, while Throw fails as soon as somebody subscribes.
    /// </summary>
    public IObservable<Unit> LogInUser(string email, string password) => refusal is null ? Observable.Never<Unit>() : Observable.Throw<Unit>(refusal);

    public void LogOut() { }

    public void ResetPassword(string email) { }
}
