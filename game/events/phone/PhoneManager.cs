/*
 * Runs the phone as a cycle of states: it waits, rings, passes an answered call to a PhoneEvent
 * and, if the advert was watched, rings again with the reward. Taps, closing popups, inactivity
 * and departure arrive through the subscriptions made in Initialize, and the state decides which
 * of them counts. Claimed or forfeited, a call ends in Leave, and the next countdown starts from
 * there. ConstructWithInjection has to run before Initialize, which needs its services and the
 * countdown.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Events.Phone;

/// <summary>Lets the phone ring now and then. Whoever answers it and watches an advert finds a reward on the line.</summary>
public sealed class PhoneManager : SubscribingComponent
{
    private const double ShortestWait = 75;
    private const double LongestWait = 100;

    private Occupancy restaurant = null!;
    private IModifiersManager modifiersManager = null!;
    private ITravelAgency travelAgency = null!;
    private ITimeManager timeManager = null!;
    private IAudioManager audioManager = null!;
    private PlayerInactivityController playerInactivity = null!;
    private PhoneCallRewardPopupViewModel rewardPopup = null!;
    private PhoneCalls calls = null!;

    private EventCountdown countdown = null!;
    /// <summary>
    /// Null until the first answer and then kept until the next. Claiming and forfeiting read it,
    /// and both are reached only after a call was picked.
    /// </summary>
    private PhoneEvent currentEvent = null!;
    private Phone phone = null!;
    private CallState state;

    /// <summary>
    /// The full way runs from top to bottom and back to CountingDown. A call that was declined or
    /// not watched goes from InCall straight to Leaving, and a Claimable one does so on inactivity
    /// or departure.
    /// </summary>
    private enum CallState
    {
        /// <summary>Until the next one.</summary>
        CountingDown,

        Ringing,

        /// <summary>The caller or the advert has the player's attention.</summary>
        InCall,

        /// <summary>It rings again, with the reward.</summary>
        Claimable,
        ShowingReward,
        Leaving,
    }

    public void ConstructWithInjection(
        Occupancy restaurant,
        IModifiersManager modifiersManager,
        ITravelAgency travelAgency,
        ITimeManager timeManager,
        IAudioManager audioManager,
        PlayerInactivityController playerInactivity,
        PhoneCallRewardPopupViewModel rewardPopup,
        PhoneCalls calls)
    {
        this.restaurant = restaurant;
        this.modifiersManager = modifiersManager;
        this.travelAgency = travelAgency;
        this.timeManager = timeManager;
        this.audioManager = audioManager;
        this.playerInactivity = playerInactivity;
        this.rewardPopup = rewardPopup;
        this.calls = calls;
        countdown = restaurant.Add("PC", holds: Occupant.Undisturbed | Occupant.Breakfast, delays: Occupant.Ticket | Occupant.Order);
    }

    public void Initialize()
    {
        var made = Phone.Build(travelAgency.CurrentCountry);
        made.SetParent(Owner);
        phone = made.Require<Phone>();
        phone.Initialize(audioManager);
        phone.PhoneTappedStream.Subscribe(_ => PickUp()).AddToDisposeBag(disposeBag);

        // The state tells the closing after a claim from other inactive signals of this popup.
        // ClaimReward leaves ShowingReward at once, so one opening grants one reward.
        rewardPopup.PopupActiveStream.Where(isActive => !isActive && state == CallState.ShowingReward).Subscribe(_ => ClaimReward()).AddToDisposeBag(disposeBag);
        // A call whose popup is open has ended with it, and nobody is away who watches an advert.
        playerInactivity.PlayerInactivityDurationElapsedStream.Where(_ => state == CallState.Claimable)
            .Subscribe(_ => ForfeitEvent()).AddToDisposeBag(disposeBag);
        // It stays behind, and nobody would answer it again.
        restaurant.Watch(Occupant.Sky).Where(isLeaving => isLeaving && state == CallState.Claimable).Subscribe(_ => ClaimReward()).AddToDisposeBag(disposeBag);
        // Comes last, when the phone exists and its taps are heard.
        StartCountdown();
    }

    /// <summary>
    /// Decides in each frame whether the phone steps aside, but only while it rings or waits with a
    /// reward. For the reward, Popup, Card and Mirror are struck from the mask: of Order and Popup,
    /// for example, only Order is left to ask about, so an open popup alone doesn't move the phone.
    /// </summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        // From the answer until the advert is over, the popups are its own. A reward can be seen to wait behind all others.
        if (state == CallState.Ringing)
            phone.SetAside(countdown.IsAside);
        else if (state == CallState.Claimable)
            phone.SetAside(restaurant.Has((countdown.Holds | countdown.Delays) & ~(Occupant.Popup | Occupant.Card | Occupant.Mirror)));
    }

    private void StartCountdown()
    {
        state = CallState.CountingDown;
        // NextDouble gives 0 up to but not including 1, so the wait lies between the two limits: a
        // draw of 0.4 makes 75 + 0.4 × 25 = 85.
        countdown.Start(double.Lerp(ShortestWait, LongestWait, Stage.Random.NextDouble()), ShowPhoneForNewEvent);
    }

    private void ShowPhoneForNewEvent()
    {
        state = CallState.Ringing;
        phone.AskForAnswer();
        // Starts in view, whatever the last call left behind; from the next frame on, OnFrame
        // follows the countdown.
        phone.SetAside(false);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneShowAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    /// <summary>
    /// Answers a tap according to the state: a ringing phone begins a call, a claimable one opens
    /// the reward, and in the other states nothing happens.
    /// </summary>
    private void PickUp()
    {
        if (state == CallState.Ringing)
        {
            // Set before Begin, so that a second tap can't start another call and an end reported
            // at once isn't overwritten by InCall.
            state = CallState.InCall;
            currentEvent = calls.Pick();
            currentEvent.Begin(wasWatched =>
            {
                if (wasWatched)
                    EnableRewardClaiming();
                else
                    ForfeitEvent();
            });
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhonePickUpAnalyticsEvent(timeManager.TimeSpentInGame));
        }
        else if (state == CallState.Claimable)
        {
            // Set before the popup opens, because its closing is taken for a claim only in this
            // state.
            state = CallState.ShowingReward;
            rewardPopup.OpenPopup(currentEvent.Reward);
        }
    }

    private void EnableRewardClaiming()
    {
        state = CallState.Claimable;
        phone.OfferReward();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneEventFinishedAnalyticsEvent(currentEvent.PhoneEventType));
    }

    private void ClaimReward()
    {
        // Leaves first: the state is then neither Claimable nor ShowingReward, and a further
        // signal can't grant the reward twice.
        Leave();
        modifiersManager.AddModifier(currentEvent.Reward, InGameEvent.Phone, startModifierInManager: false);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneRewardClaimAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    /// <summary>
    /// Ends a call without a reward, either because no advert was watched or because the player
    /// stayed away from a claimable one. In the second case the finished event has been reported
    /// already, and the failed one follows it.
    /// </summary>
    private void ForfeitEvent()
    {
        Leave();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneEventFailedAnalyticsEvent(currentEvent.PhoneEventType));
    }

    private void Leave()
    {
        state = CallState.Leaving;
        // The next countdown starts when the phone calls back, not at once; until then the Leaving
        // state lets taps pass.
        phone.Leave(StartCountdown);
    }
}
