using System.Collections;

namespace Sizzlecrest.Core.Backend;

public interface IReachability
{
    /// <summary>Whether the backend can be reached: the current state at once, then its changes.</summary>
    IObservable<bool> StatusStream { get; }

    /// <summary>Calls one of the two, by what was last known.</summary>
    void IsInternetReachable(Action reachable, Action notReachable);
}

/// <summary>Asks the backend for a sign of life every ten seconds.</summary>
public sealed class Reachability : Component, IReachability
{
    private const double RefreshInterval = 10;

    private readonly BehaviorSubject<bool> internetReachableSubject = new(false);
    private IWebClient webClient = null!;

    public IObservable<bool> StatusStream => internetReachableSubject.DistinctUntilChanged();

    public void ConstructWithInjection(IWebClient webClient) => this.webClient = webClient;

    public void IsInternetReachable(Action reachable, Action notReachable) =>
        (internetReachableSubject.Value ? reachable : notReachable)();

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(KeepAsking());
    }

    private IEnumerator KeepAsking()
    {
        while (true)
        {
            webClient.Get(ConfigData.BaseUrl).Subscribe(_ => internetReachableSubject.OnNext(true), _ => internetReachableSubject.OnNext(false));
            yield return Wait.RealSeconds(RefreshInterval);
        }
    }
}
