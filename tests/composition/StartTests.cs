using System.Net;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition;

public sealed class StartTests
{
    [Theory]
    [InlineData("USA", null, null, Country.usa)]
    [InlineData("USA", Country.china, null, Country.china)]
    [InlineData("USA", Country.italy, Country.china, Country.china)]
    public void A_game_begins_where_the_player_is_or_wishes_to_be_or_where_the_rules_say(string rules, Country? wish, Country? saved, Country expected)
    {
        using var device = new FakeDevice();
        if (saved is not null)
        {
            using var yesterday = TestGame.New(device, saved);
            yesterday.Stage.Quit();
        }
        using var game = TestGame.Unstarted(device);
        game.Backend.Answer = asked => asked == "api/v1/rules/travel_agency" ? $$"""{"start_country":"{{rules}}","unlock_at":30}""" : null;
        game.Open(wish);
        game.RunUntil(() => game.IsReady);
        Assert.Equal((expected, expected), (game.Get<ITravelAgency>().CurrentCountry, game.Stage.Find("Restaurant")!.Require<RestaurantScene>().Country));
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData("store", "\"dealProductId\": 4", "\"dealProductId\": []")]
    [InlineData("store", "\"real\"", "\"pebbles\"")]
    [InlineData("kitchenups", "\"available\": true", "\"available\": true,,")]
    [InlineData("ckg", "\"Knives\": {", "\"Knives\": null, \"Spoons\": {")]
    public void A_slip_in_the_rules_leaves_the_last_ones_in_force(string file, string right, string wrong)
    {
        using var device = new FakeDevice();
        using (var yesterday = TestGame.New(device))
            yesterday.Stage.Quit();
        var sound = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", file + ".json"));
        Assert.Contains(right, sound);
        // Twice, as they must not be kept for the next day.
        for (var day = 0; day < 2; day++)
        {
            using var game = TestGame.Unstarted(device);
            game.Backend.Answer = path => path == "api/v1/rules/" + file ? sound.Replace(right, wrong) : null;
            game.Open();
            game.RunUntil(() => game.IsReady || game.Stage.Find("DiskErrorPopup") is not null);
            Assert.True(game.IsReady);
            game.Run(2);
            Assert.Null(game.Stage.Find("LoadingScreen"));
            Assert.NotEmpty(game.Reports.Errors);
            game.Stage.Quit();
        }
    }

    [Theory]
    [InlineData("purchasables", "real", "stars", "Purchasable left out")]
    [InlineData("purchasables", "kitchen_ninja", "kitchen_pirate", "Purchasable left out")]
    [InlineData("store", "real", "stars", "Pack of stars left out")]
    public void A_record_with_a_mistake_keeps_no_new_player_out(string file, string right, string wrong, string report)
    {
        var sound = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", file + ".json"));
        var place = sound.IndexOf($"\"{right}\"", StringComparison.Ordinal) + 1;
        using var game = TestGame.Unstarted();
        game.Backend.Answer = path => path == "api/v1/rules/" + file ? sound[..place] + wrong + sound[(place + right.Length)..] : null;
        game.Open();
        game.RunUntil(() => game.IsReady || game.Stage.Find("DiskErrorPopup") is not null);
        Assert.True(game.IsReady);
        Assert.StartsWith(report, Assert.Single(game.Reports.Errors));
    }

    [Fact]
    public void Rules_that_make_no_sense_cost_a_second_try_and_no_coin()
    {
        using var device = new FakeDevice();
        using (var yesterday = TestGame.New(device))
        {
            yesterday.Get<ICreditBank>().AddCoins(1500);
            yesterday.Stage.Quit();
        }
        File.Delete(Path.Combine(device.DataFolder, RulesFile.Travel.Copy));
        using var game = TestGame.Unstarted(device);
        game.Backend.Answer = path => path == "api/v1/rules/travel_agency" ? """{"start_country":"atlantis","unlock_at":"never"}""" : null;
        game.Open();
        game.RunUntil(() => game.Stage.Find("DiskErrorPopup") is not null);
        game.Run(2);
        Assert.NotNull(game.Stage.Find("LoadingScreen"));
        game.Backend.Answer = null;
        game.Tap("DiskErrorPopup/Button");
        game.RunUntil(() => !game.IsReady);
        game.RunUntil(() => game.IsReady);
        Assert.Equal(1500, game.Get<IBank>().Coins);
    }

    [Theory]
    [InlineData("of no country")]
    [InlineData("of nonsense")]
    public void Progress_that_can_be_read_but_not_used_gives_way_to_the_one_before(string kind)
    {
        using var device = new FakeDevice();
        using (var yesterday = TestGame.New(device))
        {
            yesterday.Get<ICreditBank>().AddCoins(1500);
            yesterday.Get<IGameSaving>().Save();
            var unusable = kind == "of no country"
                ? new SharedGameSaveV1 { TravelAgencySaveLoadData = new(0, 0, 0, 0, false) }
                : new SharedGameSaveV1 { CharacterCustomizationData = new("", Gender.Female, false, new() { [CustomizablePart.Hat] = null! }) };
            yesterday.Get<SaveSet>().Replace((SavePaths.SharedFile, BinarySerializer.Write(unusable)));
        }
        using var game = TestGame.Unstarted(device);
        game.Stage.FaultHandler = new FaultReporting().Report;
        game.Open();
        for (var failures = kind == "of nonsense" ? 2 : 0; failures > 0; failures--)
        {
            game.RunUntil(() => game.Stage.Find("DiskErrorPopup") is not null);
            game.Run(1);
            game.Tap("DiskErrorPopup/Button");
        }
        game.RunUntil(() => game.IsReady);
        Assert.Equal(1500, game.Get<IBank>().Coins);
    }

    [Fact]
    public void The_loading_bar_follows_the_rules_whenever_it_is_seen()
    {
        using var game = TestGame.New();
        game.Backend.Delay = .5;
        game.Get<IScenesManagementCenter>().LoadSceneAsync(Scenes.LoadingScene);
        game.Run(.3);
        Assert.Equal("0%", game.TextOf("LoadingScreen"));
        game.Run(1.1);
        Assert.Equal("25%", game.TextOf("LoadingScreen"));
    }

    [Fact]
    public void Rules_that_the_disk_does_not_take_are_played_by_all_the_same()
    {
        using var game = TestGame.Unstarted();
        Directory.CreateDirectory(Path.Combine(game.Device.DataFolder, RulesFile.Travel.Copy));
        game.Backend.Answer = asked => asked == "api/v1/rules/travel_agency" ? """{"start_country":"usa","unlock_at":30}""" : null;
        game.Open();
        game.RunUntil(() => game.IsReady);
        Assert.Equal(Country.usa, game.Get<ITravelAgency>().CurrentCountry);
        Assert.StartsWith("Rules can't be stored", Assert.Single(game.Reports.Errors));
    }

    [Fact]
    public void Saves_that_cannot_be_read_are_not_blamed_on_the_connection()
    {
        using var game = TestGame.Unstarted();
        File.WriteAllText(Path.Combine(game.Device.DataFolder, "Saves"), "in the way");
        game.Open();
        game.RunUntil(() => game.Stage.Find("DiskErrorPopup") is not null);
        game.Run(1);
        File.Delete(Path.Combine(game.Device.DataFolder, "Saves"));
        game.Tap("DiskErrorPopup/Button");
        game.RunUntil(() => game.IsReady);
    }

    [Fact]
    public void An_account_file_that_another_program_holds_can_be_tried_again()
    {
        using var game = TestGame.Unstarted();
        using (File.Open(Path.Combine(game.Device.DataFolder, "account.dat"), FileMode.Create, FileAccess.Write, FileShare.None))
        {
            game.Open();
            for (var tries = 0; tries < 2; tries++)
            {
                game.RunUntil(() => game.Stage.Find("DiskErrorPopup") is not null);
                Assert.Contains(game.Device.DataFolder, game.TextOf("DiskErrorPopup/Description"));
                game.Run(1);
                if (tries == 0)
                    game.Tap("DiskErrorPopup/Button");
            }
        }
        game.Tap("DiskErrorPopup/Button");
        game.RunUntil(() => game.IsReady);
    }

    [Theory]
    [InlineData("schön")]
    [InlineData("")]
    [InlineData("two words")]
    public void A_token_that_no_request_could_carry_is_not_kept(string token)
    {
        using var game = TestGame.Unstarted();
        game.Backend.Answer = asked => asked == "api/v1/install" ? $$"""{"token":"{{token}}"}""" : null;
        game.Open();
        game.RunUntil(() => game.Stage.Find("ServerConnectionErrorPopup") is not null);
        game.Run(1);
        game.Backend.Answer = null;
        game.Tap("ServerConnectionErrorPopup/Button");
        game.RunUntil(() => game.IsReady);
    }

    /// <summary>What a start asks the backend for, in this order.</summary>
    private static readonly string[] Paths =
    [
        "api/v1/install", "api/v1/security_check", "", "api/v1/rules/store", "api/v1/rules/ckg", "api/v1/rules/microwave", "api/v1/rules/kitchenups",
        "api/v1/rules/whatscooking", "api/v1/rules/travel_agency", "api/v1/rules/game_rules", "api/v1/rules/purchasables",
    ];

    [Theory]
    [InlineData("unreachable")]
    [InlineData("refusing", "")]
    [InlineData("answering with something else", "", "api/v1/security_check")]
    [InlineData("answering with nothing", "", "api/v1/security_check")]
    public void Whatever_the_backend_fails_at_the_player_can_try_again_and_play(string failure, params string[] harmless)
    {
        using var game = TestGame.Unstarted();
        var failures = new Queue<string>(Paths.Except(harmless).SelectMany(path => (string[])[path, path]));
        game.Backend.Answer = asked => harmless.Contains(asked) || failures.TryPeek(out var path) && path == asked ? Fail(failure) : null;
        game.Open();
        while (failures.Count > 0)
        {
            var isServerAtFault = failures.Peek().Contains("rules") && failure == "answering with nothing";
            var popup = isServerAtFault ? "DiskErrorPopup" : "ServerConnectionErrorPopup";
            game.RunUntil(() => game.Stage.Find(popup) is not null);
            game.Run(1);
            var isExplained = failures.Dequeue().Contains("rules") && failure == "refusing";
            Assert.Equal(
                isExplained ? "The kitchen is on fire."
                : isServerAtFault ? "The server made a mistake, and your connection is fine. Try again in a while."
                : "Check your connection and try again.",
                game.TextOf($"{popup}/Description"));
            game.Tap($"{popup}/Button");
        }
        game.RunUntil(() => game.IsReady);
        Assert.Null(game.Stage.Find("ServerConnectionErrorPopup"));
        Assert.Equal(game.Backend.Date.UtcDateTime, game.Get<IInternalTimer>().GameLoadDate);
    }

    [Theory]
    [InlineData("""{"start_country": "Italia", "unlock_at": 30}""")]
    [InlineData("""{"start_country": "italy", "unlock_at": "30"}""")]
    public void A_new_player_hears_whose_fault_it_is_that_rules_make_no_sense(string rules)
    {
        using var game = TestGame.Unstarted();
        game.Backend.Answer = path => path == "api/v1/rules/travel_agency" ? rules : null;
        game.Open();
        game.RunUntil(() => game.Stage.Find("DiskErrorPopup") is not null);
        game.Run(1);
        Assert.Equal("The server made a mistake, and your connection is fine. Try again in a while.", game.TextOf("DiskErrorPopup/Description"));
        game.Backend.Answer = null;
        game.Tap("DiskErrorPopup/Button");
        game.RunUntil(() => game.IsReady);
    }

    [Fact]
    public void A_slow_backend_costs_nothing_but_time()
    {
        using var game = TestGame.Unstarted();
        game.Backend.Delay = 3;
        game.Open();
        game.RunUntil(() => game.IsReady || game.Stage.Find("ServerConnectionErrorPopup") is not null);
        Assert.True(game.IsReady);
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData("W")]
    [InlineData("\\n")]
    [InlineData("<size=400>Fire\\n")]
    public void Whatever_a_backend_says_at_length_trying_again_stays_in_reach(string part)
    {
        var reason = string.Concat(Enumerable.Repeat(part, 2000));
        using var game = TestGame.Unstarted();
        game.Backend.Answer = asked => asked == "api/v1/rules/store"
            ? throw new RequestException("Status 500", HttpStatusCode.InternalServerError, $$"""{"error":true,"reason":"{{reason}}"}""")
            : null;
        game.Open();
        game.RunUntil(() => game.Stage.Find("ServerConnectionErrorPopup") is not null);
        game.Run(1);
        Assert.InRange(game.Stage.PointOn(game.Find("ServerConnectionErrorPopup/Button")).Y, 0, game.Stage.Screen.Size.Y);
        game.Backend.Answer = null;
        game.Tap("ServerConnectionErrorPopup/Button");
        game.RunUntil(() => game.IsReady);
    }

    private static string Fail(string failure) => failure switch
    {
        "unreachable" => throw new RequestException("No route to host"),
        "refusing" => throw new RequestException("Status 500", HttpStatusCode.InternalServerError, """{"error":true,"reason":"The kitchen is on fire."}"""),
        "answering with nothing" => "{}",
        _ => "<html>Please log in to the hotel's network.</html>",
    };
}
