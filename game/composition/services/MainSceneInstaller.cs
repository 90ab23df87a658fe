using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Shows;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Debugging;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Notifications;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Sharing;

namespace Sizzlecrest.Composition;

/// <summary>
/// The services of the main scene. They are made anew with every build of it (start, travel, restored progress), and
/// whatever is missing here comes from the project.
/// </summary>
internal static class MainSceneInstaller
{
    public static void InstallBindings(Bindings bind, RulesReader rules, SaveSet saveSet, DamagedSaves damagedSaves, NewGame newGame)
    {
        var travel = bind.Instance(rules.Read<TravelData>(RulesFile.Travel));
        travel.start_country = newGame.Country?.ToString() ?? travel.start_country;
        bind.Instance(rules.Read<Rules>(RulesFile.Game));
        bind.Instance(rules.Read<KitchenUpDataCollection>(RulesFile.KitchenUps));
        bind.Instance(rules.Read<MicrowaveData>(RulesFile.Microwave));
        bind.Instance(rules.Read<WhatsCookingData>(RulesFile.WhatsCooking));
        bind.Instance(rules.Read<StoreData>(RulesFile.Store));
        bind.Instance(rules.Read<PurchasableCollectionData>(RulesFile.Purchasables));
        bind.Instance(rules.Read<CkgCollectionData>(RulesFile.Ckg));
        var loaded = bind.Instance(LoadedRecords.Read(saveSet, damagedSaves, travel.StartCountry, newGame.IsGuided));
        bind.Instance(loaded.Tutorial);

        var ui = InstallScreen(bind, loaded.CurrentCountry);
        InstallManagers(bind);
        if (!loaded.Tutorial.IsTutorialCompleted)
            TutorialServices.Install(bind, ui.TutorialRoot);

        bind.New<ConnectionHandler>();
        AccountServices.InstallConnection(bind);
        bind.New<LocalNotificationsWorker>();
        bind.New<LocalNotificationsScheduler>();
        bind.New<ImportantProgress>();
        bind.Component<ProgressSaver>();
        bind.Component<MainSceneAdministrator>();
    }

    /// <summary>All that plays without a screen, too.</summary>
    public static void InstallManagers(Bindings bind)
    {
        bind.Component<ApplicationEventsManager>();
        bind.New<ProgressReset>();
        bind.New<UnguidedPlay>();
        bind.ComponentOf<TimeManager>(TimeManager.Build());
        bind.Component<Occupancy>();
        bind.Component<UnattendedKitchen>();
        bind.NewForEach<RealtimeTimeTracker>();

        bind.New<PopupsManager>();
        bind.New<PlayerInactivityController>();
        bind.Popup<RestaurantViewPopupViewModel>(RestaurantViewPopupView.Build);
        bind.OnDemand<ScreenCapturer>();
        bind.Popup<SharedPicturePopupViewModel>(SharedPicturePopupView.Build);
        bind.New<InteractionDetector>();
        bind.New<HUDBlocker>();
        bind.New<InputBlocker>();
        bind.New<FocusingCenter>();

        EconomyServices.Install(bind);
        IdleServices.Install(bind);
        EventsServices.Install(bind);
        ProgressServices.Install(bind);
        FortuneServices.Install(bind);
        CollectionServices.Install(bind);
        AccountServices.Install(bind);
        bind.New<RecordOwners>();
    }

    /// <summary>What the player sees, from back to front.</summary>
    private static MainSceneUi InstallScreen(Bindings bind, Country country)
    {
        var chef = bind.Instance(bind.Root(MainSceneWorld.Build(country)).GetInChildren<Chef>(alsoInactive: true)!);
        var ui = bind.Root(MainSceneUi.Build()).Require<MainSceneUi>();
        bind.Instance(chef.Owner.Require<CharacterFaceTextureRenderCamera>());
        chef.Owner.Require<ChoppingStatsProcessor>().ChopsPerSecondLabel = ui.TappingSpeed;
        bind.Instance(ui.GuiController);
        bind.Instance(ui.Popups);
        bind.New<PopupViews>();
        bind.ComponentOf<DebugManager>(DebugManager.Build(), ui.Owner);
        bind.ComponentOf<ScreenBlocker>(ScreenBlocker.Make(), ui.ScreenBlockerRoot);
        bind.ComponentOf<EffectsManager>(EventRewards.Build());
        CommentaryServices.Install(bind, ui.SpeechRoot);
        return ui;
    }
}
