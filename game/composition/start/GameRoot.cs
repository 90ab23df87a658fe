using System.Reactive.Linq;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Leads from the start of the program to the loading of the first scene. Whatever fails, the player can try again.</summary>
public sealed class GameRoot
{
    private readonly UserValidation userValidation;
    private readonly IScenesManagementCenter scenesManagementCenter;
    private readonly SaveSet saveSet;
    private readonly GameSystemPopups gameSystemPopups;

    public GameRoot(
        ProjectInitializer projectInitializer,
        UserValidation userValidation,
        IScenesManagementCenter scenesManagementCenter,
        SaveSet saveSet,
        GameSystemPopups gameSystemPopups)
    {
        this.userValidation = userValidation;
        this.scenesManagementCenter = scenesManagementCenter;
        this.saveSet = saveSet;
        this.gameSystemPopups = gameSystemPopups;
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
                scenesManagementCenter.LoadFirstScene();
                break;
            case ValidationResult.SaveCorrupted:
                saveSet.Refuse();
                ErrorReporting.ReportException("Saves Validation Fail", "Saves validation process failed. Current saves were set aside.");
                InitializeGame();
                break;
            default:
                DisplayServerConnectionError();
                break;
        }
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
