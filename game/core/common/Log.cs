namespace Sizzlecrest.Core.Common;

/// <summary>The program's own log. Faults that developers should hear of go through ErrorReporting as well.</summary>
public static class Log
{
    private sealed class Writers
    {
        public Action<string> Info = Console.Out.WriteLine;
        public Action<string> Error = Console.Error.WriteLine;
    }

    private static readonly PerRun<Writers> Run = new();

    public static void Info(string line) => Run.Value.Info(line);

    public static void Error(string line) => Run.Value.Error(line);

    public static void Error(Exception exception) => Error(exception.ToString());

    /// <summary>Sends the lines of this run elsewhere.</summary>
    public static void WriteTo(Action<string> info, Action<string> error) => (Run.Value.Info, Run.Value.Error) = (info, error);
}
