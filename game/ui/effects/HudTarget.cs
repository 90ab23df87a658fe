using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Menu.Hud;

namespace Sizzlecrest.Ui.Effects;

/// <summary>The place in the restaurant behind an icon of the HUD: where coins and stars fly to.</summary>
public sealed class HudTarget(string tag)
{
    /// <summary>Mark the icons of the HUD.</summary>
    public const string Coins = "HudCoin", Stars = "HudStar";

    private SceneObject? icon;

    /// <summary>Read for each flight, since the icon moves with the window. Without a HUD it is the upper left corner.</summary>
    public Vector2 PositionIn(Stage stage)
    {
        if (IconIn(stage) is { } found)
            return PlaceBehind(found, stage);
        return stage.Screen.MainCamera is { } world ? new(world.View.X, world.View.Y + world.View.Height) : Vector2.Zero;
    }

    /// <summary>The icon itself, for what flies over the interface.</summary>
    public SceneObject? IconIn(Stage stage) => icon is { IsActive: true } ? icon : icon = stage.FindByTag(tag);

    /// <summary>The place in the restaurant behind any part of the interface.</summary>
    public static Vector2 PlaceBehind(SceneObject part, Stage stage)
    {
        var hud = stage.Screen.Cameras.FirstOrDefault(camera => camera.Layers?.Contains(Screen.InterfaceLayer) ?? false);
        return hud is null || stage.Screen.MainCamera is not { } world ? part.Position : world.ToScene(hud.ToScreen(part.Position));
    }

    /// <summary>Lets the icon swell, since something has landed on it.</summary>
    public void Resize() => icon?.Get<IHUDCurrencyIcon>()?.Resize();
}
