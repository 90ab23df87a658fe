using System.Net;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Account;

public interface IAccountConnection
{
    /// <summary>Somebody has just signed in.</summary>
    /// <param name="welcome">Stands above the good news.</param>
    void Connect(string welcome);

    /// <summary>Signs out. This device starts over, once the account has its progress.</summary>
    void Disconnect();
}

/// <summary>
/// Ties this device's restaurant to the account that has signed in, or brings the account's here, and parts them again. Whatever
/// comes in between, one of the two has the progress, and the player is told.
/// </summary>
public sealed class AccountConnection : IAccountConnection, IDisposable
{
    /// <summary>Set while the account lacks this device's progress.</summary>
    private const string MissingUpload = "AccountLacksProgress";

    /// <summary>The most that is lost with a broken computer.</summary>
    private static readonly TimeSpan BackupInterval = TimeSpan.FromMinutes(2);

    private readonly DisposeBag disposeBag = new();
    private readonly IAccountAuthenticationImpl account;
    private readonly ICloudSaveSynchronization cloudSaveSynchronization;
    private readonly UserSecurity userSecurity;
    private readonly IGameSaving gameSaving;
    private readonly AccountAtWorkPopupViewModel atWork;
    private readonly OfflinePopupViewModel offline;
    private readonly AccountConnectionInfoPopupViewModel info;
    private readonly AccountConnectionTwoOptionsPopupViewModel question;
    private IObservable<Unit> lastBackup = Observable.Empty<Unit>();

    public AccountConnection(
        IAccountAuthenticationImpl account,
        ICloudSaveSynchronization cloudSaveSynchronization,
        UserSecurity userSecurity,
        IGameSaving gameSaving,
        IGameLoading gameLoading,
        IReachability reachability,
        AccountAtWorkPopupViewModel atWork,
        OfflinePopupViewModel offline,
        AccountConnectionInfoPopupViewModel info,
        AccountConnectionTwoOptionsPopupViewModel question)
    {
        this.account = account;
        this.cloudSaveSynchronization = cloudSaveSynchronization;
        this.userSecurity = userSecurity;
        this.gameSaving = gameSaving;
        this.atWork = atWork;
        this.offline = offline;
        this.info = info;
        this.question = question;
        gameLoading.DataLoadingFinishedStream.Take(1).SelectMany(_ => reachability.StatusStream)
            .Where(isReachable => isReachable && account.UserAuthenticated && Preferences.Has(MissingUpload))
            .Subscribe(_ => UploadWhatIsMissing()).AddToDisposeBag(disposeBag);
        // Whoever goes to another computer doesn't always log out first.
        gameLoading.DataLoadingFinishedStream.Take(1).SelectMany(_ => Observable.Interval(BackupInterval, Stage.Current.Scheduler))
            .Where(_ => account.IsKept && !cloudSaveSynchronization.SynchronizationInProgress && !Preferences.Has(MissingUpload))
            .Subscribe(_ => BackUp()).AddToDisposeBag(disposeBag);
    }

    private static IPreferences Preferences => Stage.Current.Device.Preferences;

    public void Connect(string welcome) => TellHowItEnds(cloudSaveSynchronization.CheckCloudAccountState().SelectMany(state => state switch
    {
        CloudAccountState.NewAccount => Upload().AndThen(() => Then(() => TellNews(welcome, ScriptLocalization.POPUP_AUTHENTICATION_INFO.SUCCESSFUL_REGISTRATION)))
            .Catch((Exception _) => Then(() => TellNews(welcome, ScriptLocalization.POPUP_AUTHENTICATION_INFO.UPLOAD_FAILED))),
        CloudAccountState.MigrationPossible => Then(AskToReplace),
        CloudAccountState.MigrationCooldown => Then(TellCooldown),
        _ => Then(TellMissingConnection),
    }));

    public void Disconnect() => TellHowItEnds(lastBackup.AndThen(userSecurity.CallSecurityCheck).SelectMany(status =>
    {
        switch (status)
        {
            case HttpStatusCode.OK or HttpStatusCode.NoContent:
                return Upload().AndThen(() => Then(cloudSaveSynchronization.HandleLogOut));
            case HttpStatusCode.Unauthorized:
                // What is here is out of date and must not replace what the other device has saved.
                return Then(() => Tell(
                    ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
                    ScriptLocalization.POPUP_AUTHENTICATION_INFO.ACCOUNT_TRANSFERED,
                    ScriptLocalization.GENERAL.OKAY,
                    cloudSaveSynchronization.HandleLogOut));
            default:
                return Observable.Throw<Action>(new RequestException($"The security check answered {(int)status}."));
        }
    }));

    public void Dispose() => disposeBag.ClearDisposables();

    private static IObservable<Action> Then(Action action) => Observable.Return(action);

    /// <summary>Covers the screen meanwhile: what the player did now would be in no save.</summary>
    private void TellHowItEnds(IObservable<Action> work)
    {
        atWork.Begin();
        work.Do(tell =>
        {
            atWork.End();
            tell();
        }).Subscribe(_ => { }, fault =>
        {
            Log.Error(fault);
            atWork.End();
            TellWhyNot(fault);
        }).AddToDisposeBag(disposeBag);
    }

    private IObservable<Unit> Upload() => Observable.Defer(() =>
    {
        Preferences.SetInt(MissingUpload, 1);
        return gameSaving.Save()
            ? cloudSaveSynchronization.SyncSavesInCloud().Do(_ => { }, () => Preferences.Remove(MissingUpload))
            : Observable.Throw<Unit>(new IOException("The progress isn't on the disk."));
    });

    private void UploadWhatIsMissing() => cloudSaveSynchronization.CheckCloudAccountState().Subscribe(state =>
    {
        if (state == CloudAccountState.NewAccount)
            Upload().Subscribe(_ => { }, fault => Log.Error(fault.Message)).AddToDisposeBag(disposeBag);
        else if (state != CloudAccountState.ConnectionProblem)
        {
            // Another device was quicker. This one keeps what it has, and must not replace what is there.
            Preferences.Remove(MissingUpload);
            account.LogOut();
        }
    }).AddToDisposeBag(disposeBag);

    /// <summary>Another device may have taken over the account since. Then its restaurant counts, not this one.</summary>
    private void BackUp()
    {
        var backup = new AsyncSubject<Unit>();
        lastBackup = backup;
        userSecurity.CallSecurityCheck()
            .Where(status => status is HttpStatusCode.OK or HttpStatusCode.NoContent && account.IsKept && gameSaving.Save())
            .SelectMany(_ => cloudSaveSynchronization.SyncSavesInCloud())
            .Catch((Exception fault) =>
            {
                Log.Info($"The account's copy is a little older: {fault.Message}");
                return Observable.Empty<Unit>();
            })
            .Subscribe(backup);
    }

    private void AskToReplace() => question.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN,
            ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOGIN_REMINDER,
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN_AND_ERASE,
            ScriptLocalization.GENERAL.BACK,
            IsActionDestructive: true),
        Replace,
        account.LogOut);

    private void Replace()
    {
        atWork.Begin();
        cloudSaveSynchronization.SyncSavesOnDevice(forceSceneReload: true).Finally(atWork.End).Subscribe(_ => { }, fault =>
        {
            Log.Error(fault);
            // Signed in, this device's progress would some day replace the account's.
            account.LogOut();
            Tell(ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN, ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOGIN_FAILED, ScriptLocalization.GENERAL.OKAY);
        });
    }

    // ---- What the player is told

    private void TellNews(string welcome, string news) => Tell(welcome, news, ScriptLocalization.GENERAL.OKAY);

    private void TellCooldown()
    {
        account.LogOut();
        Tell(ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN, ScriptLocalization.POPUP_AUTHENTICATION_INFO.MIGRATION_COOLDOWN, ScriptLocalization.GENERAL.BACK);
    }

    private void TellMissingConnection()
    {
        account.LogOut();
        offline.OpenPopup(ScriptLocalization.GENERAL.OKAY, () => { });
    }

    /// <summary>Everything has stayed as it was, unless the backend has ended the session.</summary>
    private void TellWhyNot(Exception fault)
    {
        var (title, description) = fault switch
        {
            IOException or UnauthorizedAccessException => (
                ScriptLocalization.POPUP_SAVING_FAILED.TITLE, ScriptLocalization.POPUP_SAVING_FAILED.DESCRIPTION.Replace("#1", $"\n{SavePaths.Saves}\n")),
            _ when account.UserAuthenticated => (
                ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE, ScriptLocalization.POPUP_AUTHENTICATION_INFO.CANNOT_DISCONNECT),
            _ => (ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS, ScriptLocalization.POPUP_AUTHENTICATION_INFO.SESSION_ENDED),
        };
        Tell(title, description, ScriptLocalization.GENERAL.OKAY);
    }

    private void Tell(string title, string description, string button, Action? onConfirmAction = null) =>
        info.OpenPopup(new(title, description, button), onConfirmAction);
}
