using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Tests.Idle;

public sealed class SceneryTests : StageTest
{
    [Theory]
    [InlineData(Country.italy)]
    [InlineData(Country.usa)]
    [InlineData(Country.china)]
    public void Three_things_happen_by_chance_in_each_restaurant(Country country)
    {
        var root = RestaurantScene.Build(stage, country);
        var seen = root.GetAllInChildren<BackgroundAnimationsController>().ToDictionary(figure => figure.Name, _ => new List<string>());
        foreach (var (name, clips) in seen)
            root.Children.Single(child => child.Name == name).Require<RigPlayer>().Started += clips.Add;
        stage.Scenes.Lasting.Add(root);
        for (var i = 0; i < 6000; i++)
            stage.RunFrame(.2);

        // Twenty minutes, with a minute and a half between two moments at most.
        Assert.Equal(3, seen.Count);
        Assert.All(seen.Values, clips => Assert.InRange(clips.Count(clip => clip != "idle"), 9, 30));
    }

    [Fact]
    public void The_lid_of_a_pot_that_looks_around_is_heard()
    {
        using var restaurant = new TestRestaurant();
        restaurant.Open().AddChef();
        restaurant.Run(200);
        Assert.Contains("Audio/SFXSmall/lid", restaurant.Audio.Effects);
    }
}
