using Sizzlecrest.Engine;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Finds what the tutorial speaks of by its name.</summary>
public interface ITutorialObjectFinder
{
    /// <summary>The object arrives one frame later; until then nobody can touch the screen.</summary>
    IObservable<SceneObject> GetReference(string rootName, string? partName = null);
}
