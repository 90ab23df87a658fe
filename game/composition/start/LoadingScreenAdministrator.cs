using System.Collections;
using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Composition;

/// <summary>What happens behind the loading screen: the rules are fetched, the main scene is built, and the screen goes.</summary>
public sealed class LoadingScreenAdministrator : SubscribingComponent, ILoadable
{
    private IScenesManagementCenter scenesManagementCenter = null!;
    private ServerCommunication serverCommunication = null!;
    private FailedScene failedScene = null!;

    public IObservable<float> LoadingProgressStream => serverCommunication.LoadingProgressStream;

    public void ConstructWithInjection(IScenesManagementCenter scenesManagementCenter, ServerCommunication serverCommunication, FailedScene failedScene)
    {
        this.failedScene = failedScene;
        this.scenesManagementCenter = scenesManagementCenter;
        this.serverCommunication = serverCommunication;
    }

    public IEnumerator Load()
    {
        yield return serverCommunication.Load();
        scenesManagementCenter.SceneLoadedStream
            .Where(name => name == Scenes.MainSceneName && !failedScene.IsShown)
            .Take(1)
            .Subscribe(_ => StartRoutine(UnloadLoadingScreen()))
            .AddToDisposeBag(disposeBag);
        scenesManagementCenter.LoadSceneAsync(Scenes.MainSceneName);
    }

    private IEnumerator UnloadLoadingScreen()
    {
        if (Owner.Scene!.Roots.Select(root => root.Get<LoadingScreen>()).FirstOrDefault(found => found is not null) is { } screen)
            yield return screen.OpenUp();
        scenesManagementCenter.UnloadSceneAsync(Scenes.LoadingScene);
    }
}
