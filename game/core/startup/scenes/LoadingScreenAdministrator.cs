using System.Collections;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Core.Startup;

/// <summary>What happens behind the loading screen: the rules are fetched, the main scene is built, and the screen goes.</summary>
public sealed class LoadingScreenAdministrator : Component, ILoadable
{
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
        using (serverCommunication.LoadingProgressStream.Subscribe(loadingProgressSubject.OnNext))
            yield return serverCommunication.Load();
        scenesManagementCenter.SceneLoadedStream
            .FirstAsync(name => name == Scenes.MainSceneName)
            .Subscribe(_ => scenesManagementCenter.UnloadSceneAsync(Scenes.LoadingScene));
        scenesManagementCenter.LoadSceneAsync(Scenes.MainSceneName);
    }
}
