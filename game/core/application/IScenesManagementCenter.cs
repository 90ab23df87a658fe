namespace Sizzlecrest.Core.Application;

public enum SceneLoadingState
{
    Initialized = 0,
    InProgress = 1,
    Finished = 2,
    Unloaded = 3,
}

/// <summary>Loads and unloads the game's scenes.</summary>
public interface IScenesManagementCenter
{
    IObservable<SceneLoadingState> LoadingStateStream { get; }

    /// <summary>From 0 to 1.</summary>
    IObservable<float> LoadingProgressStream { get; }

    /// <summary>The name of each scene that is ready to play.</summary>
    IObservable<string> SceneLoadedStream { get; }

    /// <summary>Keeps a subscription until the next scene has been unloaded.</summary>
    void AddToDisposables(IDisposable disposable);

    void LoadFirstScene();

    Routine UnloadSceneAsync(string sceneName);

    /// <summary>Loads a scene beside the others; one of that name is unloaded first.</summary>
    Routine LoadSceneAsync(string sceneName);
}
