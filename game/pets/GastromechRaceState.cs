/*
 * Drives a dash that gains speed up to a limit and later brakes to a stop. OnUpdate switches to
 * braking once, when a tap or the end of the time asks for it and the robot is on screen with room
 * ahead.
 */
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Dashes to and fro as soon as its rockets have caught. Whatever comes next, it brakes first, where everybody can see it.</summary>
internal sealed class GastromechRaceState() : MovingState("throttle", boundOffset: 80, speed: null)
{
    private const float Acceleration = 1200;
    private const float Deceleration = 1500;
    /// <summary>
    /// Enough to stop from about 648 units a second, as 648² / (2 * 1500) is 140.
    /// </summary>
    private const float RoomForBraking = 140;
    private float fullSpeed;
    private bool brakes;

    protected internal override bool CanAnswer => brakes && Pet.Movement.Speed == 0;

    public override void OnEnter()
    {
        // Comes first, because the speed found after it becomes the limit before the robot is set
        // to 0.
        base.OnEnter();
        (fullSpeed, Pet.Movement.Speed, brakes) = (Pet.Movement.Speed, 0, false);
    }

    public override void OnUpdate()
    {
        if (!brakes && (Pet.IsTapped || IsTimeOver) && Pet.PetIsFullyOnScreen && Pet.Movement.HasRoom(RoomForBraking))
        {
            brakes = true;
            Show("brake");
        }
        var change = (brakes ? -Deceleration : Acceleration) * Stage.Current.Time.Delta;
        Pet.Movement.Speed = Math.Clamp(Pet.Movement.Speed + change, 0, fullSpeed);
        Pet.Movement.Step();
        // A tapped robot skips the base until it has braked to a standstill.
        if (!Pet.IsTapped || CanAnswer)
            base.OnUpdate();
    }

    protected override void OnClipEnd()
    {
        if (brakes)
            End();
        else
            Repeat();
    }
}
