using System.Reactive.Linq;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Shows;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Phone;

/// <summary>Lets the phone ring now and then. Whoever answers it and watches an advert finds a reward on the line.</summary>
public sealed class PhoneManager : SubscribingComponent
{
    private const double ShortestWait = 75;
    private const double LongestWait = 100;

    private IModifiersManager modifiersManager = null!;
    private ITravelAgency travelAgency = null!;
    private ITimeManager timeManager = null!;
    private IAudioManager audioManager = null!;
    private IServingPlatterManager servingPlatterManager = null!;
    private SpecialOrderManager specialOrderManager = null!;
    private PlayerInactivityController playerInactivity = null!;
    private PhoneCallRewardPopupViewModel rewardPopup = null!;
    private PhoneCalls calls = null!;
    private RestaurantCovers covers = null!;

    private PhoneEvent currentEvent = null!;
    private Phone phone = null!;
    private CallState state;

    private enum CallState
    {
        /// <summary>Until the next one.</summary>
        CountingDown,

        /// <summary>The time has come, but the player is busy.</summary>
        HeldBack,
        Ringing,

        /// <summary>The caller or the advert has the player's attention.</summary>
        InCall,

        /// <summary>It rings again, with the reward.</summary>
        Claimable,
        ShowingReward,
        Leaving,
    }

    private ITimer Countdown => timeManager.TimersHolder.PhoneTimer;

    /// <summary>Something else needs the player's fingers, or the phone's place.</summary>
    private bool IsPlayerBusy =>
        servingPlatterManager.VipBreakfastInProgress || modifiersManager.IsCutValueModifierActive || modifiersManager.IsModifierActive(typeof(SpecialOrderModifier))
        || specialOrderManager.IsOrderOut;

    /// <summary>Behind a popup it would ring for nobody, unless the popup belongs to the call.</summary>
    private bool IsPhoneHidden => covers.HasCurtain || ((covers.HasPopup || covers.HasDressingRoom) && state <= CallState.Ringing);

    public void ConstructWithInjection(
        IModifiersManager modifiersManager,
        ITravelAgency travelAgency,
        ITimeManager timeManager,
        IAudioManager audioManager,
        IServingPlatterManager servingPlatterManager,
        PlayerInactivityController playerInactivity,
        PhoneCallRewardPopupViewModel rewardPopup,
        SpecialOrderManager specialOrderManager,
        PhoneCalls calls,
        RestaurantCovers covers)
    {
        this.modifiersManager = modifiersManager;
        this.travelAgency = travelAgency;
        this.timeManager = timeManager;
        this.audioManager = audioManager;
        this.servingPlatterManager = servingPlatterManager;
        this.playerInactivity = playerInactivity;
        this.rewardPopup = rewardPopup;
        this.specialOrderManager = specialOrderManager;
        this.calls = calls;
        this.covers = covers;
    }

    public void Initialize()
    {
        var made = Phone.Build(travelAgency.CurrentCountry);
        made.SetParent(Owner);
        phone = made.Require<Phone>();
        phone.Initialize(audioManager);
        phone.PhoneTappedStream.Subscribe(_ => PickUp()).AddToDisposeBag(disposeBag);

        rewardPopup.PopupActiveStream.Where(isActive => !isActive && state == CallState.ShowingReward).Subscribe(_ => ClaimReward()).AddToDisposeBag(disposeBag);
        // A call whose popup is open has ended with it, and nobody is away who watches an advert.
        playerInactivity.PlayerInactivityDurationElapsedStream.Where(_ => state == CallState.Claimable)
            .Subscribe(_ => ForfeitEvent()).AddToDisposeBag(disposeBag);
        modifiersManager.ModifierAddStream.Merge(modifiersManager.ModifierRemoveStream).Subscribe(_ => LookAround()).AddToDisposeBag(disposeBag);
        servingPlatterManager.VipBreakfastActiveStream.Subscribe(_ => LookAround()).AddToDisposeBag(disposeBag);
        specialOrderManager.OrderOutStream.Subscribe(_ => LookAround()).AddToDisposeBag(disposeBag);
        covers.ChangeStream.Subscribe(_ => LookAround()).AddToDisposeBag(disposeBag);
        StartCountdown();
    }

    private void StartCountdown()
    {
        state = CallState.CountingDown;
        Countdown.Initialize(timeManager, double.Lerp(ShortestWait, LongestWait, Stage.Random.NextDouble()), () =>
        {
            state = CallState.HeldBack;
            LookAround();
        });
        Countdown.StartCountdown();
    }

    /// <summary>Something else begins or ends. The phone makes room for a busy player, and comes back with the call that it had.</summary>
    private void LookAround()
    {
        phone.SetVisible(!IsPhoneHidden);
        if (state is CallState.CountingDown or CallState.Leaving)
            return;
        if (IsPlayerBusy)
            phone.SlideOut();
        else if (state == CallState.HeldBack)
            ShowPhoneForNewEvent();
        else
            phone.SlideIn();
    }

    private void ShowPhoneForNewEvent()
    {
        state = CallState.Ringing;
        phone.AskForAnswer();
        phone.SlideIn();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneShowAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    private void PickUp()
    {
        if (state == CallState.Ringing)
        {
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
        Leave();
        modifiersManager.AddModifier(currentEvent.Reward, InGameEvent.Phone, startModifierInManager: false);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneRewardClaimAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    private void ForfeitEvent()
    {
        Leave();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new PhoneEventFailedAnalyticsEvent(currentEvent.PhoneEventType));
    }

    private void Leave()
    {
        state = CallState.Leaving;
        phone.Leave(StartCountdown);
    }
}
