using Sizzlecrest.Fortune;

namespace Sizzlecrest.Tests.Fortune;

public sealed class RoundTests
{
    private const double Stars = 10, Cockroaches = 3, Coins = 120;

    [Theory]
    [InlineData(3, 10, false, """
        ? cof, ? cof, curtains open, welcome, ? cof, little roach,
        cookies, ? cof/1/open/1, in it: 60 seconds of income,
        cookies, ? cof/2/open/1, in it: 60 seconds of income,
        cookies, ? cof/3/open/1, in it: , roaches for 1, ? cof/3/cockroach/kill, roaches flee,
        cookies, ? cof/4/open/1, in it: , roaches for 2, ? cof/4/cockroach/kill, roaches flee,
        cookies, sign, ? cof/5/open/1, in it: x2 Unicorn (puzzle),
        cookies, summary, SemiHero chef, prizes, You won 120 seconds of income, You won x2 Unicorn (puzzle),
        curtains close, ? cof/6/claim, closed
        """)]
    [InlineData(3, 10, true, """
        ? cof, ? cof, curtains open, welcome, ? cof, little roach,
        cookies, ? cof/1/open/1, in it: 60 seconds of income,
        cookies, ? cof/2/open/1, in it: 60 seconds of income,
        cookies, ? cof/3/open/1, in it: , roaches for 1, ? cof/3/cockroach/accept, bin, falls: 2m, curtains close, closed
        """)]
    [InlineData(1, 0, false, """
        ? cof, ? cof, curtains open, welcome, ? cof, little roach,
        cookies, ? cof/1/open/1, in it: , roaches for 1, 1 stars missing, ? cof/1/cockroach/accept, curtains close, closed
        """)]
    public void What_the_player_sees(int cockroachFrom, double stars, bool givesUp, string expected)
    {
        using var guest = new CookieGuest(cockroachFrom, stars) { GivesUp = givesUp };
        guest.Play();
        Assert.Equal(expected.ReplaceLineEndings(" "), string.Join(", ", guest.Seen));
        Assert.Empty(guest.Restaurant.Reports.Errors);
    }

    [Fact]
    public void Behind_the_last_level_there_is_only_the_way_home()
    {
        using var guest = new CookieGuest(cockroachFrom: 100) { EnoughAt = 101 };
        guest.Play();
        Assert.Equal("summary, Hero chef, prizes", string.Join(", ", guest.Seen.SkipWhile(seen => seen != "summary").Take(3)));
        Assert.Contains("? cof/100/claim", guest.Seen);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_is_lost_or_paid_twice_whichever_request_goes_wrong(bool goesBack)
    {
        for (var request = 0; request < 13; request++)
        {
            foreach (var mishap in Enum.GetValues<Mishap>())
            {
                using var guest = new CookieGuest { Trouble = (request, mishap), GoesBack = goesBack };
                guest.Play();
                // Whoever never hears that the cockroach is gone doesn't pay for it.
                AssertPaidOnce(guest, mayKeepStars: goesBack || mishap is Mishap.RefusedTooLate or Mishap.Nonsense, $"{mishap} at request {request}");
                Assert.Single(guest.Restaurant.Reports.Events.OfType<CookiesOfFortuneStartAnalyticsEvent>());
                Assert.Single(guest.Restaurant.Reports.Events.OfType<CookiesOfFortuneRewardsClaimAnalyticsEvent>());
            }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Giving_up_ends_one_round_however_the_request_goes_wrong(bool goesBack)
    {
        foreach (var mishap in Enum.GetValues<Mishap>())
        {
            using var guest = new CookieGuest { GivesUp = true, Trouble = (6, mishap), GoesBack = goesBack };
            guest.Play();
            Assert.Equal("? cof/3/cockroach/accept", guest.Seen.Where(seen => seen.StartsWith('?')).ElementAt(6));
            Assert.Equal((0, 0), (guest.Restaurant.Bank.Coins, guest.Pieces));
            Assert.Equal([3], guest.Ends);
            Assert.Single(guest.Restaurant.Reports.Events.OfType<CookiesOfFortuneCockroachAcceptAnalyticsEvent>());
            Assert.Empty(guest.Restaurant.Reports.Events.OfType<CookiesOfFortuneRewardsClaimAnalyticsEvent>());
        }
    }

    [Fact]
    public void Giving_up_ends_one_round_whenever_the_game_is_closed()
    {
        var steps = 1;
        for (var breakAt = 0; breakAt < steps; breakAt++)
        {
            using var guest = new CookieGuest { GivesUp = true };
            steps = Math.Max(steps, guest.Play(breakAt, Interruption.Killed) - 5);
            Assert.True(guest.Ends is [3], $"killed at step {breakAt}: ended at {string.Join(", ", guest.Ends)}");
        }
        Assert.True(steps > 15);
    }

    [Theory]
    [InlineData(Interruption.Killed)]
    [InlineData(Interruption.KilledAfterSaving)]
    [InlineData(Interruption.PopupsClose)]
    public void Nothing_is_lost_or_paid_twice_whenever_the_game_is_interrupted(Interruption interruption)
    {
        var steps = 1;
        for (var breakAt = 0; breakAt < steps; breakAt++)
        {
            using var guest = new CookieGuest();
            var taken = guest.Play(breakAt, interruption);
            steps = Math.Max(steps, taken - 5);
            AssertPaidOnce(guest, mayKeepStars: interruption != Interruption.PopupsClose, $"{interruption} at step {breakAt}");
        }
        Assert.True(steps > 30);
    }

    private static void AssertPaidOnce(CookieGuest guest, bool mayKeepStars, string what)
    {
        var (stars, coins) = (guest.Restaurant.Bank.Stars, guest.Restaurant.Bank.Coins);
        var isRight = coins == Coins && guest.Pieces == 2 && (stars == Stars - Cockroaches || mayKeepStars && stars > Stars - Cockroaches);
        Assert.True(isRight, $"{what}: {coins} coins, {stars} stars, {guest.Pieces} pieces\n{string.Join('\n', guest.Seen)}");
        Assert.True(guest.Ends is [6], $"{what}: ended at {string.Join(", ", guest.Ends)}\n{string.Join('\n', guest.Seen)}");
    }
}
