using Sizzlecrest.Ui.Menu.Hud;

namespace Sizzlecrest.Ui;

public static partial class GameShapes
{
    /// <summary>A part of the bar at the top of the screen that says what it is when it is tapped.</summary>
    public static SceneObject Explained(this SceneObject shape, string term) => shape.With<HUDInfo>(info => info.InfoTag = term);
}
