/*
 * Checks what a player finds at the next start after the rules for travelling and for one
 * collectable have been lowered. A first game on a pretend device climbs to a level and quits; two
 * further games open on the same device with changed rules and note which popups turn up. The
 * level passes between the games through the device alone, so each has to quit before the next one
 * starts.
 */
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition;

public sealed class LoweredLevelsTests
{
    private const int GondolierHat = 415;

    [Theory]
    [InlineData(12, false, false, true)]
    [InlineData(12, true, true, true)]
    [InlineData(14, false, true, true)]
    [InlineData(1, false, false, false)]
    public void Whoever_is_beyond_a_lowered_level_gets_what_it_brings_at_the_next_start(int level, bool isRestored, bool canTravel, bool hasHat)
    {
        using var device = new FakeDevice();
        using (var yesterday = TestGame.New(device))
        {
            while (yesterday.Get<ICheferyManager>().CheferyLevel < level)
                yesterday.Get<ICheferyManager>().UpgradeCheferyLevel();
            if (isRestored)
                yesterday.Get<RestorationManager>().LoadRestorationData(new(1));
            yesterday.Get<RestorationManager>().Initialize();
            yesterday.Stage.Quit();
        }
        for (var day = 0; day < 2; day++)
        {
            // Not started yet, because the answers have to be in place before the game opens.
            using var game = TestGame.Unstarted(device);
            game.Backend.Answer = path => path switch
            {
                "api/v1/rules/travel_agency" => """{"start_country": "italy", "unlock_at": 13}""",
                "api/v1/rules/ckg" => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", "ckg.json")).Replace("\"value\": 15, \"country\": \"italy\"", "\"value\": 10, \"country\": \"italy\""),
                _ => null,
            };
            game.Open();
            game.RunUntil(() => game.IsReady);
            var told = new List<string>();
            for (var popup = 0; popup < 10; popup++)
            {
                game.Run(1);
                told.AddRange(new[] { "TravelUnlockedPopup", "AchievementBonusPopup" }.Where(news => game.Stage.Find(news) is not null));
                game.ClosePopups();
            }
            // Levels 12 and 14 are beyond the hat's lowered 10, but only 14 is beyond the 13 for
            // travelling; at 12 it takes the restoration. On the second day nothing may be told
            // again.
            string[] expected = day > 0 ? [] : [.. canTravel ? ["TravelUnlockedPopup"] : Array.Empty<string>(), .. hasHat ? ["AchievementBonusPopup"] : Array.Empty<string>()];
            Assert.Equal(expected.Order(), told.Order());
            Assert.Equal((canTravel, hasHat), (game.Get<ITravelAgency>().TravelingUnlocked, game.Get<ICKGManager>().FindCkgById(GondolierHat)!.IsAvailable));
            Assert.Empty(game.Reports.Errors);
            game.Stage.Quit();
        }
    }
}
