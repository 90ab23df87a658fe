using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Progress.Achievements;

namespace Sizzlecrest.Collection.Objects;

/// <summary>Knows when the moment of a thing to earn has come.</summary>
public sealed class CkgUnlocker(
    IAchievementsDataSource achievements,
    ICheferyManager cheferyManager,
    ITravelAgency travelAgency,
    IStore store,
    IRestorationItemsDataSource restorationItems,
    CofPuzzlesDataSource puzzles)
{
    /// <summary>Emits whenever the rule is met. What was bought or finished long ago counts from the beginning.</summary>
    public IObservable<Unit> Met(CkgUnlockRule rule) => rule.Source switch
    {
        CkgUnlockSource.achievement => Once(achievements.AchievementClaimedStream, rule),
        CkgUnlockSource.decoration => Once(restorationItems.RestorationItemUnlockStream.Select(item => item.Id), rule),
        // New rules may ask for a level that the player has passed.
        CkgUnlockSource.chefery => When(cheferyManager.CheferyLevelChangedStream.StartWith(cheferyManager.CheferyLevel)
            .Select(_ => travelAgency.CurrentCountry == rule.Country && cheferyManager.HasReached(rule.Value))),
        CkgUnlockSource.stars => When(store.BonusObtainedStream),
        CkgUnlockSource.cookies => OfPuzzle(rule.Value),
        _ => Observable.Never<Unit>(),
    };

    private static IObservable<Unit> Once(IObservable<int> stream, CkgUnlockRule rule) => When(stream.Select(value => value == rule.Value));

    private static IObservable<Unit> When(IObservable<bool> condition) => condition.Where(isMet => isMet).Select(_ => Unit.Default);

    private IObservable<Unit> OfPuzzle(int id)
    {
        if (puzzles.GetPuzzleWithPredicate(puzzle => puzzle.Id == id) is { } found)
            return When(found.Completed);
        ErrorReporting.ReportException("Rules of the collection", $"There is no puzzle {id}.");
        return Observable.Never<Unit>();
    }
}
