/*
 * Registers the idle side of the game: travel between countries, chef and sleep mode, chefery
 * levels, investments with their offline income, and kitchen upgrades. Install keeps no state and
 * passes each popup's Build method uncalled. RecordOwners starts several of the managers named
 * here in its own fixed order, which the order of these lines does not decide.
 */
using Sizzlecrest.Idle;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Kitchenups.Cells;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Idle.Sleep;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

internal static class IdleServices
{
    public static void Install(Bindings bind)
    {
        bind.New<TravelAgency>();
        bind.New<MusicSwitcher>();
        // The three travel popups share one layer; the other popups of this method name none and
        // take the defaults.
        bind.Popup<TravelPopupViewModel>(TravelPopupView.Build, new(PopupLayer.Travels));
        bind.Popup<TravelLockedPopupViewModel>(TravelLockedPopupView.Build, new(PopupLayer.Travels));
        bind.Popup<TravelUnlockedPopupViewModel>(TravelUnlockedPopupView.Build, new(PopupLayer.Travels));

        bind.New<ChefOutfit>();
        bind.New<SleepModeSystem>();
        bind.Popup<SleepModePopupViewModel>(SleepModePopupView.Build);

        bind.New<CheferyManager>();
        bind.Popup<CheferyMaxedPopupViewModel>(CheferyMaxedPopupView.Build);

        bind.New<InvestmentsCsvReader>();
        bind.New<InvestmentsDataSource>();
        bind.Component<InvestmentsManager>();
        bind.New<IdleModifiers>();
        bind.Popup<ExtendedInvestmentIncomeBonusPopupViewModel>(ExtendedInvestmentIncomeBonusPopupView.Build);
        bind.Component<OfflineInvestmentCollectManager>();
        // ImportantProgress listens to this view model: when the popup closes, a save is brought
        // forward.
        bind.Popup<OfflineInvestmentCollectPopupViewModel>(OfflineInvestmentCollectPopupView.Build);
        bind.OnDemand<InvestmentsOfflineNotificationsProvider>();

        bind.OnDemand<KitchenUpsBuilder>();
        bind.New<KitchenUpsManager>();
        bind.Popup<BlenderPopupViewModel>(BlenderPopupView.Build);
        bind.Popup<ConstantOfflineInvestmentPopupViewModel>(ConstantOfflineInvestmentPopupView.Build);
    }
}
