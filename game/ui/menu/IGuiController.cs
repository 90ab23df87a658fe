using Sizzlecrest.Collection.Customization;

namespace Sizzlecrest.Ui.Menu;

/// <summary>The root of the main scene's interface.</summary>
public interface IGuiController
{
    ICustomizationCanvasViewModel? CustomizationCanvasViewModel { get; }

    /// <summary>The height of the bar at the top of the screen.</summary>
    float HudHeight { get; }

    /// <summary>The height of the tabs at the bottom of the screen.</summary>
    float TabBarHeight { get; }
}
