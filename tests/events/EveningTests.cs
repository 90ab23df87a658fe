using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Events;

/// <summary>Everything that happens in a restaurant, at once.</summary>
public sealed class EveningTests
{
    private const int Seconds = 1500;
    private const double Frame = .05;

    [Fact]
    public void Whoever_takes_all_that_comes_never_waits_for_more()
    {
        using var game = TestGame.New();
        while (game.Get<ICheferyManager>().CheferyLevel < 6)
            game.Get<ICheferyManager>().UpgradeCheferyLevel();
        var (popups, microwave) = (game.Get<IPopupsManager>(), game.Get<MicrowavePopupViewModel>());
        for (var second = 0; second < Seconds; second++)
        {
            game.Run(1, Frame);
            game.TapWorld(new(0, 0));
            foreach (var name in new[] { "SpecialOrder", "Phone" })
            {
                if (game.Stage.Find(name) is { } there)
                    game.TapWorld(there.Position);
            }
            if (game.Stage.Find(nameof(ServingPlatter)) is { } platter)
                Open(game, platter);
            if (second % 500 == 250)
            {
                microwave.OpenPopup();
                microwave.Spin(MicrowaveSpinType.Free);
            }
            if (popups.IsPopupsStackPopulated)
            {
                game.Run(2, Frame);
                popups.CloseAllActivePopups(null);
            }
        }

        Assert.InRange(Count("Cloche:Open"), 35, 100);
        Assert.InRange(Count("Phone:PickUp"), 10, 22);
        Assert.InRange(Count("SpecialOrder:italy:Dish1:Finish") + Count("SpecialOrder:italy:Dish2:Finish"), 8, 45);
        Assert.Equal(3, Count("Microwave:Spin"));
        // Nothing holds a countdown once all is over.
        game.Run(60, Frame);
        var timers = game.Get<ITimeManager>().TimersHolder;
        Assert.False(timers.ServingPlatterTimer.IsPaused || timers.PhoneTimer.IsPaused || timers.SpecialOrderTimer.IsPaused);
        Assert.Empty(game.Reports.Errors);

        int Count(string happened) => game.Reports.Events.OfType<DesignAnalyticsEvent>().Count(told => told.EventName.StartsWith(happened));
    }

    private static void Open(TestGame game, SceneObject platter)
    {
        game.TapWorld(platter.Position);
        game.Run(.8, Frame);
        game.Stage.Fingers.Press(game.Stage.Screen.MainCamera!.ToScreen(platter.Position));
        game.Run(1.5, Frame);
        game.Stage.Fingers.Release();
    }
}
