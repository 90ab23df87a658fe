using System.Text.Json;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Cloud;

/// <summary>Signs in at the backend. Only a session that was <see cref="Keep">kept</see> outlives the program: half a log-in doesn't.</summary>
public sealed class AccountAuthenticationImpl : IAccountAuthenticationImpl
{
    private readonly ReplaySubject<bool> userAuthenticationSubject = new(1);
    private readonly IWebClient webClient;
    private readonly IJsonConverter jsonConverter;
    private AccountSession? session;

    public AccountAuthenticationImpl(IWebClient webClient, IJsonConverter jsonConverter)
    {
        this.webClient = webClient;
        this.jsonConverter = jsonConverter;
        SetSession(Read());
        IsKept = session is { isArriving: false };
    }

    public IObservable<bool> UserAuthenticationStream => userAuthenticationSubject.AsObservable();

    public bool UserAuthenticated => session is not null;

    public bool IsKept { get; private set; }

    public string UserId { get; private set; } = "";

    public string UserEmail { get; private set; } = "";

    /// <summary>The account's progress is still on its way to this device, or was when the program ended.</summary>
    public bool IsArriving => session is { isArriving: true };

    /// <summary>Those of a request that only the signed-in user may make.</summary>
    internal Dictionary<string, string> Headers => new(SystemInformation.Headers()) { ["Authorization"] = $"Bearer {session?.token}" };

    private static string SessionFile => Path.Combine(SavePaths.Data, "account.dat");

    public IObservable<Unit> CreateNewUser(string email, string password) => Observable.Defer(() => UserAuthenticated
        ? Observable.Throw<Unit>(new InvalidOperationException("Log out to create new user."))
        : SignIn("sign_up", email, password));

    public IObservable<Unit> LogInUser(string email, string password) => SignIn("log_in", email, password);

    public void LogOut()
    {
        if (!UserAuthenticated)
            return;
        // If nobody hears it, the session ends by itself some day.
        Post("log_out", new { }, Headers).Subscribe(_ => { }, fault => Log.Error(fault.Message));
        Forget();
    }

    public void ResetPassword(string email) => Post("forgot_password", new { email }, SystemInformation.Headers()).Subscribe(
        _ => Log.Info("Password reset successful!"), fault => Log.Error($"Password reset encountered an error - {fault.Message}"));

    /// <summary>From now on the user stays signed in when the program ends.</summary>
    /// <param name="isArriving">The account's progress is on its way to this device.</param>
    public void Keep(bool isArriving = false)
    {
        session!.isArriving = isArriving;
        BinarySerializer.Save(SessionFile, session);
        IsKept = !isArriving;
    }

    /// <summary>The backend has ended the session, or is being told to.</summary>
    internal void Forget()
    {
        Disk.Delete(SessionFile);
        SetSession(null);
    }

    private IObservable<Unit> SignIn(string how, string email, string password) => Post(how, new { email, password }, SystemInformation.Headers())
        .Do(reply =>
        {
            var answer = jsonConverter.ObjectFromJson<AccountSession>(reply.Text);
            SetSession(answer.IsComplete ? answer : throw new JsonException("The backend's answer holds no session."));
        })
        .SelectMany(_ => Observable.Empty<Unit>());

    private IObservable<WebReply> Post<T>(string what, T message, Dictionary<string, string> headers) =>
        webClient.Post($"{ConfigData.BaseUrl}/api/v1/account/{what}", JsonSerializer.SerializeToUtf8Bytes(message), headers);

    private void SetSession(AccountSession? next)
    {
        (session, IsKept) = (next, false);
        if (next is not null)
            (UserId, UserEmail) = (next.id!, next.email!);
        Log.Info(next is null ? "Nobody is signed in." : $"User authenticated - {UserId}");
        userAuthenticationSubject.OnNext(UserAuthenticated);
    }

    private static AccountSession? Read()
    {
        try
        {
            return BinarySerializer.Load<AccountSession>(SessionFile) is { IsComplete: true } kept ? kept : null;
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            return null;
        }
    }
}
