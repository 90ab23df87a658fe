using System.Diagnostics;
using Sizzlecrest.Benchmark;

// Run it alone on the machine: dotnet publish benchmark -o benchmark/bin/play && benchmark/bin/play/Benchmark
var benchmarks = new Dictionary<string, Action>
{
    ["start"] = StartBenchmark.Run,
    ["rest"] = RestBenchmark.Run,
    ["hour"] = HourBenchmark.Run,
    ["play"] = PlayBenchmark.Measure,
    ["drawing"] = DrawingBenchmark.Measure,
};
if (args is ["learn"])
{
    CompiledMethods.Learn();
    return;
}
if (args is [var wanted])
{
    benchmarks[wanted]();
    return;
}
// Each in a process of its own, so that none is warmed up or burdened by another.
foreach (var name in benchmarks.Keys)
{
    using var process = Process.Start(Environment.ProcessPath!, name);
    process.WaitForExit();
    Environment.ExitCode |= process.ExitCode;
}
