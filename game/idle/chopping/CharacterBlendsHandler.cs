using Sizzlecrest.Core.Clock;
using Sizzlecrest.Idle.Kitchenups;

namespace Sizzlecrest.Idle.Chopping;

/// <summary>
/// A held finger: coins fly one after another, each for a share of a second. What a slow frame rate has left out comes with
/// the first coin of the next second, so that every full second is worth the same.
/// </summary>
public sealed class CharacterBlendsHandler
{
    private const int CoinsPerSecond = 20;
    private readonly Subject<int> tapsMockedOnBlendSubject = new();
    private readonly IBlender blender;
    private readonly IChopCoinsSpawner chopCoinsSpawner;
    private readonly ICharacterChopIncome characterChopIncome;
    private readonly ITimeManager timeManager;
    private readonly ITimer timer;
    private double secondStart;
    private int coinsOfSecond;
    private double remainingChopPartStash;

    public CharacterBlendsHandler(IBlender blender, IChopCoinsSpawner chopCoinsSpawner, ICharacterChopIncome characterChopIncome, ITimeManager timeManager)
    {
        this.blender = blender;
        this.chopCoinsSpawner = chopCoinsSpawner;
        this.characterChopIncome = characterChopIncome;
        this.timeManager = timeManager;
        timer = timeManager.TimersHolder.CharacterBlendsHandlerTimer;
        timer.Initialize(timeManager, 1d / CoinsPerSecond, SpawnCoin);
    }

    /// <summary>How many chops each coin stands for. What is left of one counts for the next coin, also in a later blend.</summary>
    public IObservable<int> TapsMockedOnBlendStream => tapsMockedOnBlendSubject.AsObservable();

    public void StartBlending()
    {
        (secondStart, coinsOfSecond) = (timeManager.CurrentSessionTime, 0);
        SpawnCoin();
    }

    public void StopBlending() => timer.DisableCountdown();

    private void SpawnCoin()
    {
        timer.StartCountdown();
        var taps = (double)blender.TicksPerSecond * TakeCoins() / CoinsPerSecond;
        if (taps == 0)
            return;
        var tap = characterChopIncome.GetCoinsAmountOnChop();
        chopCoinsSpawner.SpawnCoin(tap, () => characterChopIncome.OnChopIncome(tap * taps));

        // A whole chop made of parts is one, whatever the parts add up to in binary.
        remainingChopPartStash += taps;
        var chops = (int)(remainingChopPartStash + 1e-6);
        remainingChopPartStash -= chops;
        tapsMockedOnBlendSubject.OnNext(chops);
    }

    /// <summary>How many twentieths of a second the coin that flies now stands for.</summary>
    private int TakeCoins()
    {
        var missing = 0;
        if (timeManager.CurrentSessionTime >= secondStart + 1)
        {
            missing = CoinsPerSecond - coinsOfSecond;
            coinsOfSecond = 0;
            // No frame is longer than a second, but the clock may have stood still for this.
            secondStart = Math.Max(secondStart + 1, timeManager.CurrentSessionTime - 1);
        }
        if (coinsOfSecond == CoinsPerSecond)
            return missing;
        coinsOfSecond++;
        return missing + 1;
    }
}
