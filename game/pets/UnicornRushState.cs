using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>Races to and fro in the air, ever faster, on a rainbow. It has had enough after some seconds, and lands where nobody sees it.</summary>
internal sealed class UnicornRushState(SceneObject rainbow) : MovingState("flying", boundOffset: 120, FirstSpeed)
{
    private const float FirstSpeed = 300;
    private const float Acceleration = 700 / Seconds;
    private const float Seconds = 3;
    private const float FlyingHeight = 100;
    private const float ClimbingSpeed = 100;
    private const float LandingSpeed = 800;
    private float flown;
    private bool isLanding;

    private bool LeavesScreen => !Pet.PetIsFullyOnScreen && (Pet.X - RestaurantBoundaries.ScreenCenter.X) * (int)Pet.Movement.Direction > 0;

    public override void OnEnter()
    {
        base.OnEnter();
        (flown, isLanding) = (0, false);
        Pet.Flight.Start(FlightDirection.Up, ClimbingSpeed, 1, 0, FlyingHeight);
        rainbow.SetActive(true);
        Wave();
    }

    public override void OnUpdate()
    {
        flown += Stage.Current.Time.Delta;
        Pet.Movement.Speed = FirstSpeed + Acceleration * flown;
        Pet.Movement.Step();
        var way = Pet.Height / FlyingHeight;
        Pet.Flight.Speed = isLanding ? LandingSpeed * Gently(1 - way) : ClimbingSpeed * Gently(way);
        Pet.Flight.Step();
        Wave();
        if (isLanding && Pet.Flight.HasArrived)
        {
            End();
            return;
        }
        if (!isLanding && flown >= Seconds && LeavesScreen)
        {
            isLanding = true;
            Pet.Flight.Start(FlightDirection.Down, LandingSpeed, 1, 0, FlyingHeight);
        }
        base.OnUpdate();
    }

    protected override void OnClipEnd() => Repeat();

    /// <summary>The share of its speed that is left after a share of the way up or down.</summary>
    private static float Gently(float way) => way switch
    {
        < .5f => 1,
        < .75f => .9f,
        < .875f => .7f,
        _ => .3f,
    };

    private void Wave() => rainbow.LocalPosition = new(-12, 31 + 3 * MathF.Sin(flown * 18));
}
