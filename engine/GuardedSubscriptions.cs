using System.Runtime.ExceptionServices;
using Sizzlecrest.Engine;

namespace Sizzlecrest;

/// <summary>
/// How all code here listens to a stream: a listener that fails is reported, and hears what comes next. System.Reactive's own ways would
/// call it never again, and fail whoever told the news. These go before them since they stand in the namespace around all others.
/// </summary>
public static class GuardedSubscriptions
{
    [ThreadStatic]
    private static bool isWholeStep;

    public static IDisposable Subscribe<T>(this IObservable<T> source, Action<T> onNext) => source.Subscribe(onNext, null, null);

    public static IDisposable Subscribe<T>(this IObservable<T> source, Action<T> onNext, Action onCompleted) => source.Subscribe(onNext, null, onCompleted);

    /// <param name="source">What is listened to.</param>
    /// <param name="onNext">Hears the news.</param>
    /// <param name="onError">Hears what has ended the stream, also a fault of a condition on the way. Without it, that is reported.</param>
    /// <param name="onCompleted">Hears of the end.</param>
    public static IDisposable Subscribe<T>(this IObservable<T> source, Action<T> onNext, Action<Exception>? onError, Action? onCompleted = null) =>
        ObservableExtensions.Subscribe(
            source,
            value => Guard((onNext, value), static told => told.onNext(told.value)),
            fault => Guard((onNext, onError, fault), static told => (told.onError ?? ExceptionDispatchInfo.Throw)(told.fault)),
            () => Guard((onNext, onCompleted), static told => told.onCompleted?.Invoke()));

    /// <summary>Takes a step that counts as a whole or not at all: the first listener that fails ends it, and the caller gets the fault.</summary>
    public static void TakeWhole(Action step)
    {
        isWholeStep = true;
        try
        {
            step();
        }
        finally
        {
            isWholeStep = false;
        }
    }

    private static void Guard<T>(T target, Action<T> call)
    {
        if (Stage.Running is { } stage && !isWholeStep)
            stage.Guard(target, call);
        else
            call(target);
    }
}
