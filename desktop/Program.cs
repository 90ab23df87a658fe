using System.Diagnostics;
using System.Runtime.Loader;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Desktop;

// The process itself may be older: ./play builds in it first.
var start = Stopwatch.GetTimestamp();
LastWords.Prepare();
Options options;
try
{
    options = Options.Read(args);
}
catch (ArgumentException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    // A program with windows has no console there.
    if (OperatingSystem.IsWindows())
        Sdl.ShowMessage("Sizzlecrest", mistake.Message);
    return args is ["--help"] or ["-h"] ? 0 : 2;
}

if (OpenFolder(options.DataFolder) is not var (device, claim))
    return 1;
using var held = claim;
// Players move or rename the game's folder while it runs. The system knows this one's place even then, and what is needed later is found from here.
Environment.CurrentDirectory = AppContext.BaseDirectory;
AssemblyLoadContext.Default.Resolving += static (loader, library) =>
    Path.GetFullPath($"{library.Name}.dll") is var file && File.Exists(file) ? loader.LoadFromAssemblyPath(file) : null;
return GameRun.Play(device, options.Server, options.NewGame, stage => new StageWindow(stage, "Sizzlecrest"), (window, game) =>
{
    window.Shown += () => LastWords.HasBegun = true;
    if (!options.TellsTiming)
        return;
    window.Shown += () => TellTime("first picture");
    window.Measured += cost =>
    {
        if (cost.Taken > FrameCost.Limit)
            Console.WriteLine($"a frame took {cost}");
    };
    game.Get<IScenesManagementCenter>().SceneLoadedStream.Subscribe(TellTime);
});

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
        LastWords.Tell($"""
            Your restaurant can't be opened.

            Is Sizzlecrest running already? If not, its folder can't be written to, or the disk is full:
            {fault.Message}
            """);
        return null;
    }
}
