using System.Collections;
using System.Reactive.Disposables;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Services.Adverts;

namespace Sizzlecrest.Economy.Adverts;

public interface IAdsManager
{
    /// <summary>Shows an advert to whoever subscribes. It gives the reward when it was watched to its end, and fails otherwise.</summary>
    IObservable<IReward> Watch(IPlacement placement);
}

public sealed class AdsManager : IAdsManager
{
    /// <summary>In seconds: nobody waits longer for an advert to begin.</summary>
    private const double PlaybackTimeout = 1.5;

    private readonly IAdNetwork network;

    public AdsManager(IAdNetwork network)
    {
        this.network = network;
        Connect();
    }

    public IObservable<IReward> Watch(IPlacement placement) => Observable.Create<IReward>(observer =>
    {
        Connect();
        var showing = CoroutineRunner.Start(Show(placement, observer));
        return Disposable.Create(showing.Stop);
    });

    private static double Now => Stage.Current.Time.UnscaledNow;

    private void Connect()
    {
        if (!network.IsInitialized)
            network.Initialize(ConfigData.AdsGameId, ConfigData.AdsTestMode);
    }

    private IEnumerator Show(IPlacement placement, IObserver<IReward> observer)
    {
        foreach (var isDone in (Func<bool>[])[() => network.IsInitialized, () => network.IsReady(placement.Id)])
        {
            var end = Now + PlaybackTimeout;
            while (!isDone())
            {
                if (Now >= end)
                {
                    observer.OnError(new TimeoutException("No advert came in time."));
                    yield break;
                }
                yield return null;
            }
        }
        network.Show(placement.Id, result =>
        {
            if (result == AdResult.Finished)
            {
                observer.OnNext(placement.Reward());
                observer.OnCompleted();
            }
            else
                observer.OnError(new InvalidOperationException(result.ToString()));
        });
    }
}
