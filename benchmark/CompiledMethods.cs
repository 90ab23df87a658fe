using System.Diagnostics.Tracing;
using System.Reflection;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Benchmark;

/// <summary>
/// Writes down what is still compiled while somebody plays: generic code of other libraries for plain values, which the compiler
/// ahead can't foresee. A build has it compiled ahead then. Names it by its types, so the list outlives changes to the game.
/// </summary>
internal sealed class CompiledMethods : EventListener
{
    private const EventKeywords Compiling = (EventKeywords)0x10;
    private const int Dynamic = 1, Generic = 2, Compiled = 8, TierShift = 7, Tiers = 7;

    /// <summary>Later ones are compiled once more, beside the game, as they are called so often.</summary>
    private const int LastFirstTier = 3;

    private const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private static readonly MethodInfo InfoOf = typeof(RuntimeMethodHandle).GetMethod("GetMethodInfo", Hidden)!;
    private static readonly MethodInfo MethodOf = typeof(object).Assembly.GetType("System.RuntimeType")!.GetMethod("GetMethodBase", Hidden, [InfoOf.ReturnType])!;

    private readonly HashSet<nint> found = [];

    public static void Learn()
    {
        using var heard = new CompiledMethods();
        PlayBenchmark.Measure();
        var list = new MethodList();
        lock (heard.found)
        {
            foreach (var method in heard.found.Select(id => (MethodBase)MethodOf.Invoke(null, [InfoOf.Invoke(RuntimeMethodHandle.FromIntPtr(id), null)])!))
                list.Add(method);
            Console.WriteLine($"{heard.found.Count} methods were compiled in play.");
        }
        list.Write(Path.Combine(Assets.FindFolder(), "../desktop/compiled.mibc"));
    }

    protected override void OnEventSourceCreated(EventSource eventSource)
    {
        if (eventSource.Name == "Microsoft-Windows-DotNETRuntime")
            EnableEvents(eventSource, EventLevel.Verbose, Compiling);
    }

    protected override void OnEventWritten(EventWrittenEventArgs eventData)
    {
        if (eventData.EventName?.StartsWith("MethodLoadVerbose", StringComparison.Ordinal) != true)
            return;
        var flags = (uint)eventData.Payload![eventData.PayloadNames!.IndexOf("MethodFlags")]!;
        if ((flags & (Dynamic | Generic | Compiled)) != (Generic | Compiled) || (flags >> TierShift & Tiers) > LastFirstTier)
            return;
        lock (found)
            found.Add((nint)(ulong)eventData.Payload[eventData.PayloadNames.IndexOf("MethodID")]!);
    }
}
