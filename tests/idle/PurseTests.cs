using Sizzlecrest.Core.Application;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Idle;

/// <summary>The cards of the menu look and sell as the purse allows.</summary>
public sealed class PurseTests : IDisposable
{
    private readonly TestGame game = TestGame.New();

    public void Dispose() => game.Dispose();

    private bool IsLocked => game.Find("InvestmentCell0").GetAllInChildren<UiRect>().Exists(rect => rect.Name == "OfflineLocked");

    [Theory]
    [InlineData(FocusableMenuSection.Business, "CheferyCell/BuyButton", 400)]
    [InlineData(FocusableMenuSection.Investments, "InvestmentCell0/ButtonOnline", 30)]
    public void A_button_is_green_while_the_coins_suffice(FocusableMenuSection section, string button, double price)
    {
        Open(section);
        game.Get<ICreditBank>().AddCoins(price);
        AssertLook("green", button);
        game.Tap(button);
        Assert.Equal(0, game.Get<IBank>().Coins, 1.0);
        AssertLook("grey", button);
    }

    [Fact]
    public void Offline_levels_are_for_sale_with_the_first_unit_also_after_starting_over()
    {
        const string Button = "InvestmentCell0/ButtonOffline";
        Open(FocusableMenuSection.Investments);
        for (var round = 0; round < 2; round++)
        {
            game.Get<ICreditBank>().AddCoins(30);
            AssertLook("green", "InvestmentCell0/ButtonOnline");
            Assert.True(IsLocked);
            game.Tap("InvestmentCell0/ButtonOnline");
            Assert.False(IsLocked);
            AssertLook("grey", Button);
            game.Get<ICreditBank>().AddStars(1);
            AssertLook("pink", Button);
            game.Tap(Button);
            Assert.Equal(0, game.Get<IBank>().Stars);
            AssertLook("grey", Button);
            game.Get<IProgressReset>().ResetProgress();
        }
    }

    private void Open(FocusableMenuSection section)
    {
        game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Cell, section, 0);
        game.Run(1);
    }

    private void AssertLook(string color, string button)
    {
        game.Run(.1);
        Assert.Equal($"UI/Buttons/{color}", game.Find(button).Require<Button>().Image!.Picture!.ToString());
    }
}
