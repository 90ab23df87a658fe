using System.Reactive.Disposables;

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

    /// <summary>The same on another thread, for what may take longer than a frame. The result comes between two of them.</summary>
    public static IObservable<T> FromBeside<T>(Func<T> creator) => Observable.Create<T>(observer =>
    {
        var stage = Stage.Current;
        stage.RunBeside(() =>
        {
            Action tell;
            try
            {
                var made = creator();
                tell = () =>
                {
                    observer.OnNext(made);
                    observer.OnCompleted();
                };
            }
            catch (Exception fault)
            {
                tell = () => observer.OnError(fault);
            }
            stage.Post(tell);
        });
        return Disposable.Empty;
    });

    /// <summary>Acts anew for each subscriber, emits once and completes.</summary>
    public static IObservable<Unit> Do(Action action) => FromObject(() =>
    {
        action();
        return Unit.Default;
    });

    /// <summary>Fails at once for each subscriber.</summary>
    public static IObservable<T> FromError<T>(Exception error) => Observable.Create<T>(observer =>
    {
        observer.OnError(error);
        return Disposable.Empty;
    });

    /// <summary>Goes on with another stream once this one, of which only the end counts, has completed.</summary>
    public static IObservable<T> AndThen<T>(this IObservable<Unit> first, Func<IObservable<T>> next) =>
        first.IgnoreElements().Select(_ => default(T)!).Concat(Observable.Defer(next));
}
