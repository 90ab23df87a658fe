/*
 * Runs a whole test game against a pretend backend, whose Answer function maps a requested path to
 * a reply, to null or to an exception. The tests follow such replies to where the game uses them:
 * its rules, its reachability and a feature's own request.
 */
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Backend;

public sealed class BackendInTheGameTests
{
    [Fact]
    public void New_rules_count_from_the_next_start_on()
    {
        using var device = new FakeDevice();
        // Starts and closes a game first, so that the one under test is a later start on the same
        // device.
        using (TestGame.New(device)) { }
        using var game = TestGame.Unstarted(device);
        // Has to be set before Open, as the rules are wanted during the start.
        game.Backend.Answer = asked => asked == "api/v1/rules/travel_agency" ? """{"start_country":"italy","unlock_at":7}""" : null;
        game.Open();
        game.RunUntil(() => game.IsReady);
        Assert.Equal(7, game.Get<TravelData>().unlock_at);
    }

    [Fact]
    public void A_connection_that_goes_and_returns_is_noticed()
    {
        using var game = TestGame.New();
        var states = new List<bool>();
        game.Get<IReachability>().StatusStream.Subscribe(states.Add);
        game.Backend.Answer = _ => throw new RequestException("No route to host");
        // Eleven seconds leave time for the game to check its connection again.
        game.Run(11);
        game.Backend.Answer = null;
        game.Run(11);
        Assert.Equal([true, false, true], states);
    }

    [Fact]
    public void A_feature_asks_it_by_a_path()
    {
        using var game = TestGame.New();
        game.Backend.Answer = asked => asked == "api/v1/letters" ? "two" : null;
        var answers = new List<string>();
        game.Get<IConnectionHandler>().Get("api/v1/letters").Subscribe(reply => answers.Add(reply.Text));
        game.RunUntil(() => answers.Count > 0);
        Assert.Equal(["two"], answers);
    }
}
