using System.Collections;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Composition;

/// <summary>What happens behind the loading screen: the rules are fetched, the main scene is built, and the screen goes.</summary>
public sealed class LoadingScreenAdministrator : Component, ILoadable
{
    /// <summary>The main scene is the rest of the way.</summary>
    private const float ShareOfRules = .6f;

    private readonly Subject<float> loadingProgressSubject = new();
    private IScenesManagementCenter scenesManagementCenter = null!;
    private ServerCommunication serverCommunication = null!;

    public IObservable<float> LoadingProgressStream => loadingProgressSubject.AsObservable();

    public void ConstructWithInjection(IScenesManagementCenter scenesManagementCenter, ServerCommunication serverCommunication)
    {
        this.scenesManagementCenter = scenesManagementCenter;
        this.serverCommunication = serverCommunication;
    }

    public IEnumerator Load()
    {
        using (serverCommunication.LoadingProgressStream.Subscribe(progress => loadingProgressSubject.OnNext(progress * ShareOfRules)))
            yield return serverCommunication.Load();
        scenesManagementCenter.SceneLoadedStream
            .FirstAsync(name => name == Scenes.MainSceneName)
            .Subscribe(_ => StartRoutine(UnloadLoadingScreen()));
        scenesManagementCenter.LoadSceneAsync(Scenes.MainSceneName);
    }

    private IEnumerator UnloadLoadingScreen()
    {
        if (Owner.Scene!.Roots.Select(root => root.Get<LoadingScreen>()).FirstOrDefault(found => found is not null) is { } screen)
            yield return screen.OpenUp();
        scenesManagementCenter.UnloadSceneAsync(Scenes.LoadingScene);
    }
}
