using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Dashes to and fro.</summary>
internal sealed class GastromechRaceState() : MovingState("throttle", boundOffset: 80, speed: null)
{
    public override void OnUpdate()
    {
        Pet.Movement.Step();
        base.OnUpdate();
    }
}
