/*
 * Plays the first days with one Player and holds the pace of progress against expected numbers.
 * Six evenings are compared one by one, then the days until a restoration is possible. At last
 * come shopping, the restoration itself and a stay in another country, which must leave the first
 * one as it was.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>All that somebody lives through who has just found the game.</summary>
public sealed class FirstWeekTests
{
    private const int DaysToRestoration = 6;

    /// <summary>
    /// Running totals, a row for each evening: 25 stars after the first day and 40 after the second
    /// mean 15 more.
    /// </summary>
    private static readonly (int Investments, int CheferyLevel, int Stars)[] Evenings =
        [(12, 35, 25), (17, 47, 40), (19, 56, 54), (22, 62, 66), (23, 68, 82), (25, 74, 94)];

    [Fact(Explicit = true)]
    public void From_the_first_start_to_the_first_restoration_and_another_country()
    {
        using var player = new Player();
        player.IsShownAround();
        var day = 0;
        foreach (var (investments, cheferyLevel, stars) in Evenings)
        {
            player.SpendDay();
            day++;
            Pace.AssertNear(investments, player.Investments, $"investments after day {day}");
            Pace.AssertNear(cheferyLevel, player.CheferyLevel, $"chefery level after day {day}");
            Pace.AssertNear(stars, player.StarsEarned, $"stars after day {day}");
            if (day == 1)
            {
                // There are cookies, and they are to be had everywhere from now on.
                player.FlyTo("China");
                player.FlyTo("Italy");
            }
        }
        // The day is already 6 here, so the loop adds days only while the chefery level is not at
        // its maximum.
        for (; !player.CanRestore; day++)
            player.SpendDay();
        Pace.AssertNear(DaysToRestoration, day, "days to the first restoration");

        player.GoShopping();
        player.Sleep();
        player.Restore();
        player.Sleep();
        Assert.Equal((1, 1), (player.Restorations, player.CheferyLevel));
        player.FlyTo("USA");
        player.SpendDay();
        // Restorations are counted for each country, so this one starts at 0.
        Assert.Equal((Country.usa, 0), (player.Country, player.Restorations));
        player.FlyTo("Italy");
        Assert.Equal((1, 1), (player.Restorations, player.CheferyLevel));
    }
}
