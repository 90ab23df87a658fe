/*
 * Plays one named animator state and announces its end by a timer, not by watching the animator.
 * RunPlayer stops a pending wait first, so a restart before the end gives a single notice, counted
 * from the restart.
 */
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Plays one state of an animator.</summary>
public sealed class SingleAnimationPlayer(Animator animator, string animationName) : IAnimationPlayer
{
    private readonly Subject<Unit> animationFinishedSubject = new();
    /// <summary>
    /// Read once, at construction, and used for the wait of each run.
    /// </summary>
    private readonly double animationLength = animator.LengthOf(animationName);
    private Routine? wait;

    public IObservable<Unit> AnimationFinishedStream => animationFinishedSubject.AsObservable();

    public void RunPlayer()
    {
        wait?.Stop();
        animator.Play(animationName);
        StartAnimationCoroutine(() => animationFinishedSubject.OnNext(Unit.Default));
    }

    /// <summary>Waits as long as the animation lasts.</summary>
    public void StartAnimationCoroutine(Action onAnimationFinish) => wait = CoroutineRunner.Start(Waiting.Then(animationLength, onAnimationFinish));
}
