using System.Collections;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Brings what was drawn: comes from the right, drives off to the left, and rolls as far as it moves.</summary>
public sealed class DeliveryTruck : Component
{
    private const float DriveTime = 1;

    /// <summary>Of the pictures, so that the truck fits into its street.</summary>
    private const float Scale = .94f;
    private const float WheelRadius = 92 * Scale;
    private const float Away = 1180;
    private const float PuffTime = .55f;

    /// <summary>How its body swings on its springs when it brakes or starts.</summary>
    private const float Stiffness = 160, Damping = 9, Nod = .0007f;

    private readonly List<(SceneObject Puff, float Age)> puffs = [];
    private SceneObject body = null!;
    private SceneObject[] wheels = [];
    private float place;
    private float seen;
    private float speed;
    private float lean;
    private float leanSpeed;
    private float sincePuff;

    /// <param name="truck">What drives it.</param>
    /// <returns>An object as wide as the truck, whose lower edge is the road.</returns>
    public static SceneObject Build(out DeliveryTruck truck)
    {
        var made = Box(
            Picture("Delivery/truck").Sized(1105 * Scale, 484 * Scale).At(Align.Bottom, 0, 84 * Scale).As(out var body),
            Axle(-330, out var front), Axle(330, out var rear)).Sized(1105 * Scale, 570 * Scale);
        truck = made.Add<DeliveryTruck>();
        (truck.body, truck.wheels) = (body, [front, rear]);
        return made;

        static SceneObject Axle(float x, out SceneObject wheel) =>
            Box(Picture("Delivery/wheel").At(Align.Centre).Sized(194 * Scale, 194 * Scale).As(out wheel)).Sized(194 * Scale, 194 * Scale).At(Align.Bottom, x * Scale, 0);
    }

    public IEnumerator Arrive() => Drive(Away, 0, share => 1 - (1 - share) * (1 - share));

    public IEnumerator Leave() => Drive(0, -Away, share => share * share);

    protected override void OnFrame()
    {
        base.OnFrame();
        Swing();
        for (var i = puffs.Count - 1; i >= 0; i--)
        {
            var (puff, age) = puffs[i];
            age += Stage.Time.Delta;
            if (age > PuffTime)
            {
                puff.Destroy();
                puffs.RemoveAt(i);
                continue;
            }
            puffs[i] = (puff, age);
            puff.LocalScale = new(.3f + age / PuffTime);
            puff.Require<Image>().Alpha = 1 - age / PuffTime;
        }
    }

    private void Swing()
    {
        var passed = Stage.Time.Delta;
        if (passed <= 0)
            return;
        var before = speed;
        (speed, seen) = ((place - seen) / passed, place);
        // Where it appears and where it vanishes it has its speed at once.
        leanSpeed += Math.Clamp(before - speed, -60, 60) * Nod * Stiffness;
        // Long frames in small steps: the body must not turn over.
        for (var left = passed; left > 0; left -= .01f)
        {
            var step = Math.Min(left, .01f);
            leanSpeed -= (Stiffness * lean + Damping * leanSpeed) * step;
            lean += leanSpeed * step;
        }
        body.LocalTurn = lean;
    }

    private IEnumerator Drive(float from, float to, Func<float, float> way)
    {
        MoveTo(from);
        for (var elapsed = 0f; elapsed < DriveTime; elapsed += Stage.Time.Delta)
        {
            MoveTo(float.Lerp(from, to, way(elapsed / DriveTime)));
            yield return null;
        }
        MoveTo(to);
    }

    private void MoveTo(float x)
    {
        var way = x - place;
        place = x;
        Owner.Require<UiRect>().AnchoredPosition = Owner.Require<UiRect>().AnchoredPosition with { X = x };
        foreach (var wheel in wheels)
            wheel.LocalTurn -= way / WheelRadius * (180 / MathF.PI);
        sincePuff += Math.Abs(way);
        if (sincePuff < 60 || Math.Abs(way) > Away / 2)
            return;
        sincePuff = 0;
        var puff = Picture("Delivery/smoke").Sized(120, 106).At(Align.LowerRight, 50, 56);
        puff.SetParent(Owner);
        puffs.Add((puff, 0));
    }
}
