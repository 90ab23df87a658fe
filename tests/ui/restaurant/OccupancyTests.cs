using System.Reactive.Linq;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Tutorial;
using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Ui.Restaurant.Occupant;

namespace Sizzlecrest.Tests.Ui.Restaurant;

public sealed class OccupancyTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();

    private Occupancy Occupancy => restaurant.Get<Occupancy>();

    public void Dispose() => restaurant.Dispose();

    /// <summary>Next cloche, call, order and pots, the closing of popups that nobody looks at, and the chef's nap.</summary>
    [Theory]
    [InlineData(Nobody, "", "")]
    [InlineData(Popup, "SP PC SO WC", "")]
    [InlineData(Card, "SP PC SO WC", "")]
    [InlineData(Mirror, "SP PC SO WC", "")]
    [InlineData(Pots, "SP PC SO", "")]
    [InlineData(Sky, "SP PC SO WC", "")]
    [InlineData(Chops, "SP PC SO WC", "")]
    [InlineData(Breakfast, "SP PC SO", "")]
    [InlineData(Ticket, "", "PC")]
    [InlineData(Order, "WC", "SP PC")]
    [InlineData(Income, "WC", "")]
    [InlineData(Guide, "SP PC SO WC IAC SM", "")]
    [InlineData(Shop, "IAC", "")]
    [InlineData(Elsewhere, "SP PC SO WC", "")]
    [InlineData(Boost, "", "")]
    [InlineData(Prize, "", "WC")]
    public void Whoever_has_the_restaurant_holds_or_delays_what_comes_by_itself(Occupant column, string held, string late)
    {
        var came = new List<string>();
        foreach (var countdown in Occupancy.Countdowns)
            countdown.Start(1, () => came.Add(countdown.Label));
        Occupancy.Set(column, true);
        restaurant.Run(2);
        Assert.Equal(held.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(), Occupancy.Countdowns.Where(countdown => countdown.TimeLeft > 0).Select(countdown => countdown.Label).Order());
        Assert.Equal(
            late.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(),
            Occupancy.Countdowns.Where(countdown => countdown.TimeLeft == 0 && !came.Contains(countdown.Label)).Select(countdown => countdown.Label).Order());

        Occupancy.Set(column, false);
        restaurant.Run(1.1);
        Assert.Equal(Occupancy.Countdowns.Select(countdown => countdown.Label).Order(), came.Order());
    }

    [Fact]
    public void The_guide_has_it_until_free_mode_and_while_the_first_pots_are_explained()
    {
        var tutorial = new GuidedPlay();
        using var guided = new TestRestaurant(replace: bind => bind.Instance<ITutorialProgress>(tutorial)).Open();
        var guidance = guided.Get<Occupancy>();
        Assert.True(guidance.Has(Guide));
        tutorial.EnterFreeMode();
        Assert.False(guidance.Has(Guide));
        new PotElements(guided.Get<IWhatsCookingManager>(), guidance, guided.Get<IUpdateBroadcaster>()).HoldEvents().Subscribe();
        Assert.True(guidance.Has(Guide));
        tutorial.Complete();
        Assert.False(guidance.Has(Guide));
    }

    [Fact]
    public void Of_two_who_wait_the_second_comes_after_the_first()
    {
        var came = new List<int>();
        Occupancy.Set(Pots, true);
        foreach (var number in new[] { 1, 2 })
            Occupancy.WhenFree().Subscribe(_ =>
            {
                came.Add(number);
                Occupancy.Set(Popup, true);
            });
        Occupancy.Set(Pots, false);
        restaurant.Run(1);
        Assert.Equal([1], came);
        Occupancy.Set(Popup, false);
        restaurant.Run(1);
        Assert.Equal([1, 2], came);
    }

    [Fact]
    public void Nobody_shows_up_for_a_blink_between_two_popups()
    {
        Occupancy.Set(Popup, true);
        Occupancy.WhenFree().Subscribe(_ => Occupancy.Set(Popup, true));
        Occupancy.Set(Popup, false);
        var phone = Occupancy["PC"];
        for (var frame = 0; frame < 30; frame++)
        {
            Assert.True(phone.IsAside);
            restaurant.Run(.02);
        }
        Occupancy.Set(Popup, false);
        restaurant.Run(.4);
        Assert.False(phone.IsAside);
    }

    [Fact]
    public void Whoever_watches_hears_the_latest_last_also_when_a_listener_changes_it_again()
    {
        var heard = new List<bool>();
        Occupancy.Watch(Popup).Where(isThere => isThere).Subscribe(_ => Occupancy.Set(Popup, false));
        Occupancy.Watch(Popup).Subscribe(heard.Add);
        Occupancy.Set(Popup, true);
        Assert.False(heard[^1]);
    }
}
