/*
 * Plays the events of the restaurant and what changes it, as stretches of steps that Steps strings
 * together. Each stretch is an iterator: it acts, then yields a PlayStep with the name and length
 * of what is to be watched, and goes on only when the next step is asked for. Events hang on
 * countdowns that HoldEvents has paused; a stretch resumes its own through Await, plays the event,
 * closes the popups and pauses the countdown again. TapOnceThere, Close and DeclineBoost are
 * shared by the stretches to wait for things and clear the screen.
 */
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Benchmark;

/// <summary>What comes to the restaurant, and what changes it.</summary>
internal sealed partial class Play
{
    /// <summary>
    /// Asked for anew at each use rather than kept, as the player also flies to other restaurants.
    /// </summary>
    private Occupancy Restaurant => game.Get<Occupancy>();

    /// <summary>Each comes when it is its turn, and never between two steps.</summary>
    private void HoldEvents()
    {
        // Has to be called again after each flight, which Fly does.
        foreach (var countdown in Restaurant.Countdowns)
            countdown.TriggerPause(true);
    }

    /// <summary>Nobody waits a minute and a half for a call: until shortly before, time flies.</summary>
    private IEnumerable<PlayStep> Await(EventCountdown timer)
    {
        // Only this countdown runs on, so no other event can break into the stretch. It also ends
        // if the countdown stops by itself.
        timer.TriggerPause(false);
        while (timer.IsRunning && timer.TimeLeft > .5)
            yield return LetTimeFly();
        yield return new(StepLog.Unseen, .3);
    }

    private PlayStep LetTimeFly()
    {
        // Whatever has opened would hold the time of what is awaited.
        ClosePopups();
        // Ten frames of .04 are .4 seconds of the stage's time, run at once and outside any
        // watched step. If a countdown of 90 seconds keeps pace with it, about 224 rounds bring it
        // down to half a second, and the event itself still comes in normal frames.
        for (var frame = 0; frame < 10; frame++)
            stage.RunFrame(.04);
        return new(StepLog.Unseen, 0);
    }

    private IEnumerable<PlayStep> TakeCall()
    {
        foreach (var step in Await(Restaurant["PC"]))
            yield return step;
        yield return new("the phone rings", 2);
        // The phone stands in the restaurant and not in the menus, so PlaceOf looks for its
        // collider, where the other Tap would look for a touch area.
        Tap(PlaceOf(stage.See("Phone")));
        yield return new("somebody calls", 1);
        game.Get<PhoneCallPopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        yield return new("an advert is shown", 8);
        Tap(PlaceOf(stage.See("Phone")));
        yield return new("the call is rewarded", 1);
        foreach (var step in Close())
            yield return step;
        // Otherwise the next call could come in the middle of a later stretch.
        Restaurant["PC"].TriggerPause(true);
    }

    private IEnumerable<PlayStep> OpenCloche()
    {
        foreach (var step in Await(Restaurant["SP"]))
            yield return step;
        yield return new("a cloche is served", 1.5);
        Tap(PlaceOf(stage.See("ServingPlatter")));
        yield return new("the cloche falls", 1);
        // The finger stays down while the next step is watched and is lifted only after it; a
        // plain tap would press and release at once.
        stage.Fingers.Press(PlaceOf(stage.See("ServingPlatter")));
        yield return new("the cloche is opened", 1.5);
        stage.Fingers.Release();
        yield return new("its reward flies", 2);
        foreach (var step in Close())
            yield return step;
        Restaurant["SP"].TriggerPause(true);
    }

    private IEnumerable<PlayStep> CookOrder()
    {
        foreach (var step in Await(Restaurant["SO"]))
            yield return step;
        yield return new("a guest orders", 1.5);
        Tap(PlaceOf(stage.See("SpecialOrder")));
        // Chops in short spells of two taps and looks for the reward in between. Chop demands that
        // nothing covers the middle of the screen, which an open popup might.
        while (!game.Get<CollectSpecialOrderRewardPopupViewModel>().IsActive)
        {
            foreach (var step in Chop(.2, "the order is cooked"))
                yield return step;
        }
        yield return new("the order is done", 1);
        foreach (var step in Close())
            yield return step;
        Restaurant["SO"].TriggerPause(true);
    }

    private IEnumerable<PlayStep> OpenPot()
    {
        // Given before the wait, so the stars are there when the reveal is purchased.
        game.Get<IBank>().AddStars(500);
        foreach (var step in Await(Restaurant["WC"]))
            yield return step;
        yield return new("a curtain falls", 4);
        var pots = game.Get<WhatsCookingViewModel>();
        pots.Pots.PurchaseRevealBonuses();
        yield return new("the pots show what they hold", 2);
        // A pot can be doubled only once it has been chosen, so the calls keep the order of
        // reveal, pot and bonus.
        pots.Pots.SelectPot(1);
        yield return new("a pot is opened", 3);
        pots.Bonus.Choose(WhatsCookingChoice.Stars);
        yield return new("what was in it is doubled", 2);
        foreach (var step in Close())
            yield return step;
        yield return new("the curtain rises", 3);
        Restaurant["WC"].TriggerPause(true);
    }

    private IEnumerable<PlayStep> FallAsleep()
    {
        foreach (var step in Await(Restaurant["SM"]))
            yield return step;
        yield return new("the restaurant falls asleep", 3);
        game.Get<ISleepModeSystem>().DisableSleepMode();
        yield return new("the restaurant wakes", 2);
        Restaurant["SM"].TriggerPause(true);
    }

    /// <summary>What a month of play brings.</summary>
    private IEnumerable<PlayStep> GetFar()
    {
        var chefery = game.Get<ICheferyManager>();
        // Level by level, so that whatever each level sets off happens as well.
        while (chefery.CheferyLevel < 40)
            chefery.UpgradeCheferyLevel();
        game.Get<CofManager>().UnlockCof();
        yield return new("much is new", 1);
        while (game.Get<IPopupsManager>().IsPopupsStackPopulated)
        {
            // The name is taken before closing, as afterwards the popup is no longer active.
            // Closing one may bring up the next, hence the loop.
            var news = game.Get<IEnumerable<BasePopupViewModel>>().First(popup => popup.IsActive);
            game.Get<IPopupsManager>().CloseAllActivePopups(null);
            yield return new($"after {NameOf(news)}", 1);
        }
    }

    private IEnumerable<PlayStep> Decorate()
    {
        var decorations = game.Get<IDecorationManager>();
        // Keeps the first decoration for each placement, those of the restaurant before the
        // sceneries, so each place changes once.
        foreach (var decoration in decorations.RestaurantDecors.Decorations.Cast<DecorationData>().Concat(decorations.ExtraSceneries.Decorations).DistinctBy(decoration => decoration.Placement))
        {
            decorations.ChangeDecorationElement(decoration);
            yield return new($"{decoration.Placement} is decorated", .5);
        }
        foreach (var pet in game.Get<ICKGManager>().PopupModels.SelectMany(kind => kind.CkgObjects).Where(thing => thing.Type == CkgType.Pet))
        {
            // Unlocked first, then displayed, in the order in which a player would get there.
            pet.SetUnlocked();
            pet.SetDisplayed(true);
            yield return new($"{pet.Name} comes", 1.5);
        }
        foreach (var step in Close())
            yield return step;
    }

    /// <summary>As if each had been paid.</summary>
    private IEnumerable<PlayStep> UseKitchenUps()
    {
        foreach (var kitchenUp in game.Get<IKitchenUpsManager>().KitchenUps)
        {
            kitchenUp.ActivateKitchenUp();
            yield return new($"{kitchenUp.KitchenUpType} begins", 1.5);
            foreach (var step in Chop(1, $"chopping with {kitchenUp.KitchenUpType}"))
                yield return step;
        }
        // A breakfast that still runs would reach into the next stretch, so its time is run off
        // unwatched.
        while (game.Get<IServingPlatterManager>().VipBreakfastInProgress)
            yield return LetTimeFly();
    }

    private IEnumerable<PlayStep> PlayForCookies()
    {
        game.Get<CofManager>().StartCofGame();
        foreach (var step in Answer("Let's play", "the theatre opens"))
            yield return step;
        // The first level opens Cookie1, the second Cookie2. The names given here are those of the
        // wait before the tap, not of what the tap brings.
        for (var level = 1; level <= 2; level++)
        {
            foreach (var step in TapOnceThere(() => stage.TryToSee($"Cookies/Cookie{level}"), "cookies are offered"))
                yield return step;
            foreach (var step in TapOnceThere(() => stage.TryToSee("OpenedCookie/DoneButton"), "a cookie is opened"))
                yield return step;
        }
        foreach (var step in Answer("Take all", "the next cookies are offered"))
            yield return step;
        foreach (var step in Answer("Go home", "the prizes are counted"))
            yield return step;
        // This popup doesn't close with the others, so its prizes are claimed until it goes by
        // itself. A round without a button only waits another second.
        while (game.Get<CofPopupViewModel>().IsActive)
        {
            yield return new("the prizes are taken", 1);
            if (stage.Find("Claim") is { } claim)
                Tap(claim);
        }
        foreach (var step in Close())
            yield return step;
    }

    /// <summary>Taps what says this.</summary>
    private IEnumerable<PlayStep> Answer(string text, string name) =>
        TapOnceThere(() => stage.Labels().LastOrDefault(label => label.Text.Equals(text, StringComparison.OrdinalIgnoreCase))?.Owner, name);

    /// <summary>On a slow machine, it may take its time.</summary>
    private IEnumerable<PlayStep> TapOnceThere(Func<SceneObject?> find, string name)
    {
        while (find() is null)
            yield return new(name, .1);
        // It still has to come to rest.
        yield return new(name, 3);
        // The boost before may have run out meanwhile.
        if (DeclineBoost())
            yield return new("the next boost is declined", 1);
        // Searched for once more, as the one found before the wait may have been replaced.
        Tap(find()!);
    }

    private IEnumerable<PlayStep> Restore()
    {
        game.Get<IRestorationManager>().Restore(startOver: true);
        yield return new("the restaurant is restored", 2);
        foreach (var step in Close())
            yield return step;
        // Opened directly, without waiting for the game to offer it.
        game.Get<RestorationItemDrawingPopupViewModel>().OpenPopup();
        yield return new("a truck comes", 2);
        yield return new("what it brings is drawn", 6);
        foreach (var step in Close())
            yield return step;
    }

    /// <summary>News wait for each other.</summary>
    private IEnumerable<PlayStep> Close()
    {
        // Closes at least once. The second after each round gives waiting news the time to appear,
        // and then the stack is asked again.
        do
        {
            ClosePopups();
            yield return new("everything closes", 1);
        }
        while (game.Get<IPopupsManager>().IsPopupsStackPopulated);
    }

    private void ClosePopups()
    {
        // Answered before the rest closes; merely closed, the question would be back with the next
        // touch.
        DeclineBoost();
        game.Get<IPopupsManager>().CloseAllActivePopups(null);
    }

    /// <summary>Unless it is answered, the question whether one may begin comes again with the next touch.</summary>
    private bool DeclineBoost()
    {
        // Tells whether there was a question, so TapOnceThere can give its closing another second
        // before it taps.
        if (game.Get<CoffeeTimePopupViewModel>() is not { IsActive: true } question)
            return false;
        question.CreateViewModelForDeclineButton().OnTap();
        return true;
    }
}
