using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Ui.Input;

/// <summary>Hears of the fingers on its object's collider, as a camera sees it.</summary>
public abstract class FingerDetector : Component
{
    /// <summary>The main camera unless set.</summary>
    public Camera? CameraForRaycast { get => field ?? Stage.Screen.MainCamera; set; }

    /// <summary>The frontmost object at a point of the screen.</summary>
    protected SceneObject? ObjectAt(Vector2 screenPoint) =>
        CameraForRaycast is { } camera ? Stage.Colliders.At(screenPoint, camera)?.Owner : null;

    protected bool IsHit(Finger finger) => ObjectAt(finger.Position) == Owner;
}
