using System.Collections;

namespace Sizzlecrest.Core.Application;

/// <summary>Has work to do once its scene is there. The first one found in a new scene is run.</summary>
public interface ILoadable
{
    /// <summary>From 0 to 1.</summary>
    IObservable<float> LoadingProgressStream { get; }

    IEnumerator Load();
}

public static class Scenes
{
    public const string LoadingScene = "LoadingScene";
    public const string MainSceneName = "MainScene";
    public const string TravelSceneName = "TravelScene";
}
