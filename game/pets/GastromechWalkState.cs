using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Walks about, and after a step may crouch. What follows comes when the player has watched for long without a tap.</summary>
internal sealed class GastromechWalkState() : MovingState("movement", boundOffset: 80, speed: null)
{
    private const float CrouchProbability = .04f;

    // Goes on where it was after a rest.
    private float ignored;

    public override void OnUpdate()
    {
        Pet.Movement.Step();
        if (Pet.PetIsFullyOnScreen)
            ignored = Math.Min(ignored + Stage.Current.Time.Delta, Pet.TimeWithoutTaps);
        base.OnUpdate();
    }

    protected override void OnClipEnd()
    {
        if (Pet.PetIsFullyOnScreen && ignored >= Duration)
        {
            ignored = 0;
            End();
        }
        else if (Pet.PetIsFullyOnScreen && Stage.Current.Random.NextSingle() < CrouchProbability)
            Pet.GoTo("crouch");
        else
            Repeat();
    }
}
