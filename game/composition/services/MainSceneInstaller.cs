using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Debugging;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>
/// The services of the main scene. They are made anew with every build of it (start, travel, restored progress), and
/// whatever is missing here comes from the project.
/// </summary>
internal static class MainSceneInstaller
{
    public static void InstallBindings(Bindings bind, RulesReader rules, SaveSet saveSet, Country? startCountry)
    {
        // Where the player is
        var travel = bind.Instance(rules.Read<TravelData>(Constants.SynchronizationFileTravel));
        travel.start_country = startCountry?.ToString() ?? travel.start_country;
        var saved = bind.Instance(SavedGame.Read(saveSet, travel.StartCountry));

        // What the player sees, from back to front
        var chef = bind.Root(MainSceneWorld.Build(saved.CurrentCountry)).GetInChildren<Chef>(alsoInactive: true)!;
        var ui = bind.Instance(bind.Root(MainSceneUi.Build()).Require<MainSceneUi>());
        var effects = bind.Root(EffectTemplates.RewardEffects()).Require<EffectsManager>();
        chef.Owner.Require<ChoppingStatsProcessor>().ChopsPerSecondLabel = ui.TappingSpeed;

        // The application
        bind.Component<MainSceneAdministrator>();
        bind.Component<ApplicationEventsManager>();
        bind.NewForEach<RealtimeTimeTracker>();
        bind.New<ProgressReset>();
        bind.New<ConnectionHandler>();
        bind.Instance(rules.Read<Rules>(Constants.SynchronizationFileRules));

        // What the player is told
        bind.New<PopupsManager>();
        bind.Component<OfflineInvestmentCollectManager>().PopupView =
            bind.ComponentOf<OfflineInvestmentCollectPopupView>(OfflineInvestmentCollectPopupView.Build().Hidden(), ui.PopupsRoot);
        bind.ComponentOf<DebugManager>(DebugManager.Build(), ui.Owner);
        bind.New<MusicSwitcher>();

        // Clocks, boosts and investments
        bind.Template<TimeManager>("Singletons/TimeManager");
        bind.Template<ModifiersManager>("Singletons/ModifiersManager");
        bind.New<InvestmentsCsvReader>();
        bind.New<InvestmentsDataSource>();
        bind.Template<InvestmentsManager>("Singletons/InvestmentsManager");
        bind.OnDemand<InvestmentsOfflineNotificationsProvider>();

        // Fingers
        bind.ComponentOf<ScreenBlocker>(ScreenBlocker.Make(), ui.ScreenBlockerRoot);
        bind.New<InteractionDetector>();

        // Spending
        bind.New<TransactionPopupManager>();
        bind.New<TransactionProcessorFactory>();
        bind.New<TransactionHandler>();

        // The menu
        bind.New<HUDBlocker>();
        bind.New<InputBlocker>();
        bind.New<FocusingCenter>();

        // Saves
        bind.New<GameProgress>();
        bind.Component<PersistentStore>();

        // The restaurant, its chef and its money
        bind.Instance(effects);
        bind.New<TravelAgency>();
        bind.New<RestorationManager>();
        bind.Instance(chef);
        bind.Instance(ui.GuiController);
        bind.New<BankWithAnalytics>();
        bind.New<CheferyManager>();
        bind.New<ModifiersFactory>();
        bind.New<MultiplicationManager>();

        bind.InjectFirst(
            typeof(TimeManager), typeof(ModifiersManager), typeof(InvestmentsManager),
            typeof(CheferyManager), typeof(GUIController), typeof(PopupsManager), typeof(TravelAgency), typeof(BankWithAnalytics),
            typeof(ModifiersFactory), typeof(Chef), typeof(PersistentStore), typeof(OfflineInvestmentCollectManager), typeof(DebugManager));
    }
}
