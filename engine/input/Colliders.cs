using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Input;

/// <summary>The running colliders of all scenes.</summary>
public sealed class Colliders
{
    private readonly List<Collider> colliders = [];
    private readonly Stage stage;

    internal Colliders(Stage stage) => this.stage = stage;

    /// <summary>The frontmost collider at a place in the scene: the one whose object is drawn last.</summary>
    public Collider? At(Vector2 scenePoint)
    {
        Collider? found = null;
        foreach (var collider in colliders)
        {
            if (collider.Contains(scenePoint) && (found is null || stage.Screen.IsInFront(collider.Owner, found.Owner)))
                found = collider;
        }
        return found;
    }

    /// <summary>The frontmost collider that a camera shows at a point of the screen.</summary>
    public Collider? At(Vector2 screenPoint, Camera camera) => At(camera.ToScene(screenPoint));

    internal void Add(Collider collider) => colliders.Add(collider);

    internal void Remove(Collider collider) => colliders.Remove(collider);
}
