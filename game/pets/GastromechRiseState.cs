/*
 * Lifts the pet to Highest and lets it sink again, as one flight of two distances.
 */
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Rises on its flames and sinks back, gently at both ends.</summary>
internal sealed class GastromechRiseState() : PetState("fly")
{
    private const float Speed = 40;
    private const float Highest = 100;
    private const float Braking = 25;

    public override void OnEnter()
    {
        base.OnEnter();
        Pet.Flight.Start(FlightDirection.Up, Speed, distances: 2, lowest: 0, Highest);
    }

    public override void OnUpdate()
    {
        // Slows within 25 units of either end: at height 10 the speed is 40 * 10 / 25 = 16. The
        // lower limit of .2 leaves 8 at height 0, where the pet could otherwise not lift off.
        Pet.Flight.Speed = Speed * Math.Clamp(Math.Min(Pet.Height, Highest - Pet.Height) / Braking, .2f, 1);
        Pet.Flight.Step();
        if (Pet.Flight.HasArrived)
            End();
        else
            base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();
}
