/*
 * Gives a text its box and font limits from the rules once, at construction, then lets the rules'
 * sizers fit text and container at each ChangeText.
 */
namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Keeps a text and the container around it in shape, by rules.</summary>
public sealed class TextContainerAutoresizer
{
    private readonly IResponsiveText textComponent;
    private readonly UiRect parentTransform;

    public TextContainerAutoresizer(IResponsiveText textComponent, UiRect parentTransform, ResponsiveUiRules uiRules)
    {
        (this.textComponent, this.parentTransform, Rules) = (textComponent, parentTransform, uiRules);
        var rect = textComponent.UiRect;
        rect.Pivot = rect.AnchorMin = rect.AnchorMax = Align.Centre;
        rect.SizeDelta = new(uiRules.MinWidth, uiRules.Height);
        (textComponent.FontSizeMax, textComponent.FontSizeMin, textComponent.FontSize) = (uiRules.MaxFontSize, uiRules.MinFontSize, uiRules.MaxFontSize);
    }

    /// <summary>
    /// New rules count from the next ChangeText on; the constructor's sizes aren't applied again.
    /// </summary>
    public ResponsiveUiRules Rules { get; set; }

    public void ChangeText(string text)
    {
        textComponent.SetText(text);
        // Runs after the text is set, in list order, so a later sizer meets what earlier ones
        // left.
        foreach (var sizer in Rules.ResponsiveSizers)
            sizer.Process(textComponent, parentTransform, Rules);
    }
}
