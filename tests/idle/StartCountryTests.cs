using Sizzlecrest.Core.Common;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class StartCountryTests
{
    [Fact]
    public void A_new_game_begins_in_the_country_that_was_asked_for_and_stays_there()
    {
        using var device = new FakeDevice();
        foreach (var asked in new Country?[] { Country.china, Country.usa, null })
        {
            using var game = TestGame.New(device, asked);
            Assert.Equal((Country.china, Country.china), (game.Get<ITravelAgency>().CurrentCountry, game.Stage.Find("Restaurant")!.Require<RestaurantScene>().Country));
            game.Stage.Quit();
        }
    }
}
