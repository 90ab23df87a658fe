/*
 * Moves the travel plane along one horizontal line by setting its anchored position frame by
 * frame, while a flag on its animator marks when it hovers in the middle. MovePlaneIn and
 * MovePlaneOut both run Move, with mirrored ends and different easing. TravelAnimation waits for
 * the routine of the first, but lets the second run beside its own fade.
 */
using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Idle.Countries.Flight;

/// <summary>Flies in from the left, hovers in the middle, and leaves to the right.</summary>
public sealed class PlaneVehicle : Component
{
    private const float PlaneMovementDuration = 1;
    private const float Size = 1.14f;

    /// <summary>From the middle until nothing is seen of it, steam included.</summary>
    private const float Outside = Canvas.Width * 1.1f;

    private static readonly Vector2 MiddlePosition = new(10, -90);
    private Animator planeAnimator = null!;

    public static SceneObject Build() =>
        Box().Named("Plane").At(Align.Centre)
            .With<RigDrawing>(plane => plane.Use("Rigs/Plane/plane").Scale = Size).With<Animator>(animator => animator.MixTime = .35)
            .With<PlaneVehicle>();

    public Routine MovePlaneIn() => StartRoutine(Move(-Outside, 0, Ease.Over, isIdleAtEnd: true));

    public void MovePlaneOut()
    {
        planeAnimator.SetBool("IsFullyVisible", false);
        StartRoutine(Move(0, Outside, Ease.Back, isIdleAtEnd: false));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        planeAnimator = Owner.Require<Animator>();
        PlaceAt(-Outside);
    }

    private void PlaceAt(float x) => Owner.Require<UiRect>().AnchoredPosition = MiddlePosition + new Vector2(x, 0);

    private IEnumerator Move(float from, float to, Ease ease, bool isIdleAtEnd)
    {
        // Time advances by the capped TravelAnimation.Step, so the one-second flight is spread
        // over about 15 frames or more, however slow they are.
        for (var passed = 0f; passed < PlaneMovementDuration; passed += TravelAnimation.Step)
        {
            PlaceAt(float.Lerp(from, to, ease.At(passed / PlaneMovementDuration)));
            yield return null;
        }
        // The loop ends before the easing is asked for its value at 1, so the exact end is set
        // here.
        PlaceAt(to);
        if (isIdleAtEnd)
            planeAnimator.SetBool("IsFullyVisible", true);
    }
}
