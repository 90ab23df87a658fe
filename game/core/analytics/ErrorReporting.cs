namespace Sizzlecrest.Core.Analytics;

public interface IErrorReporter
{
    void Initialize();

    void ReportException(string errorName, string errorReason, string stackTraceString);
}

/// <summary>The one place to tell of unexpected states that the game survives.</summary>
public static class ErrorReporting
{
    private static readonly PerRun<List<IErrorReporter>> Reporters = new();

    public static void AddReporter(IErrorReporter reporter) => Reporters.Value.Add(reporter);

    public static void RemoveReporter(IErrorReporter reporter) => Reporters.Value.Remove(reporter);

    public static void Initialize() => Tell(reporter => reporter.Initialize());

    /// <param name="errorName">What happened, the same for every case of it.</param>
    /// <param name="errorReason">The details of this case. Nothing secret: no token, key or e-mail address.</param>
    /// <param name="stackTraceString">Empty when there is none.</param>
    public static void ReportException(string errorName, string errorReason, string stackTraceString = "") =>
        Tell(reporter => reporter.ReportException(errorName, errorReason, stackTraceString));

    private static void Tell(Action<IErrorReporter> call)
    {
        foreach (var reporter in Reporters.Value.ToArray())
        {
            try
            {
                call(reporter);
            }
            catch (Exception fault)
            {
                // Whoever reports a fault must not get another one for it.
                Log.Error(fault);
            }
        }
    }
}
