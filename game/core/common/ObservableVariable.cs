namespace Sizzlecrest.Core.Common;

/// <summary>A value with a change stream. Every assignment is published, also of an equal value.</summary>
public sealed class ObservableVariable<T>(T value)
{
    private readonly BehaviorSubject<T> stream = new(value);
    private T value = value;

    public T Value
    {
        get => value;
        set
        {
            this.value = value;
            stream.OnNext(value);
        }
    }

    /// <summary>Starts with the current value.</summary>
    public IObservable<T> ObservableValue => stream.AsObservable();
}
