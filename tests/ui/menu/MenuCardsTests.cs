/*
 * Plays taps, swipes and boosts on the tab bar of a TestMenu and checks which card is open, what
 * analytics were told and where the bar stands. Do turns a word into an action, so that a test
 * case can be written as a row of words. The actions run on the real popups, modifiers and view
 * models of the restaurant behind the menu. Ready must come first wherever a card is to open,
 * because tabs don't answer before their cards are built.
 */
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Tabs;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Tests.Ui.Menu;

public sealed class MenuCardsTests : IDisposable
{
    private readonly TestMenu menu = new();

    public void Dispose() => menu.Dispose();

    /// <summary>
    /// The number is the card open at the end, -1 for none. Changing cards and closing all popups
    /// tell no close event, a second tap on the tab or the cross does. Card 1 is not closed by a
    /// swipe over its detector, but is by one over its head, unlike card 4.
    /// </summary>
    [Theory]
    [InlineData("0", 0, "")]
    [InlineData("3 1", 1, "")]
    [InlineData("2 2", -1, "UI:MenuCardCloseTap")]
    [InlineData("2 2 2", 2, "UI:MenuCardCloseTap")]
    [InlineData("4 cross", -1, "UI:MenuCardCloseTap")]
    [InlineData("4 crossTwice", -1, "UI:MenuCardCloseTap")]
    [InlineData("4 swipe", -1, "UI:MenuCardCloseSwipeDown")]
    [InlineData("1 swipe", 1, "")]
    [InlineData("1 swipeHead", -1, "UI:MenuCardCloseSwipeDown")]
    [InlineData("1 all", -1, "")]
    [InlineData("boost 1", -1, "")]
    [InlineData("boost wait 1", 1, "")]
    public void Tabs_open_one_card_at_a_time(string steps, int open, string events)
    {
        menu.Ready();
        foreach (var step in steps.Split(' '))
        {
            Do(step);
            // Half a second lets a card finish its way up or down, so that the next step meets a
            // card at rest.
            menu.Restaurant.Run(.5);
        }

        Assert.Equal(open, menu.OpenCard);
        // Looks at the cards themselves, so a card left visible after a change would fail even if
        // OpenCard were right.
        Assert.Equal(open < 0 ? [] : [open], Shown());
        Assert.Equal(open >= 0, menu.Restaurant.Popups.IsPopupsStackPopulated);
        Assert.Equal(events, string.Join(' ', menu.Restaurant.Reports.Events.OfType<UIMenuCardCloseAnalyticsEvent>().Select(told => told.EventName)));
    }

    [Fact]
    public void A_tab_is_deaf_until_its_card_is_built()
    {
        menu.Restaurant.Run(.02);
        // Calls the view model directly, so it is the tab's own logic that must refuse and not a
        // tap that missed.
        menu.Gui.MenuView.TabBarContainer.Children[1].GetInChildren<ReactiveButtonView>()!.ViewModel!.OnTap();
        Assert.Equal(-1, menu.OpenCard);

        menu.Ready().TapTab(1);
        Assert.Equal(1, menu.OpenCard);

        var built = new List<int>();
        // Subscribed after the building is over, so the stream must give the earlier cards again
        // to late listeners.
        menu.Gui.MenuView.CardBuildingFinishStream.Subscribe(built.Add);
        Assert.Equal([0, 1, 2, 3, 4], built);
    }

    [Fact]
    public void The_bar_makes_room_while_any_reason_lasts()
    {
        menu.Ready();
        var bar = menu.Gui.MenuView.TabBarAnimationContainer;
        var show = bar.Require<TabBarShowView>();
        float Height() => bar.Require<UiRect>().AnchoredPosition.Y;

        Do("boost");
        menu.Restaurant.Run(.1);
        show.HideTabBar(true);
        menu.Restaurant.Run(.5);
        // Hidden means a whole height plus Rise below the resting place at 0.
        Assert.Equal(-bar.Require<UiRect>().Height - TabBarTemplates.Rise, Height());

        // The boost of five seconds is over by now, but the request of HideTabBar still holds the
        // bar down.
        menu.Restaurant.Run(5);
        Assert.Equal(-bar.Require<UiRect>().Height - TabBarTemplates.Rise, Height());
        show.HideTabBar(false);
        // Turns the bar round twice in mid-movement; it must still end exactly at 0.
        menu.Restaurant.Run(.1);
        show.HideTabBar(true);
        menu.Restaurant.Run(.1);
        show.HideTabBar(false);
        menu.Restaurant.Run(.5);
        Assert.Equal((0, false), (Height(), show.IsHidden));
    }

    [Fact]
    public void The_bar_is_back_after_a_boost_that_ended_while_the_menu_was_away()
    {
        menu.Ready();
        Do("boost");
        menu.Restaurant.Run(.5);
        menu.Gui.ShowRestaurantOnly(true);
        menu.Restaurant.Run(5);
        menu.Gui.ShowRestaurantOnly(false);
        // No time passes after the menu returns, so the bar must be in its place at once and not
        // slide there.
        Assert.Equal(0, menu.Gui.MenuView.TabBarAnimationContainer.Require<UiRect>().AnchoredPosition.Y);
    }

    private List<int> Shown()
    {
        var cards = menu.Gui.MenuView.CardsContainer.Children;
        // Turns each visible card into its index among the templates by name; a name without a
        // template would give -1.
        return [.. cards.Where(card => card.IsActive).Select(card => menu.Gui.MenuView.CardsTemplates.Select(made => made.Name).ToList().IndexOf(card.Name))];
    }

    private void Do(string step)
    {
        // The steps on a card use the last child of the container, so the card has to be opened by
        // an earlier step.
        var card = menu.Gui.MenuView.CardsContainer.Children[^1];
        switch (step)
        {
            case "cross":
                menu.Tap(card.Require<MenuCardView>().CloseButton.Owner);
                break;
            // Both taps come without time between them, so the second hits a card that is already
            // closing and must not tell a second event.
            case "crossTwice":
                Do("cross");
                Do("cross");
                break;
            case "swipe":
                menu.Drag(card.Require<MenuCardView>().SwipeDetectorView.Owner, new(0, -200));
                break;
            case "swipeHead":
                menu.Drag(card.Child("Panel/Head")!, new(0, -200));
                break;
            case "all":
                menu.Restaurant.Popups.CloseAllActivePopups(null);
                break;
            case "boost":
                var boost = new PeriodicalModifierSaveLoadData("", "", "", "", 2, 1, ModifierType.CutValue, false, 5, 5, MultiplicationSource.Microwave);
                // The modifier starts the boost of five seconds, and accepting the coffee time
                // popup is the other half of what a player does. That is why "wait" runs five
                // seconds.
                menu.Restaurant.Modifiers.AddModifier(menu.Restaurant.ModifiersFactory.CreateModifier(boost)!, InGameEvent.None, true);
                menu.Restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
                break;
            case "wait":
                menu.Restaurant.Run(5);
                break;
            default:
                menu.TapTab(int.Parse(step, null));
                break;
        }
    }
}
