/*
 * Checks the building blocks of the tutorial, each an observable that emits when its condition is
 * met, against a real test game. The constructor wires the element groups to services of that
 * game, and the tests subscribe to an element, do what it waits for and let game time pass. Expect
 * holds the common contract: silent before the action, met after it, and met at once for whoever
 * subscribes later. IsMetAtOnce asks the same question for a single moment. The test class also
 * serves as the finder that the menu elements use to look up scene objects.
 */
using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Commentary;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Tutorial;

public sealed class ElementsTests : IDisposable, ITutorialObjectFinder
{
    /// <summary>
    /// Id of the decoration that is claimed, placed and announced below.
    /// </summary>
    private const int Flower = 101;
    private readonly GuidedPlay tutorial = new();
    /// <summary>
    /// xUnit creates the class anew for each test, so each one gets its own game and Dispose ends
    /// it.
    /// </summary>
    private readonly TestGame game = TestGame.New();
    private readonly MenuElements menu;
    private readonly PopupElements popups;
    private readonly GameElements restaurant;
    private readonly DecorationElements decorations;
    private readonly PotElements pots;

    public ElementsTests()
    {
        var frames = game.Get<IUpdateBroadcaster>();
        // The class passes itself as the object finder, so lookups end in GetReference below.
        menu = new(game.Get<IGuiController>(), Restaurant, game.Get<FocusingCenter>(), game.Get<HUDBlocker>(), this, frames);
        popups = new(
            game.Get<IPopupsManager>(), game.Get<CommentaryPopupViewModel>(), game.Get<ICustomizationManager>(), game.Get<ICustomizationCanvasViewModel>(), frames);
        restaurant = new(
            game.Get<ICreditBank>(), game.Get<ICustomizationManager>(), game.Get<ICustomizationCanvasViewModel>(), Restaurant, game.Get<ITransactionHandler>(),
            game.Get<IMissionsManager>(), game.Get<IScreenBlocker>(), frames);
        // Needs the popups built above, so the order of these assignments matters.
        decorations = new(game.Get<IDecorationManager>(), game.Get<IRestaurantDecorDataDelayer>(), popups, frames);
        pots = new(game.Get<IWhatsCookingManager>(), Restaurant, frames);
    }

    private Occupancy Restaurant => game.Get<Occupancy>();

    /// <summary>
    /// Emits the object at once and ignores the part name: callers get the root even when they ask
    /// for a part of it.
    /// </summary>
    public IObservable<SceneObject> GetReference(string rootName, string? partName = null) => Observable.Return(game.Find(rootName));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Walks through the elements in one game, and each action prepares the next: a tab is opened
    /// before its cell expands, and a mission is completed before its reward is collected.
    /// </summary>
    [Fact]
    public void A_step_ends_with_what_it_waits_for_and_at_once_when_that_is_so_already()
    {
        game.Get<IBank>().AddReportedCoins(1e4, "test");
        Expect(() => menu.CardOpens(TutorialMenuCard.Investments), () => game.Tap("InvestmentsTabBarItem/Button"));
        Expect(() => menu.CellExpands("InvestmentCell0", 0), () => game.Tap("InvestmentCell0"));
        Expect(() => menu.CardOpens(TutorialMenuCard.Upgrades), () => game.Tap("UpgradesTabBarItem/Button"));
        Expect(() => menu.CellExpands("CheferyCell", 0), () => game.Tap("CheferyCell"));

        var mission = game.Get<MissionPopupViewModel>();
        Expect(() => popups.Opens(mission), mission.OpenPopup);
        Expect(() => popups.Closes(mission), mission.HidePopup);
        Expect(restaurant.MissionIsComplete, () => Complete(game.Get<IMissionsManager>().CurrentMission));
        Expect(restaurant.MissionIsClaimed, game.Get<IMissionsManager>().CollectReward);

        game.Get<ICheferyManager>().UpgradeCheferyLevel();
        Expect(() => decorations.IsClaimed(Flower), () => game.Get<IDecorationManager>().RestaurantDecors.ClaimDecoration(Flower));
        Expect(() => decorations.IsPlaced(Flower), () => game.Get<IDecorationManager>().ChangeDecorationElement(game.Get<IDecorationManager>().FindDecorationById(Flower)!));

        var mirror = game.Get<CustomizationCanvasViewModel>();
        // The mirror has to be open before the wait begins, or the element would be met too early
        // and Expect would fail.
        mirror.ShowCustomization();
        game.Run(1);
        Expect(restaurant.CustomizationIsOver, mirror.HideAndRestore);

        // The boost keeps the player busy, so PlayerIsFree stays silent at first. The 50 seconds
        // are there to outlast it.
        Boost();
        Expect(restaurant.PlayerIsFree, () => game.Run(50));
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void Nobody_dresses_up_behind_the_next_step()
    {
        game.Get<SettingsPopupViewModel>().OpenPopup();
        game.Run(1);
        // The mirror is asked for while the settings are still open, so CloseAll has to deal with
        // both.
        game.Get<CustomizationCanvasViewModel>().ShowCustomization();
        var isClear = false;
        popups.CloseAll().Subscribe(_ => isClear = true);
        game.RunUntil(() => isClear, 3);
        // One more second lets a mirror that was only delayed show itself before the check.
        game.Run(1);
        Assert.False(game.Get<ICustomizationCanvasViewModel>().IsActive);
    }

    [Fact]
    public void The_first_pots_are_explained_and_whoever_was_quicker_goes_on()
    {
        tutorial.EnterFreeMode();
        // Without a game there is nothing to wait for but the game.
        Assert.True(IsMetAtOnce(pots.AreShown()) && IsMetAtOnce(pots.OneIsChosen()) && IsMetAtOnce(pots.AreOver()));
        game.HasPots = true;
        Restaurant["WC"].TriggerPause(false);
        // The choosing must not have started yet. Begin is met once the manager reports that it
        // has.
        Expect(pots.Begin, () => game.RunUntil(() => game.Get<IWhatsCookingManager>().IsChoosing));
        Expect(pots.OneIsChosen, () => game.Get<WhatsCookingViewModel>().Pots.SelectPot(1));
        // The pots are already chosen from by now, so a late question whether they are shown must
        // not wait.
        Assert.True(IsMetAtOnce(pots.AreShown()));
        game.Run(3);
        Expect(pots.AreOver, () => game.Tap("AcceptButton"));
    }

    [Fact]
    public void A_card_opens_after_a_boost_and_stays_open_if_the_player_was_quicker()
    {
        Boost();
        // Two requests for the same card wait side by side while the boost runs. After 2 seconds
        // nothing may be open, after 52 the card must be, and the second request must not have
        // closed it again.
        var isOpen = false;
        menu.OpenCard(TutorialMenuCard.Investments).Subscribe(_ => isOpen = true);
        menu.OpenCard(TutorialMenuCard.Investments).Subscribe();
        game.Run(2);
        Assert.False(isOpen);
        game.Run(50);
        Assert.True(isOpen);
        Assert.True(IsMetAtOnce(menu.CardOpens(TutorialMenuCard.Investments)));
    }

    [Fact]
    public void The_flower_is_announced_even_from_an_open_menu_and_its_cell_stays_selected()
    {
        game.Get<ICheferyManager>().UpgradeCheferyLevel();
        menu.OpenCard(TutorialMenuCard.Upgrades).Subscribe();
        game.Run(1);
        var isAnnounced = false;
        decorations.Announce(Flower).Subscribe(_ => isAnnounced = true);
        // The announcement alone is not enough: the popup must be open too before its button can
        // be tapped, all within 5 seconds.
        game.RunUntil(() => isAnnounced && IsMetAtOnce(popups.Opens(game.Get<RestaurantDecorUnlockedPopupViewModel>())), 5);
        game.Tap("UnlockedPopupGoButton");
        // Scrolling again to a cell that is already selected must not fold it up, so the same
        // request is made three times.
        for (var times = 3; times > 0; times--)
        {
            menu.ScrollTo(FocusableMenuSection.RestaurantDecors, FocusableElementType.Cell, 3).Subscribe();
            game.Run(1);
            Assert.True(IsMetAtOnce(menu.CellExpands("RestaurantDecorCell3", 3)));
        }
    }

    [Fact]
    public void Only_a_block_that_is_held_is_released_and_a_silenced_chef_is_not_waited_for()
    {
        var hud = game.Get<HUDBlocker>();
        // Each pair is a request and whether the HUD then takes input. Releasing what was never
        // blocked changes nothing, and blocks are not counted: after two blocks in a row a single
        // release gives true, and a second release still true.
        foreach (var (isBlocked, answers) in new[] { (false, true), (true, false), (true, false), (false, true), (false, true), (true, false) })
        {
            menu.BlockHud(isBlocked).Subscribe();
            Assert.Equal(answers, hud.ShouldHandleInput);
        }

        var hasSpoken = false;
        popups.ChefSays("Nobody is here, and nobody chops.").Subscribe(_ => hasSpoken = true);
        // No game time runs between this and the check, so the wait has to end in the same call
        // that silences the chef.
        game.Get<CommentaryPopupViewModel>().SetActive(false);
        Assert.True(hasSpoken);
    }

    [Fact]
    public void A_tap_anywhere_reaches_nothing_else_and_the_next_one_does()
    {
        var isTapped = false;
        restaurant.ScreenIsTapped().Subscribe(_ => isTapped = true);
        Assert.False(isTapped);
        game.Run(.5);
        // The first tap ends the wait but earns no coins. The second, at the same place, reaches
        // the restaurant and pays within 3 seconds.
        game.TapWorld(new(0, 0));
        Assert.Equal((true, 0), (isTapped, game.Get<IBank>().Coins));
        game.TapWorld(new(0, 0));
        game.Run(3);
        Assert.NotEqual(0, game.Get<IBank>().Coins);
    }

    /// <summary>
    /// The subscription is dropped at once, so only an element that emits during Subscribe counts,
    /// and no wait is left behind.
    /// </summary>
    private static bool IsMetAtOnce(IObservable<Unit> element)
    {
        var isMet = false;
        element.Subscribe(_ => isMet = true).Dispose();
        return isMet;
    }

    /// <summary>
    /// Reloads the mission from its own save with the target in both leading places: a target of 30
    /// becomes 30 of 30. Type and custom data are kept.
    /// </summary>
    private static void Complete(Mission mission)
    {
        var saved = mission.Save();
        mission.LoadData(new(saved.MissionTarget, saved.MissionTarget, saved.MissionType, [], 0, [.. saved.CustomMissionData]));
    }

    /// <summary>
    /// Takes a function because the element is asked for twice. The first subscription must stay
    /// silent for .2 seconds and emit within a second of the action. A fresh one made afterwards
    /// must emit at once.
    /// </summary>
    private void Expect(Func<IObservable<Unit>> element, Action happens)
    {
        var isMet = false;
        element().Subscribe(_ => isMet = true);
        game.Run(.2);
        Assert.False(isMet);
        happens();
        game.Run(1);
        Assert.True(isMet);
        Assert.True(IsMetAtOnce(element()));
    }

    /// <summary>
    /// Single makes the test fail unless there is exactly one such boost.
    /// </summary>
    private void Boost() => game.Get<IKitchenUpsManager>().KitchenUps.OfType<SliceAndDice>().Single().ActivateKitchenUp();
}
