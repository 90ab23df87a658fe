using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>Spares the drawing of what lies behind an open card, which is most of the picture.</summary>
public sealed class KitchenCover : Component
{
    /// <summary>From the panel's edge to where it is opaque: beside its border, and below its round corners.</summary>
    private static readonly Vector2 Rim = new(20, 90);

    private Func<Rect> area = null!;
    private Camera interfaceCamera = null!;
    private Camera? camera;

    protected override void OnCreate()
    {
        base.OnCreate();
        area = Measure;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        interfaceCamera = Stage.Screen.Cameras.Last(other => other.Target is null && other.Shows(Owner));
        camera = Stage.Screen.MainCamera;
        camera?.CoveredArea = area;
    }

    /// <summary>The next card may have come already.</summary>
    protected override void OnDisable()
    {
        if (camera?.CoveredArea == area)
            camera.CoveredArea = null;
        base.OnDisable();
    }

    private Rect Measure()
    {
        if (!IsOpaque())
            return default;
        var corners = Owner.Require<UiRect>().WorldCorners;
        return Rect.Between(interfaceCamera.ToScreen(corners.LowerLeft + Rim), interfaceCamera.ToScreen(corners.UpperRight - Rim));
    }

    /// <summary>All of the interface may fade away.</summary>
    private bool IsOpaque()
    {
        for (var at = Owner; at is not null; at = at.Parent)
        {
            foreach (var component in at.Components)
            {
                if (component is Group { Alpha: < 1 })
                    return false;
            }
        }
        return true;
    }
}
