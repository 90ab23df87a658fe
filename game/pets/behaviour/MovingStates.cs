using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Pets.Behaviour;

/// <summary>Goes to and fro, at the clip's own pace unless another speed is given; then the clip is as much faster, and no foot slides.</summary>
public abstract class MovingState(string clip, float boundOffset, float? speed) : PetState(clip)
{
    /// <summary>Whether nothing else sets its speed, so that it needs a moment to get fast, or slow again.</summary>
    protected virtual bool GathersSpeed => false;

    public override void OnEnter()
    {
        var pace = PaceOf(Pet.Owner.Require<RigDrawing>());
        Pet.Movement.BoundOffset = boundOffset;
        if (GathersSpeed && speed != 0)
            Pet.Movement.ChangeSpeedTo(speed ?? pace);
        else
            Pet.Movement.Speed = speed ?? pace;
        PlayFaster(speed is { } hurry && pace > 0 ? hurry / pace : 1);
        base.OnEnter();
    }

    public override void OnExit()
    {
        PlayFaster(1);
        base.OnExit();
    }

    // A pet that leaves the restaurant has lost its player already.
    private void PlayFaster(float times) => Pet.Owner.Get<RigPlayer>()?.Speed = times;

    private float PaceOf(RigDrawing figure) => (float)figure.Rig.Clip(Clip).Pace * figure.Scale;
}

/// <summary>Walks about until the player has seen it do so for some seconds.</summary>
internal sealed class WalkState(string clip, float boundOffset, float? speed) : MovingState(clip, boundOffset, speed)
{
    private float seen;

    protected override bool GathersSpeed => true;

    public override void OnEnter()
    {
        base.OnEnter();
        seen = 0;
    }

    public override void OnUpdate()
    {
        Pet.Movement.Step();
        if (Pet.PetIsFullyOnScreen && (seen += Stage.Current.Time.Delta) >= Duration)
            End();
        else
            base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();
}

/// <summary>Runs on the way it looks, until it has turned where nobody sees it.</summary>
internal sealed class RunOutOfScreenState(string clip, float boundOffset, float? speed) : MovingState(clip, boundOffset, speed)
{
    private bool hasTurned;

    protected override bool GathersSpeed => true;

    public override void OnEnter()
    {
        base.OnEnter();
        hasTurned = false;
    }

    public override void OnUpdate()
    {
        hasTurned |= Pet.Movement.Step();
        if (hasTurned && Pet.PetIsFullyOutOfScreen)
            End();
        else
            base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();
}
