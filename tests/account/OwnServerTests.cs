using Sizzlecrest.Desktop;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Account;

/// <summary>A game that was handed out without the address of a server keeps its accounts itself.</summary>
public sealed class OwnServerTests : TwoComputers
{
    [Theory]
    [InlineData(false, "moves it to a new device", "an e-mail with a link is on its way")]
    [InlineData(true, "lasts on this computer", "a letter waits in this folder")]
    public void An_account_promises_what_its_server_can_keep(bool isOwn, string promise, string help)
    {
        using var backend = new Backend(isOwn ? null : server.Address, first.DataFolder);
        using var game = TestGame.Unstarted(first);
        backend.Use();
        using var line = new ServerLine(game.Stage);
        game.Open(webClient: line);
        game.RunUntil(() => game.IsReady);
        OpenSettings(game);
        game.Tap("ConnectButton");
        game.Run(.5);
        Assert.Contains(promise, game.Texts);
        game.Tap("SignUpButton");
        game.Run(.5);
        Write(game, "anna@example.com", "so secret", "so secret");
        Read(game, "saved in your account");
        Assert.Equal(isOwn, game.Texts.Contains("lasts on this computer"));
        game.Tap("AccountConnectionInfoPopup/Button");
        game.Run(.5);

        game.Tap("ConnectButton");
        game.Run(.5);
        game.TapText("Log out");
        WaitForRestaurant(game);
        OpenSettings(game);
        game.Tap("ConnectButton");
        game.Run(.5);
        game.Tap("LogInButton");
        game.Run(.5);
        game.Tap("ForgotPasswordButton");
        game.Run(.5);
        Write(game, "anna@example.com");
        Read(game, help);
        var outbox = GameServer.OutboxIn(isOwn ? Path.Combine(first.DataFolder, "server") : owner.DataFolder);
        Assert.Single(Directory.GetFiles(outbox));
        Assert.Equal(isOwn, game.Texts.Contains(outbox));
    }
}
