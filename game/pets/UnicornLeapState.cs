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

    /// <summary>After a long frame, the clip may be over before the flight is.</summary>
    protected override void OnClipEnd()
    {
        Pet.Flight.Finish();
        base.OnClipEnd();
    }
}
