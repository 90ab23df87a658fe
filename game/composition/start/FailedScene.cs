using System.Collections;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>
/// When the main scene can't be built, everything loads again: by itself if new rules may be the cause and there are others, otherwise when
/// the player says so.
/// </summary>
public sealed class FailedScene(GameSystemPopups gameSystemPopups, IScenesManagementCenter scenesManagementCenter, SaveSet saveSet, RulesReader rules)
{
    private bool hasProgressFailed;

    /// <summary>Until everything loads again. There is no main scene to look at meanwhile.</summary>
    public bool IsShown { get; private set; }

    /// <returns>Whether the player is told.</returns>
    public bool Show(Exception fault)
    {
        Log.Error(fault);
        ErrorReporting.ReportException("Main scene failed", fault.Message, fault.StackTrace ?? "");
        IsShown = true;
        if (rules.Refuse())
        {
            Stage.Current.Routines.Start(null, LoadAgainByItself());
            return false;
        }
        var reason = fault is UnreadableRulesException ? ScriptLocalization.POPUP_OPENING_FAILED.SERVER_AT_FAULT : ScriptLocalization.POPUP_OPENING_FAILED.DESCRIPTION;
        gameSystemPopups.DiskErrorPopup.Tell(ScriptLocalization.POPUP_OPENING_FAILED.TITLE, reason, LoadAgain);
        return true;
    }

    /// <summary>The progress was read, but nothing can be made of it. If other rules don't help, the set before takes its place.</summary>
    public void ShowForProgress(Exception fault)
    {
        if (!Show(fault))
            return;
        if (hasProgressFailed)
            saveSet.GoBack();
        hasProgressFailed = !hasProgressFailed;
    }

    private IEnumerator LoadAgainByItself()
    {
        yield return Wait.For(scenesManagementCenter.SceneLoadedStream.Take(1));
        // Whoever waits for the main scene looks first whether it's there.
        yield return null;
        LoadAgain();
    }

    private void LoadAgain()
    {
        IsShown = false;
        scenesManagementCenter.LoadSceneAsync(Scenes.LoadingScene);
    }
}
