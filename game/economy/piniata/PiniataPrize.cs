/*
 * Moves the bought item's picture from the broken piñata to its target and lights rays behind it.
 * Show places the prize and starts Fly, which calls the effect's FadeIn only on arrival; the rays
 * then turn with every frame. Hide shrinks the prize and switches its object off, which Show
 * switches on again.
 */
using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>What was bought: shoots out of the broken piñata, floats to the middle and begins to glow.</summary>
public sealed class PiniataPrize : Component
{
    private const float PrizeMovementDuration = 2;
    private const float HideDuration = .28f;
    private const float Leap = 620;
    private const float Size = 520;
    private const string AnimationName = "PrizeShowAnimation";

    public required PictureDrawing Sprite { get; init; }

    public required Animator Animator { get; init; }

    public required PiniataPrizeEffect Effect { get; init; }

    public void Show(Raster? sprite, Vector2 start, Vector2 target)
    {
        Sprite.Picture = sprite;
        // The longer side becomes 520 units: a picture of 260 by 130 gets the scale 2. Without a
        // picture the scale stays as it was.
        if (sprite is not null)
            Sprite.Scale = Size / Math.Max(sprite.Size.X, sprite.Size.Y);
        Owner.LocalPosition = start;
        Owner.SetActive(true);
        Animator.Play(AnimationName);
        StartRoutine(Fly(start, target));
    }

    public void Hide()
    {
        // A prize that was never shown has nothing to shrink.
        if (Owner.IsActive)
            StartRoutine(Shrink());
    }

    private IEnumerator Shrink()
    {
        // With half the time left the scale is still 0.5 * 1.9 = 0.95; its peak, about 1.09, comes
        // after some 0.06 seconds.
        for (var left = 1f; left > 0; left -= Stage.Time.Delta / HideDuration)
        {
            // It swells a little before it goes.
            Owner.LocalScale = new(left * (1 + 1.8f * (1 - left)));
            yield return null;
        }
        Owner.SetActive(false);
    }

    private IEnumerator Fly(Vector2 start, Vector2 target)
    {
        // The control point of a curve, which the prize doesn't reach: halfway along, it is 310
        // above the straight line, half of Leap.
        var top = (start + target) / 2 + new Vector2(0, Leap);
        for (var share = 0f; share < 1; share += Stage.Time.Delta / PrizeMovementDuration)
        {
            // Fast at first, then slowing down: after half the time, 81 % of the way is done.
            var way = 1 - MathF.Pow(1 - share, 2.4f);
            Owner.LocalPosition = Vector2.Lerp(Vector2.Lerp(start, top, way), Vector2.Lerp(top, target, way), way);
            yield return null;
        }
        // The loop ends before the share is exactly 1, so the last bit is set here.
        Owner.LocalPosition = target;
        Effect.FadeIn();
    }
}

/// <summary>The rays behind the prize.</summary>
public sealed class PiniataPrizeEffect : Component
{
    private const float RotationSpeed = 14;
    private const float FadeInOutDuration = .5f;
    private static readonly Vector2 RegularScale = new(1);
    private static readonly Vector2 StretchedScale = new(1.6f);

    public void FadeIn()
    {
        // The rays start at 1.6 times their size and draw together while their colour changes.
        Owner.LocalScale = StretchedScale;
        Owner.SetActive(true);
        var (scale, color) = (Owner.Require<ScaleLerper>(), Owner.Require<SpriteRendererColorLerper>());
        scale.SetDuration(FadeInOutDuration);
        scale.LerpTo(RegularScale);
        color.SetDuration(FadeInOutDuration);
        color.LerpTo(new(1, 1, 1, .5f));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Degrees a second, times the frame's length, so the speed doesn't depend on the frame
        // rate.
        Owner.LocalTurn -= RotationSpeed * Stage.Time.Delta;
    }
}
