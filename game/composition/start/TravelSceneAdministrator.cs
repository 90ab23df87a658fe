using System.Collections;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Countries.Flight;

namespace Sizzlecrest.Composition;

/// <summary>What happens behind the sky: the restaurant that is left closes, the next one opens, and the plane brings the player there.</summary>
public sealed class TravelSceneAdministrator : Component
{
    private const float PlaneEnterDelay = .5f;
    private const float PlaneExitDelay = 4;

    private IScenesManagementCenter scenesManagementCenter = null!;
    private FailedScene failedScene = null!;
    private TravelAnimation travelAnimation = null!;

    public void ConstructWithInjection(IScenesManagementCenter scenesManagementCenter, FailedScene failedScene, TravelAnimation travelAnimation)
    {
        this.scenesManagementCenter = scenesManagementCenter;
        this.failedScene = failedScene;
        this.travelAnimation = travelAnimation;
    }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        StartRoutine(Travel());
    }

    private IEnumerator Travel()
    {
        yield return travelAnimation.StartTravelAnimation();
        yield return scenesManagementCenter.UnloadSceneAsync(Scenes.MainSceneName);
        yield return scenesManagementCenter.LoadSceneAsync(Scenes.MainSceneName);
        if (failedScene.IsShown)
        {
            // The player lets everything load again, behind the loading screen.
            yield return Wait.Until(() => Stage.Scenes.Find(Scenes.LoadingScene) is not null);
        }
        else
        {
            yield return Wait.Seconds(PlaneEnterDelay);
            travelAnimation.MovePlaneIn();
            yield return Wait.Seconds(PlaneExitDelay);
            yield return travelAnimation.FinishTravelAnimation();
        }
        scenesManagementCenter.UnloadSceneAsync(Scenes.TravelSceneName);
    }
}
