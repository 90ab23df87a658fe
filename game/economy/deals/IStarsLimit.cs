namespace Sizzlecrest.Economy.Deals;

/// <summary>How many stars the cloches may bring in a day.</summary>
public interface IStarsLimit
{
    int DailyStarsLimit { get; }

    /// <summary>The cloches have brought all stars of the day.</summary>
    bool DailyStarsLimitExceeded { get; }

    /// <summary>Whether the cloches still bring stars today.</summary>
    IObservable<bool> StarsFromClochesAvailabilityChangeStream { get; }
}

/// <summary>The kitchen-up that raises this limit.</summary>
public interface IStarsDoubler
{
    double DoubleStarMultiplier { get; }

    bool DoubleStarPurchased { get; }

    /// <summary>True once it is bought.</summary>
    IObservable<bool> DoubleStarActivationStream { get; }
}
