namespace Sizzlecrest.Services.Adverts;

/// <summary>Shows adverts that are watched for a reward. A real network is a class that does this.</summary>
public interface IAdNetwork
{
    bool IsInitialized { get; }

    /// <summary>Starts the network; once for the whole run is enough.</summary>
    /// <param name="gameId">The number under which the network knows the game.</param>
    /// <param name="testMode">Shows adverts that nobody pays for.</param>
    void Initialize(string gameId, bool testMode);

    /// <summary>Whether there is an advert for this place in the game.</summary>
    bool IsReady(string placementId);

    void Show(string placementId, Action<AdResult> onEnd);
}

public enum AdResult
{
    Failed = 0,
    Skipped = 1,
    Finished = 2,
}
