/*
 * Takes a pet from the floor onto a cloud in steps that clip events start: Jump sets it moving and
 * climbing, Sink lowers it, and Land stops it and ties the cloud to it. The base's OnUpdate
 * carries out the movement between them.
 */
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>A cloud forms ahead of the unicorn, which jumps a little higher than that and sinks into it.</summary>
internal sealed class UnicornJumpOnCloudState : UnicornLeapState
{
    private const float Speed = 200;
    private const float ClimbingSpeed = 260;
    private const float SinkingSpeed = 50;
    private const float Bed = UnicornCloudController.Above + 30;
    /// <summary>
    /// Bed is 90 + 30 = 120, so this is 128.
    /// </summary>
    private const float Top = Bed + 8;
    private readonly UnicornCloudController cloud;

    public UnicornJumpOnCloudState(UnicornCloudController cloud) : base("sleep_unicorn_jump", boundOffset: 80, speed: 0)
    {
        this.cloud = cloud;
        On("Cloud Jump", Jump);
        On("Cloud Jump Top", Sink);
        On("Cloud Land", Land);
    }

    public override void OnEnter()
    {
        base.OnEnter();
        cloud.SpawnCloud();
    }

    protected override void OnClipEnd()
    {
        // Sink comes first, so that Finish ends at Bed even if the climb was still under way.
        Sink();
        Pet.Flight.Finish();
        Land();
        base.OnClipEnd();
    }

    private void Jump()
    {
        Pet.Movement.Speed = Speed;
        Pet.Flight.Start(FlightDirection.Up, ClimbingSpeed, 1, 0, Top);
    }

    private void Sink() => Pet.Flight.Start(FlightDirection.Down, SinkingSpeed, 1, Bed, Top);

    private void Land()
    {
        Pet.Movement.Speed = 0;
        cloud.Carry(Pet);
    }
}
