using System.Numerics;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Economy;
using Sizzlecrest.Tests.Events;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Buys something in every shop that the game has, by taps.</summary>
internal sealed class ShoppingTour(TestGame game)
{
    /// <summary>One of each kind.</summary>
    private static readonly string[] Helpers = ["HatsPurchasableCell0", "KnivesPurchasableCell0", "GlovesPurchasableCell0", "PetCell0"];

    public void Go()
    {
        // For all that costs stars.
        for (var pack = 1; pack <= 4; pack++)
            BuyStars();
        BuyKitchenUps();
        foreach (var (kind, cell) in Helpers.Index())
            BuyAndUse(kind, cell);
        Spin("stars");
        Spin("real");
    }

    /// <summary>Behind the next curtain, where he doubles what was in the pot. It waits for whoever still has an order to chop.</summary>
    public void HireNinja()
    {
        game.RunUntil(() =>
        {
            game.TapWorld(Vector2.Zero);
            return game.Stage.Find("Pots") is not null;
        }, atMost: 240);
        game.Run(2);
        game.StrokePot(1, new(0, 90));
        game.RunUntil(() => game.Stage.Find("Bonus") is not null);
        game.Run(2);
        game.Tap("KitchenNinjaButton");
        game.Run(1);
        game.Tap("BuyKitchenNinjaPopup/AcceptButton");
        Pay();
        game.RunUntil(() => game.Stage.Find("WhatsCooking") is null);
    }

    private void BuyStars()
    {
        Show(FocusableElementType.Section, FocusableMenuSection.Store, (int)FocusableMenuSection.Store);
        game.Tap("StoreItemCell3/BuyButton");
        Pay();
        game.ReadNews();
    }

    private void BuyKitchenUps()
    {
        var sold = game.Get<IKitchenUpsManager>().KitchenUps.Where(kitchenUp => kitchenUp.Available).ToList();
        foreach (var (place, kitchenUp) in sold.Index())
        {
            Show(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, (int)kitchenUp.KitchenUpType);
            game.Tap($"KitchenUpCell{place}/BuyButton");
            if (kitchenUp is LevelableBlender)
                Pay();
            game.ReadNews();
        }
        Assert.All(sold.OfType<EternalKitchenUp>(), kitchenUp => Assert.True(kitchenUp.Purchased));
    }

    private void BuyAndUse(int kind, string cell)
    {
        Show(FocusableElementType.Section, FocusableMenuSection.Helpers, (int)FocusableMenuSection.Helpers);
        game.Tap($"HelpersCell{kind}");
        game.Run(1);
        game.Tap($"{cell}/CkgButton");
        game.Run(2);
        game.Tap($"{cell}/CkgButton");
        game.Run(1);
        game.TapText("OKAY");
        game.Run(1);
        game.ReadNews();
    }

    private void Spin(string currency)
    {
        Show(FocusableElementType.Section, FocusableMenuSection.Bonuses, (int)FocusableMenuSection.Bonuses);
        game.Tap("MicrowaveCell/PlayButton");
        game.Run(1);
        game.Tap($"Spin{currency}/Button");
        if (currency == "real")
            Pay();
        game.RunUntil(() => game.Stage.Find("Claim") is not null);
        game.Run(1);
        game.Tap("Claim");
        game.ReadNews();
    }

    private void Show(FocusableElementType type, FocusableMenuSection section, int id)
    {
        game.Get<FocusingCenter>().FocusMenuItem(type, section, id);
        game.Run(1.5);
    }

    /// <summary>The pretend shop asks once more, and a piñata holds what was bought.</summary>
    private void Pay()
    {
        game.RunUntil(() => game.Stage.Find("Buy") is not null);
        game.Run(1);
        game.Tap("Buy");
        game.Run(3);
        game.TapBurro(13);
        game.Run(3);
        game.TapText("Collect");
    }
}
