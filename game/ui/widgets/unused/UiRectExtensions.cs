using System.Numerics;

namespace Sizzlecrest.Ui.Widgets.Unused;

public static class UiRectExtensions
{
    /// <summary>The rectangle's place in the scene, its size multiplied by a scale.</summary>
    public static Rect GetWorldRect(this UiRect rt, Vector2 scale) => new(rt.WorldCorners.LowerLeft, rt.Size * scale);
}
