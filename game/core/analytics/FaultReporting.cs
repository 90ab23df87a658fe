using System.Reflection;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Core.Analytics;

/// <summary>Tells of faults that were caught on the stage: each once for each place or file, as many come again in every frame.</summary>
public sealed class FaultReporting
{
    private readonly HashSet<(string Place, Type Kind, MethodBase? Thrower)> told = [];

    public void Report(Exception fault, string place)
    {
        if (!told.Add(((fault as UnreadableAssetException)?.File ?? place, fault.GetType(), fault.TargetSite)))
            return;
        Log.Error($"{place}: {fault}");
        ErrorReporting.ReportException("Unhandled fault", $"{place}: {fault.Message}", fault.StackTrace ?? "");
    }
}
