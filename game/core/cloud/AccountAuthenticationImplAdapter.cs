using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Core.Cloud;

/// <summary>The account as one main scene sees it. Repeats every state since the scene was built, and falls silent once the next scene begins to load.</summary>
public sealed class AccountAuthenticationImplAdapter : IAccountAuthenticationImpl
{
    private readonly ReplaySubject<bool> userAuthenticationStream = new();
    private readonly IAccountAuthenticationImpl authenticator;

    public AccountAuthenticationImplAdapter(CloudServicesImpl cloudServices, IScenesManagementCenter scenesManagementCenter)
    {
        authenticator = cloudServices.Authentication;
        authenticator.UserAuthenticationStream
            .TakeUntil(scenesManagementCenter.LoadingStateStream.Where(state => state == SceneLoadingState.Initialized))
            .Subscribe(userAuthenticationStream.OnNext);
    }

    public IObservable<bool> UserAuthenticationStream => userAuthenticationStream.AsObservable();

    public bool UserAuthenticated => authenticator.UserAuthenticated;

    public bool IsKept => authenticator.IsKept;

    public string UserId => authenticator.UserId;

    public string UserEmail => authenticator.UserEmail;

    public IObservable<Unit> CreateNewUser(string email, string password) => authenticator.CreateNewUser(email, password);

    public IObservable<Unit> LogInUser(string email, string password) => authenticator.LogInUser(email, password);

    public void LogOut() => authenticator.LogOut();

    public void ResetPassword(string email) => authenticator.ResetPassword(email);
}
