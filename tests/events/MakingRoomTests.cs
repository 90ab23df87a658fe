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
    [InlineData("cloche on its tray", Covers | Guide | Elsewhere, Chops | Breakfast | Order)]
    [InlineData("cloche on the floor", Covers | Chops | Breakfast | Order | Guide | Elsewhere, Nobody)]
    [InlineData("phone that rings", Covers | Chops | Breakfast | Ticket | Order | Guide | Elsewhere, Nobody)]
    [InlineData("phone with its reward", Pots | Sky | Chops | Breakfast | Ticket | Order | Guide | Elsewhere, Nobody)]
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
        return () => game.Stage.Find(name) is { } found && found.Get<ServingPlatter>() is not { IsVisible: false };
    }
}
