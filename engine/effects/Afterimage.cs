using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Effects;

/// <summary>
/// Softens the moment in which its object is switched off: the object is gone at once, but what it looked like stays a
/// little longer, shrinks and fades.
/// </summary>
public sealed class Afterimage : Component
{
    /// <summary>How long it stays.</summary>
    public float Seconds { get; set; } = .12f;

    /// <summary>Its size at the end.</summary>
    public float EndScale { get; set; } = 1;

    protected override void OnDisable()
    {
        base.OnDisable();
        var place = Owner;
        while (place is { IsActive: false })
            place = place.Parent;
        // Without a place the whole scene goes.
        if (place is null || place == Owner)
            return;
        var image = new SceneObject("Afterimage");
        image.Attach(new Still(Owner, Seconds, EndScale));
        image.SetParent(place);
    }

    /// <summary>Goes on drawing what is switched off.</summary>
    private sealed class Still(SceneObject shown, float seconds, float endScale) : Drawable
    {
        private readonly Vector2 centre = shown.Position;
        private List<Part> parts = [];
        private float left = 1;

        // No struct: sorting those would have to be compiled first, while a popup opens.
        private sealed record Part(Drawable Drawable, Matrix3x2 Matrix, Color Color, Rect? Clip);

        protected internal override void Draw(DrawList list)
        {
            if (!Matrix3x2.Invert(Owner.Matrix, out var toObject))
                return;
            var view = Matrix3x2.CreateScale(float.Lerp(endScale, 1, left), centre) * toObject * list.Matrix;
            foreach (var (drawable, matrix, color, clip) in parts)
            {
                list.Start(matrix * view, color.WithAlpha(color.Alpha * left), clip?.Transform(view));
                drawable.Draw(list);
            }
        }

        protected override void OnCreate()
        {
            base.OnCreate();
            Collect(shown, Color.White, null);
            parts = [.. parts.OrderBy(part => part.Drawable.Owner.Order)];
        }

        protected override void OnFrame()
        {
            base.OnFrame();
            left = Math.Max(0, left - Stage.Time.UnscaledDelta / seconds);
            if (left == 0)
                Owner.Destroy();
        }

        private void Collect(SceneObject at, Color color, Rect? clip)
        {
            foreach (var group in at.Components.OfType<Group>().Where(group => group.IsEnabled))
            {
                color *= group.Color.WithAlpha(group.Color.Alpha * group.Alpha);
                if (group.ClipArea?.Transform(at.Matrix) is { } area)
                    clip = clip?.Cut(area) ?? area;
            }
            foreach (var drawable in at.Components.OfType<Drawable>().Where(drawable => drawable.IsEnabled))
            {
                var tint = drawable.Tint * color;
                tint = tint.WithAlpha(tint.Alpha * drawable.Alpha);
                if (tint.A > 0)
                    parts.Add(new(drawable, at.Matrix, tint, clip));
            }
            foreach (var child in at.Children.Where(child => child.ActiveSelf))
                Collect(child, color, clip);
        }
    }
}
