using System.Net;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Account;

public sealed class AccountTests : TwoComputers
{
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
            WaitForRestaurant(game);
            Assert.Equal(1000, game.Get<IBank>().Coins);
            Earn(game, 500);
            game.Run(.5);
            OpenSettings(game);
            game.Tap("ConnectButton");
            game.Run(.5);
            game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
            WaitForRestaurant(game);
            Assert.Equal(0, game.Get<IBank>().Coins);
            game.Stage.Quit();
        }
        using (var early = Start(first, out _))
            Read(early, "what you've played here since will be gone", "AccountConnectionTwoOptionsPopup");
        clock.Advance(Installations.MoveCooldown);
        using var back = Start(first, out _);
        Read(back, "This one is in Italy, at chefery level 1.", "AccountConnectionTwoOptionsPopup");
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

    /// <summary>The line is slow.</summary>
    [Fact]
    public void Back_gives_a_log_in_up_and_the_form_is_new_again()
    {
        using (var game = Play(second, out _))
        {
            SignUp(game);
            game.Stage.Quit();
        }
        using var next = Play(first, out var line);
        line.Holds = path => path.Contains("log_in");
        Fill(next, "LogInButton", "anna@example.com", "so secret");
        next.Tap("LogInPopup/DeclineButton");
        next.Run(.5);
        line.Holds = _ => false;
        next.Run(1);
        Assert.Contains("NOT LOGGED IN", next.Texts);

        next.Tap("ConnectButton");
        next.Run(.5);
        next.Tap("LogInButton");
        next.Run(.5);
        next.Stage.Keyboard.Type("anna@example.com");
        next.Stage.Keyboard.Press(Key.Tab);
        next.Stage.Keyboard.Type("so secret");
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
            WaitForRestaurant(game);
            Earn(game, 500);
            WaitForCopy(game);
            EndSession(first, line);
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
        WaitForRestaurant(back);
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
        WaitForRestaurant(next);
        Assert.Equal(20, next.Get<IBank>().Stars);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_deletes_all_saves_but_the_token_finds_the_restaurant_in_the_account(bool hasEndedSession)
    {
        using (var game = Play(first, out _))
        {
            game.Get<ICreditBank>().AddStars(20);
            SignUp(game);
            game.Stage.Quit();
        }
        var saves = Path.Combine(first.DataFolder, "Saves");
        foreach (var file in Directory.GetFiles(saves).Where(path => Path.GetFileName(path) != SavePaths.TokenFile))
            File.Delete(file);
        Directory.Delete(Path.Combine(saves, "Previous"), recursive: true);
        if (hasEndedSession)
            File.Delete(Path.Combine(first.DataFolder, "account.dat"));
        using var next = Play(first, out _);
        Assert.Equal(0, next.Get<IBank>().Stars);
        if (next.Stage.Find("AccountConnectionInfoPopup") is not null)
            next.Tap("AccountConnectionInfoPopup/Button");
        next.Run(.5);
        Fill(next, "LogInButton", "anna@example.com", "so secret");
        Read(next, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
    }

    [Theory]
    [InlineData("Keep that", 0)]
    [InlineData("Keep this", 1000)]
    public void Whoever_logs_out_where_the_restaurant_has_moved_says_which_one_the_account_keeps(string answer, double coins)
    {
        using (var game = Play(first, out var line))
        {
            SignUp(game);
            TakeOver(game, line);
            Earn(game, 1000);
            game.Tap("ConnectButton");
            game.Run(.5);
            game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
            Read(game, "This one is in Italy, at chefery level 1.", "AccountConnectionTwoOptionsPopup");
            // Nobody but the player decides.
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
            game.Run(3);
            OpenSettings(game);
            Assert.Contains("anna@example.com", game.Texts);
            if (coins > 0)
            {
                game.Tap("ConnectButton");
                Answer(game);
                Read(game, "in a few minutes");
                game.Tap("AccountConnectionInfoPopup/Button");
                game.Run(.5);
                Assert.Contains("anna@example.com", game.Texts);
                clock.Advance(Installations.MoveCooldown);
            }
            game.Tap("ConnectButton");
            Answer(game);
            WaitForRestaurant(game);
            Assert.Equal(0, game.Get<IBank>().Coins);
            game.Stage.Quit();
        }
        clock.Advance(Installations.MoveCooldown);
        using var other = Play(second, out _);
        Fill(other, "LogInButton", "anna@example.com", "so secret");
        Read(other, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
        other.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        WaitForRestaurant(other);
        Assert.Equal(coins, other.Get<IBank>().Coins);

        void Answer(TestGame game)
        {
            Read(game, "Which restaurant", "AccountConnectionTwoOptionsPopup");
            game.TapText(answer);
        }
    }

    [Fact]
    public void A_session_that_the_server_has_ended_costs_no_progress()
    {
        using var game = Play(first, out var line);
        Earn(game, 1000);
        SignUp(game);
        EndSession(first, line);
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

    [Theory]
    [InlineData(null)]
    [InlineData(HttpStatusCode.OK)]
    [InlineData(HttpStatusCode.Unauthorized)]
    [InlineData(HttpStatusCode.Conflict)]
    public void Without_a_connection_nobody_is_logged_out(HttpStatusCode? answerOfSomebodyElse)
    {
        using var game = Play(first, out var line);
        Earn(game, 1000);
        SignUp(game);
        if (answerOfSomebodyElse == HttpStatusCode.OK)
            server.Faults.Set($"api/v1/files/saves/{game.Get<IAccountAuthenticationImpl>().UserId}/saves_package", ServerFault.NotJson);
        else
            (line.Loses, line.Stranger) = (_ => true, answerOfSomebodyElse);
        game.Tap("ConnectButton");
        game.Run(.5);
        game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        Read(game, "you're still logged in");
        Assert.Contains("anna@example.com", game.Texts);
        Assert.Equal(1000, game.Get<IBank>().Coins);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_network_that_refuses_the_first_request_of_a_start_parts_nobody_from_their_account(bool isLoggedIn)
    {
        using (var game = Play(first, out var line))
        {
            Earn(game, 1000);
            SignUp(game);
            if (!isLoggedIn)
            {
                EndSession(first, line);
                game.Run(.5);
                game.Tap("ConnectButton");
                game.Run(.5);
                game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
                Read(game, "log in again");
            }
            line.Loses = _ => true;
            Earn(game, 500);
            game.Stage.Quit();
        }
        using var next = Start(first, out var hotel);
        (hotel.Loses, hotel.Stranger) = (path => path.EndsWith("security_check", StringComparison.Ordinal), HttpStatusCode.Unauthorized);
        next.RunUntil(() => next.Stage.Find("ServerConnectionErrorPopup") is not null);
        next.Run(1);
        hotel.Loses = _ => false;
        next.Tap("ServerConnectionErrorPopup/Button");
        next.RunUntil(() => next.IsReady);
        next.Run(.5);
        Assert.Equal(1500, next.Get<IBank>().Coins);
        if (isLoggedIn)
            return;
        // The account's copy is an earlier state of this restaurant: there is nothing to choose.
        Fill(next, "LogInButton", "anna@example.com", "so secret");
        Read(next, "saved in your account");
        Assert.Equal(1500, next.Get<IBank>().Coins);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_does_not_replace_their_restaurant_keeps_it_and_is_logged_out(bool fails)
    {
        using (var game = Play(first, out _))
            SignUp(game);
        using (var game = Play(second, out var line))
        {
            Earn(game, 50);
            Fill(game, "LogInButton", "anna@example.com", "so secret");
            Read(game, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
            if (fails)
            {
                line.Loses = path => path.Contains("files");
                game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
                Read(game, "couldn't be loaded");
                Assert.Contains("NOT LOGGED IN", game.Texts);
            }
            game.Stage.Quit();
        }
        using var next = Play(second, out _);
        OpenSettings(next);
        Assert.Contains("NOT LOGGED IN", next.Texts);
        Assert.Equal(50, next.Get<IBank>().Coins);
        Assert.True(next.Get<IGameSaving>().Save());
    }
}
