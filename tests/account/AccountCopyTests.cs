using System.Reactive.Linq;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Pretend;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Account;

/// <summary>What the account has while the player plays on.</summary>
public sealed class AccountCopyTests : TwoComputers
{
    [Fact]
    public void The_account_keeps_up_with_a_player_who_never_logs_out()
    {
        using (var game = Play(first, out _))
        {
            SignUp(game);
            Earn(game, 1000);
            WaitForCopy(game);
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
        WaitForRestaurant(other);
        Assert.Equal(1000, other.Get<IBank>().Coins);
    }

    [Fact]
    public void Whoever_plays_on_after_another_device_took_over_replaces_nothing_and_is_told_once()
    {
        using var game = Play(first, out var line);
        SignUp(game);
        game.Tap("SettingsPopup/close");
        var saved = InAccount;
        TakeOver(game, line);
        Earn(game, 1000);
        game.Run(115);
        ReadNews(game, "no longer saves this restaurant");
        game.Tap("AccountConnectionInfoPopup/Button");
        game.Run(250);
        Assert.Null(game.Stage.Find("AccountConnectionInfoPopup"));
        Assert.Equal(saved, InAccount);
    }

    [Fact]
    public void No_frame_waits_for_a_copy_and_while_it_is_on_its_way_the_game_saves()
    {
        using (var game = Play(first, out var line))
        {
            SignUp(game);
            var saved = InAccount;
            var isOnItsWay = false;
            line.Holds = path => path.Contains("files") && (isOnItsWay = true);
            using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(15));
            var slowDisk = Task.Run(() => game.Get<SaveSet>().Alone(patience.Token.WaitHandle.WaitOne));
            game.Run(125);
            Assert.False(slowDisk.IsCompleted);
            patience.Cancel();
            game.RunUntil(() => isOnItsWay, Patience);
            Earn(game, 1000);
            Assert.True(game.Get<IGameSaving>().Save());
            line.Holds = _ => false;
            game.RunUntil(() => !InAccount.SequenceEqual(saved));
        }
        using var next = Play(first, out _);
        Assert.Equal(1000, next.Get<IBank>().Coins);
    }

    [Fact]
    public void What_the_shop_delivers_during_a_log_out_is_there_afterwards()
    {
        using var game = Play(first, out var line);
        SignUp(game);
        game.Get<ITransactionHandler>().MakeTransaction(new TransactionItemData(game.Get<IKitchenUpsManager>().LevelableBlender!.Price, "", "", TransactionSource.Menu));
        game.RunUntil(() => game.Stage.Find("Buy") is not null);
        game.Get<PretendShop>().Panel.TestsRow.SetActive(true);
        game.Run(.5);
        game.Tap("DeliverLate");
        game.Run(2);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(1);
        OpenSettings(game);
        game.Tap("ConnectButton");
        game.Run(.5);
        line.Holds = path => path.Contains("files");
        game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        game.Run(10);
        line.Holds = _ => false;
        WaitForRestaurant(game);
        game.Run(2);
        Assert.Equal(1, game.Get<IKitchenUpsManager>().LevelableBlender!.NextBlenderLevel);
    }

    private static void SignUpInVain(TestGame game, ServerLine line)
    {
        Earn(game, 1000);
        game.Run(.5);
        // That there is nothing in the account is still heard.
        var isKnown = false;
        line.Loses = path => path.Contains("files") && (isKnown || !(isKnown = true));
        Fill(game, "SignUpButton", "anna@example.com", "so secret", "so secret");
        Read(game, "couldn't be saved in it yet");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_upload_that_failed_is_told_and_made_up_for(bool isAnotherQuicker)
    {
        using (var game = Play(first, out var line))
        {
            SignUpInVain(game, line);
            game.Stage.Quit();
        }
        using (var game = Start(first, out var line))
        {
            line.Loses = path => path.Contains("files");
            game.RunUntil(() => game.IsReady);
            game.Run(3);
        }
        if (isAnotherQuicker)
        {
            using var game = Play(second, out _);
            Fill(game, "LogInButton", "anna@example.com", "so secret");
            Read(game, "saved in your account");
            game.Stage.Quit();
        }
        var saved = isAnotherQuicker ? InAccount : [];
        using (var game = Play(first, out _))
        {
            game.RunUntil(() => !first.Has("AccountLacksProgress"));
            if (isAnotherQuicker)
            {
                ReadNews(game, "log in again");
                Assert.Equal(saved, InAccount);
                return;
            }
        }
        using var other = Play(second, out _);
        Fill(other, "LogInButton", "anna@example.com", "so secret");
        Read(other, "replaces the one on this device", "AccountConnectionTwoOptionsPopup");
    }

    [Fact]
    public void An_upload_that_failed_is_made_up_for_without_a_new_start()
    {
        using var game = Play(first, out var line);
        SignUpInVain(game, line);
        line.Loses = _ => false;
        game.RunUntil(() => !first.Has("AccountLacksProgress"), Patience);
        Assert.NotEmpty(InAccount);
    }

    [Fact]
    public void Whoever_logs_out_while_a_copy_is_made_up_for_is_not_asked_to_log_in_again()
    {
        using var game = Play(first, out var line);
        SignUp(game);
        game.Tap("SettingsPopup/close");
        game.Run(.5);
        line.Loses = path => path.Contains("files");
        LogOut();
        Read(game, "you're still logged in");
        game.Tap("AccountConnectionInfoPopup/Button");
        game.Run(.5);
        game.Tap("SettingsPopup/close");
        line.Loses = _ => false;
        var isAsked = false;
        line.Holds = path => path.Contains("files") && (isAsked = true);
        game.RunUntil(() => isAsked, Patience);
        LogOut();
        game.Run(2);
        line.Holds = _ => false;
        WaitForRestaurant(game);
        game.Run(10);
        Assert.Null(game.Stage.Find("AccountConnectionInfoPopup"));
        Assert.False(first.Has("AccountCopiesEnded"));

        void LogOut()
        {
            OpenSettings(game);
            game.Tap("ConnectButton");
            game.Run(.5);
            game.Tap("AccountConnectionTwoOptionsPopup/AcceptButton");
        }
    }

    [Fact]
    public void An_upload_that_is_made_up_for_replaces_nobody()
    {
        using (var game = Play(first, out var line))
        {
            SignUpInVain(game, line);
            game.Stage.Quit();
        }
        using (var game = Play(second, out _))
        {
            Fill(game, "LogInButton", "anna@example.com", "so secret");
            Read(game, "saved in your account");
            game.Stage.Quit();
        }
        var saved = InAccount;
        using (var game = Start(first, out var line))
        {
            line.Loses = path => path.Contains("files");
            game.RunUntil(() => game.IsReady);
            game.Run(3);
            line.Loses = _ => false;
            game.Run(110);
            ReadNews(game, "log in again");
        }
        Assert.Equal(saved, InAccount);
    }

    [Fact]
    public void Whoever_is_logged_out_by_a_new_password_hears_of_it_at_the_next_copy()
    {
        using var game = Play(first, out var line);
        SignUp(game);
        game.Tap("SettingsPopup/close");
        EndSession(first, line);
        game.Run(115);
        ReadNews(game, "log in again");
    }
}
