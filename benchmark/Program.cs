using Sizzlecrest.Benchmark;

// Run it alone on the machine: dotnet run --project benchmark -c Release
StartBenchmark.Run();
RestBenchmark.Run();
HourBenchmark.Run();
MenuBenchmark.Measure();
DrawingBenchmark.Measure();
