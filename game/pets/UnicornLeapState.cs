using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Goes ahead, and through the air when its clip says so.</summary>
internal class UnicornLeapState(string clip, float boundOffset, float speed) : MovingState(clip, boundOffset, speed)
{
    public override void OnUpdate()
    {
        Pet.Movement.Step();
        Pet.Flight.Step();
        base.OnUpdate();
    }
}
