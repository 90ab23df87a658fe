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
public sealed class AccountTests : IAsyncLifetime
{
    private readonly FakeDevice owner = new();
    private readonly FakeDevice first = new() { Id = "first" };
    private readonly FakeDevice second = new() { Id = "second" };
    private readonly FakeTimeProvider clock = new(new DateTimeOffset(2026, 3, 1, 12, 30, 0, TimeSpan.Zero));
    private GameServer server = null!;

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(owner.DataFolder, clock: clock);

    public ValueTask DisposeAsync()
    {
        server.Dispose();
        Array.ForEach([owner, first, second], device => device.Dispose());
        return ValueTask.CompletedTask;
    }

    private TestGame Start(FakeDevice device, out ServerLine line)
    {
        var game = TestGame.Unstarted(device);
        ConfigData.Use(GameSettings.Default.WithServer(server.Address));
        game.Open(webClient: line = new ServerLine(game.Stage));
        return game;
    }

    private TestGame Play(FakeDevice device, out ServerLine line)
    {
        var game = Start(device, out line);
        game.RunUntil(() => game.IsReady);
        game.Run(.5);
        return game;
    }

    private static void Earn(TestGame game, double coins) => game.Get<ICreditBank>().AddCoins(coins);

    /// <summary>Opens a form from the settings and fills it in with the keyboard alone.</summary>
    private static void Fill(TestGame game, string form, params string[] lines)
    {
        OpenSettings(game);
        game.Tap("ConnectButton");
        game.Run(.5);
        game.Tap(form);
        game.Run(.5);
        for (var i = 0; i < lines.Length; i++)
        {
            game.Stage.Keyboard.Type(lines[i]);
            game.Stage.Keyboard.Press(i == lines.Length - 1 ? Key.Enter : Key.Tab);
            game.Run(.1);
        }
    }

    private static void OpenSettings(TestGame game)
    {
        game.Tap("SettingsButton");
        game.Run(.5);
    }

    private static void Read(TestGame game, string text, string popup = "AccountConnectionInfoPopup")
    {
        game.RunUntil(() => game.Stage.Find(popup) is not null);
        Assert.Contains(text, game.TextOf($"{popup}/Description"));
        game.Run(.5);
    }

    private static void SignUp(TestGame game)
    {
        Fill(game, "SignUpButton", " Anna@example.com", "so secret", "so secret");
        Read(game, "saved in your account");
        game.Tap("AccountConnectionInfoPopup/Button");
    }

    [Theory]
    [InlineData("AcceptButton", 1500)]
    [InlineData("DeclineButton", 1000)]
    public void A_restaurant_moves_to_another_computer_and_back_if_the_player_wants_it(string answer, double coins)
    {
        using (var game = Play(first, out _))
        {
            Earn(game, 1000);
            SignUp(game);
            Assert.Contains("anna@example.com", game.Texts);
            game.Stage.Quit();
        }
        using (var game = Play(second, out _))
        {
            Earn(game, 50);
            Fill(game, "LogInButton", "anna@example.com", "so secret");
            Read(game, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
            game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
            game.RunUntil(() => !game.IsReady);
            game.RunUntil(() => game.IsReady);
            Assert.Equal(1000, game.Get<IBank>().Coins);
            Earn(game, 500);
            game.Run(.5);
            OpenSettings(game);
            game.Tap("ConnectButton");
            game.Run(.5);
            game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
            game.RunUntil(() => !game.IsReady);
            game.RunUntil(() => game.IsReady);
            Assert.Equal(0, game.Get<IBank>().Coins);
            game.Stage.Quit();
        }
        using (var early = Start(first, out _))
            Read(early, "in a few minutes", "AccountConnectionTwoOptionsPopup");
        clock.Advance(Installations.MoveCooldown);
        using var back = Start(first, out _);
        Read(back, "another device", "AccountConnectionTwoOptionsPopup");
        back.Tap($"AccountConnectionTwoOptionsPopup/{answer}");
        back.RunUntil(() => back.IsReady);
        Assert.Equal(coins, back.Get<IBank>().Coins);
        Assert.Empty(back.Reports.Errors);
    }

    [Theory]
    [InlineData("LogInButton", "anna", "so secret", "", "Check the e-mail address.")]
    [InlineData("LogInButton", "anna@example.com", "wrong", "", "The e-mail address or the password is wrong.")]
    [InlineData("SignUpButton", "ben@example.com", "short", "short", "Your password needs at least 6 characters.")]
    [InlineData("SignUpButton", "ben@example.com", "so secret", "so secrte", "The two passwords are different.")]
    [InlineData("SignUpButton", "anna@example.com", "so secret", "so secret", "This e-mail address already has an account. Log in instead.")]
    public void A_form_says_what_is_wrong_and_waits(string form, string email, string password, string again, string expected)
    {
        using (var game = Play(second, out _))
        {
            SignUp(game);
            game.Stage.Quit();
        }
        using var next = Play(first, out _);
        Fill(next, form, again.Length == 0 ? [email, password] : [email, password, again]);
        next.RunUntil(() => next.Stage.Find("Error") is not null);
        Assert.Equal(expected, next.TextOf("Error"));
        next.Tap(form.Replace("Button", "Popup") + "/DeclineButton");
        next.Run(.5);
        Assert.Contains("NOT LOGGED IN", next.Texts);
    }

    [Fact]
    public void Whoever_mistypes_the_password_can_write_on_at_once()
    {
        using (var game = Play(second, out _))
        {
            SignUp(game);
            game.Stage.Quit();
        }
        using var next = Play(first, out _);
        // Return leads to the password, too.
        Fill(next, "LogInButton", "anna@example.com");
        next.Stage.Keyboard.Type("so secre");
        next.Stage.Keyboard.Press(Key.Enter);
        next.RunUntil(() => next.Stage.Find("Error") is not null);
        next.Stage.Keyboard.Type("t");
        next.Stage.Keyboard.Press(Key.Enter);
        Read(next, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
    }

    [Fact]
    public void A_session_that_ended_while_another_device_played_on_costs_none_of_the_two_restaurants()
    {
        using (var game = Play(first, out _))
        {
            Earn(game, 1000);
            SignUp(game);
            game.Stage.Quit();
        }
        using (var game = Play(second, out var line))
        {
            Fill(game, "LogInButton", "anna@example.com", "so secret");
            Read(game, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
            game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
            game.RunUntil(() => !game.IsReady);
            game.RunUntil(() => game.IsReady);
            Earn(game, 500);
            game.Run(125);
            // As a new password does.
            var session = BinarySerializer.Load<AccountSession>(Path.Combine(first.DataFolder, "account.dat"))!;
            line.Post(server.Address + "/api/v1/account/log_out", [], new Dictionary<string, string> { ["Authorization"] = $"Bearer {session.token}" }).Subscribe();
            game.Run(.5);
            game.Stage.Quit();
        }
        clock.Advance(Installations.MoveCooldown);
        using var back = Start(first, out _);
        Read(back, "another device", "AccountConnectionTwoOptionsPopup");
        back.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        Read(back, "log in again");
        back.Tap("AccountConnectionInfoPopup/Button");
        back.RunUntil(() => back.IsReady);
        back.Run(.5);
        Assert.Equal(1000, back.Get<IBank>().Coins);
        Fill(back, "LogInButton", "anna@example.com", "so secret");
        Read(back, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
        back.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        back.RunUntil(() => !back.IsReady);
        back.RunUntil(() => back.IsReady);
        Assert.Equal(1500, back.Get<IBank>().Coins);
    }

    [Fact]
    public void What_cannot_be_read_any_more_is_still_in_the_account()
    {
        using (var game = Play(first, out _))
        {
            game.Get<ICreditBank>().AddStars(20);
            SignUp(game);
            game.Stage.Quit();
        }
        foreach (var folder in new[] { "Saves", "Saves/Previous" })
            BinarySerializer.Save(Path.Combine(first.DataFolder, folder, SavePaths.SharedFile), "signed, and of no use");
        using var next = Play(first, out _);
        Assert.Contains("Log in if your account has a copy.", next.TextOf("DiskErrorPopup/Description"));
        next.Tap("DiskErrorPopup/Button");
        next.Run(125);
        Assert.Equal(0, next.Get<IBank>().Stars);
        Fill(next, "LogInButton", "anna@example.com", "so secret");
        Read(next, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
        next.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        next.RunUntil(() => !next.IsReady);
        next.RunUntil(() => next.IsReady);
        Assert.Equal(20, next.Get<IBank>().Stars);
    }

    [Fact]
    public void The_account_keeps_up_with_a_player_who_never_logs_out()
    {
        using (var game = Play(first, out _))
        {
            SignUp(game);
            Earn(game, 1000);
            game.Run(125);
            game.Stage.Quit();
        }
        using var other = Play(second, out _);
        Earn(other, 50);
        Fill(other, "LogInButton", "anna@example.com", "so secret");
        Read(other, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
        // Until the player has answered, what is here must not get there.
        for (var i = 0; i < 5; i++)
        {
            other.Run(30);
            other.Stage.Keyboard.Press(Key.Other);
        }
        other.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        other.RunUntil(() => !other.IsReady);
        other.RunUntil(() => other.IsReady);
        Assert.Equal(1000, other.Get<IBank>().Coins);
    }

    [Fact]
    public void An_upload_that_failed_is_told_and_made_up_for()
    {
        using (var game = Play(first, out var line))
        {
            Earn(game, 1000);
            game.Run(.5);
            // That there is nothing in the account is still heard.
            var isKnown = false;
            line.Loses = path => path.Contains("files") && (isKnown || !(isKnown = true));
            Fill(game, "SignUpButton", "anna@example.com", "so secret", "so secret");
            Read(game, "couldn't be saved in it yet");
            game.Stage.Quit();
        }
        using (var game = Play(first, out _))
            game.RunUntil(() => !first.Has("AccountLacksProgress"));
        using var other = Play(second, out _);
        Fill(other, "LogInButton", "anna@example.com", "so secret");
        Read(other, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
    }

    [Fact]
    public void A_session_that_the_server_has_ended_costs_no_progress()
    {
        using var game = Play(first, out var line);
        Earn(game, 1000);
        SignUp(game);
        var session = BinarySerializer.Load<AccountSession>(Path.Combine(first.DataFolder, "account.dat"))!;
        line.Post(server.Address + "/api/v1/account/log_out", [], new Dictionary<string, string> { ["Authorization"] = $"Bearer {session.token}" }).Subscribe();
        game.Run(.5);
        game.Tap("ConnectButton");
        game.Run(.5);
        game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        Read(game, "log in again");
        game.Tap("AccountConnectionInfoPopup/Button");
        game.Run(.5);
        game.Tap("SettingsPopup/close");
        game.Run(.5);

        // The account holds this restaurant, as it was before: it is no other one that would have to be replaced.
        Earn(game, 500);
        Fill(game, "LogInButton", "anna@example.com", "so secret");
        Read(game, "saved in your account");
        Assert.Equal(1500, game.Get<IBank>().Coins);
    }

    [Fact]
    public void Without_a_connection_nobody_is_logged_out()
    {
        using var game = Play(first, out var line);
        Earn(game, 1000);
        SignUp(game);
        line.Loses = _ => true;
        game.Tap("ConnectButton");
        game.Run(.5);
        game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        Read(game, "you're still logged in");
        Assert.Contains("anna@example.com", game.Texts);
        Assert.Equal(1000, game.Get<IBank>().Coins);
    }

    [Fact]
    public void Whoever_does_not_replace_their_restaurant_keeps_it_and_is_logged_out()
    {
        using (var game = Play(first, out _))
            SignUp(game);
        using (var game = Play(second, out _))
        {
            Earn(game, 50);
            Fill(game, "LogInButton", "anna@example.com", "so secret");
            Read(game, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
            game.Stage.Quit();
        }
        using var next = Play(second, out _);
        OpenSettings(next);
        Assert.Contains("NOT LOGGED IN", next.Texts);
        Assert.Equal(50, next.Get<IBank>().Coins);
        Assert.True(next.Get<IGameSaving>().Save());
    }
}
