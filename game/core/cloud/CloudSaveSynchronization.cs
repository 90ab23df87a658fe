using System.Net;
using System.Runtime.Serialization;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Cloud;

/// <summary>What has become of a log-in or log-out that the program's end cut off.</summary>
public enum CutOff
{
    Nothing,

    /// <summary>The account's progress hadn't arrived. The device has its own, and nobody is signed in.</summary>
    LogIn,

    /// <summary>The device has no progress any more. Nobody is signed in.</summary>
    LogOut,
}

/// <summary>
/// Progress moves as one package. The device's own saves stay where they are until the account's lie complete beside them
/// and the backend has agreed; then they are exchanged at once.
/// </summary>
public sealed class CloudSaveSynchronization(
    CloudServicesImpl cloudServices,
    AccountTie tie,
    InstallationInfo installationInfo,
    UserSecurity userSecurity,
    MigrationValidation migrationValidation,
    IWebClient webClient,
    SaveSet saveSet,
    SaveWriter saveWriter,
    IScenesManagementCenter scenesManagementCenter) : ICloudSaveSynchronization
{
    private readonly ChefCompressionImpl chefCompression = new();
    private IObservable<Unit> lastTransfer = Observable.Empty<Unit>();
    private bool isExchanging;

    /// <summary>Nobody waits for an upload when the program ends: the device keeps its progress then.</summary>
    public bool SynchronizationInProgress => isExchanging || tie.State == TieState.Leaving && !Stage.Current.IsQuitting;

    /// <summary>What the last end of the program has cost.</summary>
    public CutOff CutOff { get; private set; }

    private AccountAuthenticationImpl Account => cloudServices.Authentication;

    private string CloudSavePath => $"saves/{Account.UserId}/saves_package";

    public IObservable<CloudAccountState> CheckCloudAccountState()
    {
        if (!Account.UserAuthenticated)
            throw new InvalidOperationException("You cannot check account state without signing in.");
        return InTurn(() => Download()
            .AndThen(() =>
            {
                var installId = chefCompression.GetInstallId(SavePaths.Package);
                return IsOwn(installId).SelectMany(isOwn => isOwn ? Observable.Return(CloudAccountState.NewAccount) : migrationValidation.CheckMigrationStatus(installId));
            })
            .Catch((Exception fault) => Observable.Return(IsMissing(fault) ? CloudAccountState.NewAccount : CloudAccountState.ConnectionProblem))
            .Finally(DeletePackage));
    }

    public IObservable<Unit> SyncSavesInCloud(bool isLast = false) => Observable.Defer(() =>
    {
        if (!isLast)
            return InTurn(() => tie.State == TieState.Leaving ? Observable.Empty<Unit>() : Upload());
        var hasArrived = false;
        tie.Leave();
        return InTurn(Upload).Do(_ => { }, () => hasArrived = true).Finally(() =>
        {
            if (!hasArrived)
                tie.Stay();
        });
    });

    public IObservable<Unit> SyncSavesOnDevice(bool forceSceneReload) => Observable.Defer(() =>
    {
        if (!Account.UserAuthenticated)
            return Observable.Throw<Unit>(new InvalidOperationException("Saves migration is only available for signed in users."));
        isExchanging = true;
        return InTurn(() => ExpectArrival().AndThen(() => Claim(Unpack())))
            .Do(_ =>
            {
                Exchange();
                Account.Keep();
            })
            .Do(_ => { }, _ => isExchanging = false, () =>
            {
                if (forceSceneReload)
                    ReloadMainScene();
                else
                    isExchanging = false;
            })
            .Finally(DeletePackage);
    });

    public IObservable<Unit> ClaimOwnProgress() => installationInfo.GetInstallationToken().SelectMany(Claim).Do(_ => tie.Claim(Account.UserAuthenticated));

    /// <summary>This device has lost some of its progress. The account keeps what it has, and whoever logs in is asked which one counts.</summary>
    public void Part()
    {
        tie.Part();
        Account.LogOut();
    }

    public void HandleLogOut()
    {
        isExchanging = true;
        try
        {
            StartOver();
        }
        catch
        {
            isExchanging = false;
            tie.Stay();
            throw;
        }
        ReloadMainScene();
    }

    /// <summary>The same while no restaurant is open.</summary>
    public void StartOver()
    {
        Disk.DeleteFolder(SavePaths.Unpacked);
        Exchange();
        // The other way round, a device that is cut off would keep what belongs to the account.
        Account.LogOut();
    }

    /// <summary>What the program's end has cut off comes to an end here, once the saves are whole.</summary>
    public void Settle()
    {
        DeletePackage();
        var isNew = SaveSet.IsNew();
        if (Account.IsArriving && Directory.Exists(SavePaths.Unpacked))
            GiveUp(CutOff.LogIn);
        else if (Account.UserAuthenticated && isNew)
            // Signed in, a new game would some day replace the account's progress.
            GiveUp(CutOff.LogOut);
        else if (Account.IsArriving)
        {
            tie.Exchange();
            Account.Keep();
        }
        if (isNew)
            // Whoever deletes the saves by hand may leave the token, by which the account's progress would pass for this new game's.
            tie.Part();
        Disk.DeleteFolder(SavePaths.Unpacked);
    }

    private void GiveUp(CutOff what)
    {
        CutOff = what;
        Account.LogOut();
    }

    private static bool IsMissing(Exception fault) => fault is RequestException { Refusal: HttpStatusCode.NotFound };

    /// <summary>One after another: an older copy must never arrive last.</summary>
    private IObservable<T> InTurn<T>(Func<IObservable<T>> transfer) => Observable.Defer(() =>
    {
        var (before, end) = (lastTransfer, new AsyncSubject<Unit>());
        lastTransfer = end;
        return before.AndThen(transfer).Finally(end.OnCompleted);
    });

    /// <summary>No frame waits for the disk: the player goes on, and so do the saves.</summary>
    private IObservable<Unit> Upload()
    {
        if (!Account.UserAuthenticated)
            return Observable.Throw<Unit>(new InvalidOperationException("Nobody is signed in whose saves these would be."));
        if (!Account.IsKept)
            Account.Keep();
        return installationInfo.GetInstallationTokenBeside()
            .SelectMany(token => ObservableHelpers.FromBeside(() => saveSet.Alone(() => Pack(token))))
            .SelectMany(package => cloudServices.Storage.UploadFile(package, CloudSavePath))
            .Do(_ => { }, tie.Fail, tie.Arrive);
    }

    private IObservable<Unit> Download() => cloudServices.Storage.DownloadFile(CloudSavePath, SavePaths.Package).Do(_ => { }, tie.Fail);

    private IObservable<bool> IsOwn(string installId) => installationInfo.GetInstallationToken().SelectMany(token => token == installId && tie.State != TieState.Parted
        ? userSecurity.CallSecurityCheck().Select(status => status is HttpStatusCode.OK or HttpStatusCode.NoContent)
        : Observable.Return(false));

    private IObservable<Unit> Claim(string installId) => webClient
        .Post($"{ConfigData.BaseUrl}/api/v1/install/migrate", [0], SystemInformation.Headers(installId))
        .Select(reply => reply.Confirm());

    /// <summary>What the account has may be worth more than half a set.</summary>
    private byte[] Pack(string token) => saveSet.IsComplete(SavePaths.Saves)
        ? chefCompression.CompressSave(token, SavePaths.Saves)
        : throw new IOException("There are no complete saves to pack.");

    /// <summary>The folder is there until the exchange: so the next start can tell whether that took place.</summary>
    private IObservable<Unit> ExpectArrival()
    {
        Disk.DeleteFolder(SavePaths.Unpacked);
        Disk.CreateFolder(SavePaths.Unpacked);
        Account.Keep(isArriving: true);
        return Download();
    }

    /// <returns>Whose progress it is.</returns>
    private string Unpack()
    {
        chefCompression.Decompress(SavePaths.Package, SavePaths.Unpacked);
        return saveSet.IsComplete(SavePaths.Unpacked)
            ? chefCompression.GetInstallId(SavePaths.Package)
            : throw new SerializationException("The package holds no complete saves.");
    }

    /// <summary>What the old scene still had to write is written before, and replaced with the rest.</summary>
    private void Exchange()
    {
        saveWriter.Finish();
        saveSet.Exchange(SavePaths.Unpacked);
        tie.Exchange();
    }

    /// <summary>The old restaurant may write nothing any more until it has gone.</summary>
    private void ReloadMainScene()
    {
        scenesManagementCenter.SceneLoadedStream.Where(name => name == Scenes.MainSceneName).Take(1).Subscribe(_ => isExchanging = false);
        scenesManagementCenter.LoadSceneAsync(Scenes.LoadingScene);
    }

    private static void DeletePackage() => Disk.Delete(SavePaths.Package);
}
