using System.Net;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Leads from the start of the program to the loading of the first scene. Whatever fails, the player can try again.</summary>
public sealed class GameRoot
{
    /// <summary>If the same answer came at once, the tap would seem to have done nothing.</summary>
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(.7);

    private readonly UserValidation userValidation;
    private readonly IScenesManagementCenter scenesManagementCenter;
    private readonly DamagedSaves damagedSaves;
    private readonly GameSystemPopups gameSystemPopups;
    private readonly InstallationInfo installationInfo;
    private readonly MigrationValidation migrationValidation;
    private readonly CloudServicesImpl cloudServices;
    private readonly CloudSaveSynchronization cloudSaveSynchronization;

    public GameRoot(
        ProjectInitializer projectInitializer,
        UserValidation userValidation,
        IScenesManagementCenter scenesManagementCenter,
        DamagedSaves damagedSaves,
        GameSystemPopups gameSystemPopups,
        InstallationInfo installationInfo,
        MigrationValidation migrationValidation,
        CloudServicesImpl cloudServices,
        CloudSaveSynchronization cloudSaveSynchronization)
    {
        this.userValidation = userValidation;
        this.scenesManagementCenter = scenesManagementCenter;
        this.damagedSaves = damagedSaves;
        this.gameSystemPopups = gameSystemPopups;
        this.installationInfo = installationInfo;
        this.migrationValidation = migrationValidation;
        this.cloudServices = cloudServices;
        this.cloudSaveSynchronization = cloudSaveSynchronization;
        projectInitializer.InitializeStream.Take(1).Subscribe(_ => InitializeGame());
    }

    private void InitializeGame() => userValidation.ValidateUser().Take(1).Do(ProcessValidationResult).Subscribe(
        _ => { },
        fault =>
        {
            Log.Error(fault);
            if (fault is IOException or UnauthorizedAccessException)
                gameSystemPopups.DiskErrorPopup.Tell(SavingTrouble.Title, SavingTrouble.Description, InitializeGame);
            else
                DisplayServerConnectionError();
        });

    private void ProcessValidationResult(ValidationResult result)
    {
        Log.Info($"Validation result: {result}");
        switch (result)
        {
            case ValidationResult.Ok:
                TellWhatWasCutOff(cloudSaveSynchronization.CutOff);
                scenesManagementCenter.LoadFirstScene();
                break;
            case ValidationResult.Unauthorized:
                Log.Info("Migration needed");
                MigrateIfPossible();
                break;
            case ValidationResult.SaveCorrupted:
                damagedSaves.Refuse();
                ErrorReporting.ReportException("Saves Validation Fail", "Saves validation process failed. Current saves were set aside.");
                InitializeGame();
                break;
            default:
                DisplayServerConnectionError();
                break;
        }
    }

    // ---- The progress belongs to another device by now

    private void MigrateIfPossible() => installationInfo.GetInstallationToken().SelectMany(migrationValidation.CheckMigrationStatus).Subscribe(
        state =>
        {
            switch (state)
            {
                case CloudAccountState.MigrationPossible when cloudServices.Authentication.UserAuthenticated:
                    AskWhichRestaurant();
                    break;
                case CloudAccountState.MigrationPossible:
                    // There is no account that could have another one.
                    Play(cloudSaveSynchronization.ClaimOwnProgress());
                    break;
                case CloudAccountState.MigrationCooldown:
                    TellToWait();
                    break;
                default:
                    DisplayServerConnectionError();
                    break;
            }
        },
        _ => DisplayServerConnectionError());

    /// <summary>Both devices have played since they parted, and nobody but the player knows which progress is worth more.</summary>
    private void AskWhichRestaurant() => gameSystemPopups.AccountConnectionTwoOptionsPopup.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
            string.Join('\n', [ScriptLocalization.POPUP_AUTHENTICATION_INFO.TWO_RESTAURANTS, .. ThisRestaurant()]),
            ScriptLocalization.POPUP_AUTHENTICATION.TAKE_FROM_ACCOUNT,
            ScriptLocalization.POPUP_AUTHENTICATION.KEEP_DEVICE,
            IsActionDestructive: true)
        { NeedsAnswer = true },
        () => Play(cloudSaveSynchronization.SyncSavesOnDevice(forceSceneReload: false)),
        () => Play(cloudSaveSynchronization.ClaimOwnProgress()));

    private static IEnumerable<string> ThisRestaurant() =>
        LoadedRecords.Glance() is var (country, cheferyLevel) ? [AccountTexts.ThisRestaurant(country, cheferyLevel)] : [];

    private void TellToWait() => gameSystemPopups.AccountConnectionTwoOptionsPopup.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
            ScriptLocalization.POPUP_AUTHENTICATION_INFO.WAIT_OR_START_OVER,
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_OUT_AND_START_OVER,
            ScriptLocalization.GENERAL.RETRY,
            IsActionDestructive: true),
        () => Play(Observable.Defer(() =>
        {
            cloudSaveSynchronization.StartOver();
            return Observable.Empty<Unit>();
        })),
        () => Observable.Timer(Pause, Stage.Current.Scheduler).Subscribe(_ => InitializeGame()));

    /// <summary>Opens the restaurant once its progress belongs to this device. After a failure everything is asked again.</summary>
    private void Play(IObservable<Unit> migration) => migration.Subscribe(
        _ => { },
        fault =>
        {
            Log.Error(fault);
            gameSystemPopups.AccountConnectionInfoPopup.OpenPopup(
                fault is RequestException { StatusCode: HttpStatusCode.Unauthorized } && !cloudServices.Authentication.UserAuthenticated
                    ? new(
                        ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
                        ScriptLocalization.POPUP_AUTHENTICATION_INFO.SESSION_ENDED,
                        ScriptLocalization.GENERAL.OKAY)
                    : new(
                        ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE,
                        ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO,
                        ScriptLocalization.GENERAL.RETRY),
                InitializeGame);
        },
        InitializeGame);

    private void TellWhatWasCutOff(CutOff cutOff)
    {
        if (cutOff == CutOff.Nothing)
            return;
        var (title, description) = cutOff == CutOff.LogIn
            ? (ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN, ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOGIN_FAILED)
            : (ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS, ScriptLocalization.POPUP_AUTHENTICATION_INFO.DISCONNECT_REMINDER);
        gameSystemPopups.AccountConnectionInfoPopup.OpenPopup(new(title, description, ScriptLocalization.GENERAL.OKAY));
    }

    private void DisplayServerConnectionError() => gameSystemPopups.ServerConnectionErrorPopup.ActivateConnectionErrorPopup(
        ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE.ToUpperInvariant(),
        new InvalidOperationException(ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO),
        () =>
        {
            gameSystemPopups.ServerConnectionErrorPopup.HideError();
            InitializeGame();
        });
}
