namespace Sizzlecrest.Idle.Chopping;

/// <summary>One tap: a coin, a slice. The coin keeps the worth of that moment, whatever changes while it flies.</summary>
public sealed class CharacterChopsHandler(
    IChopCoinsSpawner chopCoinsSpawner, ICharacterChopIncome characterChopIncome, IVegetableSliceSpawner vegetableSliceSpawner)
{
    private readonly Subject<Unit> chopSubject = new();

    public IObservable<Unit> ChopStream => chopSubject.AsObservable();

    public void OnChop()
    {
        var income = characterChopIncome.GetCoinsAmountOnChop();
        chopCoinsSpawner.SpawnCoin(income, () => characterChopIncome.OnChopIncome(income));
        vegetableSliceSpawner.SpawnVegetableSlice(null);
        chopSubject.OnNext(Unit.Default);
    }
}
