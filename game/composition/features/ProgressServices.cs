/*
 * Registers event tracking, achievements and missions, with the two mission popups. Install only
 * describes the types to Bindings; RecordOwners later hands AchievementManager and MissionsManager
 * their saved records and starts them, achievements before missions.
 */
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Composition;

internal static class ProgressServices
{
    public static void Install(Bindings bind)
    {
        bind.Component<EventManager>();
        bind.New<EventsConnector>();

        bind.New<AchievementManager>();
        bind.OnDemand<AchievementsHintBuilder>();

        bind.OnDemand<MissionsRewardsBuilderStrategy>();
        bind.New<MissionsGenerator>();
        bind.New<MissionGeneratorFacade>();
        bind.New<ElsewhereMissions>();
        bind.New<MissionsManager>();
        bind.New<MissionPopupsManager>();
        bind.Popup<MissionPopupViewModel>(MissionPopupView.Build);
        bind.Popup<MissionCompletedPopupViewModel>(MissionCompletedPopupView.Build);
    }
}
