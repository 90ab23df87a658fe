using System.Numerics;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Fortune;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Composition.Week;
using Sizzlecrest.Tests.Fortune;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Composition.Errands;

/// <summary>One thing that costs something, brings something, or both.</summary>
/// <param name="Name">How it is called when it goes wrong.</param>
/// <param name="Do">Somebody with enough of everything does it, by taps.</param>
internal sealed record Errand(string Name, Action<TestGame, ShoppingTour> Do)
{
    private const int Hats = 0, Knives = 1, Pets = 3;
    private const int EarnedKnife = 517;

    /// <summary>A line for whatever is bought, earned or won.</summary>
    public static readonly IReadOnlyList<Errand> All =
    [
        new("investment", (_, shops) => shops.TapIn(FocusableMenuSection.Investments, "InvestmentCell1/ButtonOnline")),
        new("offline level", (_, shops) => shops.TapIn(FocusableMenuSection.Investments, "InvestmentCell1/ButtonOffline")),
        new("chefery level", (_, shops) => shops.TapIn(FocusableMenuSection.Business, "CheferyCell/BuyButton")),
        .. new[]
        {
            KitchenUpType.paycheck, KitchenUpType.stars, KitchenUpType.constant_investment, KitchenUpType.coffee_boost, KitchenUpType.power_blender,
            KitchenUpType.vip_breakfast, KitchenUpType.slice_and_dice, KitchenUpType.horn_of_plenty,
        }.Select(type => new Errand($"kitchen-up {type}", (_, shops) => shops.Order(type))),
        .. ForMoney("stars", (_, shops) => shops.OrderStars()),
        .. ForMoney("blender", (_, shops) => shops.Order(KitchenUpType.blender)),
        .. ForMoney("kitchen ninja", (game, _) =>
        {
            game.Get<BuyKitchenNinjaPopupViewModel>().OpenPopup(() => { });
            game.Run(1);
            game.Get<BuyKitchenNinjaPopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        }),
        new("free spin", (_, shops) =>
        {
            shops.Spin("time");
            shops.ClaimSpin();
        }),
        new("spin for stars", (_, shops) =>
        {
            shops.Spin("stars");
            shops.ClaimSpin();
        }),
        new("spin for money", (_, shops) =>
        {
            shops.Spin("real");
            shops.Pay();
            shops.ClaimSpin();
        }),
        new("hat", (game, _) => game.Tap("HatsPurchasableCell0/CkgButton")) { Before = (_, shops) => shops.ShowHelpers(Hats) },
        new("pet", (game, _) => game.Tap("PetCell0/CkgButton")) { Before = (_, shops) => shops.ShowHelpers(Pets) },
        new("earned knife", (game, _) => game.Tap("KnivesAchievableCell2/CkgButton"))
        {
            Before = (game, shops) =>
            {
                game.Get<CKGManager>().FindCkgById(EarnedKnife)!.SetAvailable(true);
                shops.ShowHelpers(Knives);
                game.Get<CKGManager>().FindCkgById(EarnedKnife)!.Focus();
                game.Run(2);
            },
        },
        new("new clothes", (game, _) => game.Tap("ApplyButton"))
        {
            Before = (game, _) =>
            {
                game.Tap("DecorationTabBarItem/Button");
                game.Run(1);
                game.Tap("CustomizeButton");
                game.Run(1);
                game.Tap("GenderSwitch/man");
                game.Run(1);
            },
        },
        new("decoration", (game, _) => game.Tap("RestaurantDecorCell3/RestaurantDecorButton"))
        {
            Before = (game, _) =>
            {
                game.Tap("DecorationTabBarItem/Button");
                game.Run(1);
            },
        },
        new("cloche", (game, _) =>
        {
            var cloche = game.Find(nameof(ServingPlatter)).Position;
            game.TapWorld(cloche);
            game.Run(.8);
            game.Stage.Fingers.Press(game.Stage.Screen.MainCamera!.ToScreen(cloche));
            game.Run(1.5);
            game.Stage.Fingers.Release();
        })
        { Before = (game, _) => Await(game, nameof(ServingPlatter)) },
        new("phone", (game, _) =>
        {
            game.TapWorld(game.Find("Phone").Position);
            game.Run(1);
            game.Get<PhoneCallPopupViewModel>().CreateViewModelForAcceptButton().OnTap();
            game.Run(8);
            game.TapWorld(game.Find("Phone").Position);
            game.Run(1);
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
        })
        { Before = (game, _) => Await(game, "Telephone") },
        new("special order", (game, _) =>
        {
            game.TapWorld(Vector2.Zero);
            game.Run(2);
            game.Tap("CollectSpecialOrderRewardPopup/Button");
        })
        { Before = (game, _) => CookAllButOneChop(game) },
        new("pot", (game, _) =>
        {
            game.Get<WhatsCookingViewModel>().Pots.SelectPot(0);
            game.Run(3);
            game.Tap("StarsButton");
            game.Run(1);
            game.Tap("DoubledRewardPopup/CollectButton");
            game.Run(4);
        })
        {
            Before = (game, _) =>
            {
                game.Get<Occupancy>()["WC"].TriggerPause(false);
                Await(game, "Pots");
            },
        },
        new("cookies", (game, _) => TwoCookies.Open(game)) { Before = (game, _) => game.Get<CofManager>().UnlockCof() },
        new("mission", (game, _) => game.Tap("MissionCompletedPopup/CollectButton"))
        {
            Before = (game, _) =>
            {
                var missions = game.Get<MissionsManager>();
                while (missions.CurrentMission is not OpenPlattersMission)
                    missions.SkipMission();
                game.Get<IServingPlatterManager>().CommenceVipBreakfast((int)missions.CurrentMission.MissionTarget);
                game.RunUntil(() => missions.IsMissionCompleted);
                game.Tap("MissionCapsule");
                game.Run(1);
            },
        },
        new("achievement", (game, _) => game.Tap("GeneralAchievementCell0/ClaimButton"))
        {
            Before = (game, _) =>
            {
                game.Get<IEventManager>().ReportEventWithType(InternalEventType.DidTravelToAnotherCountry);
                game.Run(1);
                game.Tap("AchievementsTabBarItem/Button");
                game.Run(1);
            },
        },
        new("restoration", (game, _) => game.Tap("RestoreWithCheferyLevelPopup/RestoreButton"))
        {
            Before = (game, _) =>
            {
                while (!game.Get<ICheferyManager>().CheferyLevelMaxed)
                    game.Get<ICheferyManager>().UpgradeCheferyLevel();
                game.ReadNews();
                game.Get<RestoreWithCheferyLevelPopupViewModel>().OpenPopup();
                game.Run(1);
            },
        },
        new("restoration for stars", (game, _) =>
        {
            game.Run(.2);
            game.Get<RestorationManager>().TryToRestoreWithStars();
        }),
        new("truck", (game, _) =>
        {
            game.Tap("DeliveryCell/UnlockButton");
            game.Run(8);
        })
        {
            Before = (game, _) =>
            {
                game.Get<IRestorationManager>().Restore(startOver: false);
                game.ReadNews();
                game.Tap("DecorationTabBarItem");
                game.Run(1);
            },
        },
        new("journey", (game, _) =>
        {
            game.TapText("USA");
            game.RunUntil(() => !game.IsReady);
            game.RunUntil(() => game.IsReady && game.Stage.Scenes.Find(Scenes.TravelSceneName) is null);
        })
        {
            Before = (game, _) =>
            {
                game.Tap("TravelButton");
                game.Run(1);
            },
        },
        new("offline income", (game, _) => game.Tap("OfflineInvestmentCollectPopup/CollectButton"))
        {
            Before = (game, _) =>
            {
                game.Leave(3600);
                game.Run(1);
            },
        },
    ];

    /// <summary>What has to happen first.</summary>
    public Action<TestGame, ShoppingTour> Before { get; init; } = (_, _) => { };

    /// <summary>A shop may also deliver late or twice.</summary>
    private static Errand[] ForMoney(string what, Action<TestGame, ShoppingTour> order) =>
    [
        .. new[] { "Buy", "DeliverTwice" }.Select(answer => new Errand($"{what}, {answer}", (game, shops) =>
        {
            order(game, shops);
            shops.Pay(answer);
        })),
        new($"{what}, late", (game, shops) =>
        {
            order(game, shops);
            game.RunUntil(() => game.Stage.Find("DeliverLate") is not null);
            game.Run(1);
            game.Tap("DeliverLate");
            game.ReadNews();
            game.Run(9);
        }),
    ];

    private static void Await(TestGame game, string what)
    {
        game.RunUntil(() => game.Stage.Find(what) is not null, atMost: 110);
        game.Run(2);
    }

    private static void CookAllButOneChop(TestGame game)
    {
        Await(game, "SpecialOrder");
        game.TapWorld(game.Find("SpecialOrder").Position);
        var progress = game.Find("SpecialOrder").GetInChildren<Slider>()!;
        game.TapWorld(Vector2.Zero);
        for (var chop = progress.Value; progress.Value < 1 - 1.5 * chop;)
            game.TapWorld(Vector2.Zero);
        game.Run(2);
    }
}
