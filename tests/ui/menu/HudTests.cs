/*
 * Taps the bar at the top of a ready TestMenu and checks its explaining bubble, its plus buttons,
 * its tongues and its currency icons. Part finds a piece of the bar by its path, and the tests
 * then look at positions, poses or the open card. Time passes only through menu.Restaurant.Run, so
 * an assertion without a Run before it is about what happens at once.
 */
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Hud;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Ui.Menu;

public sealed class HudTests : IDisposable
{
    private readonly TestMenu menu = new TestMenu().Ready();
    private readonly HUDPopup bubble;

    public HudTests() => bubble = menu.Gui.Hud.Popup;

    public void Dispose() => menu.Dispose();

    private SceneObject Part(string path) => menu.Gui.Hud.Owner.Child(path)!;

    /// <summary>
    /// Each case is a row of steps and the text expected at the end, empty for no bubble. A second
    /// tap on the same part, a tap elsewhere, a tap on the bubble or the curtain closes it. Blocks
    /// are counted: "block block free" leaves one, so Stars stays silent, while "block free free
    /// block" comes to 1 - 1 - 1 + 1 = 0 and Stars answers.
    /// </summary>
    [Theory]
    [InlineData("Coins", "COINS")]
    [InlineData("Coins Coins", "")]
    [InlineData("Coins Stars", "STARS")]
    [InlineData("TappingSpeed chef", "")]
    [InlineData("CoinsPerSecond HUDPopup", "")]
    [InlineData("Stars curtain", "")]
    [InlineData("curtain Stars", "")]
    [InlineData("block Coins", "")]
    [InlineData("block block free Stars", "")]
    [InlineData("block free free block Stars", "STARS")]
    public void A_bubble_explains_what_was_tapped(string steps, string explained)
    {
        foreach (var step in steps.Split(' '))
        {
            if (step is "block" or "free")
                menu.Restaurant.HudBlocker.SetBlocked(step == "block");
            else if (step == "curtain")
                menu.Restaurant.Get<Occupancy>().Set(Occupant.Pots, true);
            else if (step == "chef")
                menu.Tap(menu.Gui.MenuView.Owner);
            else
                menu.TapAt(step == "HUDPopup" ? bubble.Owner : Part(step), new(-60, 0));
        }
        // One short frame lets the bubble take its place before its corners are measured.
        menu.Restaurant.Run(.02);

        Assert.Equal(explained.Length > 0, bubble.Owner.IsActive);
        if (explained.Length == 0)
            return;
        Assert.Equal(Translations.Get("HUD/" + explained), bubble.TextHolder.Text);
        var corners = bubble.UiRect.WorldCorners;
        // The world's zero is the middle of the canvas, so half its scaled width on either side is
        // the edge the bubble must not cross.
        Assert.True(corners.LowerLeft.X >= -Canvas.Width * Canvas.Scale / 2 && corners.UpperRight.X <= Canvas.Width * Canvas.Scale / 2);
    }

    [Fact]
    public void A_bubble_lies_before_an_open_card()
    {
        menu.TapTab(1);
        menu.Restaurant.Run(.5);
        menu.TapAt(Part("Coins"), new(-60, 0));
        Assert.True(menu.Restaurant.Stage.Screen.IsInFront(bubble.Owner, menu.Gui.MenuView.Owner));
    }

    [Fact]
    public void Buttons_lead_into_the_menu_unless_the_bar_is_blocked()
    {
        var log = new List<string>();
        // Stands in for the cell the stars button leads to, so that being focused can be seen in
        // the log.
        Register(FocusableElementType.Cell, FocusableMenuSection.KitchenUps, 6);
        menu.Tap(Part("Coins/AddCoinsButton"));
        menu.Restaurant.HudBlocker.SetBlocked(true);
        menu.Tap(Part("Stars/AddStarsButton"));
        Assert.Equal(-1, menu.OpenCard);
        menu.Restaurant.HudBlocker.SetBlocked(false);
        menu.Tap(Part("Stars/AddStarsButton"));
        // The log is read only here, so its single entry also shows that the coins button and the
        // blocked tap did not trigger this cell.
        Assert.Equal((0, "KitchenUps 6"), (menu.OpenCard, string.Join(", ", log)));

        void Register(FocusableElementType type, FocusableMenuSection section, int id)
        {
            var element = new FocusableElementComponent(type, section, id);
            element.FocusTriggeredStream.Subscribe(_ => log.Add($"{section} {id}"));
            menu.Restaurant.Get<FocusingCenter>().RegisterMenuItem(element);
        }
    }

    [Fact]
    public void The_tongues_hang_only_while_they_have_something_to_tell()
    {
        menu.Restaurant.Run(3);
        // Taken after three seconds, when the tongue has come to rest, as the mark for the later
        // comparisons. Y grows upwards, so a tongue that hangs out has a smaller value.
        var hidden = Top("CoinsPerSecond");
        menu.Restaurant.Bank.AddCoins(5);
        menu.Restaurant.Run(1.5);
        Assert.True(Top("CoinsPerSecond") < hidden - 70);
        menu.Restaurant.Run(4);
        Assert.Equal(hidden, Top("CoinsPerSecond"));

        float Top(string tongue) => Part(tongue).Require<UiRect>().AnchoredPosition.Y;
    }

    [Fact]
    public void Many_coins_landing_at_once_make_the_icon_swell_once()
    {
        var icon = menu.Restaurant.Stage.FindByTag(HudTarget.Coins)!;
        var sparks = icon.GetInChildren<Particles>()!;
        icon.Require<IHUDCurrencyIcon>().Resize();
        icon.Require<IHUDCurrencyIcon>().Resize();
        // Two calls in a row give one burst; a second one would double the count.
        Assert.Equal(sparks.Burst, sparks.Count);
        menu.Restaurant.Run(.08);
        Assert.NotEqual(Matrix3x2.Identity, icon.Pose);

        menu.Restaurant.Run(1);
        Assert.Equal(Matrix3x2.Identity, icon.Pose);
        icon.Require<IHUDCurrencyIcon>().Resize();
        // A new call after the swelling works again, and the count also shows that the old sparks
        // are gone by then.
        Assert.Equal(sparks.Burst, sparks.Count);
    }
}
