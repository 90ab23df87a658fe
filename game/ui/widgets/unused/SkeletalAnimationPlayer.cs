using System.Collections;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Plays single clips of a figure in the scene.</summary>
public sealed class SkeletalAnimationPlayer(RigPlayer skeletonAnimation)
{
    private readonly Subject<Unit> animationFinishedSubject = new();
    private Routine? play;

    public IObservable<Unit> AnimationFinishedStream => animationFinishedSubject.AsObservable();

    /// <summary>The steps of playing a clip once, for a routine of the caller's; a loop reports its first round and goes on.</summary>
    public IEnumerator PlayAnimation(string animationName, bool loopAnimation)
    {
        PlayVoidAnimation(animationName, loopAnimation);
        yield return Wait.Seconds(skeletonAnimation.Length(animationName));
        animationFinishedSubject.OnNext(Unit.Default);
    }

    public void RunAnimation(string animationName, bool loopAnimation)
    {
        play?.Stop();
        play = CoroutineRunner.Start(PlayAnimation(animationName, loopAnimation));
    }

    /// <summary>Plays without reporting.</summary>
    public void PlayVoidAnimation(string animationName, bool loopAnimation) => skeletonAnimation.Play(animationName, loopAnimation);
}
