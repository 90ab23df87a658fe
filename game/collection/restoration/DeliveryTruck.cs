using System.Collections;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Brings what was drawn: comes from the right, drives off to the left, and rolls as far as it moves.</summary>
public sealed class DeliveryTruck : Component
{
    private const float DriveTime = 1;

    /// <summary>Of the pictures, so that the truck fits into its street.</summary>
    private const float Scale = .66f;
    private const float WheelRadius = 92 * Scale;
    private const float Away = 900;
    private const float PuffTime = .55f;

    private readonly List<(SceneObject Puff, float Age)> puffs = [];
    private float place;
    private float sincePuff;

    /// <param name="truck">What drives it.</param>
    /// <returns>An object as wide as the truck, whose lower edge is the road.</returns>
    public static SceneObject Build(out DeliveryTruck truck)
    {
        var made = Box(
            Picture("Delivery/truck").Sized(1105 * Scale, 484 * Scale).At(Align.Bottom, 0, 84 * Scale),
            Wheel(-330), Wheel(330)).Sized(1105 * Scale, 570 * Scale);
        truck = made.Add<DeliveryTruck>();
        return made;

        static SceneObject Wheel(float x) => Picture("Delivery/wheel").Named("Wheel").Sized(194 * Scale, 194 * Scale).At(Align.Bottom, x * Scale, 0);
    }

    public IEnumerator Arrive() => Drive(Away, 0, share => 1 - (1 - share) * (1 - share));

    public IEnumerator Leave() => Drive(0, -Away, share => share * share);

    protected override void OnFrame()
    {
        base.OnFrame();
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
        foreach (var child in Owner.Children.Where(child => child.Name == "Wheel"))
            child.LocalTurn -= way / WheelRadius * (180 / MathF.PI);
        sincePuff += Math.Abs(way);
        if (sincePuff < 60 || Math.Abs(way) > Away / 2)
            return;
        sincePuff = 0;
        var puff = Picture("Delivery/smoke").Sized(70, 62).At(Align.LowerRight, 30, 40);
        puff.SetParent(Owner);
        puffs.Add((puff, 0));
    }
}
