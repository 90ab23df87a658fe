using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Fortune.Views;

/// <summary>Stands open beside the bin, and falls onto whatever is in it.</summary>
public sealed class BinLid : Component
{
    private const float Duration = .45f;

    /// <summary>From the bin's rim to the middle of the closed lid.</summary>
    private const float RestHeight = 224;
    private static readonly Vector2 OpenPlace = new(386, 354);
    private const float OpenTurn = -52;

    public void Open() => Place(0, OpenPlace);

    public void Shut(SceneObject prizes) => StartRoutine(Fall(prizes));

    private IEnumerator Fall(SceneObject prizes)
    {
        for (var time = 0f; Owner.IsActive; time += Stage.Time.Delta)
        {
            // The heap still settles.
            var top = prizes.Children.Count == 0 ? 0 : prizes.Children.Max(prize => Owner.Parent!.ToLocal(prize.Position).Y);
            Place(Math.Min(1, time / Duration), new(0, Math.Max(RestHeight, top + 100)));
            yield return null;
        }
    }

    /// <summary>Swings up and over before it drops, and bounces once.</summary>
    private void Place(float share, Vector2 end)
    {
        var (swing, drop) = (Ease.Smooth.At(Math.Min(1, share / .6f)), Math.Max(0, share - .6f) / .4f);
        var height = 110 * MathF.Sin(MathF.PI * Math.Min(1, share / .6f)) + 26 * MathF.Sin(MathF.PI * drop);
        Owner.Require<UiRect>().AnchoredPosition = Vector2.Lerp(OpenPlace, end, swing) + new Vector2(0, height);
        Owner.LocalTurn = OpenTurn * (1 - swing);
    }
}
