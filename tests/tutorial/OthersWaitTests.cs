/*
 * Checks, with a GuidedPlay bound into the restaurant, that income earned while away during the
 * tutorial opens no popup and is offered after the first absence in free mode.
 */
using Sizzlecrest.Core.Application;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Tutorial;

public sealed class OthersWaitTests
{
    [Fact]
    public void Offline_income_is_kept_until_free_mode_and_offered_with_the_next_one()
    {
        var tutorial = new GuidedPlay();
        using var restaurant = new TestRestaurant(replace: bind => bind.Instance<ITutorialProgress>(tutorial)).Open(coins: 30);
        restaurant.Investments.BuyOnlineInvestment(0);
        restaurant.Leave(600);
        Assert.False(restaurant.Popups.IsPopupsStackPopulated);
        tutorial.EnterFreeMode();
        // The popup now answers for both absences, 600 and 400 together.
        restaurant.Leave(400);
        Assert.Equal("405", restaurant.Get<OfflineInvestmentCollectPopupViewModel>().AmountString);
        Assert.Empty(restaurant.Reports.Errors);
    }
}
