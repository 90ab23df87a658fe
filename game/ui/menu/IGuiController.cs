using Sizzlecrest.Ui.Menu.Cards;

namespace Sizzlecrest.Ui.Menu;

/// <summary>The root of the main scene's interface.</summary>
public interface IGuiController
{
    MenuView MenuView { get; }

    /// <summary>Null until the game's data has loaded.</summary>
    MenuViewModel? MenuViewModel { get; }

    ICustomizationCanvasViewModel? CustomizationCanvasViewModel { get; }

    float HudHeight { get; }

    float TabBarHeight { get; }

    /// <summary>Menu and HUD are away.</summary>
    bool IsRestaurantAlone { get; }

    /// <summary>How much is seen of all that lies before the restaurant, popups too: 0 to 1. Fingers find it as ever.</summary>
    float Opacity { set; }

    /// <summary>Takes menu and HUD away, so that nothing stands before the restaurant, or brings them back.</summary>
    void ShowRestaurantOnly(bool isAlone);
}
