using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Economy.Effects;

/// <summary>One pooled coin on its way to the HUD.</summary>
public static class CoinFlight
{
    public const float Duration = 1;
    private const float LabelDelay = .2f;
    private const float LabelFade = .5f;

    /// <summary>Lets a coin fly and gives it back to its pool when it lands.</summary>
    /// <returns>The coin; null when there is none, and then nothing lands.</returns>
    public static Collectable? Launch(
        ObjectPooler pooler, int pool, Picture? sprite, Vector2[] way, double amount, Action? onLanded, float duration = Duration, float labelDelay = LabelDelay)
    {
        if (pooler.GetPooledObject(pool) is not { } coin)
        {
            Log.Error("Pooler is out of coins.");
            return null;
        }
        var collectable = coin.Require<Collectable>();
        collectable.InitializeCollectableMovement(way, duration, onLanded);
        collectable.InitializeCollectableLook(sprite, amount, LabelFade, labelDelay);
        return collectable;
    }

    /// <summary>A way from one place to another that swings to the side at some heights, given as shares of the way up.</summary>
    public static Vector2[] Way(Vector2 start, Vector2 bend, Vector2 end, IEnumerable<float> heights, float dispersion) =>
    [
        start,
        start,
        .. bend == start ? [] : new[] { bend },
        .. heights.Select(height => new Vector2(
            (bend.X + end.X) / 2 + (Stage.Current.Random.NextSingle() * 2 - 1) * dispersion, float.Lerp(bend.Y, end.Y, height))),
        end,
        end,
    ];
}
