/*
 * Keeps the blender's skin, its visibility and the origin of the coins in step with the
 * kitchen-ups. Initialize comes first: it shows the present state at once, then listens for
 * changes. A change brings up a cloud, and once that has closed the look is swapped behind it and
 * the visibility goes out to subscribers.
 */
using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Kitchenups;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>The blender on the counter. It comes, goes and changes its look while a cloud covers it.</summary>
public sealed class BlenderController : SubscribingComponent
{
    private const string PowerBlenderSkin = "power";
    /// <summary>
    /// Holds the last visibility, so a late subscriber gets the present one; a mere change of skin
    /// repeats the value, which the public stream filters out.
    /// </summary>
    private readonly BehaviorSubject<bool> blenderVisibilityChangeSubject = new(false);
    private IKitchenUpsManager kitchenUps = null!;
    private Vector2 choppingPointAnchor;
    private bool isCovering;

    /// <summary>The figure of the blender.</summary>
    public required Animator Blender { get; init; }

    public required Animator Cloud { get; init; }

    /// <summary>Where coins come from.</summary>
    public required SceneObject ChoppingPoint { get; init; }

    /// <summary>Where they come from while there is a blender.</summary>
    public required Vector2 BlendingPointAnchor { get; init; }

    /// <summary>Starts at once, then changes only.</summary>
    public IObservable<bool> BlenderVisibilityChangeStream => blenderVisibilityChangeSubject.DistinctUntilChanged();

    public void Initialize(IKitchenUpsManager kitchenUps)
    {
        this.kitchenUps = kitchenUps;
        // Read before ShowBlender, which may move the point; afterwards this could store the
        // blending anchor instead.
        choppingPointAnchor = ChoppingPoint.LocalPosition;
        ShowBlender();
        var blender = kitchenUps.Blender;
        // Skip(1) drops the first value of both streams, as ShowBlender has just shown that state
        // without a cloud. A new level matters only while the levelable blender is the active one.
        blender.BlenderActivationStream.Skip(1).Merge(blender.PowerBlenderActivationStream.Skip(1)).Select(_ => Unit.Default)
            .Merge(kitchenUps.LevelableBlender?.ChangeStream.Where(_ => blender.IsLevelableBlenderActive) ?? Observable.Empty<Unit>())
            .Subscribe(_ => ShowClouds()).AddToDisposeBag(disposeBag);
    }

    public void PlayBlendingAnimation() => Blender.Play("blend");

    /// <summary>Whoever only taps sees that it wants to be held.</summary>
    public void PlayTappedAnimation() => Blender.Play("tapped");

    public void StopBlendingAnimation() => Blender.Play("repose");

    private void ShowClouds()
    {
        // A change under a closing cloud needs no second one: ShowBlender reads the state when the
        // cloud has closed.
        if (!isCovering)
            StartRoutine(CoverAndShow());
    }

    private IEnumerator CoverAndShow()
    {
        isCovering = true;
        Cloud.Play("show");
        yield return Wait.Seconds((float)Cloud.LengthOf("show"));
        isCovering = false;
        ShowBlender();
        Cloud.Play("hide");
    }

    private void ShowBlender()
    {
        var isShown = kitchenUps.Blender.TicksPerSecond > 0;
        // Levels count from 0 and skins from 1: level 2 wears "level-3", no levelable blender
        // "level-1".
        Blender.Owner.Require<RigDrawing>().Wear(
            kitchenUps.Blender.IsPowerBlenderActive ? PowerBlenderSkin : $"level-{(kitchenUps.LevelableBlender?.CurrentBlenderLevel ?? 0) + 1}");
        Blender.Owner.SetActive(isShown);
        ChoppingPoint.LocalPosition = isShown ? BlendingPointAnchor : choppingPointAnchor;
        blenderVisibilityChangeSubject.OnNext(isShown);
    }
}
