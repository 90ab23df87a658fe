using System.Numerics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Effects;

/// <summary>A large star flies to the HUD, small ones behind it; all stars are paid when it lands.</summary>
public sealed class StarsBurstEffect : Component
{
    private const float XDispersion = 50;
    private const float LabelEndHeight = 150;
    private const float Size = 1.9f;

    /// <summary>The sizes of those that follow, and how many seconds each is later than the one before.</summary>
    private static readonly float[] Tail = [.8f, .62f, .48f, .36f];
    private const float Distance = .07f;

    private static readonly float[] InflectionPointsNormalizedPositionY = [.2f, .7f];
    private readonly HudTarget target = new(HudTarget.Stars);

    private readonly PriceFormatter priceFormatter = new();

    public Picture StarSprite { get; set; } = null!;

    public FloatingAmount ValueLabel { get; set; } = null!;

    public void SpawnStar(Vector2 startingPosition, Modifier modifier, bool shouldResizeHudIcon)
    {
        var way = CoinFlight.Way(startingPosition, startingPosition, target.PositionIn(Stage), InflectionPointsNormalizedPositionY, XDispersion);
        ValueLabel.Show("+" + priceFormatter.FormatHudIncome(modifier.ValueWithBonus), startingPosition, LabelEndHeight);
        var pooler = Owner.Require<ObjectPooler>();
        for (var i = Tail.Length; i > 0; i--)
            new CoinFlight(pooler, way) { Picture = StarSprite, Size = Tail[i - 1], Seconds = CoinFlight.UsualSeconds + i * Distance }.Launch();
        new CoinFlight(pooler, way)
        {
            Picture = StarSprite,
            Size = Size,
            Pay = modifier.StartUsingModifier,
            Landed = shouldResizeHudIcon ? target.Resize : null,
        }.Launch();
    }
}
