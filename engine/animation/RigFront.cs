using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Animation;

/// <summary>Draws the near parts of a figure at another place of the drawing order.</summary>
public sealed class RigFront : Drawable
{
    private RigDrawing? figure;

    /// <summary>The height of the parts that are drawn here; several fronts share them out.</summary>
    public (float From, float Below) Heights { get; init; } = (1, float.MaxValue);

    /// <summary>Whose near parts are drawn here.</summary>
    public RigDrawing? Figure
    {
        get => figure;
        set
        {
            if (figure is not null)
                figure.HasFront = false;
            figure = value;
            if (value is not null)
                value.HasFront = true;
        }
    }

    protected internal override void Draw(DrawList list)
    {
        if (figure is not { IsRunning: true } || !Matrix3x2.Invert(Owner.Matrix, out var back))
            return;
        list.Matrix = figure.Owner.Matrix * back * list.Matrix;
        list.Color *= figure.Color.WithAlpha(figure.Color.Alpha * figure.Alpha);
        figure.DrawParts(list, Heights.From, Heights.Below);
    }
}
