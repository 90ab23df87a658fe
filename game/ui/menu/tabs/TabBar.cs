using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>The bar at the bottom of the screen, higher where the screen's lower edge is cut.</summary>
public sealed class TabBar : Component
{
    public float BaseHeight { get; set; }

    public float Height => Owner.Require<UiRect>().Height;

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<UiRect>().Height = BaseHeight + SafeAreaHandler.BottomPadding;
    }
}
