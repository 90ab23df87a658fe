namespace Sizzlecrest.Idle.Chefery;

/// <summary>A restored restaurant begins anew at level 1, but its player has come further.</summary>
public interface IRestorationsCount
{
    /// <summary>How often the current country has been restored.</summary>
    int RestorationsTotalCount { get; }

    /// <summary>A restoration; what it changes for the country comes right after.</summary>
    IObservable<Unit> RestorationStream { get; }
}
