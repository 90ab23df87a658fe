using System.Reactive.Disposables;
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>A stream whose subscribers can't harm each other: a fault of one is reported, the next still hears the value.</summary>
public sealed class GuardedSubject<T>(string errorName) : IObservable<T>
{
    private IObserver<T>[] observers = [];

    public void OnNext(T value)
    {
        foreach (var observer in observers)
        {
            try
            {
                observer.OnNext(value);
            }
            catch (Exception fault)
            {
                ErrorReporting.ReportException(errorName, fault.Message, fault.StackTrace ?? "");
            }
        }
    }

    public IDisposable Subscribe(IObserver<T> observer)
    {
        observers = [.. observers, observer];
        return Disposable.Create(() => observers = [.. observers.Where(other => other != observer)]);
    }
}
