using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Engine.Ui;

/// <summary>What a template says about its shapes. Each word changes the object and returns it.</summary>
public static class ShapeWords
{
    /// <summary>Gives a name to be found by.</summary>
    public static SceneObject Named(this SceneObject shape, string name)
    {
        shape.Name = name;
        return shape;
    }

    /// <summary>Gives a tag to be found by.</summary>
    public static SceneObject Tagged(this SceneObject shape, string tag)
    {
        shape.Tag = tag;
        return shape;
    }

    /// <summary>Switched off until somebody shows it.</summary>
    public static SceneObject Hidden(this SceneObject shape)
    {
        shape.SetActive(false);
        return shape;
    }

    /// <summary>Adds children behind those it has.</summary>
    public static SceneObject Holding(this SceneObject shape, params ReadOnlySpan<SceneObject> children)
    {
        foreach (var child in children)
            child.SetParent(shape);
        return shape;
    }

    // ---- Components

    /// <summary>Adds a component, or changes the one that is there.</summary>
    public static SceneObject With<T>(this SceneObject shape, Action<T>? fill = null) where T : Component, new()
    {
        if (shape.Get<T>() is { } found)
            fill?.Invoke(found);
        else
            shape.Add(fill);
        return shape;
    }

    /// <summary>Adds a component (or finds the one that is there) and hands it out.</summary>
    public static SceneObject With<T>(this SceneObject shape, out T component) where T : Component, new()
    {
        component = shape.Get<T>() ?? shape.Add<T>();
        return shape;
    }

    /// <summary>Hands the object itself out.</summary>
    public static SceneObject As(this SceneObject shape, out SceneObject same) => same = shape;

    // ---- Size and place

    /// <summary>Gives a fixed size, whatever the contents need.</summary>
    public static SceneObject Sized(this SceneObject shape, float width, float height) => shape.Wide(width).High(height);

    /// <summary>Gives a fixed width, whatever the contents need.</summary>
    public static SceneObject Wide(this SceneObject shape, float width)
    {
        shape.Require<UiRect>().Width = width;
        shape.With<LayoutElement>(element => (element.MinWidth, element.PreferredWidth) = (width, width));
        shape.Get<SizeFitter>()?.FitsWidth = false;
        return shape;
    }

    /// <summary>Gives a fixed height, whatever the contents need.</summary>
    public static SceneObject High(this SceneObject shape, float height)
    {
        shape.Require<UiRect>().Height = height;
        shape.With<LayoutElement>(element => (element.MinHeight, element.PreferredHeight) = (height, height));
        shape.Get<SizeFitter>()?.FitsHeight = false;
        return shape;
    }

    /// <summary>Takes shares of the space that a row or column has left over.</summary>
    public static SceneObject Growing(this SceneObject shape, float across = 1, float up = 0) =>
        shape.With<LayoutElement>(element => (element.FlexibleWidth, element.FlexibleHeight) = (across, up));

    /// <summary>As large as its contents, where no row or column decides.</summary>
    public static SceneObject Fitted(this SceneObject shape)
    {
        var element = shape.Get<LayoutElement>();
        return shape.With<SizeFitter>(fitter =>
            (fitter.FitsWidth, fitter.FitsHeight) = (element?.PreferredWidth is null, element?.PreferredHeight is null));
    }

    /// <summary>Stands at a place of its parent, apart from any row or column, moved by x and y.</summary>
    public static SceneObject At(this SceneObject shape, Vector2 place, float x = 0, float y = 0) =>
        shape.Fitted().Free().With<UiRect>(rect =>
        {
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = place;
            rect.AnchoredPosition = new(x, y);
        });

    /// <summary>Fills its parent up to these distances from the edges, apart from any row or column.</summary>
    public static SceneObject Filling(this SceneObject shape, float left = 0, float top = 0, float right = 0, float bottom = 0) =>
        shape.Free().With<UiRect>(rect => rect.Stretch(left, top, right, bottom));

    /// <summary>Is left alone by the row or column that it lies in.</summary>
    public static SceneObject Free(this SceneObject shape) => shape.With<LayoutElement>(element => element.IgnoresLayout = true);

    /// <summary>Turns it anticlockwise around its pivot.</summary>
    public static SceneObject Turned(this SceneObject shape, float degrees)
    {
        shape.LocalTurn = degrees;
        return shape;
    }

    // ---- Contents

    /// <summary>Keeps space free inside the edges of a row, column or grid.</summary>
    public static SceneObject Padded(this SceneObject shape, Padding padding)
    {
        shape.Require<LayoutGroup>().Padding = padding;
        return shape;
    }

    /// <summary>Keeps space free between the children of a row or column.</summary>
    public static SceneObject Spaced(this SceneObject shape, float spacing)
    {
        if (shape.Get<GridLayout>() is { } grid)
            grid.Spacing = new(spacing);
        else
            shape.Require<LineLayout>().Spacing = spacing;
        return shape;
    }

    /// <summary>Where a text stands in its rectangle, or the children in their row, column or grid.</summary>
    public static SceneObject Aligned(this SceneObject shape, Vector2 place)
    {
        if (shape.Get<Label>() is { } label)
            label.Alignment = place;
        else
            shape.Require<LayoutGroup>().Alignment = place;
        return shape;
    }

    /// <summary>Makes every child as wide as its column, or as high as its row.</summary>
    public static SceneObject Stretching(this SceneObject shape)
    {
        shape.Require<LineLayout>().StretchesAcross = true;
        return shape;
    }

    /// <summary>Lies on a picture, which also keeps fingers from what is behind.</summary>
    public static SceneObject On(this SceneObject shape, string picture)
    {
        shape.With<Image>(image => image.Picture = Stage.Current.Assets.Picture(picture));
        return shape.Get<TouchArea>() is null ? shape.With<TouchArea>() : shape;
    }

    /// <summary>Tints what it draws.</summary>
    public static SceneObject Tinted(this SceneObject shape, Color color)
    {
        shape.Require<Drawable>().Color = color;
        return shape;
    }

    /// <summary>Cuts off what hangs over its edges.</summary>
    public static SceneObject Clipped(this SceneObject shape) => shape.With<Mask>();
}
