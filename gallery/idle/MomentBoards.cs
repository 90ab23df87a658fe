/*
 * Lists one gallery entry for each combination of country, restaurant moment and clip, and plays
 * the chosen clip in a loop. All walks RestaurantMoment.Of and the keys of Chances; opening an
 * entry runs Show, which builds the restaurant and sets the moment's figure playing.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Gallery.Idle;

/// <summary>What happens by chance in the scenery, again and again.</summary>
internal static class MomentBoards
{
    public static IEnumerable<Entry> All(Stage stage) =>
        from country in Playable.Countries
        from moment in RestaurantMoment.Of(stage, country)
        from clip in moment.Chances.Keys
        select new Entry($"Restaurants/{country.Folder()}/{moment.Name}:{clip}", "moment", stage => Show(stage, country, moment, clip));

    private static SceneObject Show(Stage stage, Country country, RestaurantMoment moment, string clip)
    {
        var root = RestaurantScene.Build(stage, country);
        // Single throws unless exactly one direct child bears the figure's name.
        var figure = root.Children.Single(child => child.Name == moment.Figure);
        figure.Require<BackgroundAnimationsController>().Remove();
        figure.Require<RigPlayer>().Play(clip, loops: true);
        return root;
    }
}
