using System.Numerics;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Economy;
using Sizzlecrest.Tests.Events;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Every shop that the game has, by taps.</summary>
internal sealed class ShoppingTour(TestGame game)
{
    /// <summary>One of each kind.</summary>
    private static readonly string[] Helpers = ["HatsPurchasableCell0", "KnivesPurchasableCell0", "GlovesPurchasableCell0", "PetCell0"];

    private IEnumerable<KitchenUp> Sold => game.Get<IKitchenUpsManager>().KitchenUps.Where(kitchenUp => kitchenUp.Available);

    /// <summary>Buys something in each of them.</summary>
    public void Go()
    {
        // For all that costs stars.
        for (var pack = 1; pack <= 4; pack++)
        {
            OrderStars();
            Pay();
            game.ReadNews();
        }
        BuyKitchenUps();
        for (var kind = 0; kind < Helpers.Length; kind++)
            BuyAndUse(kind);
        Spin("stars");
        ClaimSpin();
        Spin("real");
        Pay();
        ClaimSpin();
    }

    /// <summary>Behind the next curtain, or the one that is up, where he doubles what was in the pot. It waits for whoever still has an order to chop.</summary>
    public void HireNinja()
    {
        game.RunUntil(() =>
        {
            game.TapWorld(Vector2.Zero);
            return IsOpen() || game.Stage.Find("Pots") is not null;
        }, atMost: 240);
        game.Run(2);
        // Whoever went to bed before an open pot finds it so.
        if (!IsOpen())
            game.StrokePot(1, new(0, 90));
        game.RunUntil(IsOpen);
        game.Run(2);
        game.Tap("KitchenNinjaButton");
        game.Run(1);
        game.Tap("BuyKitchenNinjaPopup/AcceptButton");
        Pay();
        game.RunUntil(() => game.Stage.Find("WhatsCooking") is null);

        bool IsOpen() => game.Stage.Find("Bonus") is not null;
    }

    public void OrderStars() => TapIn(FocusableMenuSection.Store, "StoreItemCell3/BuyButton");

    public void Order(KitchenUpType type) => game.Tap(Show(type));

    /// <summary>Scrolls to a kitchen-up, and returns its price.</summary>
    public string Show(KitchenUpType type)
    {
        Show(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, (int)type);
        return $"KitchenUpCell{Sold.ToList().FindIndex(kitchenUp => kitchenUp.KitchenUpType == type)}/BuyButton";
    }

    /// <param name="kind">The place of hats, knives, gloves or pets in the menu.</param>
    public void ShowHelpers(int kind)
    {
        TapIn(FocusableMenuSection.Helpers, $"HelpersCell{kind}");
        game.Run(1);
    }

    /// <param name="currency">What it costs.</param>
    public void Spin(string currency)
    {
        TapIn(FocusableMenuSection.Bonuses, "MicrowaveCell/PlayButton");
        game.Run(1);
        game.Tap($"Spin{currency}/Button");
    }

    public void ClaimSpin()
    {
        game.RunUntil(() => game.Stage.Find("Claim") is not null);
        game.Run(1);
        game.Tap("Claim");
        game.ReadNews();
    }

    public void Show(FocusableElementType type, FocusableMenuSection section, int id)
    {
        game.Get<FocusingCenter>().FocusMenuItem(type, section, id);
        game.Run(1.5);
    }

    /// <summary>Taps something in a section of the menu.</summary>
    public void TapIn(FocusableMenuSection section, string button)
    {
        Show(FocusableElementType.Section, section, (int)section);
        game.Tap(button);
    }

    /// <summary>The pretend shop asks once more, and a piñata holds what was bought.</summary>
    /// <param name="answer">What the shop is to do. Testers have more to choose from.</param>
    public void Pay(string answer = "Buy")
    {
        game.RunUntil(() => game.Stage.Find(answer) is not null);
        game.Run(1);
        game.Tap(answer);
        game.Run(3);
        game.TapBurro(13);
        game.Run(3);
        game.TapText("Collect");
    }

    private void BuyKitchenUps()
    {
        var sold = Sold.ToList();
        foreach (var kitchenUp in sold)
        {
            Order(kitchenUp.KitchenUpType);
            if (kitchenUp is LevelableBlender)
                Pay();
            game.ReadNews();
        }
        Assert.All(sold.OfType<EternalKitchenUp>(), kitchenUp => Assert.True(kitchenUp.Purchased));
    }

    private void BuyAndUse(int kind)
    {
        ShowHelpers(kind);
        game.Tap($"{Helpers[kind]}/CkgButton");
        game.Run(2);
        game.Tap($"{Helpers[kind]}/CkgButton");
        game.Run(1);
        game.TapText("OKAY");
        game.Run(1);
        game.ReadNews();
    }
}
