/*
 * Plays one animator state forward and then back, and reports once the way back is over. RunPlayer
 * starts the forward part and a timed wait that calls RunReversed, whose own wait emits on the
 * stream. Both go through Play, which ends the wait before it and sets the progress from which
 * they reckon their time.
 */
using System.Collections;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Plays one state of an animator to its end and back. The animator's float "Direction" is the state's speed.</summary>
public sealed class ForwardAndReverseAnimationPlayer(Animator animator, string animationName) : IAnimationPlayer
{
    private const string Direction = "Direction";
    private readonly Subject<Unit> animationFinishedSubject = new();
    private double clampedAnimationProgress;
    private Routine? wait;

    public IObservable<Unit> AnimationFinishedStream => animationFinishedSubject.AsObservable();

    public void RunPlayer()
    {
        Play(1);
        // Only the rest of the way is waited for: a state of 2 seconds caught at progress 0.25
        // turns round after 1.5 seconds.
        wait = CoroutineRunner.Start(Waiting.Then(animator.LengthOf(animationName) * (1 - clampedAnimationProgress), RunReversed));
    }

    public void RunReversed()
    {
        Play(-1);
        wait = CoroutineRunner.Start(Waiting.Then(
            animator.LengthOf(animationName) * clampedAnimationProgress, () => animationFinishedSubject.OnNext(Unit.Default)));
    }

    private void Play(float direction)
    {
        animator.SetFloat(Direction, direction);
        wait?.Stop();
        // In any other state the progress is 0, so RunReversed then has no way to go and waits 0
        // seconds.
        clampedAnimationProgress = animator.State() == animationName ? Math.Clamp(animator.Progress(), 0, 1) : 0;
        animator.Play(animationName, from: clampedAnimationProgress);
    }
}

internal static class Waiting
{
    public static IEnumerator Then(double seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
