using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A cockroach that walks where it's told, until somebody squashes it.</summary>
public sealed class CofReceiptRoach : Component
{
    public const float Width = 200;
    private const float AnimationRate = 2;
    private const string DeathAnimationName = "death";
    private const string SquishTriggerName = "sound: squish";

    /// <summary>The way on which its legs move as they were drawn, within a second.</summary>
    private const float NormalWalk = 500;

    private readonly Subject<Unit> explodeSubject = new();
    private RigPlayer roachSkeleton = null!;
    private CofReceiptRoachBloodView blood = null!;
    private UIMovementController movementController = null!;
    private UIRotationController rotationController = null!;
    private IAudioManager? audioManager;
    private bool isDead;

    /// <summary>Nothing is left of it.</summary>
    public IObservable<Unit> ExplodeStream => explodeSubject.AsObservable();

    public static CofReceiptRoach Build(IAudioManager? audioManager)
    {
        var figure = Box().Named("Figure").With<RigDrawing>(drawing => drawing.Use("Rigs/Roach/roach").Scale = 1).With(out RigPlayer skeleton);
        Box(CofReceiptRoachBloodView.Build(out var blood), figure).Named("Roach").Sized(150, Width).With<TouchArea>()
            .With(out UIMovementController movement).With(out UIRotationController rotation)
            .With<CofReceiptRoach>(roach => (roach.roachSkeleton, roach.blood, roach.movementController, roach.rotationController, roach.audioManager) =
                (skeleton, blood, movement, rotation, audioManager))
            .With(out CofReceiptRoach made);
        return made;
    }

    /// <summary>Turns towards a place beside it, then walks there.</summary>
    public void MoveToPoint(Vector2 point, float rotateDuration, float moveDuration, Action? onComplete = null)
    {
        StopAllMovement();
        var way = point - Owner.Require<UiRect>().AnchoredPosition;
        // It is drawn facing up.
        var heading = MathF.Atan2(way.Y, way.X) * (180 / MathF.PI) - 90;
        roachSkeleton.Speed = Math.Abs(MathF.IEEERemainder(heading - Owner.LocalTurn, 360)) / 180;
        rotationController.SetDuration(rotateDuration);
        rotationController.LerpTo(heading, () =>
        {
            roachSkeleton.Speed = way.Length() / NormalWalk;
            movementController.SetDuration(moveDuration);
            movementController.LerpTo(point, onComplete);
        });
    }

    public void ExplodeRoach()
    {
        if (isDead)
            return;
        isDead = true;
        audioManager?.SfxPlayingObserver.OnNext(new Sound("Audio/SFXSmall/cockroach"));
        StopAllMovement();
        roachSkeleton.Speed = AnimationRate;
        roachSkeleton.MixTime = 0;
        roachSkeleton.Play(DeathAnimationName);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<TouchArea>().Down += _ => ExplodeRoach();
        roachSkeleton.Happened += happened =>
        {
            if (happened.Name == SquishTriggerName)
                blood.Animate();
        };
        roachSkeleton.Completed += clip =>
        {
            if (clip == DeathAnimationName)
                explodeSubject.OnNext(Unit.Default);
        };
        roachSkeleton.Play("walk");
    }

    private void StopAllMovement()
    {
        movementController.StopLerping();
        rotationController.StopLerping();
    }
}
