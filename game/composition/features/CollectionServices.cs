using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

internal static class CollectionServices
{
    public static void Install(Bindings bind)
    {
        bind.New<RestorationManager>();
        bind.Popup<YouHaveRestoredPopupViewModel>(YouHaveRestoredPopupView.Build);
        bind.Popup<RestoreWithCheferyLevelPopupViewModel>(RestoreWithCheferyLevelPopupView.Build);
        bind.Popup<RestoreWithStarsPopupViewModel>(RestoreWithStarsPopupView.Build);
        bind.New<RestorationItemsDataSource>();
        bind.New<RestaurantDecorsDataSource>();
        bind.New<ExtraSceneriesDataSource>();
        bind.New<DecorationManager>();
        bind.New<RestaurantDecorUnlockDelayer>();
        bind.Popup<RestaurantDecorUnlockedPopupViewModel>(RestaurantDecorUnlockedPopupView.Build, new(PopupLayer.Unlocked));
        bind.Popup<ResetDecorsPopupViewModel>(ResetDecorsPopupView.Build);
        bind.Popup<RestorationItemDrawingPopupViewModel>(RestorationItemDrawingPopupView.Build);
        bind.Popup<DeliveryPopupViewModel>(DeliveryPopupView.Build);

        bind.OnDemand<CkgCatalogue>();
        bind.OnDemand<CkgUnlocker>();
        bind.New<CKGManager>();
        bind.OnDemand<AchievementPrizes>();
        bind.OnDemand<CustomizationDataSource>();
        bind.OnDemand<ChefSkins>();
        bind.OnDemand<ChefTailor>();
        bind.New<CustomizationManager>();
        bind.New<CustomizationCanvasViewModel>();
        bind.New<ChefDresser>();
        bind.Popup<HatsPopupViewModel>(CkgPopupLook.Hats, new(PopupLayer.Collection));
        bind.Popup<KnivesPopupViewModel>(CkgPopupLook.Knives, new(PopupLayer.Collection));
        bind.Popup<GlovesPopupViewModel>(CkgPopupLook.Gloves, new(PopupLayer.Collection));
        bind.Popup<PetsPopupViewModel>(CkgPopupLook.Pets, new(PopupLayer.Collection));
        bind.Popup<CookbookPopupViewModel>(CkgPopupLook.Cookbook, new(PopupLayer.Collection));
        bind.New<CkgPopups>();
        bind.Popup<AchievementBonusPopupViewModel>(AchievementBonusPopupView.Build, new(PopupLayer.Unlocked));
    }
}
