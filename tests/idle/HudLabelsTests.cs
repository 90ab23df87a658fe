/*
 * Checks the texts and bars the player reads while playing: money labels, the tapping speed and
 * the capsule of a running boost. Each test places real components on the stage of a test
 * restaurant, hands them their services through ConstructWithInjection or sets their parts
 * directly, then lets time run and compares the text. When the restaurant is opened matters,
 * because the money labels stay empty until then.
 */
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Hud;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Idle;

public sealed class HudLabelsTests : IDisposable
{
    private readonly TestRestaurant restaurant = new();

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// The label goes on first and the object is on the stage before T is added, so T finds both in
    /// place from its first moment.
    /// </summary>
    private T Add<T>(out Label label) where T : Component, new()
    {
        var made = new SceneObject(typeof(T).Name);
        made.Add<UiRect>();
        label = made.Add<Label>();
        restaurant.Stage.Scenes.Lasting.Add(made);
        return made.Add<T>();
    }

    [Fact]
    public void The_money_labels_wait_for_the_save_and_then_follow_the_bank()
    {
        Add<MoneyLabelUpdater>(out var coins).ConstructWithInjection(restaurant.Bank, restaurant.Get<IEffectsManager>(), restaurant);
        Add<StarsLabelUpdater>(out var stars).ConstructWithInjection(restaurant.Bank, restaurant);
        Add<MoneyPerSecLabelUpdater>(out var perSecond).ConstructWithInjection(restaurant.Bank, restaurant.Clock, restaurant);
        restaurant.Bank.AddCoins(7);
        restaurant.Run(2);
        // The 7 coins are in the bank and two seconds have passed, but nothing is shown before
        // Open.
        Assert.Equal(("", "", ""), (coins.Text, stars.Text, perSecond.Text));

        restaurant.Open(coins: 1234.5, stars: 3);
        // 1234.5 appears as 1.234 K, cut off and not rounded up. The 7 coins are gone from the
        // balance: Open sets it instead of adding to it.
        Assert.Equal(("<mspace=25>1.234 K</mspace>", "<mspace=25>3</mspace>"), (coins.Text, stars.Text));
        restaurant.Bank.AddCoins(5.5);
        restaurant.Run(1.1);
        // 12.5 is 7 + 5.5: coins added before the opening still count in this first reading, while
        // the opening balance doesn't. A second without new coins then brings 0.
        Assert.Equal(("<mspace=25>1.240 K</mspace>", "12.5 / sec"), (coins.Text, perSecond.Text));
        restaurant.Run(1);
        Assert.Equal("0 / sec", perSecond.Text);
    }

    /// <summary>
    /// Up to 20 the number is exact and fills the bar by taps / 20, so 14 gives .7. Above that the
    /// bar is full and the text drops to the next lower multiple of five: 26 becomes 25, but 25
    /// itself becomes 20.
    /// </summary>
    [Theory]
    [InlineData(14, "14 chops / sec", .7f)]
    [InlineData(25, "20 chops / sec", 1f)]
    [InlineData(26, "25 chops / sec", 1f)]
    [InlineData(35, "30 chops / sec", 1f)]
    public void The_tap_label_rounds_what_nobody_could_read(int taps, string text, float fill)
    {
        var speed = Add<ChopsPerSecondLabel>(out var label);
        (speed.TapPerSecondLabel, speed.FillSlider) = (label, speed.Owner.Add<Slider>());
        speed.SetCurrentTapPerSecond(taps);
        restaurant.Run(.1);
        // The bar glides to its value in about .2 seconds, so after .1 it stands halfway.
        Assert.Equal((text, fill / 2), (label.Text, MathF.Round(speed.FillSlider.Value, 3)));
        restaurant.Run(.12);
        Assert.Equal(fill, speed.FillSlider.Value, .001);
    }

    [Fact]
    public void The_capsule_shows_the_newest_boost_until_all_have_ended()
    {
        restaurant.Open();
        var capsule = CutValueCapsule.Build().Hidden();
        restaurant.Stage.Scenes.Lasting.Add(capsule);
        capsule.Require<CutValueCapsule>().ConstructWithInjection(restaurant.Modifiers, restaurant.Get<IKitchenUpsManager>());
        var texts = () => (capsule.IsActive, capsule.Require<CutValueCapsule>().BonusDescription.Text, capsule.Require<CutValueCapsule>().TimeLeftLabel.Text);

        Boost(2, seconds: 6);
        Assert.Equal((true, "2x Chop value", "6"), texts());
        Assert.Equal("KEEP CHOPPING", capsule.Require<CutValueCapsule>().NameLabel.Text);
        restaurant.Get<IKitchenUpsManager>().Blender.SetBlendRate(8);
        Assert.Equal("HOLD TO CHOP", capsule.Require<CutValueCapsule>().NameLabel.Text);
        Boost(7.5, seconds: 3);
        restaurant.Run(1.1);
        // 1.9 of 3 seconds are left, shown as 2, while the bar keeps the exact share.
        Assert.Equal((true, "7.5x Chop value", "2"), texts());
        Assert.Equal(1.9f / 3, capsule.Require<ModifierCapsuleSlider>().FillValue, .02);
        restaurant.Run(2);
        // The newer boost is over, but the first has about 2.9 of its 6 seconds left. The capsule
        // stays open with the newer one's text and 0, and closes only when the first ends too.
        Assert.Equal((true, "7.5x Chop value", "0"), texts());
        restaurant.Run(3);
        Assert.False(capsule.IsActive);

        void Boost(double value, float seconds)
        {
            restaurant.Modifiers.AddModifier(
                new CutValueModifier(new RewardLabel().Boost(ModifierType.CutValue, value, seconds, MultiplicationSource.Phone), new ResourcesLoader(), restaurant.Multipliers),
                InGameEvent.Phone, startModifierInManager: true);
            restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        }
    }
}
