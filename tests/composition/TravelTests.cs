using System.Runtime.CompilerServices;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Composition;

public sealed class TravelTests : IDisposable
{
    private readonly FakeDevice device = new();
    private TestGame game;

    public TravelTests() => game = TestGame.New(device);

    public void Dispose()
    {
        game.Dispose();
        device.Dispose();
    }

    private (Country Country, double Coins, int Level) Where =>
        (game.Get<ITravelAgency>().CurrentCountry, game.Get<IBank>().Coins, game.Get<ICheferyManager>().CheferyLevel);

    private Occupancy Restaurant => game.Get<Occupancy>();

    private bool IsInTheSky => game.Stage.Scenes.Find(Scenes.TravelSceneName) is not null;

    /// <param name="endsInTheSky">After so many seconds there, and at each stop: -1 for never. While it is 3, the next restaurant is open already.</param>
    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(3)]
    public void Each_country_keeps_its_own_progress_whenever_the_game_is_started_again(double endsInTheSky)
    {
        game.Tap("TravelButton");
        Assert.Contains("isn't ready", game.Texts);
        game.Tap("TravelLockedPopup/Button");
        while (Where.Level < 29)
            game.Get<ICheferyManager>().UpgradeCheferyLevel();
        // There is a hat on the way, and much to decorate with.
        while (game.Texts.Contains("LATER"))
        {
            game.TapText("LATER");
            game.Run(1);
        }
        game.Get<IBank>().AddReportedCoins(game.Get<ICheferyManager>().CheferyUpgradePrice + 7, "test");
        game.Tap("UpgradesTabBarItem");
        game.Run(1);
        game.Tap("CheferyCell/BuyButton");
        game.Run(1);
        Assert.DoesNotContain("The plane is ready", game.Texts);
        game.Tap("UpgradesCard/close");
        game.Run(1);
        Assert.Contains("The plane is ready", game.Texts);
        game.Tap("TravelUnlockedPopup/Button");
        game.Run(1);
        Assert.Contains("cook next?", game.Texts);
        game.TapText("Italy");
        Assert.Equal((Country.italy, 7, 30), Where);

        Restart();
        Assert.Equal((Country.italy, 7, 30), Where);
        Fly("USA");
        Assert.Equal((Country.usa, 0, 1), Where);
        Restart();
        game.Get<IBank>().AddReportedCoins(1234.5, "test");
        Restart();
        Assert.Equal((Country.usa, 1234.5, 1), Where);
        Fly("Italy");
        Assert.Equal((Country.italy, 7, 30), Where);
        Restart();
        Fly("China");
        game.Run(4);
        Assert.Contains("Cookies of Fortune", game.Texts);
        game.Get<CofUnlockedPopupViewModel>().HidePopup();
        game.Run(1);
        Fly("USA");
        Assert.Equal((Country.usa, 1234.5, 1), Where);
        Assert.Equal(4, game.Get<AchievementManager>().Find(1)!.CurrentValue);
        Assert.Empty(game.Reports.Errors);

        void Restart()
        {
            if (endsInTheSky < 0)
                return;
            game.Run(.5);
            game.Get<IGameSaving>().Save();
            StartAgain();
        }

        void Fly(string country)
        {
            Choose(country);
            if (endsInTheSky < 0)
            {
                Arrive();
                return;
            }
            game.Run(endsInTheSky);
            game.Get<IGameSaving>().Save();
            StartAgain();
        }
    }

    [Theory]
    [InlineData(4)]
    [InlineData(100, Explicit = true)]
    public void Flying_leaves_nothing_behind(int times)
    {
        Unlock();
        var gone = new List<WeakReference>();
        for (var i = 0; i < times; i++)
        {
            Choose(i % 2 == 0 ? "USA" : "Italy");
            game.RunUntil(() => IsInTheSky);
            Watch(gone);
            Arrive();
        }
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        // The next flight may still hold the last one, but none before it.
        Assert.DoesNotContain(gone.SkipLast(4), one => one.IsAlive);
    }

    // In methods of their own, so that nothing of the test holds what they have looked at.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Unlock()
    {
        game.Get<TravelAgency>().UnlockTraveling();
        game.Tap("TravelUnlockedPopup/Button");
        game.Run(1);
        game.TapText("Italy");
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Watch(List<WeakReference> gone) => gone.AddRange([new(game.Find("TravelScene")), new(game.Get<IBank>())]);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_finds_the_next_restaurant_closed_tries_again_and_loses_nothing(bool givesUp)
    {
        game.Get<IBank>().AddReportedCoins(1234.5, "test");
        Unlock();
        Choose("USA");
        const string Nonsense = """{"start_country":"italy","unlock_at":"never"}""";
        game.Get<RulesReader>().Keep(RulesFile.Travel, Nonsense);
        File.Delete(Path.Combine(device.DataFolder, RulesFile.Travel.Copy));
        game.Backend.Answer = asked => asked == "api/v1/rules/travel_agency" ? Nonsense : null;
        ReadThatItFailed();
        Assert.True(IsInTheSky);
        // The window asks for services when a scene has loaded, and when it closes.
        Assert.True(game.Get<FailedScene>().IsShown);
        if (givesUp)
        {
            game.Dispose();
            game = TestGame.New(device);
        }
        else
        {
            game.Tap("DiskErrorPopup/Button");
            ReadThatItFailed();
            game.Backend.Answer = null;
            game.Tap("DiskErrorPopup/Button");
            game.RunUntil(() => !game.IsReady);
            game.RunUntil(() => game.IsReady && !IsInTheSky);
        }
        Assert.Equal((Country.usa, 0, 1), Where);
        Choose("Italy");
        Arrive();
        Assert.Equal((Country.italy, 1234.5, 1), Where);

        void ReadThatItFailed()
        {
            game.RunUntil(() => game.Stage.Find("DiskErrorPopup") is not null);
            game.Run(5);
        }
    }

    [Fact]
    public void Paid_cloches_fly_along_and_are_served_when_the_sky_has_cleared()
    {
        Unlock();
        var breakfast = Breakfast();
        breakfast.ActivateKitchenUp();
        game.RunUntil(() => breakfast.RemainingCloches < breakfast.Value);
        Choose("USA");
        game.RunUntil(() => !game.IsReady);
        game.RunUntil(() => game.IsReady && game.Get<IKitchenUpsManager>().KitchenUps.Count > 0);
        var left = Breakfast().RemainingCloches;
        game.RunUntil(() => !IsInTheSky);
        Assert.Equal(left, Breakfast().RemainingCloches);
        game.RunUntil(() =>
        {
            // Some hold a boost of chops, which asks first.
            game.Get<CoffeeTimePopupViewModel>().HidePopup();
            return Breakfast().RemainingCloches == 0;
        });
        Assert.Empty(game.Reports.Errors);

        VipBreakfast Breakfast() => game.Get<IKitchenUpsManager>().KitchenUps.OfType<VipBreakfast>().Single();
    }

    /// <summary>There is something to see from the first moment on, not only when the restaurant is ready.</summary>
    [Fact]
    public void The_plane_is_there_before_the_next_restaurant()
    {
        Unlock();
        Choose("USA");
        game.RunUntil(() => game.Stage.Scenes.Find(Scenes.MainSceneName) is null);
        Assert.Equal(game.Stage.Screen.WindowSize.X / 2f, game.Stage.PointOn(game.Stage.See("TravelScene/Plane")).X, 20f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(3.5)]
    public void A_flight_ends_while_the_player_works_in_another_window(double secondsWatched)
    {
        Unlock();
        Choose("USA");
        game.Run(secondsWatched);
        game.Stage.SetFocus(false);
        Arrive();
        game.Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(0, 1);
        game.Run(30);
        Assert.Equal(Country.usa, Where.Country);
        Assert.True(Where.Coins > 0);
        Assert.True(Restaurant.Has(Occupant.Elsewhere));
        game.Stage.SetFocus(true);
        Assert.False(Restaurant.Has(Occupant.Elsewhere));
        // The next absence counts as any other.
        game.Leave(600);
        game.Run(1);
        Assert.Contains("Welcome back!", game.Texts, StringComparison.OrdinalIgnoreCase);
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData(.2)]
    [InlineData(2)]
    [InlineData(3.5)]
    public void Pots_that_were_about_to_come_wait_for_the_arrival(double secondsLeft)
    {
        Unlock();
        game.HasPots = true;
        Restaurant["WC"].TriggerPause(false);
        game.RunUntil(() => Restaurant["WC"].TimeLeft <= secondsLeft);
        Choose("USA");
        game.RunUntil(() => IsInTheSky);
        while (IsInTheSky)
        {
            game.Run(.1);
            Assert.Null(game.Stage.Find("WhatsCooking"));
        }
        game.RunUntil(() => game.Stage.Find("WhatsCooking") is not null, atMost: 5);
        Assert.Empty(game.Reports.Errors);
    }

    private void Choose(string country)
    {
        game.Tap("TravelButton");
        game.Run(1);
        game.TapText(country);
    }

    /// <summary>No travel takes longer than eight seconds.</summary>
    private void Arrive()
    {
        game.RunUntil(() => IsInTheSky);
        game.RunUntil(() => !IsInTheSky, atMost: 8);
    }

    [Fact]
    public void Nobody_leaves_without_a_saved_progress_or_twice()
    {
        game.Get<TravelAgency>().UnlockTraveling();
        var popup = game.Get<TravelPopupViewModel>();
        popup.OpenPopup();
        var countries = popup.CreateViewModelsForCountryViews();
        var saves = Path.Combine(device.DataFolder, "Saves");
        Directory.Delete(saves, true);
        File.WriteAllText(saves, "");
        countries[1].CountrySelectionButtonViewModel.OnTap();
        game.Run(1);
        Assert.Equal((Country.italy, false, false), (Where.Country, game.Get<ITravelAgency>().IsTravelling, popup.IsActive));
        Assert.Contains("Progress isn't saved", game.Texts);
        Assert.True(MayStillNeverTravel());

        File.Delete(saves);
        popup.OpenPopup();
        countries[1].CountrySelectionButtonViewModel.OnTap();
        countries[2].CountrySelectionButtonViewModel.OnTap();
        Assert.Equal(Country.usa, Where.Country);
        Assert.False(MayStillNeverTravel());
        game.RunUntil(() => IsInTheSky);
        game.RunUntil(() => !IsInTheSky);
        Assert.Equal((Country.usa, 0, 1), Where);

        bool MayStillNeverTravel() => game.Get<AchievementManager>().Find(251)!.Save()["canAchieve"] != 0;
    }

    private void StartAgain()
    {
        Assert.Empty(game.Reports.Errors);
        game.Dispose();
        game = TestGame.New(device);
    }
}
