using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Goes about, and may find something each time that it has been out of sight. Finding it takes no time off the way.</summary>
/// <param name="clip">Its movement.</param>
/// <param name="boundOffset">How far behind the edges of the screen it turns.</param>
/// <param name="luck">The chance to find something on one trip.</param>
/// <param name="found">What it does then.</param>
internal sealed class TreasureHuntState(string clip, float boundOffset, float luck, string found) : MovingState(clip, boundOffset, speed: null)
{
    private float underWay;
    private bool hasSearched;
    private bool hasFound;

    protected override bool GathersSpeed => true;

    public override void OnEnter()
    {
        base.OnEnter();
        (hasSearched, hasFound) = (false, false);
    }

    public override void OnUpdate()
    {
        Pet.Movement.Step();
        underWay += Stage.Current.Time.Delta;
        hasSearched &= !Pet.PetIsFullyOnScreen;
        if (!hasSearched && Pet.PetIsFullyOutOfScreen && !Pet.Movement.HeadsForClosestWall)
        {
            hasSearched = true;
            hasFound = Stage.Current.Random.NextSingle() < luck;
        }
        if (hasFound)
            Pet.GoTo(found);
        else
            base.OnUpdate();
    }

    public override void OnExit()
    {
        if (!hasFound)
            underWay = 0;
        base.OnExit();
    }

    /// <summary>It stops where it can be seen, and not with its nose to the wall.</summary>
    protected override void OnClipEnd()
    {
        if (underWay < Duration || !Pet.PetIsFullyOnScreen || Pet.Movement.HeadsForClosestWall)
            Repeat();
        else
            End();
    }
}
