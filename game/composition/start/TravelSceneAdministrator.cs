using System.Collections;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Idle.Countries.Flight;

namespace Sizzlecrest.Composition;

/// <summary>What happens behind the sky while the plane flies: the restaurant that is left closes, and the next one opens.</summary>
public sealed class TravelSceneAdministrator : Component
{
    /// <summary>Seconds from the plane's coming to its leaving, also when the restaurant opens sooner.</summary>
    private const float ShortestFlight = 4;

    /// <summary>A new restaurant's first frames take long.</summary>
    private const float TimeToSettle = .5f;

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
        var end = Stage.Time.Now + ShortestFlight;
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
            travelAnimation.CoverRestaurant();
            yield return Wait.Seconds(Math.Max(TimeToSettle, end - Stage.Time.Now));
            yield return travelAnimation.FinishTravelAnimation();
        }
        scenesManagementCenter.UnloadSceneAsync(Scenes.TravelSceneName);
    }
}
