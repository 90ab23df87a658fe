namespace Sizzlecrest.Core.Application;

/// <summary>Whether the player has been shown around.</summary>
public interface ITutorialStateInfo
{
    bool IsTutorialCompleted { get; }
}

/// <summary>How far the guided first session has come. The streams repeat what has happened to later subscribers.</summary>
public interface ITutorialProgress : ITutorialStateInfo
{
    /// <summary>The player may do as they like, with a hint now and then.</summary>
    bool IsTutorialInFreeMode { get; }

    /// <summary>The missions are no longer those of the first session.</summary>
    bool AreMissionsOver { get; }

    IObservable<Unit> TutorialAfterMissionStream { get; }

    IObservable<Unit> TutorialFreeModeStream { get; }

    IObservable<Unit> TutorialCompletedStream { get; }

    /// <summary>A step begins: whatever the one before has left behind ends now.</summary>
    IObservable<Unit> OnStepEndStream { get; }
}

/// <summary>Nobody is guided: the game plays as it does after the first session.</summary>
public sealed class UnguidedPlay : ITutorialProgress
{
    public bool IsTutorialCompleted => true;

    public bool IsTutorialInFreeMode => true;

    public bool AreMissionsOver => true;

    public IObservable<Unit> TutorialAfterMissionStream => Observable.Return(Unit.Default);

    public IObservable<Unit> TutorialFreeModeStream => Observable.Return(Unit.Default);

    public IObservable<Unit> TutorialCompletedStream => Observable.Return(Unit.Default);

    public IObservable<Unit> OnStepEndStream => Observable.Return(Unit.Default);
}
