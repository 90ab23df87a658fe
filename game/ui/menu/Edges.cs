namespace Sizzlecrest.Ui.Menu;

/// <summary>Bars as wide as what they lie on, but for some space at both sides.</summary>
internal static class Edges
{
    public static SceneObject AlongTop(this SceneObject shape, float height, float side = 0) => shape.Along(1, height, side);

    public static SceneObject AlongBottom(this SceneObject shape, float height, float side = 0) => shape.Along(0, height, side);

    private static SceneObject Along(this SceneObject shape, float edge, float height, float side) => shape.Free().With<UiRect>(rect =>
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (new(0, edge), new(1, edge), new(.5f, edge), new(-2 * side, height)));
}
