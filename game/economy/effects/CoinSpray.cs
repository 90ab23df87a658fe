using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Effects;

/// <summary>Coins that burst out of a place in the restaurant and fly to the HUD.</summary>
public sealed class CoinSpray : Component
{
    private const float SprayRadius = 50;
    private const float ShortestFlight = .8f;
    private const float LongestFlight = 1.2f;
    private readonly HudTarget target = new(HudTarget.Coins);

    public Picture CoinSprite { get; set; } = null!;

    /// <param name="start">Where they come from.</param>
    /// <param name="count">How many there are.</param>
    /// <param name="shouldResizeHudIcon">Whether the HUD's coin swells as they land.</param>
    /// <param name="pay">Happens for each coin, as it lands or earlier.</param>
    public void Launch(Vector2 start, int count, bool shouldResizeHudIcon, Action pay)
    {
        var end = target.PositionIn(Stage);
        for (; count > 0; count--)
        {
            new CoinFlight(Owner.Require<ObjectPooler>(), Way(start, end))
            {
                Picture = CoinSprite,
                Seconds = float.Lerp(ShortestFlight, LongestFlight, Stage.Random.NextSingle()),
                Pay = pay,
                Landed = shouldResizeHudIcon ? target.Resize : null,
            }.Launch();
        }
    }

    private Vector2[] Way(Vector2 start, Vector2 end)
    {
        var (sin, cos) = MathF.SinCos(Stage.Random.NextSingle() * MathF.Tau);
        return [start, start, start + new Vector2(cos, sin) * (SprayRadius * MathF.Sqrt(Stage.Random.NextSingle())), end, end];
    }
}
