using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Sizzlecrest.Core.Common;

public static class ObservableHelpers
{
    /// <summary>Calls the creator anew for each subscriber, emits its result and completes.</summary>
    public static IObservable<T> FromObject<T>(Func<T> creator) => Observable.Create<T>(observer =>
    {
        observer.OnNext(creator());
        observer.OnCompleted();
        return Disposable.Empty;
    });

    /// <summary>Fails at once for each subscriber.</summary>
    public static IObservable<T> FromError<T>(Exception error) => Observable.Create<T>(observer =>
    {
        observer.OnError(error);
        return Disposable.Empty;
    });
}
