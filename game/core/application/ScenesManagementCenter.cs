using System.Collections;
using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Core.Application;

/// <summary>Loads scenes beside each other, and runs what a new scene has to do before it is ready.</summary>
public sealed class ScenesManagementCenter : Component, IScenesManagementCenter
{
    private readonly Subject<SceneLoadingState> loadingStateSubject = new();
    private readonly Subject<string> sceneLoadedSubject = new();
    private readonly Subject<float> loadingProgressSubject = new();
    private readonly DisposeBag disposableBag = new();
    private IInternalTimer internalTimer = null!;

    public IObservable<SceneLoadingState> LoadingStateStream => loadingStateSubject.AsObservable();

    public IObservable<float> LoadingProgressStream => loadingProgressSubject.AsObservable();

    public IObservable<string> SceneLoadedStream => sceneLoadedSubject.AsObservable();

    public void ConstructWithInjection(IInternalTimer internalTimer) => this.internalTimer = internalTimer;

    public void AddToDisposables(IDisposable disposable) => disposableBag.AddDisposable(disposable);

    public void LoadFirstScene() => StartRoutine(LoadSceneData());

    public Routine LoadSceneAsync(string sceneName)
    {
        loadingStateSubject.OnNext(SceneLoadingState.Initialized);
        return StartRoutine(LoadScene(sceneName));
    }

    public Routine UnloadSceneAsync(string sceneName) => StartRoutine(UnloadScene(sceneName));

    private IEnumerator LoadScene(string sceneName)
    {
        loadingStateSubject.OnNext(SceneLoadingState.InProgress);
        if (Stage.Scenes.Find(sceneName) is not null)
            yield return UnloadScene(sceneName);
        yield return LoadObjects(sceneName);
        yield return LoadSceneData();
        loadingStateSubject.OnNext(SceneLoadingState.Finished);
        sceneLoadedSubject.OnNext(sceneName);
    }

    private IEnumerator LoadObjects(string sceneName)
    {
        var operation = Stage.Scenes.Load(sceneName);
        while (!operation.IsDone)
        {
            loadingProgressSubject.OnNext(operation.Progress);
            yield return null;
        }
        Stage.Scenes.Active = Stage.Scenes.Find(sceneName)!;
        loadingProgressSubject.OnNext(operation.Progress);
    }

    private IEnumerator UnloadScene(string sceneName)
    {
        loadingStateSubject.OnNext(SceneLoadingState.Unloaded);
        var operation = Stage.Scenes.Unload(sceneName);
        while (!operation.IsDone)
            yield return null;
        disposableBag.ClearDisposables();
    }

    private IEnumerator LoadSceneData()
    {
        if (FindInNewScene<ILoadable>() is { } loader)
        {
            using var progress = loader.LoadingProgressStream.Subscribe(loadingProgressSubject.OnNext);
            if (internalTimer.GameLoadDate == default)
                yield return Wait.For(internalTimer.FetchDateTimeFromServer());
            yield return loader.Load();
        }
        yield return null;
    }

    private T? FindInNewScene<T>() where T : class =>
        Stage.Scenes.Loaded[^1].Roots.Select(root => root.GetInChildren<T>()).FirstOrDefault(found => found is not null);
}
