using System.Net;
using System.Reactive;
using System.Reactive.Linq;
using System.Runtime.Serialization;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;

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
    InstallationInfo installationInfo,
    UserSecurity userSecurity,
    MigrationValidation migrationValidation,
    IWebClient webClient,
    SaveSet saveSet,
    SaveWriter saveWriter,
    IScenesManagementCenter scenesManagementCenter) : ICloudSaveSynchronization
{
    private readonly ChefCompressionImpl chefCompression = new();
    private bool isUploading;
    private bool isExchanging;

    /// <summary>Nobody waits for an upload when the program ends: it has its own copy.</summary>
    public bool SynchronizationInProgress => isExchanging || isUploading && !Stage.Current.IsQuitting;

    private AccountAuthenticationImpl Account => cloudServices.Authentication;

    private string CloudSavePath => $"saves/{Account.UserId}/saves_package";

    public IObservable<CloudAccountState> CheckCloudAccountState()
    {
        if (!Account.UserAuthenticated)
            throw new InvalidOperationException("You cannot check account state without signing in.");
        return Download()
            .AndThen(() =>
            {
                var installId = chefCompression.GetInstallId(SavePaths.Package);
                return IsOwn(installId).SelectMany(isOwn => isOwn ? Observable.Return(CloudAccountState.NewAccount) : migrationValidation.CheckMigrationStatus(installId));
            })
            .Catch((Exception fault) => Observable.Return(IsMissing(fault) ? CloudAccountState.NewAccount : CloudAccountState.ConnectionProblem))
            .Finally(DeletePackage);
    }

    public IObservable<Unit> SyncSavesInCloud() => Observable.Defer(() =>
    {
        if (!Account.UserAuthenticated)
            return Observable.Throw<Unit>(new InvalidOperationException("Nobody is signed in whose saves these would be."));
        isUploading = true;
        Account.Keep();
        return installationInfo.GetInstallationToken()
            .SelectMany(token =>
            {
                saveSet.Alone(() => Pack(token));
                return cloudServices.Storage.UploadFile(SavePaths.Package, CloudSavePath);
            })
            .Finally(() =>
            {
                DeletePackage();
                isUploading = false;
            });
    });

    public IObservable<Unit> SyncSavesOnDevice(bool forceSceneReload) => Observable.Defer(() =>
    {
        if (!Account.UserAuthenticated)
            return Observable.Throw<Unit>(new InvalidOperationException("Saves migration is only available for signed in users."));
        isExchanging = true;
        return Download()
            .AndThen(() =>
            {
                var installId = Unpack();
                return Claim(installId).Do(_ => Install(installId));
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

    /// <summary>Has the backend take this device for the one that owns its progress.</summary>
    public IObservable<Unit> ClaimOwnProgress() => installationInfo.GetInstallationToken().SelectMany(Claim);

    public void HandleLogOut()
    {
        isExchanging = true;
        try
        {
            // Signed out first, a device that is cut off would still have what belongs to the account.
            Exchange();
            Account.LogOut();
        }
        catch
        {
            isExchanging = false;
            throw;
        }
        ReloadMainScene();
    }

    /// <summary>Brings what the program's end has cut off to an end, before anybody reads the saves.</summary>
    public CutOff Settle()
    {
        DeletePackage();
        Disk.DeleteFolder(SavePaths.Unpacked);
        if (!Account.UserAuthenticated)
            return CutOff.Nothing;
        if (Account.Arriving is { } arriving)
        {
            if (InstallationInfo.ReadToken() != arriving)
            {
                Account.LogOut();
                return CutOff.LogIn;
            }
            Account.Keep();
        }
        if (!SaveSet.IsNew())
            return CutOff.Nothing;
        // Signed in, a new game would some day replace the account's progress.
        Account.LogOut();
        return CutOff.LogOut;
    }

    private static bool IsMissing(Exception fault) => fault is RequestException { StatusCode: HttpStatusCode.NotFound };

    private IObservable<Unit> Download() => cloudServices.Storage.DownloadFile(CloudSavePath, SavePaths.Package);

    private IObservable<bool> IsOwn(string installId) => installationInfo.GetInstallationToken().SelectMany(token => token == installId
        ? userSecurity.CallSecurityCheck().Select(status => status is HttpStatusCode.OK or HttpStatusCode.NoContent)
        : Observable.Return(false));

    private IObservable<Unit> Claim(string installId) => webClient
        .Post($"{ConfigData.BaseUrl}/api/v1/install/migrate", [0], SystemInformation.Headers(installId))
        .Select(_ => Unit.Default);

    private Unit Pack(string token)
    {
        chefCompression.CompressSave(token, SavePaths.Saves, SavePaths.Package);
        return Unit.Default;
    }

    /// <returns>Whose progress it is.</returns>
    private string Unpack()
    {
        Disk.DeleteFolder(SavePaths.Unpacked);
        chefCompression.Decompress(SavePaths.Package, SavePaths.Unpacked);
        return saveSet.IsComplete(SavePaths.Unpacked)
            ? chefCompression.GetInstallId(SavePaths.Package)
            : throw new SerializationException("The package holds no complete saves.");
    }

    private void Install(string installId)
    {
        Account.Keep(arriving: installId);
        Exchange();
        Account.Keep();
    }

    /// <summary>What the old scene still had to write is written before, and replaced with the rest.</summary>
    private void Exchange()
    {
        saveWriter.Finish();
        saveSet.Exchange(SavePaths.Unpacked);
    }

    /// <summary>The old restaurant may write nothing any more until it has gone.</summary>
    private void ReloadMainScene()
    {
        scenesManagementCenter.SceneLoadedStream.Where(name => name == Scenes.MainSceneName).Take(1).Subscribe(_ => isExchanging = false);
        scenesManagementCenter.LoadSceneAsync(Scenes.LoadingScene);
    }

    private static void DeletePackage() => Disk.Delete(SavePaths.Package);
}
