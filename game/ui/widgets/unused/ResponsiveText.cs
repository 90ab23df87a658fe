/*
 * Lets the sizers work on a text through an interface instead of on a Label itself. The adapter
 * stores no values of its own: reads and writes go straight to the wrapped label. What one sizer
 * sets is therefore seen by the next, and a measurement follows the label's present text and font
 * settings.
 */
using System.Numerics;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A text as the sizers see it.</summary>
public interface IResponsiveText
{
    UiRect UiRect { get; }

    float FontSizeMax { get; set; }

    float FontSizeMin { get; set; }

    float FontSize { get; set; }

    bool EnableAutoSizing { get; set; }

    void SetText(string text);

    /// <summary>The size that the text needs as it stands.</summary>
    Vector2 GetPreferredValues();
}

public sealed class ResponsiveRichTextAdapter(Label richText) : IResponsiveText
{
    public UiRect UiRect => richText.Owner.Require<UiRect>();

    public float FontSizeMax { get => richText.FontSizeMax; set => richText.FontSizeMax = value; }

    public float FontSizeMin { get => richText.FontSizeMin; set => richText.FontSizeMin = value; }

    public float FontSize { get => richText.FontSize; set => richText.FontSize = value; }

    public bool EnableAutoSizing { get => richText.AutoSizes; set => richText.AutoSizes = value; }

    public void SetText(string text) => richText.Text = text;

    public Vector2 GetPreferredValues() => richText.PreferredSize;
}
