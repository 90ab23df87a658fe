using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Walks to and fro. Where it would turn it may come back backwards instead, but not twice in a row.</summary>
internal sealed class StrollState(string clip, float boundOffset, Next backwards) : MovingState(clip, boundOffset, speed: null)
{
    private const float ChanceOfBackwards = .7f;
    private bool mayGoBackwards = true;
    private float seen;

    /// <summary>Whoever stays for long and leans far out does so in the middle three quarters of the room.</summary>
    private bool HasRoomToStand => RestaurantBoundaries.GetDistanceFromClosestWall(Pet.X) >= RestaurantBoundaries.GetRestaurantSize() / 8;

    public override IEnumerable<string> Followers => [.. base.Followers, .. backwards.Possible];

    public override void OnEnter()
    {
        base.OnEnter();
        seen = 0;
    }

    public override void OnUpdate()
    {
        if (Pet.Movement.Step())
        {
            mayGoBackwards = !mayGoBackwards || Stage.Current.Random.NextSingle() > ChanceOfBackwards;
            if (!mayGoBackwards)
            {
                Pet.Movement.TurnRound();
                Pet.GoTo(backwards);
                return;
            }
        }
        if (Pet.PetIsFullyOnScreen)
            seen += Stage.Current.Time.Delta;
        if (seen >= Duration && HasRoomToStand)
            End();
        else
            base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();
}

/// <summary>Crosses the whole room without looking where it goes.</summary>
internal sealed class WalkBackState(string clip) : MovingState(clip, boundOffset: 0, speed: null)
{
    public override void OnUpdate()
    {
        Pet.X += Pet.Movement.Speed * Stage.Current.Time.Delta * (int)Pet.Movement.Direction;
        if (Pet.PetIsFullyOutOfScreen && !Pet.Movement.HeadsForClosestWall)
            End();
        else
            base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();
}
