using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Tells the player when the progress doesn't reach the disk: once, until it does again.</summary>
public sealed class SavingTrouble(SaveWriter saveWriter, GameSystemPopups gameSystemPopups)
{
    private bool wasTold;

    public static string Title => ScriptLocalization.POPUP_SAVING_FAILED.TITLE;

    public static string Description => ScriptLocalization.POPUP_SAVING_FAILED.DESCRIPTION.Replace("#1", $"\n{SavePaths.Saves}\n");

    /// <summary>Whether the last save isn't on the disk: what the player must hear before the program ends.</summary>
    public bool IsThere => saveWriter.FailuresInARow > 0;

    /// <summary>One failure may be a moment's; the next save mends it.</summary>
    public void Tell()
    {
        if (saveWriter.FailuresInARow >= 2 && !wasTold)
            gameSystemPopups.DiskErrorPopup.Tell(Title, Description);
        wasTold = saveWriter.FailuresInARow >= 2 || wasTold && IsThere;
    }
}
