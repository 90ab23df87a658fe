using Sizzlecrest.Engine;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Dashes to and fro as soon as its rockets have caught.</summary>
internal sealed class GastromechRaceState() : MovingState("throttle", boundOffset: 80, speed: null)
{
    private const float Acceleration = 1200;
    private float fullSpeed;

    public override void OnEnter()
    {
        base.OnEnter();
        (fullSpeed, Pet.Movement.Speed) = (Pet.Movement.Speed, 0);
    }

    public override void OnUpdate()
    {
        Pet.Movement.Speed = Math.Min(fullSpeed, Pet.Movement.Speed + Acceleration * Stage.Current.Time.Delta);
        Pet.Movement.Step();
        base.OnUpdate();
    }
}
