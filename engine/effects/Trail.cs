using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Effects;

/// <summary>A ribbon that a moving object leaves behind; it narrows and fades with age.</summary>
public sealed class Trail : Drawable
{
    private readonly (Vector2 Place, double Time)[] points = new (Vector2, double)[48];
    private int newest;
    private int count;

    /// <summary>Units at the object; nothing at the end.</summary>
    public float Width { get; set; } = 12;

    /// <summary>Seconds that the ribbon stays.</summary>
    public float LifeTime { get; set; } = .25f;

    /// <summary>Its colours, side by side: the first is above while the object goes to the left or right.</summary>
    public Color[] Stripes { get; set; } = [Color.White];

    /// <summary>Takes the ribbon away, for a jump to another place.</summary>
    public void Clear() => count = 0;

    protected override void OnEnable()
    {
        base.OnEnable();
        Clear();
    }

    protected override void OnPose()
    {
        base.OnPose();
        var now = Stage.Time.Now;
        while (count > 0 && now - At(count - 1).Time > LifeTime)
            count--;
        var place = Owner.Position;
        if (count > 0 && Vector2.DistanceSquared(place, At(0).Place) < 1)
            return;
        newest = (newest + 1) % points.Length;
        points[newest] = (place, now);
        count = Math.Min(count + 1, points.Length);
    }

    protected internal override void Draw(DrawList list)
    {
        if (count < 2 || !Matrix3x2.Invert(Owner.Matrix, out var toObject))
            return;
        list.Matrix = toObject * list.Matrix;
        var edge = Edge(0);
        for (var i = 1; i < count; i++)
        {
            var next = Edge(i);
            for (var stripe = 0; stripe < Stripes.Length; stripe++)
            {
                var (from, to) = ((float)stripe / Stripes.Length, (stripe + 1f) / Stripes.Length);
                var (color, nextColor) = (Stripes[stripe].WithAlpha(edge.Alpha), Stripes[stripe].WithAlpha(next.Alpha));
                list.AddQuad(edge.Across(from), edge.Across(to), next.Across(to), next.Across(from), color, color, nextColor, nextColor);
            }
            edge = next;
        }
    }

    private Cut Edge(int index)
    {
        var (place, time) = At(index);
        var left = Math.Clamp(1 - (float)((Stage.Time.Now - time) / LifeTime), 0, 1);
        var along = At(Math.Max(0, index - 1)).Place - At(Math.Min(count - 1, index + 1)).Place;
        var side = along == default ? default : Vector2.Normalize(new Vector2(-along.Y, along.X)) * (Width / 2 * left);
        return new(place, along.X < 0 ? -side : side, left);
    }

    private (Vector2 Place, double Time) At(int index) => points[(newest - index + points.Length) % points.Length];

    /// <summary>Where the ribbon is cut across.</summary>
    private readonly record struct Cut(Vector2 Place, Vector2 Side, float Alpha)
    {
        /// <summary>From 0 at the first edge to 1 at the other.</summary>
        public Vector2 Across(float share) => Place + Side * (1 - 2 * share);
    }
}
