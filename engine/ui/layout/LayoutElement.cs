namespace Sizzlecrest.Engine.Ui;

/// <summary>Says how a layout treats this object, over what its contents ask for.</summary>
public sealed class LayoutElement : Component
{
    private float? minWidth, minHeight, preferredWidth, preferredHeight, flexibleWidth, flexibleHeight;
    private bool ignoresLayout;
    private SceneObject? placeholder;

    /// <summary>Leaves the object where it is, and its place to the others.</summary>
    public bool IgnoresLayout
    {
        get => ignoresLayout;
        set
        {
            if (ignoresLayout == value)
                return;
            ignoresLayout = value;
            Owner.Parent?.Get<LayoutGroup>()?.MembersChanged();
        }
    }

    /// <summary>A sibling at whose place the object is laid out, wherever it is drawn itself.</summary>
    public SceneObject? Placeholder
    {
        get => placeholder;
        set
        {
            placeholder = value;
            Owner.Parent?.Get<LayoutGroup>()?.MembersChanged();
        }
    }

    /// <summary>It never gets less; null leaves that to its contents.</summary>
    public float? MinWidth { get => minWidth; set => Change(ref minWidth, value); }

    /// <summary>It never gets less; null leaves that to its contents.</summary>
    public float? MinHeight { get => minHeight; set => Change(ref minHeight, value); }

    /// <summary>It gets this where there is room; null leaves that to its contents.</summary>
    public float? PreferredWidth { get => preferredWidth; set => Change(ref preferredWidth, value); }

    /// <summary>It gets this where there is room; null leaves that to its contents.</summary>
    public float? PreferredHeight { get => preferredHeight; set => Change(ref preferredHeight, value); }

    /// <summary>The share of the width that it gets when some is left over.</summary>
    public float? FlexibleWidth { get => flexibleWidth; set => Change(ref flexibleWidth, value); }

    /// <summary>The share of the height that it gets when some is left over.</summary>
    public float? FlexibleHeight { get => flexibleHeight; set => Change(ref flexibleHeight, value); }

    internal Wish? Over(Wish? content, Axis axis)
    {
        var (min, preferred, flexible) = axis == Axis.Horizontal
            ? (minWidth, preferredWidth, flexibleWidth)
            : (minHeight, preferredHeight, flexibleHeight);
        if (min is null && preferred is null && flexible is null)
            return content;
        var wished = preferred ?? content?.Preferred ?? min ?? 0;
        var least = min ?? Math.Min(content?.Min ?? wished, wished);
        return new(least, Math.Max(least, wished), flexible ?? content?.Flexible ?? 0);
    }

    private void Change(ref float? field, float? value)
    {
        if (field == value)
            return;
        field = value;
        Owner.Get<UiRect>()?.MarkLayout();
    }
}
