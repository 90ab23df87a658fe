namespace Sizzlecrest.Progress.Missions;

/// <summary>Opens what there is to say about the current mission: what to do, or what it pays.</summary>
public sealed class MissionPopupsManager(
    IMissionsManager missionsManager, MissionPopupViewModel missionPopup, MissionCompletedPopupViewModel missionCompletedPopup)
{
    public void OpenPopup()
    {
        if (missionsManager.IsMissionCompleted)
            missionCompletedPopup.OpenPopup();
        else
            missionPopup.OpenPopup();
    }
}
