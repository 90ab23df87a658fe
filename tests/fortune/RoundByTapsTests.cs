using Sizzlecrest.Core.Backend;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Fortune;

/// <summary>A game as it is played: on the stage, against the server.</summary>
public sealed class RoundByTapsTests : IAsyncLifetime
{
    private readonly FakeDevice backend = new();
    private readonly FakeDevice device = new();
    private GameServer server = null!;

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(backend.DataFolder);

    public ValueTask DisposeAsync()
    {
        server.Dispose();
        backend.Dispose();
        device.Dispose();
        return ValueTask.CompletedTask;
    }

    [Fact]
    public void Two_cookies_are_enough_for_today()
    {
        using var game = TestGame.Unstarted(device);
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        game.Open(webClient: new ServerLine(game.Stage));
        game.RunUntil(() => game.IsReady);
        var popup = game.Get<CofPopupViewModel>();

        game.Get<CofManager>().StartCofGame();
        game.RunUntil(() => game.Texts.Contains("LET'S PLAY"));
        game.Run(1);
        game.TapText("Let's play");
        for (var level = 1; level <= 2; level++)
        {
            game.Run(4);
            game.Tap($"Cookies/Cookie{level}");
            game.Run(3);
            game.Tap("OpenedCookie/DoneButton");
        }
        game.Run(2);
        game.TapText("Take all");
        game.Run(1);
        game.TapText("Go home");
        game.Run(3);
        while (game.Stage.Find("Claim") is not null)
        {
            Assert.DoesNotContain("Achievement unlocked", game.Texts);
            game.Tap("Claim");
            game.Run(1);
        }
        game.RunUntil(() => !popup.IsActive, atMost: 10);
        game.RunUntil(() => game.Texts.Contains("Achievement unlocked"), atMost: 5);
        Assert.True(game.Get<CofManager>().TimeToCof > 0);
        Assert.Empty(game.Reports.Errors);
    }
}
