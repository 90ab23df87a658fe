using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Economy;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Buys something in every shop that the menu has, by taps.</summary>
internal sealed class ShoppingTour(TestGame game)
{
    private const int Hats = 0;
    private const int Pets = 3;

    public void Go()
    {
        BuyStars();
        BuyKitchenUps();
        BuyAndUse(Hats, "HatsPurchasableCell0");
        BuyAndUse(Pets, "PetCell0");
        Spin("stars");
        Spin("real");
    }

    private void BuyStars()
    {
        Show(FocusableElementType.Section, FocusableMenuSection.Store, (int)FocusableMenuSection.Store);
        game.Tap("StoreItemCell3/BuyButton");
        Pay();
        Leave();
    }

    private void BuyKitchenUps()
    {
        var sold = game.Get<IKitchenUpsManager>().KitchenUps.Where(kitchenUp => kitchenUp.Available).ToList();
        foreach (var (place, kitchenUp) in sold.Index().Where(sold => sold.Item is not DoublePaycheck))
        {
            Show(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, (int)kitchenUp.KitchenUpType);
            game.Tap($"KitchenUpCell{place}/BuyButton");
            if (kitchenUp is LevelableBlender)
                Pay();
            Leave();
        }
    }

    private void BuyAndUse(int helpers, string cell)
    {
        Show(FocusableElementType.Section, FocusableMenuSection.Helpers, (int)FocusableMenuSection.Helpers);
        game.Tap($"HelpersCell{helpers}");
        game.Run(1);
        game.Tap($"{cell}/CkgButton");
        game.Run(2);
        game.Tap($"{cell}/CkgButton");
        game.Run(1);
        game.TapText("OKAY");
        game.Run(1);
        Leave();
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
        Leave();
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

    private void Leave()
    {
        game.Run(2);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        game.Run(2);
    }
}
