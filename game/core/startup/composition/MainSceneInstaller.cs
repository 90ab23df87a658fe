using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Clock;
using Sizzlecrest.Idle.Timers;

namespace Sizzlecrest.Core.Startup;

/// <summary>
/// The services of the main scene. They are made anew with every build of it (start, travel, restored progress), and
/// whatever is missing here comes from the project.
/// </summary>
internal static class MainSceneInstaller
{
    public static void InstallBindings(Bindings bind, RulesReader rules)
    {
        // The application
        bind.Component<MainSceneAdministrator>();
        bind.Component<ApplicationEventsManager>();
        bind.New<ProgressReset>();
        bind.New<ConnectionHandler>();
        bind.Component<PersistentStore>();
        bind.New<GameProgress>();
        bind.Instance(rules.Read<Rules>(Constants.SynchronizationFileRules));

        // Clocks
        bind.NewForEach<RealtimeTimeTracker>();
        bind.Template<TimeManager>("Singletons/TimeManager");

        // Economy
        bind.New<BankWithAnalytics>();
        bind.New<MultiplicationManager>();
    }
}
