/*
 * Checks which events the game reports for what a player does, with their values and countries.
 * The class itself takes the place of the event tracker, the chef and the tutorial progress in the
 * restaurant, so it can push chops and collect what is reported in one list. During clears that
 * list, runs an action and returns what the action caused.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Collection;
using Sizzlecrest.Tests.Support;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Tests.Progress;

public sealed class EventManagerTests : IEventTracker, IChef, ITutorialProgress, IDisposable
{
    private readonly List<InternalEvent> heard = [];
    private readonly Subject<Unit> chops = new();
    private readonly Subject<bool> fastChops = new();
    private readonly TestRestaurant restaurant;

    /// <summary>
    /// Field initializers run before this body, so the list and the subjects exist when the
    /// restaurant receives this instance.
    /// </summary>
    public EventManagerTests() => restaurant = new(replace: bind =>
    {
        bind.Instance<IEventTracker>(this);
        bind.Instance<IChef>(this);
        bind.Instance<ITutorialProgress>(this);
        bind.Instance(CollectionTests.Rules());
    });

    public IObservable<double> MoneyFromTapAddedStream => Observable.Never<double>();

    public IObservable<Unit> ChopStream => chops;

    public IObservable<int> TapOnChefStream => Observable.Never<int>();

    public IObservable<bool> ChopFastStream => fastChops;

    /// <summary>
    /// Can be changed in the middle of a test, which is how the end of the first session is played.
    /// </summary>
    public bool IsTutorialCompleted { get; private set; }

    public bool IsTutorialInFreeMode => true;

    public bool AreMissionsOver => true;

    public IObservable<Unit> TutorialAfterMissionStream => Observable.Never<Unit>();

    public IObservable<Unit> TutorialFreeModeStream => Observable.Never<Unit>();

    public IObservable<Unit> TutorialCompletedStream => Observable.Never<Unit>();

    public IObservable<Unit> OnStepEndStream => Observable.Never<Unit>();

    void IEventTracker.ReportEvent(InternalEvent happened) => heard.Add(happened);

    public void Dispose() => restaurant.Dispose();

    /// <summary>
    /// A share is relative to the balance: 1 without isNegative doubles it, .25 with isNegative
    /// takes a quarter away.
    /// </summary>
    private void AddShare(double share, bool isNegative) => restaurant.Modifiers.AddModifier(
        restaurant.ModifiersFactory.CreateModifier(new("", "", "", "", share, 1, ModifierType.BankStatement, isNegative))!,
        InGameEvent.None, startModifierInManager: true);

    /// <summary>
    /// Leaves out the two kinds that come along with passing frames and changing balances. The
    /// query is lazy and reads the shared list, so a result must be used before the next call
    /// clears it.
    /// </summary>
    private IEnumerable<InternalEvent> During(Action play)
    {
        heard.Clear();
        play();
        return heard.Where(happened => happened.Type is not (Update or MoneyStatement));
    }

    [Fact]
    public void What_the_player_does_is_told_with_its_value_and_country()
    {
        // Time passes before the restaurant is open, and nothing may be told of it.
        restaurant.Run(1);
        Assert.Empty(heard);
        restaurant.Open(coins: 1e12, stars: 50);
        Assert.Equal([new(MoneyStatement, 1e12, Country.italy)], heard);
        heard.Clear();
        restaurant.Run(1);
        // One for each frame: a second has 50 steps of .02. It has nothing to do with the 50 stars
        // above.
        Assert.Equal(50, heard.Count(happened => happened.Type == Update));

        Assert.Equal([new(Tap, 1, Country.italy)], During(() => chops.OnNext(Unit.Default)));
        Assert.Equal([new(CheferyLevelUpgrade, 2, Country.italy)], During(restaurant.Chefery.UpgradeCheferyLevel));
        // Bought once unobserved, so that the next purchase shows the value to be the number
        // owned, 2, and not the one unit bought.
        restaurant.Investments.BuyOnlineInvestment(4);
        Assert.Equal([new(InvestmentPurchase, 2, Country.italy) { InvestmentIndex = 4 }], During(() => restaurant.Investments.BuyOnlineInvestment(4)));
        Assert.Equal(
            [new(InvestmentOfflineLevelUpgrade, 2, Country.italy) { InvestmentIndex = 4 }], During(() => restaurant.Investments.BuyOfflineInvestment(4)));

        Assert.Equal([new(CkgOwn, 1, Country.italy) { CkgType = CkgType.Hat }], During(restaurant.Get<CKGManager>().FindCkgById(401)!.SetUnlocked));
        var decorations = restaurant.Get<DecorationManager>();
        Assert.Equal([new(RegionChange, 1, Country.italy) { RegionId = 124 }], During(() => decorations.ChangeDecorationElement(decorations.FindDecorationById(124)!)));
        var missions = restaurant.Get<MissionsManager>();
        while (missions.CurrentMission is not TapMission)
            missions.SkipMission();
        // Contains instead of Equal, since the chops that complete the mission are told as taps
        // too.
        Assert.Contains(new(MissionCompleted, 1, Country.italy), During(() =>
        {
            while (!missions.IsMissionCompleted)
                chops.OnNext(Unit.Default);
        }));
        var puzzle = restaurant.Get<CofPuzzlesDataSource>().Puzzles[0];
        // However many pieces it takes, the puzzle is told of once, when it is complete.
        Assert.Equal([new(PuzzleUnlock, 1, Country.italy) { PuzzleType = puzzle.PuzzleType }], During(() =>
        {
            while (!puzzle.IsCompleted)
                puzzle.UnlockPuzzle();
        }));
        Assert.Equal(
            [new(CookiesOfFortuneLevel, 5, Country.italy), new(CookiesOfFortunePlay, 1, Country.italy), new(CookiesOfFortuneRoachKill, 3, Country.italy)],
            During(() => restaurant.Get<CofManager>().GameEnded(new(5, 3))));
        // Read before the modifiers change it. A balance of 100 would be doubled to 200 and then
        // lose a quarter, so the loss told is 50. The doubling itself shows up as a
        // MoneyStatement, which During leaves out.
        var balance = restaurant.Bank.Coins;
        Assert.Equal([new(MoneyLoss, balance * 2 * .25, Country.italy)], During(() =>
        {
            AddShare(1, isNegative: false);
            AddShare(.25, isNegative: true);
        }));
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_restaurant_that_is_being_left_earns_nothing_for_the_next_country()
    {
        restaurant.Open(coins: 100);
        restaurant.TravelAgency.TravelToCountry(Country.usa);
        heard.Clear();
        restaurant.Bank.AddCoins(5);
        // The event carries the whole balance, 100 + 5, and still names Italy although the journey
        // has begun.
        Assert.Equal([new(MoneyStatement, 105, Country.italy)], heard);
    }

    [Fact]
    public void Quick_taps_count_once_the_first_session_is_over()
    {
        restaurant.Open();
        Assert.Empty(During(ChopFast));
        IsTutorialCompleted = true;
        // The value is the length of the quick tapping in seconds, with some room for the length
        // of a frame.
        Assert.Equal(2, During(ChopFast).Single(happened => happened.Type == TapFastEnd).Value, .1);

        void ChopFast()
        {
            // True begins a run of quick taps and false ends it, with two seconds in between.
            fastChops.OnNext(true);
            restaurant.Run(2);
            fastChops.OnNext(false);
        }
    }
}
