/*
 * Acts out a whole session as one lazy sequence of steps. Steps lists the stretches in order, and
 * because they are iterators, nothing in them happens until the caller asks for the next step; by
 * then the action before a yield is done, and the step says what to call the time that follows and
 * how long to watch it. Fingers go through the Tap methods and PlaceOf, which throw if they would
 * miss, while things that are hard to reach by hand are called on the view models. The stretches
 * build on each other: events are held once the guide is done, and purchases need the money given
 * before.
 */
using System.Numerics;
using System.Reactive.Linq;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Benchmark;

/// <summary>Something has just been done; what follows is watched for some seconds.</summary>
internal readonly record struct PlayStep(string Name, double Seconds);

/// <summary>What a player does: the guided first session, then everything else for the first time. The game saves by itself meanwhile.</summary>
internal sealed partial class Play(Stage stage, GameComposition game, PlayBenchmark window)
{
    /// <summary>
    /// Places in the tab bar, counted from 0, as TapTab uses them.
    /// </summary>
    private const int Upgrades = 0;
    private const int Investments = 1;
    private readonly GuidedPlayer newcomer = new(stage, game) { ReadingTime = .4 };

    /// <summary>Each step is done when it is asked for.</summary>
    public IEnumerable<PlayStep> Steps() => new[]
    {
        Start(), FollowGuide(), Chop(4), OpenCards("for the first time"), OpenCards("for the second time"), Buy(), BuySpin(), DressAgain(),
        GetFar(), TakeCall(), OpenCloche(), CookOrder(), OpenPot(), FallAsleep(), Decorate(), UseKitchenUps(), PlayForCookies(), Restore(),
        OpenPopups(), LeaveAndComeBack("first"), OpenPopups(), LeaveAndComeBack("second"), ChangeSize(), Fly("USA"), OpenCards("in the USA"), Fly("China"), Chop(10),
    }.SelectMany(steps => steps);

    private IEnumerable<PlayStep> Start()
    {
        // The main scene can be there while the loading scene still covers it, so both are asked.
        // Steps of no length hand control back until that is over.
        while (stage.Scenes.Find(Scenes.MainSceneName) is null || stage.Scenes.Find(Scenes.LoadingScene) is not null)
            yield return new("loading", 0);
        yield return new(StepLog.FirstSeen, 1);
        foreach (var step in TapOnceThere(() => stage.TryToSee("TutorialPopupButton"), "the little chef comes"))
            yield return step;
        yield return new("he goes", 1);
        foreach (var part in (string[])["Skin", "Cloth", "Hat", "Glasses", "Earrings"])
        {
            // Both taps fall into the same step: the tab for this part has to be the current one
            // by the time the second lands.
            Tap($"{part}Button");
            Tap("RandomizeButton");
            yield return new("the chef is dressed", .5);
        }
    }

    private IEnumerable<PlayStep> FollowGuide()
    {
        while (!newcomer.IsDone)
        {
            // The guide decides how long to wait. Its step is read anew for each wait and is null
            // once there is none left.
            foreach (var wait in newcomer.Act())
                yield return new(newcomer.Step ?? "the guide leaves", wait);
        }
        // Events are held only from here on, as the guided session needs the restaurant as it is.
        HoldEvents();
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        yield return new("at rest", 2);
    }

    private IEnumerable<PlayStep> Chop(double seconds, string name = "chopping")
    {
        var place = stage.Screen.Size / 2;
        // Whatever lies over the middle would catch the taps, and chopping would do nothing
        // without anyone noticing.
        var cover = stage.Touches.At(place);
        Demand(cover is null, stage.See(Chef.RestaurantTag), cover);
        // Measured in unscaled time, so a game that slows or halts its clock doesn't stretch it.
        // Press and release take a tenth of a second together, so 4 seconds are about 40 taps.
        for (var start = stage.Time.UnscaledNow; stage.Time.UnscaledNow < start + seconds;)
        {
            stage.Fingers.Press(place);
            yield return new(name, .05);
            stage.Fingers.Release();
            yield return new(name, .05);
        }
    }

    private IEnumerable<PlayStep> OpenCards(string time)
    {
        for (var card = 0; card < MenuViewModel.NumberOfCards; card++)
        {
            TapTab(card);
            yield return new($"card {card} opens {time}", 1);
            // Scrolled in two moves, to the middle and then to 0, so that cells further along come
            // into view too.
            foreach (var height in (float[])[.5f, 0])
            {
                // The last view that scrolls upwards is taken to be that of the open card. Without
                // one nothing moves, but the step is still watched.
                if (stage.AllRoots().SelectMany(root => root.GetAllInChildren<ScrollView>()).LastOrDefault(view => view.ScrollsUp) is { } contents)
                    contents.NormalisedPosition = new(0, height);
                yield return new($"card {card} is scrolled {time}", .3);
            }
            // A second tap on the tab of an open card closes it.
            TapTab(card);
            yield return new($"card {card} closes", .5);
        }
    }

    private IEnumerable<PlayStep> Buy()
    {
        // The first purchase is tried before any coins are added, to bring up what the game shows
        // when something is too dear.
        TapTab(Upgrades);
        yield return new("upgrades without money", 1);
        yield return Show("CheferyCell");
        Tap("CheferyCell/BuyButton");
        yield return new("an upgrade that is too dear", 1);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        yield return new("everything closes", 1);
        game.Get<IBank>().AddCoins(1e6);
        // Opens the card again, which relies on it having closed with the popups above; were it
        // still open, this tap would close it.
        TapTab(Upgrades);
        yield return new("upgrades with money", 1);
        yield return Show("CheferyCell");
        Tap("CheferyCell/BuyButton");
        yield return new("an upgrade is bought", 1);
        // The upgrades are still open here, so this changes straight from one card to the other.
        TapTab(Investments);
        yield return new("investments with money", 1);
        yield return Show("InvestmentCell0");
        for (var number = 1; number <= 3; number++)
        {
            Tap("InvestmentCell0/ButtonOnline");
            yield return new($"investment {number} is bought", 1);
        }
        // Long enough to watch the running numbers change while the card is open, not only its
        // opening.
        yield return new("investments earn while they are shown", 10);
        TapTab(Investments);
        yield return new("investments close", 1);
    }

    private IEnumerable<PlayStep> BuySpin()
    {
        game.Get<MicrowavePopupViewModel>().OpenPopup();
        yield return new("the microwave opens", 1);
        Tap("Spinreal/Button");
        yield return new("a gilded spin is offered", 1);
        Tap("PretendShopPanel/Buy");
        // Waits for the view to exist at all, then another second for it to arrive before the
        // first hit.
        while (stage.Find("PiniataView") is null)
            yield return new("the piñata comes", .1);
        yield return new("the piñata comes", 1);
        for (var hit = 1; hit <= PiniataViewModel.MaxDurability; hit++)
        {
            // The body is in the restaurant and may move when it is hit, so its place is worked
            // out afresh for each tap.
            Tap(PlaceOf(stage.Find("PiniataView")!.Require<PiniataView>().Body.Owner));
            yield return new("the piñata is hit", .2);
        }
        yield return new("the piñata breaks", 4);
        Tap("Summary/Button");
        yield return new("the microwave spins", 6);
        Tap("Congratulations/Claim");
        yield return new("its prize is taken", 2);
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
        yield return new("everything closes", 1);
    }

    private IEnumerable<PlayStep> DressAgain()
    {
        game.Get<CustomizationCanvasViewModel>().ShowCustomization();
        yield return new("the dressing room opens again", 2);
        Tap("RandomizeButton");
        yield return new("the chef is dressed again", 1);
        // Leaves through the view model, as DressAgain also came in that way and not through a
        // button.
        game.Get<CustomizationCanvasViewModel>().HideAndRestore();
        yield return new("the dressing room closes", 1.5);
    }

    private IEnumerable<PlayStep> OpenPopups()
    {
        var popups = game.Get<IPopupsManager>();
        // Takes whatever popups the game has registered, so a new one is opened here without being
        // added to a list. One that needs more than a plain OpenPopup gets a case in Open.
        foreach (var popup in game.Get<IEnumerable<BasePopupViewModel>>())
        {
            var name = NameOf(popup);
            Open(popup);
            yield return new($"{name} opens", .7);
            // The theatre of the cookies doesn't close with the others.
            popup.HidePopup();
            popups.CloseAllActivePopups(null);
            yield return new($"{name} closes", .4);
        }
    }

    /// <summary>A call comes from somebody and is worth something; a puzzle is one of those that there are.</summary>
    private void Open(BasePopupViewModel popup)
    {
        // Worth a single star; only the two popups of the phone call use it.
        var reward = game.Get<IModifiersFactory>().CreateModifier(RewardRows.Stars(1))!;
        switch (popup)
        {
            case PhoneCallPopupViewModel call:
                call.OpenPopup(ScriptLocalization.PHONE_AD.TITLE, PhoneBook.CallOf(Country.italy, 1), reward, ScriptLocalization.GENERAL.VIEW);
                break;
            case PhoneCallRewardPopupViewModel thanks:
                thanks.OpenPopup(reward);
                break;
            // The first puzzle of the source will do, as only the opening is watched.
            case PuzzlePopupViewModel puzzle:
                puzzle.OpenPuzzlePopup(game.Get<CofPuzzlesDataSource>().Puzzles[0], null);
                break;
            default:
                popup.OpenPopup();
                break;
        }
    }

    /// <summary>Everything was open, and what isn't needed any more is given back: the second time, no more than the first may be left.</summary>
    private IEnumerable<PlayStep> LeaveAndComeBack(string time)
    {
        // The three seconds in between belong to no watched step, so the clearing up doesn't count
        // against the one that follows.
        window.IsWatched = false;
        // Memory is cleared up once the last pictures have been painted.
        yield return new(StepLog.Unseen, 3);
        window.IsWatched = true;
        yield return new($"the player is back for the {time} time", 1);
    }

    private IEnumerable<PlayStep> ChangeSize()
    {
        // From 645 by 1126 to 740 by 936, a little wider and lower each time. Steps of no length
        // make the sizes follow each other as quickly as when an edge is dragged.
        for (var i = 1; i <= 20; i++)
        {
            window.Resize(640 + i * 5, 1136 - i * 10);
            yield return new("the window's edge is drawn", 0);
        }
        yield return new("the window has another size", 2);
        // Back to the size the run began with, so the flights and cards after it are seen as
        // before.
        window.Resize(640, 1136);
        yield return new("the window has its old size", 2);
    }

    private IEnumerable<PlayStep> Fly(string country)
    {
        Tap("TravelButton");
        yield return new("the countries are offered", 1);
        var isOpen = false;
        // Subscribed before the country is tapped, so the loading can't be missed however soon it
        // comes. Only the first main scene counts, after which the subscription ends by itself.
        game.Get<IScenesManagementCenter>().SceneLoadedStream.FirstAsync(scene => scene == Scenes.MainSceneName).Subscribe(_ => isOpen = true);
        Tap(country);
        yield return new("the sky covers the restaurant", .4);
        while (!isOpen)
            yield return new(StepLog.Unseen, 0);
        // The new restaurant is loaded while the plane is still in the air; the flight is over
        // when the travel scene is gone.
        while (stage.Scenes.Find(Scenes.TravelSceneName) is not null)
            yield return new("the plane flies", 0);
        // The restaurant after the flight has countdowns that haven't been paused yet.
        HoldEvents();
        yield return new($"the restaurant in {country}", 1);
    }

    /// <summary>Cards stay as far down as they were scrolled.</summary>
    private PlayStep Show(string cell)
    {
        // Scrolls at once, before the step is handed out; a cell out of view couldn't be tapped.
        stage.See(cell).Require<SectionElementView>().ShowHiddenElement();
        return new($"{cell} is scrolled to", .5);
    }

    /// <summary>
    /// PhoneCallPopupViewModel becomes PhoneCallPopup.
    /// </summary>
    private static string NameOf(BasePopupViewModel popup) => popup.GetType().Name.Replace("ViewModel", "");

    private void TapTab(int card) => Tap(game.Get<IGuiController>().MenuView.TabBarContainer.Children[card]);

    private void Tap(string path) => Tap(stage.See(path));

    private void Tap(SceneObject target)
    {
        var place = stage.PointOn(target);
        var hit = stage.Touches.At(place);
        // The finger may find the touch area around the target, as for a label on a button, or one
        // inside it, as for a cell with a button. Anything else means that something lies over it.
        Demand(hit is not null && (hit == target.GetInParents<TouchArea>() || target.GetAllInChildren<TouchArea>().Contains(hit)), target, hit);
        Tap(place);
    }

    /// <summary>Where a finger finds something in the restaurant, or before it.</summary>
    private Vector2 PlaceOf(SceneObject target)
    {
        // The collider has to be the target's own or one within it, so something standing in front
        // is noticed.
        var camera = stage.Screen.Cameras.Last(camera => camera.Shows(target));
        var place = camera.ToScreen(target.Position);
        var hit = stage.Colliders.At(place, camera);
        Demand(hit is not null && target.GetAllInChildren<Collider>().Contains(hit), target, hit);
        var cover = stage.Touches.At(place);
        // A menu over the place would take the tap, unless the thing that was hit accepts taps
        // through it. The hit can't be null here, as the demand above would have thrown.
        Demand(cover is null || hit!.Owner.Get<TapDetector>() is { AllowsTapsOverGui: true }, target, cover);
        return place;
    }

    /// <summary>What misses would leave its step empty, and nobody would notice.</summary>
    private static void Demand(bool isHit, SceneObject target, Component? hit)
    {
        // Throwing ends the whole run, with the name of what was in the way.
        if (!isHit)
            throw new InvalidOperationException($"A finger on '{target}' finds {(hit is null ? "nothing" : $"'{hit.Owner}'")}.");
    }

    private void Tap(Vector2 place)
    {
        stage.LookAt(place);
        // Pressed and released without a frame in between, unlike Chop, which holds the finger for
        // a moment.
        stage.Fingers.Press(place);
        stage.Fingers.Release();
    }
}
