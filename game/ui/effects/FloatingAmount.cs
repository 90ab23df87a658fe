using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Effects;

/// <summary>An amount that appears where something is won or lost, rises or sinks, and fades.</summary>
public sealed class FloatingAmount : Component
{
    private const float FadeDelay = 1;
    private const float FadeDuration = 1;
    private const float Margin = 12;

    /// <summary>What is longer gets smaller letters: beside the chef it would cross his eyes.</summary>
    private const float Widest = 250;

    /// <param name="text">Written large.</param>
    /// <param name="start">The place in the world at which it appears.</param>
    /// <param name="endHeight">The height in the world to which it moves.</param>
    public void Show(string text, Vector2 start, float endHeight)
    {
        StopAllRoutines();
        Owner.SetActive(true);
        Owner.Require<FadingLabel>().SetFadingLabel(text, FadeDuration, FadeDelay);
        var label = Owner.Require<Label>();
        label.FontSize = label.Style.Size;
        label.FontSize *= Math.Min(1, Widest / (label.PreferredWidth * Owner.LocalScale.X));
        StartRoutine(Move(start with { X = OnScreen(start.X) }, endHeight));
    }

    /// <summary>The nearest place at which the whole text can be read.</summary>
    private float OnScreen(float x)
    {
        if (Stage.Screen.MainCamera is not { } camera)
            return x;
        var room = (camera.View.Width - Owner.Require<Label>().PreferredWidth * Owner.LocalScale.X) / 2 - Margin;
        return camera.View.Centre.X + Math.Clamp(x - camera.View.Centre.X, -Math.Max(0, room), Math.Max(0, room));
    }

    private IEnumerator Move(Vector2 start, float endHeight)
    {
        try
        {
            for (var share = 0f; share < 1; share += Stage.Time.Delta / (FadeDelay + FadeDuration))
            {
                Owner.Position = start with { Y = float.Lerp(start.Y, endHeight, Ease.Out.At(share)) };
                yield return null;
            }
        }
        finally
        {
            Owner.SetActive(false);
        }
    }
}
