using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Missions;

namespace Sizzlecrest.Gallery.Progress;

internal static class MissionBoards
{
    [Gallery("Capsules/Mission")]
    private static SceneObject Capsule() => Show(Play<BuyInvestmentsMission>());

    [Gallery("Capsules/Mission", "taps")]
    private static SceneObject Taps() => Show(Play<TapMission>());

    [Gallery("Capsules/Mission", "completed")]
    private static SceneObject Completed() => Show(Complete());

    private static SceneObject Show(Cast _) => MissionCapsule.Build().At(Align.Centre);

    /// <summary>A game with a mission of this kind.</summary>
    public static Cast Play<T>() where T : Mission
    {
        var cast = new Cast(1e6, 20, 3, 1, 1);
        while (typeof(T) == typeof(RestoreMission) && !cast.Get<ICheferyManager>().CheferyLevelMaxed)
            cast.Get<ICheferyManager>().UpgradeCheferyLevel();
        while (cast.Get<MissionsManager>().CurrentMission is not T)
            cast.Get<MissionsManager>().SkipMission();
        cast.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(3, 1);
        return cast;
    }

    public static Cast Complete()
    {
        var cast = Play<BuyInvestmentsMission>();
        for (var id = 0; !cast.Get<IMissionsManager>().IsMissionCompleted; id++)
            cast.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(id, 10);
        return cast;
    }
}
