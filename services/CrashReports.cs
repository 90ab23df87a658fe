namespace Sizzlecrest.Services;

/// <summary>Collects faults of players' games for the developers.</summary>
public interface ICrashReports
{
    /// <summary>Something went wrong, and the game went on.</summary>
    void LogException(Exception exception);
}

/// <summary>Stands in for the crash-reporting service: writes the reports into the log file.</summary>
public sealed class LoggedCrashReports(ServiceLog log) : ICrashReports
{
    public void LogException(Exception exception) => log.Write("crash report", exception.Message);
}
