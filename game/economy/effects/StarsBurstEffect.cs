using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Economy.Effects;

/// <summary>One star flies to the HUD; all stars are paid when it lands.</summary>
public sealed class StarsBurstEffect : Component
{
    private const float XDispersion = 50;
    private static readonly float[] InflectionPointsNormalizedPositionY = [.2f, .7f];
    private readonly HudTarget target = new(HudTarget.Stars);

    public Picture StarSprite { get; set; } = null!;

    public void SpawnStar(Vector2 startingPosition, Modifier modifier, bool shouldResizeHudIcon)
    {
        var way = CoinFlight.Way(startingPosition, startingPosition, target.PositionIn(Stage), InflectionPointsNormalizedPositionY, XDispersion);
        if (CoinFlight.Launch(Owner.Require<ObjectPooler>(), 0, StarSprite, way, modifier.ValueWithBonus, Land, labelDelay: .5f) is null)
            modifier.StartUsingModifier();

        void Land()
        {
            modifier.StartUsingModifier();
            if (shouldResizeHudIcon)
                target.Resize();
        }
    }
}
