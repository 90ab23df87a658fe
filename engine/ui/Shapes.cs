using System.Numerics;
using Sizzlecrest.Engine.Resources;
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
        var made = Make(Assets.NameOf(path), []);
        image = made.Add<Image>(image => image.Picture = Stage.Current.Assets.Picture(path));
        if (image.Picture is { } picture)
            made.Require<UiRect>().Size = picture.Size;
        return made;
    }

    /// <summary>A text that stays as it is.</summary>
    public static SceneObject Label(string text, TextStyle style) => Label(out _, style, text);

    /// <summary>A text that is filled in later.</summary>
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

    /// <summary>A window onto a larger content, which scrolls up and down, or sideways.</summary>
    public static SceneObject Scroll(out ScrollView scroll, SceneObject content, bool isAcross = false)
    {
        var inside = content.Free().Fitted().With<UiRect>(rect =>
        {
            // Full width (or height) of the window, as long as it needs in the other direction.
            (rect.AnchorMin, rect.AnchorMax) = isAcross ? (Align.LowerLeft, Align.UpperLeft) : (Align.UpperLeft, Align.UpperRight);
            (rect.Pivot, rect.SizeDelta) = (Align.UpperLeft, Vector2.Zero);
        }).With<SizeFitter>(fitter => (fitter.FitsWidth, fitter.FitsHeight) = (isAcross, !isAcross));
        return Make("Scroll", [inside]).With<Mask>().With<ScrollView>(view =>
            (view.Content, view.ScrollsAcross, view.ScrollsUp) = (inside.Require<UiRect>(), isAcross, !isAcross)).With(out scroll);
    }

    /// <summary>A progress bar: the bar's picture grows within the track's.</summary>
    public static SceneObject ProgressBar(out Slider slider, string track, string bar, float inset = 0)
    {
        var inside = Picture(bar).Named("Bar").Filling();
        return Picture(track).Named("Progress").Holding(Box(inside).Filling(inset, inset, inset, inset))
            .With<Slider>(slider => slider.Bar = inside.Require<UiRect>()).With(out slider);
    }

    /// <summary>A line that the player writes in, on a picture.</summary>
    public static SceneObject Field(out TextField field, string picture, TextStyle style, string hint, TextStyle hintStyle, float inset = 30)
    {
        var mark = Box().Named("Caret").With<Image>(caret => caret.Color = style.Color).With<UiRect>(rect =>
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.Size) = (Align.Left, Align.Left, Align.Centre, new(5, style.Size)));
        var written = Label(out var label, style).Filling().Aligned(Align.Left).Holding(mark);
        (label.Wraps, label.HasTags) = (false, false);
        var selection = Box().Named("Selection").With<Image>(image => image.Color = style.Color.WithAlpha(.25f)).Sized(0, style.Size * 1.2f).At(Align.Left);
        var made = Picture(picture).Named("Field").Holding(Box(
            Label(out var hintLabel, hintStyle, hint).Filling().Aligned(Align.Left), selection, written).Filling(inset, 0, inset, 0).Clipped());
        return made.With<TextField>(made => (made.Label, made.Hint, made.Caret, made.Selection) = (label, hintLabel, mark.Get<Image>(), selection.Get<Image>())).With(out field);
    }

    /// <summary>An object with a rectangle and children.</summary>
    public static SceneObject Make(string name, ReadOnlySpan<SceneObject> children)
    {
        var made = new SceneObject(name);
        made.Add<UiRect>();
        return made.Holding(children);
    }
}
