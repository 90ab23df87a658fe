/*
 * Starts the social SDK when Initialize is subscribed to and completes after its callback; if the
 * SDK is already initialized, the stream completes without activating the app again.
 */
using System.Reactive.Disposables;
using Sizzlecrest.Services;

namespace Sizzlecrest.Core.Cloud;

/// <summary>The social network hears once that the game was opened.</summary>
public sealed class SocialSdkImpl(ISocialSdk sdk)
{
    public bool Initialized => sdk.IsInitialized;

    public IObservable<Unit> Initialize() => Observable.Create<Unit>(observer =>
    {
        if (Initialized)
            observer.OnCompleted();
        else
            sdk.Initialize(() => EndInitialization(observer));
        return Disposable.Empty;
    });

    private void EndInitialization(IObserver<Unit> observer)
    {
        // The callback brings no result, so the SDK's own state decides between success and
        // failure.
        if (!Initialized)
        {
            observer.OnError(new InvalidOperationException("The social SDK failed to initialize."));
            return;
        }
        sdk.ActivateApp();
        observer.OnCompleted();
    }
}
