using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class ChefTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private readonly Chef chef;
    private int chops;

    public ChefTests()
    {
        restaurant.Open();
        chef = restaurant.AddChef();
        chef.ChopStream.Subscribe(_ => chops++);
    }

    public void Dispose()
    {
        Assert.Empty(restaurant.Reports.Errors);
        restaurant.Dispose();
    }

    private void TapChef(int finger = 0) => restaurant.Tap(0, 0, finger);

    private void TapFloor() => restaurant.Tap(-200, -500);

    [Fact]
    public void A_tap_pays_what_it_was_worth_once_the_coin_has_landed()
    {
        var landed = new List<double>();
        chef.MoneyFromTapAddedStream.Subscribe(landed.Add);
        TapFloor();
        restaurant.Run(.5);
        Assert.Equal((1, 0), (chops, restaurant.Bank.Coins));
        restaurant.Chefery.UpgradeCheferyLevel();
        TapFloor();
        restaurant.Run(.6);
        Assert.Equal(1, restaurant.Bank.Coins);
        restaurant.Run(.6);
        Assert.Equal([1, 2], landed);
        Assert.Equal(["tap", "tap"], restaurant.Reports.Resources.Select(told => told.ItemId));
        Assert.All(restaurant.Audio.Effects, path => Assert.Matches("Audio/SFXSmall/chop[1-6]", path));
        Assert.Equal(2, restaurant.Audio.Effects.Count);
    }

    [Fact]
    public void With_an_open_popup_taps_chop_nothing_but_the_chef_still_feels_them()
    {
        var felt = new List<int>();
        chef.TapOnChefStream.Subscribe(felt.Add);
        TapFloor();
        TapChef();
        restaurant.Get<OfflinePopupViewModel>().OpenPopup();
        restaurant.Run(.1);
        TapChef();
        restaurant.Run(.1);
        Assert.Equal((0, 2), (chops, felt.Count));
        restaurant.Get<OfflinePopupViewModel>().HidePopup();
        TapChef();
        restaurant.Run(.1);
        Assert.Equal((1, 3), (chops, felt.Count));
    }

    [Fact]
    public void Three_fingers_chop_and_a_fourth_does_not()
    {
        for (var finger = 0; finger < 5; finger++)
            restaurant.Stage.Fingers.Press(new(320, 568), finger);
        restaurant.Run(.1);
        Assert.Equal(3, chops);
    }

    [Fact]
    public void Thirteen_chops_a_second_are_fast()
    {
        var fast = new List<bool>();
        chef.ChopFastStream.Subscribe(fast.Add);
        for (var i = 0; i < 12; i++)
            TapChef();
        restaurant.Run(.1);
        Assert.Empty(fast);
        TapChef();
        restaurant.Run(.5);
        Assert.Equal([true], fast);
        restaurant.Run(.7);
        Assert.Equal([true, false], fast);
    }

    [Fact]
    public void The_chef_stops_smiling_when_nobody_comes_and_smiles_again()
    {
        var face = chef.Owner.Require<Animator>();
        restaurant.Run(24.5, frame: .1);
        Assert.Equal("MouthSmile", face.State(2));
        restaurant.Run(1, frame: .1);
        Assert.Equal("MouthIdle", face.State(2));
        restaurant.Stage.Fingers.Press(new(320, 568));
        restaurant.Run(.2, frame: .1);
        Assert.Equal("MouthSmile", face.State(2));
    }

    [Fact]
    public void Each_chop_cuts_the_food_until_a_fresh_one_comes_and_none_stays_half_cut()
    {
        var food = chef.Owner.Require<ChoppedFood>();
        restaurant.Run(1);
        Assert.Equal(0, food.Cuts);
        for (var cuts = 1; cuts < ChoppedFood.SlicesOfOne; cuts++)
        {
            Chop();
            Assert.Equal(cuts, food.Cuts);
        }
        Chop();
        Assert.Equal(0, food.Cuts);
        restaurant.Run(.5);
        Chop();
        Assert.Equal(1, food.Cuts);
        restaurant.Run(3);
        Assert.Equal(0, food.Cuts);

        void Chop()
        {
            TapChef();
            restaurant.Run(.2);
        }
    }

    [Fact]
    public void The_investments_send_a_coin_a_second_while_they_earn()
    {
        var spawner = restaurant.Stage.Find("IncomeCoins")!.Require<InvestmentsIncomeCoinSpawner>();
        restaurant.Run(2);
        Assert.Equal(0, CoinsInFlight());
        restaurant.Investments.ChangeInvestmentOnlineCount(0, 1);
        restaurant.Run(.1);
        Assert.Equal(1, CoinsInFlight());
        restaurant.InvestmentsManager.StopInvestmentsIncome();
        restaurant.Run(3);
        Assert.Equal(0, CoinsInFlight());

        int CoinsInFlight() => restaurant.Stage.Scenes.Lasting.Roots.SelectMany(root => root.GetAllInChildren<Collectable>()).Count();
    }
}
