using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>The slices that topple off the food and lie beside it, the newest in front. The oldest end below the others.</summary>
public sealed class BoardSlices : Drawable
{
    private const int Places = 4;
    private const float FallTime = .2f;
    private const float SettleTime = .14f;
    private const float PushSpeed = 16;

    /// <summary>The share of the fall after which a slice touches the board and pushes the others.</summary>
    private const float Touch = .7f;

    /// <summary>The share of the fall after which it is seen from above.</summary>
    private const float Flat = .85f;

    /// <summary>From the foot of the food: the middle of the slice that stands, the place where it lands, the way to the next.</summary>
    private static readonly Vector2 Standing = new(0, 36);
    private static readonly Vector2 Landing = new(-57, 3);
    private static readonly Vector2 Step = new(-16, 1);

    private Slice[] slices = new Slice[16];
    private int count;
    private int made;
    private bool isMoving;

    public required Raster StandingPicture { get; set; }

    public required Raster LyingPicture { get; set; }

    /// <summary>Lets the foremost slice of the food fall, after some seconds if several follow each other.</summary>
    public void Fall(float delay = 0)
    {
        if (count == slices.Length)
            Array.Resize(ref slices, count * 2);
        slices[count++] = new Slice { Age = -delay, Number = made++ };
        isMoving = true;
    }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        for (var place = Places - 1; place > 0; place--)
            slices[count++] = new Slice { Age = 1, Number = made++, Pushed = place - 1 };
    }

    protected override void OnPose()
    {
        base.OnPose();
        if (!isMoving)
            return;
        isMoving = false;
        var seconds = Stage.Time.Delta;
        var (newer, hidden) = (0, 0);
        for (var i = count - 1; i >= 0; i--)
        {
            ref var slice = ref slices[i];
            slice.Age += seconds;
            var place = Math.Min(newer, Places - 1);
            slice.Pushed += (place - slice.Pushed) * Math.Min(1, seconds * PushSpeed);
            isMoving |= slice.Age < FallTime + SettleTime || place - slice.Pushed > .01f;
            // The next one lies on it by now.
            if (newer >= Places && i + 1 < count && slices[i + 1].Pushed > Places - 1.1f)
                hidden = Math.Max(hidden, i + 1);
            if (slice.Age >= FallTime * Touch)
                newer++;
        }
        count -= hidden;
        Array.Copy(slices, hidden, slices, 0, count);
    }

    protected override void Draw(DrawList list)
    {
        var matrix = list.Matrix;
        for (var i = 0; i < count; i++)
        {
            ref readonly var slice = ref slices[i];
            if (slice.Age < 0)
                continue;
            var fallen = Math.Min(1, slice.Age / FallTime);
            var arc = fallen * (1 - fallen);
            // Each lies a little different, always the same for its number.
            var odd = slice.Number % 3 - 1;
            var place = Vector2.Lerp(Standing, Landing + new Vector2(0, odd * 2), fallen) + new Vector2(0, 14 * arc) + Step * slice.Pushed;
            var size = Vector2.Lerp(StandingPicture.Size, LyingPicture.Size, fallen * fallen) * Squash(slice.Age - FallTime) * PictureDrawing.WorldScale;
            list.Matrix = Matrix3x2.CreateRotation((odd * 4 + 30 * arc) * (MathF.PI / 180)) * Matrix3x2.CreateTranslation(place) * matrix;
            list.Add(fallen < Flat ? StandingPicture : LyingPicture, new Rect(-size / 2, size));
        }
    }

    /// <summary>Flat on landing, then a swing back.</summary>
    private static Vector2 Squash(float sinceLanding)
    {
        if (sinceLanding is < 0 or > SettleTime)
            return Vector2.One;
        var share = sinceLanding / SettleTime;
        return Vector2.One + new Vector2(.14f, -.3f) * ((1 - share) * MathF.Cos(share * 5));
    }

    private struct Slice
    {
        /// <summary>Seconds since it left the food.</summary>
        public float Age;

        public int Number;

        /// <summary>By how many places the newer ones have pushed it aside.</summary>
        public float Pushed;
    }
}
