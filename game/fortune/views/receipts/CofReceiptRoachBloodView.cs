using System.Collections;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>What remains on the paper for a moment.</summary>
public sealed class CofReceiptRoachBloodView : Component
{
    private const float ScaleDuration = .13f;
    private const float FadeOutDuration = .7f;
    private const float SmallestScale = .4f;
    private static readonly string[] Splashes = ["Rigs/Roach/splash-1", "Rigs/Roach/splash-2", "Rigs/Roach/splash-3"];
    private UIScaleController scaleController = null!;
    private UIImageColorChangeController imageColorChangeController = null!;

    public static SceneObject Build(out CofReceiptRoachBloodView view)
    {
        var made = Picture(Splashes[0]).Named("Splash").With(out UIScaleController scale).With(out UIImageColorChangeController color)
            .With<CofReceiptRoachBloodView>(view => (view.scaleController, view.imageColorChangeController) = (scale, color)).With(out view);
        made.LocalScale = default;
        return made;
    }

    public void Animate()
    {
        var random = Stage.Random;
        var image = Owner.Require<Image>();
        image.Picture = Stage.Assets.Picture(Splashes[random.Next(Splashes.Length)]);
        image.Color = new(119, (byte)random.Next(137, 161), 69);
        Owner.LocalTurn = random.NextSingle() * 360;
        scaleController.SetDuration(ScaleDuration);
        scaleController.LerpTo(new(SmallestScale + random.NextSingle() * (1 - SmallestScale)));
        StartRoutine(FadeOut(image.Color));
    }

    private IEnumerator FadeOut(Color color)
    {
        yield return Wait.Seconds(ScaleDuration);
        imageColorChangeController.SetDuration(FadeOutDuration);
        imageColorChangeController.LerpTo(new(color.R / 255f, color.G / 255f, color.B / 255f, 0));
    }
}
