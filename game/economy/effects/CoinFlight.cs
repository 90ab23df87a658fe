using System.Numerics;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Economy.Effects;

/// <summary>A coin or star from a pool that flies to the HUD, and what it brings.</summary>
public sealed class CoinFlight(ObjectPooler pooler, Vector2[] way)
{
    public const float UsualSeconds = 1;
    private const float LabelDelay = .2f;
    private const float LabelFade = .5f;

    public Picture? Picture { get; init; }

    public float Size { get; init; } = 1;

    public float Seconds { get; init; } = UsualSeconds;

    /// <summary>Written beside it, unless it is 0.</summary>
    public double Amount { get; init; }

    /// <summary>Happens once: when it lands, or earlier if the game is saved or the restaurant ends.</summary>
    public Action? Pay { get; init; }

    /// <summary>For what the player sees when it lands.</summary>
    public Action? Landed { get; init; }

    /// <summary>Lets it fly, and gives it back to its pool when it lands.</summary>
    /// <returns>The coin; null when there is none, and then it is paid at once.</returns>
    public Collectable? Launch()
    {
        if (pooler.GetPooledObject(0) is not { } coin)
        {
            Log.Error("Pooler is out of coins.");
            Pay?.Invoke();
            return null;
        }
        coin.LocalScale = new(Size);
        var collectable = coin.Require<Collectable>();
        collectable.InitializeCollectableMovement(way, Seconds, Pay, Landed);
        collectable.InitializeCollectableLook(Picture, Amount, LabelFade, LabelDelay);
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
