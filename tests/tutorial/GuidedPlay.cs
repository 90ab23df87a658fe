/*
 * Lets a test decide how far the tutorial has come: EnterFreeMode and Complete first set their
 * flag and then signal their stream, so a handler that reads the flag already sees the new state.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Tests.Tutorial;

/// <summary>The player is being shown around, until the test says otherwise.</summary>
internal sealed class GuidedPlay : ITutorialProgress
{
    /// <summary>
    /// Replays the last signal, so a subscriber that comes after EnterFreeMode still gets it at
    /// once.
    /// </summary>
    private readonly ReplaySubject<Unit> freeMode = new(1);
    private readonly ReplaySubject<Unit> completed = new(1);

    public bool IsTutorialCompleted { get; private set; }

    public bool IsTutorialInFreeMode { get; private set; }

    public bool AreMissionsOver => IsTutorialInFreeMode;

    public IObservable<Unit> TutorialAfterMissionStream => freeMode;

    public IObservable<Unit> TutorialFreeModeStream => freeMode;

    public IObservable<Unit> TutorialCompletedStream => completed;

    public IObservable<Unit> OnStepEndStream => Observable.Never<Unit>();

    public void EnterFreeMode()
    {
        IsTutorialInFreeMode = true;
        freeMode.OnNext(Unit.Default);
    }

    public void Complete()
    {
        IsTutorialCompleted = true;
        completed.OnNext(Unit.Default);
    }
}
