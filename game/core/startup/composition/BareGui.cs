using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Core.Startup;

/// <summary>The interface as long as there is no menu.</summary>
internal sealed class BareGui : IGuiController
{
    public ICustomizationCanvasViewModel? CustomizationCanvasViewModel => null;

    public float HudHeight => 0;

    public float TabBarHeight => 0;
}
