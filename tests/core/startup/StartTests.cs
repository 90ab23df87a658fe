using System.Net;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Core.Startup;

public sealed class StartTests
{
    [Fact]
    public void A_new_game_starts_and_its_progress_is_there_the_next_day()
    {
        using var device = new FakeDevice();
        using (var game = TestGame.New(device))
        {
            game.Get<ICreditBank>().AddCoins(1500);
            game.Stage.Quit();
            Assert.Empty(game.Reports.Errors);
        }
        using var nextDay = TestGame.New(device);
        Assert.Equal(1500, nextDay.Get<IBank>().Coins);
    }

    public static TheoryData<string> Paths =>
    [
        "api/v1/install", "api/v1/security_check", "api/v1/rules/store", "api/v1/rules/ckg", "api/v1/rules/microwave", "api/v1/rules/kitchenups",
        "api/v1/rules/whatscooking", "api/v1/rules/travel_agency", "api/v1/rules/game_rules", "api/v1/rules/purchasables",
    ];

    [Theory]
    [MemberData(nameof(Paths))]
    public void Whatever_the_backend_fails_at_the_player_can_try_again(string path)
    {
        using var game = TestGame.Unstarted();
        var isDown = true;
        game.Backend.Answer = asked => !isDown || asked != path
            ? null
            : throw new RequestException("down", HttpStatusCode.InternalServerError, """{"error":true,"reason":"The kitchen is on fire."}""");
        game.Open();
        for (var attempt = 0; attempt < 2; attempt++)
        {
            game.RunUntil(() => game.Stage.Find("ServerConnectionErrorPopup") is not null);
            game.Run(1);
            Assert.False(game.IsReady);
            isDown = attempt == 0;
            game.Tap("ServerConnectionErrorPopup/Button");
        }
        game.RunUntil(() => game.IsReady);
        Assert.Null(game.Stage.Find("ServerConnectionErrorPopup"));
    }
}
