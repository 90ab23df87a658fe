/*
 * Stands between the source of earned decorations and those who announce them. While the tutorial
 * runs, each unlock is queued, and ShowNextDecoration lets them out one by one; afterwards unlocks
 * pass straight through. Both ways end in the same stream, so listeners can't tell them apart.
 */
using Sizzlecrest.Core.Application;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>Tells of earned decorations, but not while the player is guided through other things.</summary>
public interface IRestaurantDecorDataDelayer
{
    IObservable<RestaurantDecorData> DecorationUnlockedStream { get; }

    /// <summary>Tells of the oldest one that was held back.</summary>
    void ShowNextDecoration();

    /// <summary>Tells of this one, even if it was told before.</summary>
    void ForceShowingDecoration(int id);
}

public sealed class RestaurantDecorUnlockDelayer : IRestaurantDecorDataDelayer, IDisposable
{
    private readonly Subject<RestaurantDecorData> unlockedSubject = new();
    private readonly Queue<RestaurantDecorData> heldBack = [];
    private readonly DisposeBag disposeBag = new();
    private readonly RestaurantDecorsDataSource decors;
    private bool isGuided;

    public RestaurantDecorUnlockDelayer(RestaurantDecorsDataSource decors, ITutorialProgress tutorial)
    {
        this.decors = decors;
        isGuided = !tutorial.IsTutorialCompleted;
        // The end of guidance only opens the way for later unlocks. What is already queued stays
        // there until ShowNextDecoration asks for it.
        tutorial.TutorialFreeModeStream.Take(1).Subscribe(_ => isGuided = false).AddToDisposeBag(disposeBag);
        decors.DecorationUnlockedStream.Subscribe(OnUnlock).AddToDisposeBag(disposeBag);
    }

    public IObservable<RestaurantDecorData> DecorationUnlockedStream => unlockedSubject.AsObservable();

    public void ShowNextDecoration()
    {
        // First in, first out; an empty queue tells nothing.
        if (heldBack.TryDequeue(out var decor))
            unlockedSubject.OnNext(decor);
    }

    public void ForceShowingDecoration(int id)
    {
        // One that is still queued is left for ShowNextDecoration, or it would be told twice. Any
        // other comes back through OnUnlock, and so is queued if guidance still runs.
        if (heldBack.All(decor => decor.Id != id))
            decors.AnnounceAgain(id);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void OnUnlock(RestaurantDecorData decor)
    {
        if (isGuided)
            heldBack.Enqueue(decor);
        else
            unlockedSubject.OnNext(decor);
    }
}
