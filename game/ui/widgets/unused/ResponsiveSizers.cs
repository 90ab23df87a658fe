/*
 * Holds the steps that fit a text and its container to a set of ResponsiveUiRules. They keep no
 * state and pass their findings on through the text itself: the font step sets EnableAutoSizing,
 * and the width step reads it, so the font step has to come first. The height step changes only
 * the container's height.
 */
namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Fits one thing about a text and its container.</summary>
public interface IResponsiveSizer
{
    void Process(IResponsiveText textComponent, UiRect parentTransform, ResponsiveUiRules uiRules);
}

/// <summary>Lets the letters shrink when the text is too wide.</summary>
public sealed class ResponsiveSizerFontSizer : IResponsiveSizer
{
    public void Process(IResponsiveText textComponent, UiRect parentTransform, ResponsiveUiRules uiRules) =>
        textComponent.EnableAutoSizing = IsTextTooWide(textComponent, uiRules);

    /// <summary>
    /// With a MaxWidth of 250 and paddings of 32, 250 - 64 = 186 is left for the text. A width of
    /// exactly 186 still fits.
    /// </summary>
    public static bool IsTextTooWide(IResponsiveText textComponent, ResponsiveUiRules uiRules) =>
        textComponent.GetPreferredValues().X > uiRules.MaxWidth - 2 * uiRules.PaddingsHorizontal;
}

/// <summary>Makes the container as wide as the text needs.</summary>
public sealed class ResponsiveSizerCalculateWidthWithPaddings : IResponsiveSizer
{
    public void Process(IResponsiveText textComponent, UiRect parentTransform, ResponsiveUiRules uiRules)
    {
        float textWidth, width;
        if (textComponent.EnableAutoSizing)
        {
            (textWidth, width) = (uiRules.MaxWidth - 2 * uiRules.PaddingsHorizontal, uiRules.MaxWidth);
        }
        else
        {
            // The preferred width depends on the letter size, so the full size is set before
            // measuring.
            textComponent.FontSize = uiRules.MaxFontSize;
            textWidth = textComponent.GetPreferredValues().X;
            width = textWidth + 2 * uiRules.PaddingsHorizontal;
            // With a MinWidth of 100 and paddings of 32, a text 20 wide gives 84, so the container
            // becomes 100 wide while the text's own rectangle stays at 20.
            if (IsWidthTooLow(width, uiRules))
                width = uiRules.MinWidth;
        }
        textComponent.UiRect.SizeDelta = new(textWidth, textComponent.UiRect.Height);
        parentTransform.SizeDelta = new(width, parentTransform.Height);
    }

    public static bool IsWidthTooLow(float width, ResponsiveUiRules uiRules) => width < uiRules.MinWidth;
}

public sealed class ResponsiveSizerSetHeight : IResponsiveSizer
{
    public void Process(IResponsiveText textComponent, UiRect parentTransform, ResponsiveUiRules uiRules) =>
        parentTransform.SizeDelta = parentTransform.SizeDelta with { Y = uiRules.Height };
}
