using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Refuses saves that can't be used. What that costs for good is told, and it never costs the account's copy as well.</summary>
public sealed class DamagedSaves(SaveSet saveSet, CloudSaveSynchronization cloudSaveSynchronization, GameSystemPopups gameSystemPopups)
{
    /// <summary>What is lost, until the player hears of it.</summary>
    private const string UntoldLoss = "UntoldLoss";

    private static IPreferences Preferences => Stage.Current.Device.Preferences;

    /// <param name="unreadable">The file that the game couldn't read although it looks whole.</param>
    public void Refuse(string? unreadable = null)
    {
        var loss = saveSet.LossByRefusal(unreadable);
        if (loss != Loss.Nothing)
        {
            // It comes first: the program may end in the middle of the refusal.
            Preferences.SetInt(UntoldLoss, (int)loss);
            cloudSaveSynchronization.Part();
        }
        saveSet.Refuse(unreadable);
    }

    /// <summary>Says what is lost, once.</summary>
    public void Tell()
    {
        if (!Preferences.Has(UntoldLoss))
            return;
        Tell(gameSystemPopups, (Loss)Preferences.GetInt(UntoldLoss));
        Preferences.Remove(UntoldLoss);
    }

    public static void Tell(GameSystemPopups popups, Loss loss)
    {
        var description = loss == Loss.All ? ScriptLocalization.POPUP_SAVES_DAMAGED.NEW_GAME : ScriptLocalization.POPUP_SAVES_DAMAGED.PART;
        popups.DiskErrorPopup.Tell(ScriptLocalization.POPUP_SAVES_DAMAGED.TITLE, description.Replace("#1", $"\n{SavePaths.Refused}\n"));
    }
}
