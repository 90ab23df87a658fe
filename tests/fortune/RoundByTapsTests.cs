using Sizzlecrest.Core.Backend;
using Sizzlecrest.Fortune;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Fortune;

/// <summary>A game as it is played: on the stage, against the server.</summary>
public sealed class RoundByTapsTests : IAsyncLifetime
{
    private readonly FakeDevice backend = new();
    private readonly FakeDevice device = new();
    private GameServer server = null!;

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(backend.DataFolder, random: new(1));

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
        TwoCookies.Open(game);
        // Should both hold a boost of the same kind, a popup says that it lasts longer now, and achievements wait for that.
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.RunUntil(() => game.Texts.Contains("Achievement unlocked"), atMost: 5);
        Assert.True(game.Get<CofManager>().TimeToCof > 0);
        Assert.Empty(game.Reports.Errors);
    }
}
