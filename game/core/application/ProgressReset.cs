namespace Sizzlecrest.Core.Application;

/// <summary>Starts the current country over.</summary>
public interface IProgressReset
{
    void ResetProgress();
}

/// <summary>Whoever keeps state of the current country listens here.</summary>
public interface IProgressResetTrigger : IProgressReset
{
    IObservable<Unit> ProgressResetTriggerStream { get; }
}

public sealed class ProgressReset : IProgressResetTrigger, IDisposable
{
    private readonly Subject<Unit> progressResetTriggerSubject = new();

    public IObservable<Unit> ProgressResetTriggerStream => progressResetTriggerSubject.AsObservable();

    public void ResetProgress() => progressResetTriggerSubject.OnNext(Unit.Default);

    public void Dispose() => progressResetTriggerSubject.OnCompleted();
}
