using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>When the main scene can't be built, from rules that make no sense for example, the player can let everything load again.</summary>
public sealed class FailedScene(GameSystemPopups gameSystemPopups, IScenesManagementCenter scenesManagementCenter, SaveSet saveSet)
{
    private bool hasProgressFailed;

    /// <summary>Until the player tries again. There is no main scene to look at meanwhile.</summary>
    public bool IsShown { get; private set; }

    public void Show(Exception fault)
    {
        Log.Error(fault);
        ErrorReporting.ReportException("Main scene failed", fault.Message, fault.StackTrace ?? "");
        IsShown = true;
        gameSystemPopups.DiskErrorPopup.Tell(Translations.Get("POPUP/OPENING_FAILED/TITLE"), Translations.Get("POPUP/OPENING_FAILED/DESCRIPTION"), () =>
        {
            IsShown = false;
            scenesManagementCenter.LoadSceneAsync(Scenes.LoadingScene);
        });
    }

    /// <summary>The progress was read, but nothing can be made of it. If fresh rules don't help, the set before takes its place.</summary>
    public void ShowForProgress(Exception fault)
    {
        if (hasProgressFailed)
            saveSet.GoBack();
        hasProgressFailed = !hasProgressFailed;
        Show(fault);
    }
}
