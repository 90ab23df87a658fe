using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Debugging;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Clock;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Input;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Timers;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Popups.Views;

namespace Sizzlecrest.Core.Startup;

/// <summary>
/// The services of the main scene. They are made anew with every build of it (start, travel, restored progress), and
/// whatever is missing here comes from the project.
/// </summary>
internal static class MainSceneInstaller
{
    public static void InstallBindings(Bindings bind, RulesReader rules, SaveSet saveSet, Country? startCountry)
    {
        // The application. The administrator comes first: it is what loads the scene.
        bind.Component<MainSceneAdministrator>();
        bind.Component<ApplicationEventsManager>();
        bind.New<ProgressReset>();
        bind.New<ConnectionHandler>();

        // Progress and rules
        var travel = bind.Instance(rules.Read<TravelData>(Constants.SynchronizationFileTravel));
        travel.start_country = startCountry?.ToString() ?? travel.start_country;
        var saved = bind.Instance(SavedGame.Read(saveSet, travel.StartCountry));
        bind.New<GameProgress>();
        bind.Component<PersistentStore>();
        bind.Instance(rules.Read<Rules>(Constants.SynchronizationFileRules));

        // Clocks
        bind.NewForEach<RealtimeTimeTracker>();
        bind.Template<TimeManager>("Singletons/TimeManager");

        // What the player sees and touches
        var chef = bind.ComponentOf<Chef>(MainSceneWorld.Build(saved.CurrentCountry));
        var ui = bind.ComponentOf<MainSceneUi>(MainSceneUi.Build());
        bind.ComponentOf<ScreenBlocker>(ScreenBlocker.Make(), ui.ScreenBlockerRoot);
        bind.ComponentOf<DebugManager>(DebugManager.Build(), ui.Owner);
        bind.Instance(ui.GuiController);
        chef.Owner.Require<ChoppingStatsProcessor>().ChopsPerSecondLabel = ui.TappingSpeed;
        bind.New<InteractionDetector>();
        bind.New<InputBlocker>();
        bind.New<HUDBlocker>();
        bind.New<FocusingCenter>();
        bind.New<PopupsManager>();
        bind.ComponentOf<EffectsManager>(EffectTemplates.RewardEffects());
        bind.New<MusicSwitcher>();

        // Economy
        bind.New<BankWithAnalytics>();
        bind.New<MultiplicationManager>();
        bind.New<ModifiersFactory>();
        bind.Template<ModifiersManager>("Singletons/ModifiersManager");
        bind.New<TransactionProcessorFactory>();
        bind.New<TransactionPopupManager>();
        bind.New<TransactionHandler>();

        // The restaurant and its investments
        bind.New<TravelAgency>();
        bind.New<CheferyManager>();
        bind.New<RestorationManager>();
        bind.New<InvestmentsCsvReader>();
        bind.New<InvestmentsDataSource>();
        bind.Template<InvestmentsManager>("Singletons/InvestmentsManager");
        var offlineIncome = bind.Component<OfflineInvestmentCollectManager>();
        offlineIncome.PopupView = bind.ComponentOf<OfflineInvestmentCollectPopupView>(OfflineInvestmentCollectPopupView.Build().Hidden(), ui.PopupsRoot);
    }
}
