using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>When the main scene can't be built, from rules that make no sense for example, the player can let everything load again.</summary>
public sealed class FailedScene(GameSystemPopups gameSystemPopups, IScenesManagementCenter scenesManagementCenter)
{
    public void Show(Exception fault)
    {
        Log.Error(fault);
        ErrorReporting.ReportException("Main scene failed", fault.Message, fault.StackTrace ?? "");
        var popup = gameSystemPopups.ServerConnectionErrorPopup;
        popup.ActivateConnectionErrorPopup(
            ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE.ToUpperInvariant(), new RequestException(fault.Message), () =>
            {
                popup.HideError();
                scenesManagementCenter.LoadSceneAsync(Scenes.LoadingScene);
            });
    }
}
