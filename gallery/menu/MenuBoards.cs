/*
 * Shows the main scene's interface over the Italian restaurant, with made-up values from a Cast.
 * The boards differ by what they hand to Show: an action on the interface, such as opening a card
 * or explaining a figure in the HUD, or an action on the cast, such as starting a boost. Show
 * builds the interface and schedules these actions through Then.
 */
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Gallery.Idle;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Hud;

namespace Sizzlecrest.Gallery.Menu;

/// <summary>The main scene's interface without a game behind it.</summary>
internal static class MenuBoards
{
    [Gallery("Menu")]
    private static SceneObject Closed(Stage stage) => Show(stage);

    [Gallery("Menu", "upgrades")]
    private static SceneObject Upgrades(Stage stage) => Show(stage, ui => OpenCard(ui, 0));

    [Gallery("Menu", "investments")]
    private static SceneObject Investments(Stage stage) => Show(stage, ui => OpenCard(ui, 1));

    [Gallery("Menu", "achievements")]
    private static SceneObject Achievements(Stage stage) => Show(stage, ui => OpenCard(ui, 2));

    [Gallery("Menu", "decorations")]
    private static SceneObject Decorations(Stage stage) => Show(stage, ui => OpenCard(ui, 3));

    [Gallery("Menu", "games")]
    private static SceneObject Games(Stage stage) => Show(stage, ui => OpenCard(ui, 4));

    [Gallery("Menu", "coins")]
    private static SceneObject Coins(Stage stage) => Show(stage, ui => Explain(ui, "HUD/Coins"));

    [Gallery("Menu", "stars")]
    private static SceneObject Stars(Stage stage) => Show(stage, ui => Explain(ui, "HUD/Stars"));

    [Gallery("Menu", "boost")]
    private static SceneObject Boost(Stage stage) => Show(stage, start: CapsuleBoards.StartBoost);

    /// <summary>
    /// Ids run from 0 for upgrades to 4 for games, in the order of the boards above. MenuViewModel
    /// must exist by then, hence the wait in Show.
    /// </summary>
    private static void OpenCard(SceneObject ui, int id) => ui.Require<GUIController>().MenuViewModel!.EnableCardWithId(id);

    /// <summary>
    /// The path is looked up from the root of the interface and has to lead to an object with a
    /// HUDInfo.
    /// </summary>
    private static void Explain(SceneObject ui, string path) => ui.Child(path)!.Require<HUDInfo>().Explain();

    private static SceneObject Show(Stage stage, Action<SceneObject>? then = null, Action<Cast>? start = null)
    {
        // Comes before MainSceneUi.Build and stays at hand for start, which works on the cast and
        // not on the interface.
        var cast = new Cast(12_345_678, 48, 25, 25, 10);
        var ui = MainSceneUi.Build();
        ui.Require<MainSceneUi>().TappingSpeed.SetCurrentTapPerSecond(7);
        // Until then the cards are built.
        ui.Then(() => then?.Invoke(ui), frames: 20);
        ui.Then(() => start?.Invoke(cast));
        return new SceneObject("MenuBoard", RestaurantScene.Build(stage, Country.italy), ui);
    }
}
