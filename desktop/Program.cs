using System.Diagnostics;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;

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

using var stage = new Stage(new Device(options.DataFolder), Environment.TickCount);
stage.FaultHandler = fault => Console.Error.WriteLine($"fault: {fault}");
stage.Assets.Missing += path => Console.Error.WriteLine($"missing: {path}");
using var window = new StageWindow(stage, "Sizzlecrest");
if (options.TellsTiming)
    window.Shown += () => Console.WriteLine($"first picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
FirstScene.Open(stage);
window.Run();
return 0;
