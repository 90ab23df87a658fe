using System.Numerics;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// The words of a template: each makes one sleeping object with what lies in it. Import them with
/// <c>using static Sizzlecrest.Engine.Ui.Shapes</c>, and say the rest with <see cref="ShapeWords"/>.
/// </summary>
public static class Shapes
{
    /// <summary>A plain rectangle; its children stay where they are put.</summary>
    public static SceneObject Box(params ReadOnlySpan<SceneObject> children) => Make("Box", children);

    /// <summary>Places its children from left to right.</summary>
    public static SceneObject Row(params ReadOnlySpan<SceneObject> children) => Make("Row", children).With<RowLayout>();

    /// <summary>Places its children from top to bottom.</summary>
    public static SceneObject Column(params ReadOnlySpan<SceneObject> children) => Make("Column", children).With<ColumnLayout>();

    /// <summary>Places its children in cells of one size.</summary>
    public static SceneObject Grid(int columns, Vector2 cellSize, params ReadOnlySpan<SceneObject> children) =>
        Make("Grid", children).With<GridLayout>(grid =>
            (grid.Constraint, grid.ConstraintCount, grid.CellSize) = (GridConstraint.FixedColumns, columns, cellSize));

    /// <summary>An empty place that takes what is left over in a row or column.</summary>
    public static SceneObject Gap() => Make("Gap", []).Growing(1, 1);

    /// <summary>A picture from the assets, as large as it was drawn unless sized.</summary>
    public static SceneObject Picture(string path) => Picture(out _, path);

    /// <inheritdoc cref="Picture(string)"/>
    public static SceneObject Picture(out Image image, string path)
    {
        var made = Make(path[(path.LastIndexOf('/') + 1)..], []);
        image = made.Add<Image>(image => image.Picture = Stage.Current.Assets.Picture(path));
        if (image.Picture is { } picture)
            made.Require<UiRect>().Size = picture.Size;
        return made;
    }

    public static SceneObject Label(string text, TextStyle style) => Label(out _, style, text);

    public static SceneObject Label(out Label label, TextStyle style, string text = "")
    {
        var made = Make("Label", []);
        label = made.Add<Label>(label => (label.Style, label.Text) = (style, text));
        return made;
    }

    /// <summary>A picture that clicks, with its contents centred on it.</summary>
    public static SceneObject Button(out Button button, string picture, params ReadOnlySpan<SceneObject> content)
    {
        var made = Picture(out var image, picture).Named("Button").With<RowLayout>();
        button = made.Add<Button>(button => button.Image = image);
        return made.Holding(content);
    }

    /// <summary>An object with a rectangle and children.</summary>
    public static SceneObject Make(string name, ReadOnlySpan<SceneObject> children)
    {
        var made = new SceneObject(name);
        made.Add<UiRect>();
        return made.Holding(children);
    }
}
