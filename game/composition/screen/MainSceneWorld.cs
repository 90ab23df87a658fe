using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Composition;

/// <summary>The restaurant of a country, with its chef and the camera that looks at them.</summary>
internal static class MainSceneWorld
{
    public static SceneObject Build(Country country)
    {
        var root = RestaurantScene.Build(Stage.Current, country);
        var restaurant = root.Require<RestaurantScene>();
        ChoppingTemplates.AddChef(restaurant);
        DecorationContainer.AddTo(restaurant);
        CharacterFaceTextureRenderCamera.AddTo(restaurant);

        var tableEdge = new SceneObject("TableEdge") { LocalPosition = restaurant.Place("TableEdge") };
        var camera = new SceneObject("RestaurantCamera") { Tag = Camera.MainTag };
        camera.Add<Camera>();
        // The table is drawn as wide as a usual screen: it only has to stay in sight.
        camera.Add<RestaurantCameraResizer>(resizer => (resizer.TableEdgeMarker, resizer.MinSpaceBetweenTableAndWall) = (tableEdge, 0));
        return new SceneObject("World", root, tableEdge, camera);
    }
}
