using System.Globalization;

namespace Sizzlecrest.Core.Clock;

/// <summary>The machine's uptime in whole seconds.</summary>
public interface ITimeToolsTimeAdapter
{
    ulong KernelTime { get; }
}

public sealed class TimeToolsTimeAdapter(Func<double> uptime) : ITimeToolsTimeAdapter
{
    public ulong KernelTime => (ulong)Math.Max(0, uptime());
}

/// <summary>Asks the backend for an answer and gives its "Date" header; null when the answer has none, an error without an answer.</summary>
public interface IServerDateSource
{
    IObservable<string?> RequestDate();
}

/// <summary>The date of the backend's server, carried on by the machine's uptime: setting the machine's clock changes nothing.</summary>
public interface IInternalTimer
{
    /// <summary>The server's date at the last successful fetch; the first day of year 1 until then. In universal time.</summary>
    DateTime GameLoadDate { get; }

    DateTime CurrentDateTime { get; }

    /// <summary>Seconds since the machine was started.</summary>
    double KernelTime { get; }

    /// <summary>Asks once for each subscriber. Emits when the date is set, ends silently when the server didn't answer or gave no date.</summary>
    IObservable<Unit> FetchDateTimeFromServer();
}

public sealed class InternalTimer(ITimeToolsTimeAdapter timeToolsAdapter, IServerDateSource serverDate) : IInternalTimer
{
    private double cachedKernelTimeOnGameStart;

    public DateTime GameLoadDate { get; private set; }

    public DateTime CurrentDateTime => GameLoadDate.AddSeconds(KernelTime - cachedKernelTimeOnGameStart);

    public double KernelTime => timeToolsAdapter.KernelTime;

    public IObservable<Unit> FetchDateTimeFromServer() => serverDate.RequestDate()
        .Where(TakeDate)
        .Select(_ => Unit.Default)
        .Catch((Exception fault) =>
        {
            Log.Error($"Internal timer could not fetch data from server: {fault.Message}");
            return Observable.Empty<Unit>();
        });

    private bool TakeDate(string? header)
    {
        const DateTimeStyles universal = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        if (!DateTime.TryParse(header, CultureInfo.InvariantCulture, universal, out var date))
        {
            Log.Error($"The server's date can't be read: '{header}'");
            return false;
        }
        GameLoadDate = date;
        cachedKernelTimeOnGameStart = KernelTime;
        return true;
    }
}
