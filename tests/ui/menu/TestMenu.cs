using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Ui.Menu;

/// <summary>The real interface of the main scene over real managers, tapped with real fingers, on a screen of 1280 × 2272.</summary>
public sealed class TestMenu : IDisposable
{
    public TestMenu(IReadOnlyList<Template>? cards = null, Action<string>? onError = null)
    {
        if (onError is not null)
            Log.WriteTo(_ => { }, onError);
        Gui = Restaurant.AddInterface(ui => ui.GuiController.MenuView.CardsTemplates = cards ?? ui.GuiController.MenuView.CardsTemplates).GuiController;
        // The balance alone is an achievement, which would lie over the first cells.
        Restaurant.Get<Occupancy>().Set(Occupant.Guide, true);
        Restaurant.Open(coins: 1000, stars: 5);
    }

    public TestRestaurant Restaurant { get; } = new();

    public GUIController Gui { get; }

    /// <summary>The open card, or -1.</summary>
    public int OpenCard => Gui.MenuViewModel!.EnabledCardTabBarItemPairId;

    /// <summary>Until every card is built.</summary>
    public TestMenu Ready()
    {
        Restaurant.Run(.2);
        return this;
    }

    public void TapTab(int card) => Tap(Gui.MenuView.TabBarContainer.Children[card]);

    public void Tap(SceneObject target) => Drag(target, default);

    /// <summary>Taps beside the middle of something.</summary>
    public void TapAt(SceneObject target, Vector2 offset) => Drag(target, default, offset);

    /// <summary>Puts a finger onto the middle of something, moves it and lifts it.</summary>
    public void Drag(SceneObject target, Vector2 way, Vector2 offset = default)
    {
        var stage = Restaurant.Stage;
        var start = stage.PointOn(target) + offset;
        stage.LookAt(start);
        stage.Fingers.Press(start);
        for (var step = 1; step <= 5 && way != default; step++)
        {
            stage.Fingers.Move(start + way * step / 5);
            Restaurant.Run(.02);
        }
        stage.Fingers.Release();
        Restaurant.Run(.02);
    }

    public void Dispose() => Restaurant.Dispose();
}
