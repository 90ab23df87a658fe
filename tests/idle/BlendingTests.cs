using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class BlendingTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private readonly Chef chef;
    private int chops;

    public BlendingTests()
    {
        restaurant.Open();
        chef = restaurant.AddChef();
        chef.ChopStream.Subscribe(_ => chops++);
    }

    private Blender Blender => restaurant.Get<KitchenUpsManager>().Blender;

    public void Dispose()
    {
        Assert.Empty(restaurant.Reports.Errors);
        restaurant.Dispose();
    }

    private void Hold(double seconds, double framesPerSecond = 60)
    {
        restaurant.Stage.Fingers.Press(new(100, 50));
        restaurant.Run(restaurant.Stage.Fingers.HoldDelay + seconds, 1 / framesPerSecond);
        restaurant.Stage.Fingers.Release();
        // The last coins land.
        restaurant.Run(1.5);
    }

    [Theory]
    [InlineData(8, 144)]
    [InlineData(8, 60)]
    [InlineData(11, 30)]
    [InlineData(20, 50)]
    [InlineData(40, 12)]
    public void Each_full_second_is_worth_the_blender_s_speed(int ticks, double framesPerSecond)
    {
        Blender.SetBlendRate(ticks);
        // What the last of the five lacks comes with the first coin of the sixth.
        Hold(5 + 2 / framesPerSecond + .05, framesPerSecond);
        Assert.InRange(restaurant.Bank.Coins, 5 * ticks, 5.26 * ticks);
        Assert.Equal((int)(restaurant.Bank.Coins + .001), chops);
    }

    [Fact]
    public void Parts_of_a_chop_wait_for_the_next_hold()
    {
        Blender.SetBlendRate(10);
        for (var i = 0; i < 4; i++)
            Hold(.04);
        Assert.Equal((2, 2), (chops, restaurant.Bank.Coins));
    }

    [Fact]
    public void With_a_blender_one_holds_and_taps_earn_nothing()
    {
        Hold(1);
        Assert.Equal(1, chops);
        Blender.SetPowerBlendRate(20);
        restaurant.Run(1);
        Assert.NotNull(restaurant.Stage.Find("Blender"));
        restaurant.Tap(-200, -500);
        restaurant.Tap(0, 0);
        restaurant.Run(.1);
        Assert.Equal((1, "tapped"), (chops, restaurant.Stage.Find("Blender")!.Require<Animator>().State()));

        restaurant.Stage.Fingers.Press(new(100, 50));
        restaurant.Run(.5);
        Assert.Equal(("blend", 20), (restaurant.Stage.Find("Blender")!.Require<Animator>().State(), chef.Owner.Require<ChoppingStatsProcessor>().ChopsPerSecond));
        Assert.Equal(["Audio/SFXMedium/blender_run"], restaurant.Audio.Loops);
        restaurant.Get<OfflinePopupViewModel>().OpenPopup();
        Assert.Empty(restaurant.Audio.Loops);
        var before = chops;
        restaurant.Run(1);
        Assert.Equal((before, 0), (chops, chef.Owner.Require<ChoppingStatsProcessor>().ChopsPerSecond));
        restaurant.Stage.Fingers.Release();
        restaurant.Get<OfflinePopupViewModel>().HidePopup();

        restaurant.Stage.Fingers.Press(new(100, 50));
        restaurant.Run(.5);
        Blender.SetPowerBlendRate(0);
        before = chops;
        restaurant.Run(1);
        Assert.Equal(before, chops);
        Assert.Null(restaurant.Stage.Find("Blender"));
        Assert.Empty(restaurant.Audio.Loops);
    }
}
