using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Falls ever faster, and goes on when it has reached the floor.</summary>
internal sealed class UnicornFallState(string clip) : PetState(clip)
{
    private const float Acceleration = 400;

    public override void OnUpdate()
    {
        var isInAir = !Pet.Flight.HasArrived;
        Pet.Flight.Speed += Acceleration * Stage.Current.Time.Delta;
        Pet.Flight.Step();
        if (isInAir && Pet.Flight.HasArrived)
            End();
        else
            base.OnUpdate();
    }
}
