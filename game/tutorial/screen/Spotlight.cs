/*
 * Draws a soft glow and over it a sliced rim around Target, whose place is read anew in each Draw,
 * so nobody has to report its moves.
 */
using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>A rim of light behind whatever is bright. It follows wherever that moves.</summary>
internal sealed class Spotlight : Drawable
{
    private const float Rim = 18;
    private const float Glow = 150;
    private Raster rim = null!;
    private Raster glow = null!;

    public SceneObject? Target { get; set; }

    protected override void OnCreate()
    {
        (rim, glow) = (Stage.Assets.Picture("UI/spotlight"), Stage.Assets.Picture("UI/glow"));
        base.OnCreate();
    }

    protected override void Draw(DrawList list)
    {
        if (Target is not { IsActive: true } || !Matrix3x2.Invert(Owner.Matrix, out var toOwn))
            return;
        // The left factor applies first: out of the target's units, into this object's own, then
        // on as the list had it.
        list.Matrix = Target.Matrix * toOwn * list.Matrix;
        var area = Target.Require<UiRect>().Area;
        list.Add(glow, Around(area, Glow), Color.White.WithAlpha(.6f));
        list.AddSliced(rim, Around(area, Rim), Color.White);
    }

    /// <summary>
    /// The distance counts on both sides: 100 by 40 with Rim becomes 136 by 76.
    /// </summary>
    private static Rect Around(in Rect area, float distance) => Rect.Around(area.Centre, area.Size + new Vector2(2 * distance));
}
