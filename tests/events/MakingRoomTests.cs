using System.Numerics;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Ui.Restaurant.Occupant;

namespace Sizzlecrest.Tests.Events;

/// <summary>For whom that makes room which has come to the restaurant already.</summary>
public sealed class MakingRoomTests : IDisposable
{
    /// <summary>No cloche, call or ticket waits for so long.</summary>
    private const double Long = 25;

    private readonly TestGame game = TestGame.New();

    private Occupancy Restaurant => game.Get<Occupancy>();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("cloche on its tray", Covers | Order | Guide | Elsewhere, Chops | Breakfast)]
    [InlineData("cloche on the floor", Covers | Chops | Breakfast | Order | Guide | Elsewhere, Nobody)]
    [InlineData("phone that rings", Covers | Chops | Breakfast | Ticket | Order | Guide | Elsewhere, Nobody)]
    [InlineData("phone with its reward", Pots | Chops | Breakfast | Ticket | Order | Guide | Elsewhere, Sky)]
    [InlineData("ticket", Covers | Chops | Breakfast | Guide | Elsewhere, Ticket | Order)]
    [InlineData("order that cooks", Covers | Chops | Breakfast | Guide | Elsewhere, Ticket | Order)]
    public void Whatever_is_there_makes_room_and_comes_back_no_second_older(string what, Occupant aside, Occupant others)
    {
        var isSeen = Await(what);
        foreach (var column in Enum.GetValues<Occupant>().Where(one => BitOperations.IsPow2((int)one) && !others.HasFlag(one)))
        {
            Restaurant.Set(column, true);
            game.Run(.5);
            Assert.Equal((column, !aside.HasFlag(column)), (column, isSeen()));
            if (aside.HasFlag(column))
                game.Run(Long, .1);
            Restaurant.Set(column, false);
            game.Run(.5);
            Assert.True(isSeen(), $"{column} took the {what} away.");
        }
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void An_order_outlasts_a_nap_beside_another_window()
    {
        var isSeen = Await("order that cooks");
        Chop(150);
        game.Run(25);
        Assert.False(isSeen());
        Restaurant["SM"].TriggerPause(false);
        game.Stage.SetFocus(false);
        game.Run(200, .1);
        game.Stage.SetFocus(true);
        game.Run(1);
        game.Tap("SleepModePopup/Button");
        game.RunUntil(() => game.Stage.Find("SleepModePopup") is null);
        game.ClosePopups();
        game.Run(1);
        Chop(1);
        game.Run(1);
        Assert.True(isSeen());
        Chop(8);
        Assert.Null(game.Stage.Find("CollectSpecialOrderRewardPopup"));
        Chop(1);
        game.RunUntil(() => game.Stage.Find("CollectSpecialOrderRewardPopup") is not null, atMost: 2);
        Assert.Empty(game.Reports.Errors);

        void Chop(int times)
        {
            for (; times > 0; times--)
                game.TapWorld(new(0, 0));
        }
    }

    private Func<bool> Await(string what)
    {
        // Guests order from this level on.
        while (game.Get<ICheferyManager>().CheferyLevel < 6)
            game.Get<ICheferyManager>().UpgradeCheferyLevel();
        var (label, name) = what.Split(' ')[0] switch
        {
            "cloche" => ("SP", "ServingPlatter"),
            "phone" => ("PC", "Telephone"),
            _ => ("SO", "SpecialOrder"),
        };
        foreach (var countdown in Restaurant.Countdowns)
            countdown.TriggerPause(countdown.Label != label);
        for (var waited = 0; game.Stage.Find(name) is null; waited++)
        {
            Assert.True(waited < 110);
            // What the levels have unlocked is shown first.
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
            game.Run(1);
        }
        game.Run(1);
        switch (what)
        {
            case "cloche on the floor":
                game.TapWorld(game.Find(name).Require<ServingPlatter>().RewardPosition);
                break;
            case "phone with its reward":
                game.TapWorld(game.Find(name).Position + new Vector2(0, 70));
                game.Get<PhoneCallPopupViewModel>().CreateViewModelForAcceptButton().OnTap();
                game.RunUntil(() => game.Stage.Find("PretendAdvertCard") is not null);
                game.RunUntil(() => !Restaurant.Has(Popup));
                break;
            case "order that cooks":
                game.TapWorld(game.Find(name).Position);
                Assert.True(Restaurant.Has(Order));
                break;
            default:
                break;
        }
        game.Run(1.2);
        // Another one in its place wouldn't be the same.
        var shown = game.Find(name);
        return () => game.Stage.Find(name) == shown && shown.Get<ServingPlatter>() is not { IsVisible: false };
    }
}
