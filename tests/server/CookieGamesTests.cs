/*
 * Plays the cookie game directly against CookieGames, without a server, and checks its cooldown,
 * its prizes and its cockroaches. Games are kept in the data folder, so a second CookieGames on
 * the same folder carries on where the first stopped, and the tests use this to change clock or
 * rules midway. A game goes from "possible" through Start to "active", then by Open and Kill from
 * level to level, and Claim turns it to "pending" until the cooldown is over.
 */
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Server;

public sealed class CookieGamesTests : IDisposable
{
    private readonly FakeDevice disk = new();
    private readonly FakeTimeProvider clock = new(new(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));

    public void Dispose() => disk.Dispose();

    [Fact]
    public void A_clock_that_was_ahead_closes_the_game_for_no_longer_than_usual()
    {
        var games = new CookieGames(disk.DataFolder, clock);
        games.Start("one", new([], [], []));
        games.Claim("one", 1);
        // Thirty days earlier than the claim. Counting from the stored time alone would keep the
        // game closed for those thirty days plus the cooldown; the test allows the cooldown only.
        var before = new FakeTimeProvider(clock.GetUtcNow().AddDays(-30));
        games = new(disk.DataFolder, before);
        Assert.Equal("pending", games.Show("one").Status);
        before.Advance(TimeSpan.FromSeconds(CookieRules.Load().CooldownSeconds));
        Assert.Equal("possible", games.Show("one").Status);
    }

    [Fact]
    public void A_round_goes_on_without_a_prize_that_makes_no_sense()
    {
        var rules = CookieRules.Load();
        // The only prize, with a chance of 1, so the first Open is bound to draw it.
        var slip = rules with { Rewards = [new("boiling_coin") { Multiplier = 60, Chance = 1 }] };
        var games = new CookieGames(disk.DataFolder, clock, slip, new Random(1));
        games.Start("one", new([], [], []));
        Assert.Equal("boiling_coin", Assert.Single(games.Open("one", 1)!.State.Rewards).Type);

        games = new(disk.DataFolder, clock, rules, new Random(1));
        // Under the usual rules the stored prize is dropped, but the level it earned stays:
        // opening level 2 leads to level 3.
        Assert.Empty(games.Show("one").State.Rewards);
        Assert.Equal((3, "active"), (games.Open("one", 2)!.State.Level, games.Show("one").Status));
        Assert.Equal("pending", games.Claim("one", 3)!.Status);
    }

    [Fact]
    public void Long_games_keep_to_the_rules()
    {
        var rules = CookieRules.Load();
        // Almost finished, so that the last pieces run out on the way.
        var stakes = new CookieStakes([new(4, 42)], [new(1, 45), new(2, 43)], []);
        // The round number seeds the random source, so a failure can be repeated. All rounds share
        // one folder.
        for (var round = 0; round < 5; round++)
        {
            var games = new CookieGames(disk.DataFolder, clock, random: new(round));
            Assert.Equal("possible", games.Show("one").Status);
            var game = games.Start("one", stakes);
            while (game.State.Level <= rules.LastLevel)
            {
                var level = game.State.Level;
                game = games.Open("one", level)!;
                var won = game.State.Rewards[^1];
                if (won.Type != CookieReward.Cockroach)
                {
                    Assert.Equal(level + 1, game.State.Level);
                    continue;
                }
                // Cockroaches come from FirstLevel on and never on a multiple of SpecialEvery.
                Assert.True(level >= rules.Cockroach.FirstLevel && level % rules.SpecialEvery != 0);
                // The price rises by one with each cockroach of the game: the first costs 1, the
                // second 2.
                Assert.Equal(game.State.Rewards.Count(reward => reward.Type == CookieReward.Cockroach), won.PriceData!.Amount);
                // While it lives the level stands still and nothing can be claimed; Kill moves the
                // game on.
                Assert.Equal((level, 1, null), (game.State.Level, won.Alive!.Value, games.Claim("one", level)));
                game = games.Kill("one", level)!;
                Assert.Equal((level + 1, 0), (game.State.Level, game.State.Rewards[^1].Alive!.Value));
            }
            // Stakes of 45, 43 and 42 leave room for 0, 2 and 3 pieces, so each set ends at
            // exactly 45.
            Assert.Equal((0, 2, 3), (Won(reward => reward.PetId == 1), Won(reward => reward.PetId == 2), Won(reward => reward.CityId == 4)));
            Assert.DoesNotContain(game.State.Rewards, reward => reward.Type == "investment" || reward.Chance is not null);
            Assert.Null(games.Open("one", 100));
            Assert.Equal("possible", games.Show("another").Status);

            Assert.Equal(("pending", 0), (games.Claim("one", 100)!.Status, games.Show("one").State.Rewards.Count));
            Assert.Equal("pending", games.Start("one", stakes).Status);
            // Without this the next round would find the game "pending" at its first check.
            clock.Advance(TimeSpan.FromSeconds(rules.CooldownSeconds));

            int Won(Func<CookieReward, bool> which) => game.State.Rewards.Where(which).Sum(reward => reward.Count!.Value);
        }
    }
}
