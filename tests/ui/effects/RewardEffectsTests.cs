/*
 * Sets off the reward effects over an open restaurant with 1000 coins and checks when the bank is
 * paid and what the label shows. Effects come from one shared template, modifiers from the
 * restaurant's own factory, and restaurant.Run moves both on. Dispose also fails a test that left
 * an error in the reports.
 */
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Tests.Ui.Effects;

public sealed class RewardEffectsTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();
    private readonly SceneObject effects = EffectTemplates.RewardEffects();

    public RewardEffectsTests()
    {
        restaurant.Open(coins: 1000);
        restaurant.Stage.Scenes.Lasting.Add(effects);
    }

    private double Coins => restaurant.Bank.Coins;

    public void Dispose()
    {
        Assert.Empty(restaurant.Reports.Errors);
        restaurant.Dispose();
    }

    /// <summary>
    /// Takes the first effect of the type and throws if the template has none.
    /// </summary>
    private T Effect<T>() where T : Component => effects.GetAllInChildren<T>()[0];

    private Modifier Reward(ModifierType type, double value, bool isNegative = false) =>
        restaurant.ModifiersFactory.CreateModifier(new("", "", "", "", value, 1, type, isNegative))!;

    private string Shown(Component effect) => effect.Owner.GetInChildren<Label>()?.Text ?? "";

    [Theory]
    [InlineData(false, 300, "+300")]
    [InlineData(true, 90, "+90")]
    public void Coins_are_paid_one_by_one_as_they_land(bool isFixed, double value, string text)
    {
        CoinsBurstEffect effect = isFixed ? Effect<AddCoinsBurstEffect>() : Effect<BoilingCoinsBurstEffect>();
        effect.ConstructWithInjection(restaurant.Modifiers, restaurant.ModifiersFactory);
        var steps = new List<double>();
        restaurant.Bank.CoinsAmountStream.Subscribe(steps.Add);
        // Drops what the stream gave on subscribing, so that steps holds payments alone.
        steps.Clear();

        effect.SpawnCoinsBurst(default, isFixed ? restaurant.ModifiersFactory.CreateCoinsChangeModifier(value) : Reward(ModifierType.BoilingCoins, value), true);
        Assert.Equal(text, Shown(effect));
        restaurant.Run(.75);
        Assert.Empty(steps);
        restaurant.Run(.5);
        // Thirty coins carry a thirtieth each: 300 pays 10 a coin and the first step is 1010, 90
        // pays 3 and gives 1003. The total is rounded because thirty additions may leave a tiny
        // remainder.
        Assert.Equal((30, 1000 + value), (steps.Count, Math.Round(Coins, 6)));
        Assert.Equal(1000 + value / 30, steps[0], 1e-6);
        restaurant.Run(2);
        Assert.Equal("", Shown(effect));
    }

    [Fact]
    public void Stars_are_paid_when_the_star_lands_and_a_loss_counts_at_once()
    {
        Effect<StarsBurstEffect>().SpawnStar(default, Reward(ModifierType.StarsReward, 5), true);
        restaurant.Run(.9);
        Assert.Equal(0, restaurant.Bank.Stars);
        // The star lands between .9 and 1.1 seconds after it was spawned.
        restaurant.Run(.2);
        Assert.Equal(5, restaurant.Bank.Stars);

        var loss = Effect<CoinsLostEffect>();
        // The value of a bank statement is a share: .4 of 1000 coins takes 400, and the bank has
        // 600 before any time has passed.
        loss.SpawnCoinsRain(default, Reward(ModifierType.BankStatement, .4, isNegative: true));
        Assert.Equal(("-400", 600), (Shown(loss), Coins));
    }

    [Fact]
    public void What_was_won_is_read_in_front_of_a_phone_that_comes_back_there()
    {
        var phone = new SceneObject("Phone") { Layer = WorldLayers.Notices };
        // The phone joins the stage after the effects, and the label must still lie in front of
        // it.
        restaurant.Stage.Scenes.Lasting.Add(phone);
        Assert.True(restaurant.Stage.Screen.IsInFront(Effect<AddCoinsBurstEffect>().ValueLabel.Owner, phone));
    }

    [Fact]
    public void An_amount_that_is_hidden_on_its_way_does_not_stay_for_good()
    {
        var loss = Effect<CoinsLostEffect>();
        loss.SpawnCoinsRain(default, Reward(ModifierType.BankStatement, .4, isNegative: true));
        restaurant.Run(.5);
        // Hiding breaks the effect off halfway, so the label must be cleared by other means than
        // the end of its run.
        effects.SetActive(false);
        effects.SetActive(true);
        restaurant.Run(.1);
        Assert.Equal("", Shown(loss));
    }
}
