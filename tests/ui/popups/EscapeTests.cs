using Sizzlecrest.Account.Popups;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Fortune.Roach;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Kitchenups.Cells;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

/// <summary>Escape leads back from whatever is open, one thing after the other, as its own button does.</summary>
public sealed class EscapeTests : IDisposable
{
    private static readonly TransactionItemData Dear = new(new InGamePrice("", Currency.stars, 1e6), "", "", TransactionSource.Menu);

    private static readonly Dictionary<string, Func<TestGame, BasePopupViewModel>> Popups = new()
    {
        ["settings"] = Open<SettingsPopupViewModel>,
        ["start over"] = Open<ResetCountryPopupViewModel>,
        ["account"] = Open<AccountOptionsPopupViewModel>,
        ["microwave"] = Open<MicrowavePopupViewModel>,
        ["odds"] = Open<MicrowaveOddsViewModel>,
        ["hats"] = Open<HatsPopupViewModel>,
        ["cookbook"] = Open<CookbookPopupViewModel>,
        ["travel"] = Open<TravelPopupViewModel>,
        ["no travel"] = Open<TravelLockedPopupViewModel>,
        ["blender"] = Open<BlenderPopupViewModel>,
        ["mission"] = Open<MissionPopupViewModel>,
        ["restoration"] = Open<RestoreWithStarsPopupViewModel>,
        ["old decorations"] = Open<ResetDecorsPopupViewModel>,
        ["lasting investments"] = Open<ConstantOfflineInvestmentPopupViewModel>,
        ["cookies"] = Open<CofUnlockedPopupViewModel>,
        ["no stars"] = Open<NotEnoughStarsPopupViewModel>,
        ["no advert"] = Open<AdUnavailablePopupViewModel>,
        ["kitchen ninja"] = game => Open<BuyKitchenNinjaPopupViewModel>(game, popup => popup.OpenPopup(() => { })),
        ["cockroach"] = game => Open<CockroachOfferPopupViewModel>(game, popup => popup.PrepareFor(Dear)),
        ["best deal"] = game => Open<BestDealPopupViewModel>(game, popup => popup.PrepareFor(Dear)),
        ["puzzle"] = game => Open<PuzzlePopupViewModel>(game, popup => popup.OpenPuzzlePopup(game.Get<CofPuzzlesDataSource>().Puzzles[0], null)),
        ["phone call"] = game => Open<PhoneCallPopupViewModel>(game, popup =>
            popup.OpenPopup("", PhoneBook.CallOf(Country.italy, 5), game.Get<IModifiersFactory>().CreateModifier(RewardRows.Stars(1))!, "")),
    };

    private readonly TestGame game = TestGame.New();

    public static TheoryData<string> EachPopup => [.. Popups.Keys];

    public void Dispose() => game.Dispose();

    private static BasePopupViewModel Open<T>(TestGame game) where T : BasePopupViewModel => Open<T>(game, _ => { });

    private static BasePopupViewModel Open<T>(TestGame game, Action<T> prepare) where T : BasePopupViewModel
    {
        var popup = game.Get<T>();
        prepare(popup);
        popup.OpenPopup();
        return popup;
    }

    private void Escape()
    {
        game.Run(1);
        game.Stage.Keyboard.Press(Key.Escape);
        game.Run(1);
    }

    [Theory]
    [MemberData(nameof(EachPopup))]
    public void The_topmost_popup_goes_first_and_then_the_card_below_it(string name)
    {
        game.Tap("UpgradesTabBarItem/Button");
        var popup = Popups[name](game);
        Escape();
        Assert.Equal((false, true), (popup.IsActive, game.Stage.Find("UpgradesCard") is not null));
        Escape();
        Assert.Null(game.Stage.Find("UpgradesCard"));
        Escape();
        Assert.False(game.Get<IPopupsManager>().IsPopupsStackPopulated);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void An_explanation_goes_before_the_card_that_it_covers()
    {
        game.Tap("UpgradesTabBarItem/Button");
        game.Run(1);
        game.Tap("HUD/Stars");
        Escape();
        Assert.Equal((false, true), (game.Stage.Find("HUDPopup") is not null, game.Stage.Find("UpgradesCard") is not null));
        Escape();
        Assert.Null(game.Stage.Find("UpgradesCard"));
    }

    [Fact]
    public void A_boost_that_was_won_waits_until_the_next_touch()
    {
        var boost = game.Get<IModifiersFactory>().CreateModifier(RewardRows.CutValue(20, MultiplicationSource.Cloche))!;
        game.Get<IModifiersManager>().AddModifier(boost, InGameEvent.None, startModifierInManager: true);
        var question = game.Get<CoffeeTimePopupViewModel>();
        Escape();
        Escape();
        Assert.False(question.IsActive);
        game.TapWorld(default);
        Assert.True(question.IsActive);
    }

    [Fact]
    public void In_a_form_it_leaves_the_line_first_and_then_the_form()
    {
        var form = Open<LogInPopupViewModel>(game);
        var line = game.Find("LogInPopup/EmailField").Require<TextField>();
        Escape();
        Assert.Equal((false, true), (line.IsFocused, form.IsActive));
        Escape();
        Assert.False(form.IsActive);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_look_at_something_new_ends_as_a_card_does(bool hasWayBack)
    {
        if (hasWayBack)
            game.Tap("DecorationTabBarItem/Button");
        game.Run(1);
        game.Get<RestaurantViewPopupViewModel>().ShowRestaurantView(0);
        Escape();
        Assert.Equal((true, hasWayBack), (game.Stage.Find("HUD") is not null, game.Stage.Find("DecorationsCard") is not null));
    }

    [Fact]
    public void The_dressing_room_is_left_as_it_was_entered()
    {
        var mirror = game.Get<CustomizationCanvasViewModel>();
        mirror.ShowCustomization();
        Escape();
        Assert.False(mirror.IsActive);
    }

    [Fact]
    public void Nothing_is_left_while_something_is_paid_or_has_yet_to_be_answered()
    {
        game.Tap("UpgradesTabBarItem/Button");
        var microwave = game.Get<MicrowavePopupViewModel>();
        microwave.OpenPopup();
        game.Run(1);
        game.Tap("Spintime/Button");
        var clicks = 0;
        using var heard = game.Find("MicrowavePopup/close").Require<Button>().Clicks.Subscribe(_ => clicks++);
        // While the reel runs, and before what it has brought.
        Escape();
        game.Run(3);
        Escape();
        Assert.Equal((true, 0), (microwave.IsActive, clicks));
        game.Tap("Claim");
        Escape();
        Assert.False(microwave.IsActive);

        var payment = Open<PurchaseInProgressPopupViewModel>(game);
        var question = game.Get<AccountConnectionTwoOptionsPopupViewModel>();
        Escape();
        Assert.True(payment.IsActive);
        payment.HidePopup();
        question.OpenPopup(new("", "", "", "", IsActionDestructive: true) { NeedsAnswer = true }, null);
        Escape();
        Assert.True(question.IsActive);
        question.OpenPopup(new("", "", "", "", IsActionDestructive: true), null);
        Escape();
        Assert.False(question.IsActive);
        Assert.NotNull(game.Stage.Find("UpgradesCard"));
    }
}
