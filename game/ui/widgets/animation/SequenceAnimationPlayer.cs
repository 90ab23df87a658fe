/*
 * Plays a list of clips on a rig, each as often as its entry asks, and calls the entry's callback
 * after it. The list and the repeat settings are filled through chained calls, then RunPlayer
 * starts a coroutine that walks the list by a shared index. At the end it emits once, or jumps
 * back to the repeat index if the sequence repeats. Each start or stop raises a run number, by
 * which a coroutine notices that it has been replaced.
 */
using System.Collections;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>One entry of a sequence: a clip and how often it is played, which is asked when its turn has come.</summary>
public sealed class AnimationContainer(string animationName, Func<int> getAnimationRepeatCount, Action onAnimationFinish)
{
    public AnimationContainer(string animationName, Func<int> getAnimationRepeatCount)
        : this(animationName, getAnimationRepeatCount, static () => { })
    {
    }

    public AnimationContainer(string animationName, int animationRepeatCount, Action onAnimationFinish)
        : this(animationName, () => animationRepeatCount, onAnimationFinish)
    {
    }

    public string AnimationName { get; } = animationName;

    public int AnimationRepeatCount => getAnimationRepeatCount();

    public Action OnAnimationFinish { get; } = onAnimationFinish;
}

/// <summary>Plays clips of a figure one after another, once or for ever.</summary>
public sealed class SequenceAnimationPlayer(RigPlayer skeletonGraphic) : IAnimationPlayer
{
    private readonly Subject<Unit> animationFinishedSubject = new();
    private readonly List<AnimationContainer> animationsList = [];
    /// <summary>
    /// Points to the entry after the one being played, because Play raises it as it reads.
    /// </summary>
    private int currentAnimationIndex = -1;
    /// <summary>
    /// A repeating sequence needs RepeatFrom with an index in the list before its first round ends,
    /// since -1 is no entry.
    /// </summary>
    private int animationToRepeatFromIndex = -1;
    private bool isRepeating;
    private Routine? play;
    /// <summary>
    /// Stopping a routine can't break off the step it is just executing, so Play also compares this
    /// number with the one it was started with.
    /// </summary>
    private int run;

    public SequenceAnimationPlayer(RigPlayer skeletonGraphic, AnimationContainer animationContainer) : this(skeletonGraphic) =>
        AddAnimation(animationContainer);

    /// <summary>Never emits while the sequence repeats.</summary>
    public IObservable<Unit> AnimationFinishedStream => animationFinishedSubject.AsObservable();

    public SequenceAnimationPlayer AddAnimation(AnimationContainer animationContainer)
    {
        animationsList.Add(animationContainer);
        return this;
    }

    public SequenceAnimationPlayer AddAnimation(string animationName, Func<int> getAnimationRepeatCount) =>
        AddAnimation(new AnimationContainer(animationName, getAnimationRepeatCount));

    /// <summary>Where a repeating sequence starts again.</summary>
    public SequenceAnimationPlayer RepeatFrom(int animationToRepeatFromIndex)
    {
        this.animationToRepeatFromIndex = animationToRepeatFromIndex;
        return this;
    }

    public SequenceAnimationPlayer SetRepeating(bool isRepeating)
    {
        this.isRepeating = isRepeating;
        return this;
    }

    public void RunPlayer()
    {
        // Must come before Play(run): it raises the number that the new coroutine takes as its
        // own. The list needs an entry by now, as Play reads one before it tests for the end.
        StopAnimationCoroutine();
        currentAnimationIndex = 0;
        play = CoroutineRunner.Start(Play(run));
    }

    /// <summary>Plays and reports nothing more.</summary>
    public void StopAnimationCoroutine()
    {
        run++;
        play?.Stop();
    }

    /// <summary>
    /// Already true while the last entry is still playing.
    /// </summary>
    public bool ShallAnimatonEnd() => currentAnimationIndex == animationsList.Count;

    public bool ShallAnimationLoop() => isRepeating && ShallAnimatonEnd();

    private IEnumerator Play(int started)
    {
        // Tells whether this round has played a clip. If all counts were 0, a repeating sequence
        // would otherwise go round without end inside one frame.
        var hasWaited = false;
        do
        {
            var entry = animationsList[currentAnimationIndex++];
            // The count is asked once per turn. At 0 or less the clip is skipped, but the entry's
            // callback is still called.
            for (var left = entry.AnimationRepeatCount; left > 0; left--)
            {
                hasWaited = true;
                skeletonGraphic.Play(entry.AnimationName, loops: false);
                yield return Wait.Seconds(skeletonGraphic.Length(entry.AnimationName));
            }
            entry.OnAnimationFinish();
            // The callback may have stopped the player, or started it anew.
            if (started != run)
                yield break;
            // Here continue goes to the loop's condition, which takes the next entry or ends. With
            // three entries and a repeat index of 1, the order is 0, 1, 2, 1, 2 and so on.
            if (!ShallAnimationLoop())
                continue;
            // A round without anything to play still takes a frame.
            if (!hasWaited)
                yield return null;
            (currentAnimationIndex, hasWaited) = (animationToRepeatFromIndex, false);
        }
        while (!ShallAnimatonEnd());
        animationFinishedSubject.OnNext(Unit.Default);
    }
}
