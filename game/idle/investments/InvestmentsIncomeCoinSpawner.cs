using System.Numerics;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Shows the online income: a coin a second flies up. It is only a picture, the coins are paid with every step.</summary>
public sealed class InvestmentsIncomeCoinSpawner : Component
{
    private const float CoinYPositionChange = 150;
    private const float XDispersion = 75;
    private static readonly float[] InflectionPointsNormalizedPositionY = [.5f];
    private readonly HudTarget target = new(HudTarget.Coins);
    private ITimeManager timeManager = null!;
    private IInvestmentsManager? investmentsManager;
    private IGuiController guiController = null!;
    private Occupancy? restaurant;
    private float elapsedTime;

    public Picture? CoinSprite { get; set; }

    public void ConstructWithInjection(ITimeManager timeManager, IInvestmentsManager investmentsManager, IGuiController guiController, Occupancy restaurant)
    {
        this.timeManager = timeManager;
        this.investmentsManager = investmentsManager;
        this.guiController = guiController;
        this.restaurant = restaurant;
    }

    public void SpawnCoin(double coinsAmount)
    {
        var start = Owner.Position;
        var raised = start + new Vector2(0, CoinYPositionChange);
        var way = CoinFlight.Way(start, raised, target.PositionIn(Stage), InflectionPointsNormalizedPositionY, XDispersion);
        // An order's ticket hangs where the amount is read.
        var isHidden = restaurant?.Has(Occupant.Ticket | Occupant.Order) == true;
        new CoinFlight(Owner.Require<ObjectPooler>(), way) { Picture = CoinSprite, Amount = isHidden ? 0 : coinsAmount }.Launch();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (investmentsManager is null)
            return;
        elapsedTime += timeManager.DeltaTime;
        var income = investmentsManager.InvestmentsDataSource.RealOnlineInvestmentsIncome;
        if (income <= 0 || elapsedTime < 1)
            return;
        elapsedTime = 0;
        // Without the HUD they would fly to nowhere.
        if (!investmentsManager.InvestmentsIncomeStopped && !guiController.IsRestaurantAlone)
            SpawnCoin(income);
    }
}
