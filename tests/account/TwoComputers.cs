using System.Reactive.Linq;
using Microsoft.Extensions.Time.Testing;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Account;

/// <summary>Two computers, one server, and somebody who plays on both.</summary>
public abstract class TwoComputers : IAsyncLifetime
{
    /// <summary>Copies are made beside the frames, of which a busy machine may play thousands meanwhile.</summary>
    protected const double Patience = 600;

    protected readonly FakeDevice owner = new();
    protected readonly FakeDevice first = new() { Id = "first" };
    protected readonly FakeDevice second = new() { Id = "second" };
    protected readonly FakeTimeProvider clock = new(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
    protected GameServer server = null!;

    protected byte[] InAccount => File.ReadAllBytes(Directory.GetFiles(Path.Combine(owner.DataFolder, "saves")).Single());

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(owner.DataFolder, clock: clock);

    public ValueTask DisposeAsync()
    {
        server.Dispose();
        Array.ForEach([owner, first, second], device => device.Dispose());
        return ValueTask.CompletedTask;
    }

    protected TestGame Start(FakeDevice device, out ServerLine line)
    {
        var game = TestGame.Unstarted(device);
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        game.Open(webClient: line = new ServerLine(game.Stage));
        return game;
    }

    protected TestGame Play(FakeDevice device, out ServerLine line)
    {
        var game = Start(device, out line);
        game.RunUntil(() => game.IsReady);
        game.Run(.5);
        return game;
    }

    protected static void Earn(TestGame game, double coins) => game.Get<ICreditBank>().AddCoins(coins);

    /// <summary>Opens a form from the settings and fills it in with the keyboard alone.</summary>
    protected static void Fill(TestGame game, string form, params string[] lines)
    {
        OpenSettings(game);
        game.Tap("ConnectButton");
        game.Run(.5);
        game.Tap(form);
        game.Run(.5);
        Write(game, lines);
    }

    /// <summary>Into an open form, whose first line has the cursor.</summary>
    protected static void Write(TestGame game, params string[] lines)
    {
        for (var i = 0; i < lines.Length; i++)
        {
            game.Stage.Keyboard.Type(lines[i]);
            game.Stage.Keyboard.Press(i == lines.Length - 1 ? Key.Enter : Key.Tab);
            game.Run(.1);
        }
    }

    protected static void OpenSettings(TestGame game)
    {
        game.Tap("SettingsButton");
        game.Run(.5);
    }

    protected static void Read(TestGame game, string text, string popup = "AccountConnectionInfoPopup")
    {
        game.RunUntil(() => game.Stage.Find(popup) is not null, Patience);
        Assert.Contains(text, game.TextOf($"{popup}/Description"));
        game.Run(.5);
    }

    /// <summary>News of the account wait while anything else is open, and on a slow machine something may come before them.</summary>
    protected static void ReadNews(TestGame game, string text)
    {
        game.RunUntil(() =>
        {
            if (game.Stage.Find("AccountConnectionInfoPopup") is not null)
                return true;
            game.ClosePopups();
            return false;
        }, Patience);
        Read(game, text);
    }

    protected static void SignUp(TestGame game)
    {
        Fill(game, "SignUpButton", " Anna@example.com", "so secret", "so secret");
        Read(game, "saved in your account");
        game.Tap("AccountConnectionInfoPopup/Button");
    }

    protected void WaitForCopy(TestGame game)
    {
        var before = InAccount;
        game.RunUntil(() => !InAccount.SequenceEqual(before), Patience);
    }

    /// <summary>Another one opens, as after a log-in or log-out.</summary>
    protected static void WaitForRestaurant(TestGame game)
    {
        game.RunUntil(() => !game.IsReady, Patience);
        game.RunUntil(() => game.IsReady);
    }

    /// <summary>The second computer takes over the restaurant of this game.</summary>
    protected void TakeOver(TestGame game, ServerLine line)
    {
        var token = game.Get<InstallationInfo>().GetInstallationToken().Wait();
        line.Post(server.Address + "/api/v1/install/migrate", [0],
            new Dictionary<string, string>(UserSecurity.GetHeaders(token)) { ["x-device-uuid"] = "second" }).Subscribe();
        game.Run(.1);
    }

    /// <summary>As a new password does.</summary>
    protected void EndSession(FakeDevice device, ServerLine line)
    {
        var session = BinarySerializer.Load<AccountSession>(Path.Combine(device.DataFolder, "account.dat"))!;
        line.Post(server.Address + "/api/v1/account/log_out", [], new Dictionary<string, string> { ["Authorization"] = $"Bearer {session.token}" }).Subscribe();
    }
}
