namespace Sizzlecrest.Core.Backend;

/// <summary>What the backend says to an account whose progress is to be played on this device.</summary>
public enum CloudAccountState
{
    NewAccount = 0,
    MigrationCooldown = 1,
    MigrationPossible = 2,
    ConnectionProblem = 3,
}

/// <summary>The backend's answer, field by field.</summary>
public sealed class MigrationStatus
{
    public bool possible;
    public DateTime timestamp;
}

/// <summary>Asks whether saved progress may move to this device now.</summary>
public sealed class MigrationValidation(IWebClient webClient, IJsonConverter jsonConverter)
{
    public IObservable<CloudAccountState> CheckMigrationStatus(string installId) => webClient
        .Get($"{ConfigData.BaseUrl}/api/v1/install/migrate", SystemInformation.Headers(installId))
        .Select(reply => jsonConverter.ObjectFromJson<MigrationStatus>(reply.Text).possible
            ? CloudAccountState.MigrationPossible
            : CloudAccountState.MigrationCooldown)
        .Catch((RequestException _) => Observable.Return(CloudAccountState.ConnectionProblem));
}
