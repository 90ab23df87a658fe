/*
 * Two components that shift a rectangle away from the top bar or the bottom tabs by the bar's
 * height plus an extra offset. Each does so once, when first enabled, so later changes of height
 * or offset have no effect. An IGuiController must be found through the object's parents by then.
 */
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Keeps its rectangle clear of the bar at the top of the screen.</summary>
public sealed class HudDependantRect : Component
{
    public UiRectAnchorsMode VerticalAnchorsMode { get; set; }

    public float AdditionalOffsetY { get; set; }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        var rect = Owner.Require<UiRect>();
        var distance = AdditionalOffsetY + Owner.GetInParents<IGuiController>()!.HudHeight;
        // A tight rectangle is moved as a whole, while a stretched one only has its upper edge
        // lowered. A height of 100 and an offset of 20 give a Y of -120.
        if (VerticalAnchorsMode == UiRectAnchorsMode.Tight)
            rect.AnchoredPosition = rect.AnchoredPosition with { Y = -distance };
        else
            rect.UpperRightOffset = rect.UpperRightOffset with { Y = -distance };
    }
}

/// <summary>Keeps its rectangle clear of the tabs at the bottom of the screen.</summary>
public sealed class TabBarDependantRect : Component
{
    public UiRectAnchorsMode VerticalAnchorsMode { get; set; }

    public float AdditionalOffsetY { get; set; }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        var rect = Owner.Require<UiRect>();
        var distance = AdditionalOffsetY + Owner.GetInParents<IGuiController>()!.TabBarHeight;
        if (VerticalAnchorsMode == UiRectAnchorsMode.Tight)
            rect.AnchoredPosition = rect.AnchoredPosition with { Y = distance };
        else
            rect.LowerLeftOffset = rect.LowerLeftOffset with { Y = distance };
    }
}
