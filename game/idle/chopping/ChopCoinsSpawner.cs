using System.Numerics;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Chopping;

public interface IChopCoinsSpawner
{
    /// <summary>Lets a coin fly to the HUD; the callback pays it when it lands, or earlier if the game is saved.</summary>
    void SpawnCoin(double coinsAmount, Action? onCoinDestinationReached);
}

/// <summary>Coins fly from the chopping board to the coin of the HUD.</summary>
public sealed class ChopCoinsSpawner : Component, IChopCoinsSpawner
{
    private const float XDispersion = 22;
    private const float ScaleDuration = .3f;
    private const float ScaleStartValue = .3f;
    private static readonly float[] InflectionPointsNormalizedPositionY = [.2f, .7f];

    /// <summary>Past the chef's elbow and up over the window: what crosses his face hides it at every chop.</summary>
    private static readonly Vector2 BesideTheChef = new(-215, 50);

    /// <summary>Amounts that follow closer than this would cover each other and the chef's face.</summary>
    private const float SecondsBetweenAmounts = .4f;
    private readonly HudTarget target = new(HudTarget.Coins);
    private Occupancy? restaurant;
    private double nextAmount;

    public SceneObject SpawnPositionObject { get; set; } = null!;

    public Picture? CoinSprite { get; set; }

    public void ConstructWithInjection(Occupancy restaurant) => this.restaurant = restaurant;

    public void SpawnCoin(double coinsAmount, Action? onCoinDestinationReached)
    {
        // An order's ticket hangs where they are read.
        var isWritten = Stage.Time.Now >= nextAmount && restaurant?.Has(Occupant.Ticket | Occupant.Order) != true;
        if (isWritten)
            nextAmount = Stage.Time.Now + SecondsBetweenAmounts;
        var start = SpawnPositionObject.Position;
        var way = CoinFlight.Way(start, start + BesideTheChef, target.PositionIn(Stage), InflectionPointsNormalizedPositionY, XDispersion);
        new CoinFlight(Owner.Require<ObjectPooler>(), way)
        {
            Picture = CoinSprite,
            Amount = isWritten ? coinsAmount : 0,
            Pay = onCoinDestinationReached,
            Landed = target.Resize,
        }.Launch()?.InitializeCollectableScaleUp(ScaleStartValue, ScaleDuration);
    }
}
