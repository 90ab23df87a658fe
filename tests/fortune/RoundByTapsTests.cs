using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine.Input;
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
        using var game = Open();
        TwoCookies.Open(game);
        // Should both hold a boost of the same kind, a popup says that it lasts longer now, and achievements wait for that.
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.RunUntil(() => game.Texts.Contains("Achievement unlocked"), atMost: 5);
        Assert.True(game.Get<CofManager>().TimeToCof > 0);
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData("the button")]
    [InlineData("Escape")]
    [InlineData("a server that fails")]
    public void Whoever_would_rather_play_later_has_used_nothing_up(string way)
    {
        using var game = Open();
        game.Get<CofManager>().StartCofGame();
        game.RunUntil(() => game.Texts.Contains("LET'S PLAY"));
        game.Run(1);
        if (way == "the button")
        {
            game.TapText("Later");
        }
        else if (way == "Escape")
        {
            game.Stage.Keyboard.Press(Key.Escape);
        }
        else
        {
            server.Faults.Set("api/v1/cof", ServerFault.Error);
            game.TapText("Let's play");
            game.Run(1);
            game.TapText("Back");
            server.Faults.Set("api/v1/cof", null);
        }
        game.RunUntil(() => game.Stage.Find("CofPopup") is null, atMost: 5);
        game.Get<CofManager>().StartCofGame();
        // A round that has begun can't wait.
        game.RunUntil(() => game.Texts.Contains("LATER"), atMost: 5);
    }

    [Fact]
    public void The_theatre_waits_for_whoever_thinks_and_can_be_left_when_a_move_fails()
    {
        using var game = Open();
        game.Get<CofManager>().StartCofGame();
        game.RunUntil(() => game.Texts.Contains("LET'S PLAY"));
        game.Run(70);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(1);
        game.TapText("Let's play");
        game.Run(4);

        server.Faults.Set("api/v1/cof/1/open/1", ServerFault.Error);
        game.Tap("Cookies/Cookie1");
        game.Run(2);
        game.TapText("Back");
        game.RunUntil(() => game.Stage.Find("CofPopup") is null, atMost: 5);

        server.Faults.Set("api/v1/cof/1/open/1", null);
        TwoCookies.Open(game);
    }

    private TestGame Open()
    {
        var game = TestGame.Unstarted(device);
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        game.Open(webClient: new ServerLine(game.Stage));
        game.RunUntil(() => game.IsReady);
        return game;
    }
}
