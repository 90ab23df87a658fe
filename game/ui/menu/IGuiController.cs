using Sizzlecrest.Collection.Customization;

namespace Sizzlecrest.Ui.Menu;

/// <summary>The root of the main scene's interface.</summary>
public interface IGuiController
{
    ICustomizationCanvasViewModel? CustomizationCanvasViewModel { get; }
}
