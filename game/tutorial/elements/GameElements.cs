using System.Reactive;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the restaurant itself, and awaits from it.</summary>
public sealed class GameElements
{
    public IObservable<Unit> EnsureCoins(double amount) => throw new NotImplementedException();

    public IObservable<Unit> EnsureStars(double amount) => throw new NotImplementedException();

    public IObservable<Unit> CustomizationIsOver() => throw new NotImplementedException();

    public IObservable<Unit> SliceAndDiceIsOver() => throw new NotImplementedException();

    public IObservable<Unit> TransactionIsOver() => throw new NotImplementedException();

    /// <summary>Lets the decoration be announced, which waited until now.</summary>
    public IObservable<Unit> AnnounceDecoration(int decorationId) => throw new NotImplementedException();

    public IObservable<Unit> DecorationIsClaimed(int decorationId) => throw new NotImplementedException();

    public IObservable<Unit> DecorationIsPlaced(int decorationId) => throw new NotImplementedException();

    public IObservable<Unit> MissionIsComplete() => throw new NotImplementedException();

    public IObservable<Unit> MissionIsClaimed() => throw new NotImplementedException();

    /// <summary>A tap anywhere, which reaches nothing else.</summary>
    public IObservable<Unit> ScreenIsTapped() => throw new NotImplementedException();

    public IObservable<Unit> PotsBegin() => throw new NotImplementedException();

    /// <summary>The pots of Zori'z Ozuvodu stand on the stage.</summary>
    public IObservable<Unit> PotsAreShown() => throw new NotImplementedException();

    public IObservable<Unit> PotIsChosen() => throw new NotImplementedException();

    public IObservable<Unit> PotsAreOver() => throw new NotImplementedException();

    /// <summary>Nothing happens in the restaurant by itself until the player has time for it.</summary>
    public IObservable<Unit> HoldTimers() => throw new NotImplementedException();
}
