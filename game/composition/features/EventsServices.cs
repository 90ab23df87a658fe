/*
 * Registers what the events need: reward builders, serving platters, microwave, special orders,
 * phone calls and the pot screens. Install is the one entry point; it keeps no state and creates
 * none of these objects, but names a type per call and, for a popup, passes its view's Build
 * method along uncalled. RecordOwners takes the managers named here as constructor parameters,
 * starts them, and loads and saves those that have a record.
 */
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Events.Whatscooking.Screens;

namespace Sizzlecrest.Composition;

internal static class EventsServices
{
    public static void Install(Bindings bind)
    {
        bind.OnDemand<ServingPlatterRewardsBuilderStrategy>();
        bind.OnDemand<PhoneRewardsBuilderStrategy>();
        bind.OnDemand<WhatsCookingRewardsBuilderStrategy>();
        bind.OnDemand<MicrowaveRewardsBuilderStrategy>();
        bind.New<ModifiersBuilder>();

        // RecordOwners starts this manager, as it does PhoneManager, but lists no record for
        // either in the shared or the country save.
        bind.Component<ServingPlatterManager>();
        bind.New<DailyStarsLimitManagement>();

        bind.New<MicrowaveManager>();
        bind.OnDemand<MicrowaveNotificationsProvider>();
        bind.Popup<MicrowavePopupViewModel>(MicrowavePopupView.Build);
        bind.Popup<MicrowaveOddsViewModel>(MicrowaveOddsView.Build);

        bind.New<SpecialOrders>();
        bind.Component<SpecialOrderManager>();
        bind.Popup<CollectSpecialOrderRewardPopupViewModel>(CollectSpecialOrderRewardPopupView.Build);

        bind.New<PhoneCalls>();
        bind.Component<PhoneManager>();
        bind.Popup<PhoneCallPopupViewModel>(PhoneCallPopupView.Build);
        bind.Popup<PhoneCallRewardPopupViewModel>(PhoneCallRewardPopupView.Build);

        bind.New<KitchenNinja>();
        bind.New<WhatsCookingStoryMapper>();
        bind.New<WhatsCookingPotsViewModel>();
        bind.New<WhatsCookingBonusViewModel>();
        bind.New<WhatsCookingViewModel>();
        bind.New<WhatsCookingManager>();
        bind.Popup<VideoRewardSkipPopupViewModel>(VideoRewardSkipPopupView.Build);
    }
}
