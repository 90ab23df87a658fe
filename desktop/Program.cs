using System.Diagnostics;
using System.Runtime;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Services;
using Sizzlecrest.Services.Analytics;

// The process itself may be older: ./play builds in it first.
var start = Stopwatch.GetTimestamp();
Options options;
try
{
    options = Options.Read(args);
}
catch (ArgumentException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return args is ["--help"] or ["-h"] ? 0 : 2;
}

NativeMemory.ReturnLargeBlocks();
if (OpenFolder(options.DataFolder) is not var (device, claim))
    return 1;
using var held = claim;
// What was compiled in the last run is compiled beside everything else in this one, before a frame has to wait for it.
ProfileOptimization.SetProfileRoot(device.DataFolder);
ProfileOptimization.StartProfile("compiled");

using var log = new ServiceLog(device.DataFolder, TimeProvider.System);
using var backend = new Backend(options.Server, device.DataFolder);
using var stage = new Stage(device, Environment.TickCount);
ErrorReporting.AddReporter(new CrashReportingErrorReporter(new LoggedCrashReports(log)));
AnalyticsEventReportingSystem.AddReporter(new PrimaryAnalyticsEventReporter(new LoggedPrimaryAnalytics(log)));
AnalyticsEventReportingSystem.AddReporter(new SecondaryAnalyticsEventReporter(new LoggedSecondaryAnalytics(log)));
stage.FaultHandler = new FaultReporting().Report;
stage.Assets.Missing += path => Console.Error.WriteLine($"missing: {path}");
using var window = new StageWindow(stage, "Sizzlecrest");
backend.Use();
var game = GameComposition.Open(stage, startCountry: options.Country);
// Loading leaves much behind. It is cleared away before anybody plays.
game.Get<IScenesManagementCenter>().SceneLoadedStream.Subscribe(_ =>
    GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true));
if (options.TellsTiming)
{
    window.Shown += () => TellTime("first picture");
    window.Measured += cost =>
    {
        if (cost.Taken > FrameCost.Limit)
            Console.WriteLine($"a frame took {cost}");
    };
    game.Get<IScenesManagementCenter>().SceneLoadedStream.Subscribe(TellTime);
}
window.Run();
return 0;

void TellTime(string what) =>
    Console.WriteLine(FormattableString.Invariant($"{what} after {Stopwatch.GetElapsedTime(start).TotalSeconds:0.00} s"));

static (Device, IDisposable)? OpenFolder(string? folder)
{
    try
    {
        var device = new Device(folder);
        return (device, FolderClaim.Take(device.DataFolder));
    }
    catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine(fault.Message);
        Sdl.ShowMessage("Sizzlecrest", $"""
            Your restaurant can't be opened.

            Is Sizzlecrest running already? If not, its folder can't be written to, or the disk is full:
            {fault.Message}
            """);
        return null;
    }
}
