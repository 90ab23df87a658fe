/*
 * Runs the cycle of special orders in one country: wait, show a ticket, count the chops, offer the
 * tip, wait again. LoadCountryData has to come before Initialize, which reads the saved counts,
 * pays a tip left over and subscribes to the ticket's streams. The countdown calls ShowTicket, a
 * tap leads to StartOrder, and the last chop to CountDuration and then FinishOrder. EndOrder
 * closes every order, finished or not, and starts the next countdown. currentSpecialOrderData
 * marks an order that is out, and the occupants Ticket and Order tell the restaurant which stage
 * it is in.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Events.Orders;

/// <summary>Brings a ticket with a dish now and then. Whoever takes it and chops enough gets a tip.</summary>
public sealed class SpecialOrderManager : SubscribingComponent
{
    private const double ShortestWait = 30;
    private const double LongestWait = 45;
    private const double TimeToAccept = 10;

    /// <summary>Whoever does something else for so long has time for other guests.</summary>
    private const double TimeToChop = 20;

    /// <summary>Guests know the menu: they order what has come to it lately.</summary>
    private const int OrderedDishes = 3;

    private SpecialOrders specialOrders = null!;
    private Occupancy restaurant = null!;
    private IModifiersManager modifiersManager = null!;
    private IModifiersFactory modifiersFactory = null!;
    private ICheferyManager cheferyManager = null!;
    private ITravelAgency travelAgency = null!;
    private ITimeManager timeManager = null!;
    private ISleepModeSystem sleepModeSystem = null!;
    private IProgressResetTrigger progressResetTrigger = null!;
    private IChef chef = null!;
    private IKitchenUpsManager kitchenUps = null!;
    private CollectSpecialOrderRewardPopupViewModel collectPopup = null!;
    private SpecialOrderSoundsPlayer sounds = null!;

    private SpecialOrderSaveLoadDataV1? countrySaveLoadData;
    private IReadOnlyList<SpecialOrderData> dishes = [];
    private SpecialOrdersDone done = new(null, []);
    private SpecialOrder ticket = null!;
    private EventCountdown countdown = null!;
    private Timer patience = null!;
    private SpecialOrderData? currentSpecialOrderData;
    /// <summary>
    /// Fixed when the ticket appears, so a chefery level gained while chopping doesn't change what
    /// this order pays.
    /// </summary>
    private double currentTipValue;

    /// <summary>In coins, for a dish that counts as cooked.</summary>
    private double uncollectedTip;

    /// <summary>A ticket waits, or its dish is being cooked.</summary>
    private bool IsOrderOut => currentSpecialOrderData is not null;

    private Country Country => travelAgency.CurrentCountry;

    private IEnumerable<SpecialOrderData> UnlockedDishes => dishes.Where(dish => dish.LevelToUnlock <= cheferyManager.CheferyLevel);

    public void ConstructWithInjection(
        Occupancy restaurant,
        SpecialOrders specialOrders,
        IModifiersManager modifiersManager,
        IModifiersFactory modifiersFactory,
        ICheferyManager cheferyManager,
        ITravelAgency travelAgency,
        ITimeManager timeManager,
        ISleepModeSystem sleepModeSystem,
        IProgressResetTrigger progressResetTrigger,
        IChef chef,
        IKitchenUpsManager kitchenUps,
        IAudioManager audioManager,
        CollectSpecialOrderRewardPopupViewModel collectPopup)
    {
        this.restaurant = restaurant;
        this.specialOrders = specialOrders;
        this.modifiersManager = modifiersManager;
        this.modifiersFactory = modifiersFactory;
        this.cheferyManager = cheferyManager;
        this.travelAgency = travelAgency;
        this.timeManager = timeManager;
        this.sleepModeSystem = sleepModeSystem;
        this.progressResetTrigger = progressResetTrigger;
        this.chef = chef;
        this.kitchenUps = kitchenUps;
        this.collectPopup = collectPopup;
        sounds = new(audioManager);
        countdown = restaurant.Add("SO", holds: Occupant.Undisturbed | Occupant.Breakfast);
    }

    public void LoadCountryData(SpecialOrderSaveLoadDataV1? data) => countrySaveLoadData = data;

    public SpecialOrderSaveLoadDataV1 SaveCountryData() => done.Save(uncollectedTip);

    public void Initialize()
    {
        patience = Owner.Add<Timer>();
        dishes = specialOrders.In(Country);
        done = new(countrySaveLoadData, dishes);
        // The game ended before the player could take it.
        if (countrySaveLoadData?.UncollectedTip > 0)
            Give(countrySaveLoadData.UncollectedTip, InGameEvent.None, flies: false);
        var made = SpecialOrderBanner.Build();
        made.SetParent(Owner);
        ticket = made.Require<SpecialOrder>();
        ticket.Initialize(chef, kitchenUps.Blender.ReminderStream);
        ticket.SpecialOrderTappedStream.Subscribe(_ => StartOrder()).AddToDisposeBag(disposeBag);
        // The last chop may end the order before this hears of it. IsCounting is false by then, so
        // Cook doesn't mark the restaurant as cooking again after EndOrder.
        chef.ChopStream.Where(_ => ticket.IsCounting).Subscribe(_ => Cook()).AddToDisposeBag(disposeBag);
        ticket.SpecialOrderDurationStream.Subscribe(CountDuration).AddToDisposeBag(disposeBag);
        ticket.SpecialOrderSucceededStream.Subscribe(_ => FinishOrder()).AddToDisposeBag(disposeBag);
        collectPopup.CollectStream.Subscribe(Pay).AddToDisposeBag(disposeBag);
        // Whoever works in another window hasn't given up. The tip was meant for a restaurant that a new beginning leaves behind: it would buy most
        // of the next one.
        sleepModeSystem.SleepModeActiveStream.Where(isAsleep => isAsleep && Stage.HasFocus).Select(_ => Unit.Default).Merge(progressResetTrigger.ProgressResetTriggerStream)
            .Where(_ => IsOrderOut).Subscribe(_ => EndOrder()).AddToDisposeBag(disposeBag);
        // A tip whose popup still waits in FinishOrder is dropped with this too, as only one above
        // 0 gets opened.
        progressResetTrigger.ProgressResetTriggerStream.Subscribe(_ => uncollectedTip = 0).AddToDisposeBag(disposeBag);

        // Without a dish to order there's nothing to wait for, so the first countdown begins with
        // the level that unlocks one. Take(1) keeps later levels from starting more.
        if (UnlockedDishes.Any())
            StartCountdown();
        else
            cheferyManager.CheferyLevelChangedStream.Where(_ => UnlockedDishes.Any()).Take(1).Subscribe(_ => StartCountdown()).AddToDisposeBag(disposeBag);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsOrderOut)
            return;
        // With nobody at the board it would hang where others come.
        ticket.SetAside(countdown.IsAside || !restaurant.Has(Occupant.Ticket | Occupant.Order));
        // Patience stands still while others push the ticket aside, or it would run out with the
        // player unable to tap.
        patience.TriggerPause(countdown.IsAside);
    }

    /// <summary>
    /// A random 0.5 gives 30 + 0.5 * 15 = 37.5 seconds.
    /// </summary>
    private void StartCountdown() => countdown.Start(double.Lerp(ShortestWait, LongestWait, Stage.Random.NextDouble()), ShowTicket);

    private void ShowTicket()
    {
        var candidates = UnlockedDishes.TakeLast(OrderedDishes).ToList();
        if (candidates.Count == 0)
        {
            // The country has started over.
            StartCountdown();
            return;
        }
        var dish = RandomExtension.RandomItemFromCollection(candidates);
        currentSpecialOrderData = dish;
        restaurant.Set(Occupant.Ticket, true);
        var finished = done.Finished(dish);
        var chops = dish.ChopsAfter(finished);
        // The tip grows with the chops asked for. By the default data, a dish finished twice takes
        // 160 - 2 * 40 = 80 chops and pays 80 * 1.1 = 88 times the coins per tap; with
        // UseMaxTapValue it's 160 * 1.1 = 176 times.
        currentTipValue = cheferyManager.CoinsPerTapWithAllMultipliers * (dish.UseMaxTapValue ? dish.MaxTapToComplete : chops) * dish.TipFactor;
        ticket.InitializeOrderWithData(dish, chops, isNewRecipe: finished == 0);
        ticket.SetAside(false);
        patience.Initialize(timeManager, TimeToAccept, EndOrder);
        patience.StartCountdown();
        sounds.PlayShown();
        Count(SpecialOrderEventType.Show);
    }

    private void StartOrder()
    {
        restaurant.Set(Occupant.Ticket, false);
        // Running out now doesn't end the order, unlike before the tap: it only clears the
        // occupant, so OnFrame moves the ticket aside while the chops done so far stay counted.
        patience.Initialize(timeManager, TimeToChop, () => restaurant.Set(Occupant.Order, false));
        Cook();
        sounds.PlayStarted();
        Count(SpecialOrderEventType.Start);
    }

    /// <summary>
    /// Runs for the tap and again for each chop while the order counts. It takes the restaurant
    /// back if the chef had paused for too long, and starts the 20 seconds anew.
    /// </summary>
    private void Cook()
    {
        restaurant.Set(Occupant.Order, true);
        patience.StartCountdown();
    }

    /// <summary>
    /// The ticket reports the duration before its success, so the average already includes this
    /// order: 20 s over 3 orders and a new 28 s make (60 + 28) / 4 = 22 s.
    /// </summary>
    private void CountDuration(float duration)
    {
        done.AddDuration(duration);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new SpecialOrderAverageDurationEvent(Country, done.AverageTimeToComplete));
    }

    private void FinishOrder()
    {
        Count(SpecialOrderEventType.Finish);
        var dish = currentSpecialOrderData!;
        // Kept in a field until the player collects it, so that a save in between has it and the
        // next start can pay it.
        uncollectedTip = currentTipValue;
        EndOrder();
        // The popup waits until the restaurant is free, so this comes after EndOrder has cleared
        // the order's own occupants.
        restaurant.WhenFree().Where(_ => uncollectedTip > 0).Subscribe(_ =>
        {
            collectPopup.OpenPopup(uncollectedTip, dish);
            sounds.PlaySucceeded();
        }).AddToDisposeBag(disposeBag);
    }

    /// <summary>The ticket goes, whatever has become of it, and the wait for the next one begins.</summary>
    private void EndOrder()
    {
        patience.DisableCountdown();
        // From here on OnFrame leaves the ticket alone, so SetAside has to send it off below.
        currentSpecialOrderData = null;
        restaurant.Set(Occupant.Ticket, false);
        restaurant.Set(Occupant.Order, false);
        ticket.Forfeit();
        ticket.SetAside(true);
        StartCountdown();
    }

    private void Pay(double tip)
    {
        // Cleared before the coins are given, so that a later save doesn't pay the tip a second
        // time.
        uncollectedTip = 0;
        Give(tip, InGameEvent.SpecialOrder, flies: true);
    }

    private void Give(double tip, InGameEvent shownBy, bool flies)
    {
        modifiersManager.AddModifier(modifiersFactory.CreateCoinsChangeModifier(tip), shownBy, startModifierInManager: !flies);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(
            new AddResourceAnalyticsEvent(Currency.coins, tip, nameof(PrimaryAnalyticsResourceEventType.gameplay), AnalyticsTags.SpecialOrderReward));
    }

    /// <summary>
    /// Needs a current dish, so it has to be called before EndOrder. done.Count also adds one, so
    /// each step may be counted only once; a third showing is reported as Show3.
    /// </summary>
    private void Count(SpecialOrderEventType happened)
    {
        var dish = currentSpecialOrderData!;
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new SpecialOrderAnalyticsEvent(Country, dish.Index, happened, done.Count(dish, happened)));
    }
}
