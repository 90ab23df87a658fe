/*
 * Brings a running pet to a halt while its clip plays. Clip events set just the speed to aim for;
 * OnUpdate brakes towards it and lets the rainbow sink, and OnExit hides the rainbow.
 */
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Comes running as fast as it landed, and brakes when its clip says so, while the end of the rainbow sinks to the floor.</summary>
internal sealed class UnicornVomitState : PetState
{
    private const float BoundOffset = 80;
    private const float Braking = 4000;
    private const float SinkingSpeed = 30;
    private const float LowestRainbow = 18;
    private readonly SceneObject rainbow;
    private float speed;

    public UnicornVomitState(SceneObject rainbow) : base("vomit")
    {
        this.rainbow = rainbow;
        On("Slowdown", () => speed = 150);
        On("Slowdown2", () => speed = 50);
        On("Stay", () => speed = 0);
    }

    public override void OnEnter()
    {
        base.OnEnter();
        Pet.Movement.BoundOffset = BoundOffset;
        // Aims for the speed that the last state left, so nothing brakes before the first event.
        speed = Pet.Movement.Speed;
    }

    public override void OnUpdate()
    {
        var seconds = Stage.Current.Time.Delta;
        // A frame of .02 seconds takes off up to 80: 1000 becomes 920, and 200 becomes 150 if that
        // is the aim.
        Pet.Movement.Speed = Math.Max(speed, Pet.Movement.Speed - Braking * seconds);
        Pet.Movement.Step();
        rainbow.LocalPosition = rainbow.LocalPosition with { Y = Math.Max(LowestRainbow, rainbow.LocalPosition.Y - SinkingSpeed * seconds) };
        base.OnUpdate();
    }

    public override void OnExit()
    {
        base.OnExit();
        rainbow.SetActive(false);
    }
}
