using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>Changes the colour of what its object shows. Targets are red, green, blue and opacity from 0 to 1.</summary>
public abstract class ColorLerper<T> : Lerper<Vector4> where T : Drawable
{
    private T Drawable => field ??= Owner.Require<T>();

    protected override void SetStart()
    {
        var color = Drawable.Color;
        start = new Vector4(color.R, color.G, color.B, color.A) / 255;
    }

    protected override void LerpValue(float progress)
    {
        var color = Vector4.Lerp(start, target, Math.Clamp(progress, 0, 1));
        Drawable.Color = Color.From(color.X, color.Y, color.Z, color.W);
    }
}

public class UIImageColorChangeController : ColorLerper<Image>;

public class SpriteRendererColorLerper : ColorLerper<PictureDrawing>;
