using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Menu;

/// <summary>Bars that are as wide as the screen.</summary>
internal static class Edges
{
    public static SceneObject AlongTop(this SceneObject shape, float height) => shape.Along(1, height);

    public static SceneObject AlongBottom(this SceneObject shape, float height) => shape.Along(0, height);

    private static SceneObject Along(this SceneObject shape, float edge, float height) => shape.Free().With<UiRect>(rect =>
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (new(0, edge), new(1, edge), new(.5f, edge), new(0, height)));
}
