/*
 * Shows the serving platter in a restaurant, closed or opening by itself, and the stars banner.
 * Serve builds the scene and runs the given action on the platter only later, so an action can
 * count on a platter that already hangs in the restaurant.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Gallery.Effects;

internal static class PlatterBoards
{
    [Gallery("Events/ServingPlatter")]
    private static SceneObject Served() => Serve(_ => { });

    [Gallery("Events/ServingPlatter", "opens by itself")]
    private static SceneObject Opened() => Serve(platter =>
    {
        platter.ShowVipBreakfastLabel(2);
        platter.FallDown();
        // The opening is a routine that the platter itself runs, started after the label is set
        // and the fall has begun.
        platter.StartRoutine(platter.OpenByItself(.4f));
    });

    /// <summary>In a restaurant, brought by its waiter.</summary>
    private static SceneObject Serve(Action<ServingPlatter> then)
    {
        var restaurant = RestaurantScene.Build(Stage.Current, Country.italy);
        var made = ServingPlatter.Build(isOnTheLeft: true);
        made.SetParent(restaurant);
        // Made only for what its constructor sets up; nothing here reads from it.
        _ = new Cast();
        return restaurant.Then(() => then(made.Require<ServingPlatter>()), frames: 40);
    }

    [Gallery("Events/StarsBanner")]
    private static SceneObject StarsBanner()
    {
        var banner = StarsUnclochedBannerView.Build().At(Align.Centre);
        return banner.Then(() => banner.Require<StarsUnclochedBannerView>().Show(3, 12));
    }
}
