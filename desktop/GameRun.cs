using System.Diagnostics;
using System.Reactive.Linq;
using System.Runtime;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Services;
using Sizzlecrest.Services.Analytics;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Desktop;

/// <summary>The game with everything around it, the same for players and for whoever measures what they get.</summary>
public static class GameRun
{
    /// <summary>List in the data folder what was compiled until the restaurant opened, and from then on: one alone would be full by then.</summary>
    public const string CompiledAtStart = "compiled", CompiledInPlay = "compiled-in-play";

    private const int SecondsBetweenReturns = 30;

    /// <summary>Seconds that the closed window has to give back sound and graphics.</summary>
    private const int LongestEnd = 3;

    /// <summary>Opens the game in a window and returns when that has closed.</summary>
    /// <param name="device">Keeps the progress.</param>
    /// <param name="server">A backend elsewhere, instead of the game's own.</param>
    /// <param name="newGame">Counts only without progress.</param>
    /// <param name="openWindow">Makes the window.</param>
    /// <param name="follow">Hears of window and game before the first frame.</param>
    /// <returns>The program's exit code.</returns>
    public static int Play<T>(Device device, string? server, NewGame newGame, Func<Stage, T> openWindow, Action<T, GameComposition> follow)
        where T : StageWindow
    {
        NativeMemory.KeepWhatIsNeeded();
        // What was compiled in the last run is compiled beside everything else in this one, before a frame has to wait for it.
        ProfileOptimization.SetProfileRoot(device.DataFolder);
        ProfileOptimization.StartProfile(CompiledAtStart);

        using var log = new ServiceLog(device.DataFolder, TimeProvider.System);
        using var backend = new Backend(server, device.DataFolder);
        using var stage = new Stage(device, Environment.TickCount);
        ErrorReporting.AddReporter(new CrashReportingErrorReporter(
            new LoggedCrashReports(log), device.DataFolder, Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)));
        AnalyticsEventReportingSystem.AddReporter(new PrimaryAnalyticsEventReporter(new LoggedPrimaryAnalytics(log)));
        var secondaryAnalytics = new LoggedSecondaryAnalytics(log);
        secondaryAnalytics.Start(GameSettings.Default.SecondaryAnalytics);
        AnalyticsEventReportingSystem.AddReporter(new SecondaryAnalyticsEventReporter(secondaryAnalytics));
        stage.FaultHandler = new FaultReporting().Report;
        stage.Assets.Missing += path => Console.Error.WriteLine($"missing: {path}");
        // All is saved by then. A sound server that hangs would keep the closed game, and with it the player's folder.
        using var end = new Timer(static _ => Process.GetCurrentProcess().Kill());
        using var window = openWindow(stage);
        if (!Sdl.HasScreen)
        {
            LastWords.Tell("There is no display to open a window on.");
            return 1;
        }
        backend.Use();
        var game = GameComposition.Open(stage, newGame: newGame);
        game.Get<IScenesManagementCenter>().SceneLoadedStream.Subscribe(scene =>
        {
            var restaurant = scene == Scenes.MainSceneName && !game.Get<FailedScene>().IsShown ? game.Get<Occupancy>() : null;
            window.Pace.IsQuiet = () => restaurant?.Has(Occupant.Popup | Occupant.Card) == false;
            if (restaurant is null)
                return;
            // The theatre alone would hold a frame up. This one is behind the loading screen, or the clouds.
            game.Get<CofPopupViewModel>().Expect();
            restaurant.StartRoutine(ViewsAhead.Make(game.Get<IEnumerable<BasePopupViewModel>>(), () => !restaurant.Has(Occupant.Popup | Occupant.Card | Occupant.Pots | Occupant.Sky)));
            // A restaurant's loading leaves much behind. It is cleared away before anybody plays.
            ClearUp();
            NativeMemory.FetchSpare();
            // From then on, large collections run beside the game instead of stopping it.
            GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
        });
        // Nor does anybody see the moment that it takes when all stands still.
        window.Rested += ClearUp;
        game.Get<IScenesManagementCenter>().SceneLoadedStream.Where(scene => scene == Scenes.MainSceneName).Take(1)
            .Subscribe(_ => ProfileOptimization.StartProfile(CompiledInPlay));
        follow(window, game);
        using var returning = new Timer(static _ => NativeMemory.ReturnSpare(), null, SecondsBetweenReturns * 1000, SecondsBetweenReturns * 1000);
        window.Run();
        device.Finish();
        if (game.Get<SavingTrouble>().IsThere)
            Sdl.ShowMessage(SavingTrouble.Title, SavingTrouble.Description);
        end.Change(LongestEnd * 1000, Timeout.Infinite);
        return 0;
    }

    private static void ClearUp()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeMemory.ReturnSpare();
    }
}
