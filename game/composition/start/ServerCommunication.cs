using System.Collections;
using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Fetches the server's date and the eight files of rules, one after another. After a failure the player starts all of it again.</summary>
public sealed class ServerCommunication(
    GameSystemPopups gameSystemPopups,
    IInternalTimer internalTimer,
    InstallationInfo installationInfo,
    IBinarySerializer binarySerializer,
    IWebClient webClient) : IDisposable
{
    private readonly EndpointFetcher[] endpoints =
    [
        new(webClient, binarySerializer, Constants.SynchronizationUrlStore, Constants.SynchronizationFileStore, "products"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlCkg, Constants.SynchronizationFileCkg, "Hats", "Knives", "Gloves", "Pets"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlMicrowave, Constants.SynchronizationFileMicrowave, "SpinsData"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlKitchenUps, Constants.SynchronizationFileKitchenUps, "KitchenUpsData"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlWhatsCooking, Constants.SynchronizationFileWhatsCooking, "modifiersData"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlTravel, Constants.SynchronizationFileTravel, "start_country", "unlock_at"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlRules, Constants.SynchronizationFileRules, "dailyStarsLimit", "clocheRewards"),
        new(webClient, binarySerializer, Constants.SynchronizationUrlPurchasables, Constants.SynchronizationFilePurchasables, "PurchasablesData"),
    ];

    private readonly SerialDisposable fetching = new();
    private readonly Subject<float> loadingProgressStream = new();
    private int finishedStreamsCount;

    public IObservable<float> LoadingProgressStream => loadingProgressStream.AsObservable();

    /// <summary>Ends once all files are stored and the date is known.</summary>
    public IEnumerator Load()
    {
        UpdateProgress();
        FetchData();
        while (finishedStreamsCount < endpoints.Length || internalTimer.GameLoadDate == default)
            yield return null;
    }

    public void Dispose() => fetching.Dispose();

    private void FetchData()
    {
        finishedStreamsCount = 0;
        // What an earlier pass still receives is of no interest any more.
        fetching.Disposable = installationInfo.GetInstallationToken()
            .SelectMany(token => endpoints.Select(endpoint => endpoint.FetchDataFromServer(token)).Concat())
            .Merge(FetchDate())
            .Subscribe(
                _ =>
                {
                    finishedStreamsCount++;
                    UpdateProgress();
                },
                ShowNoInternetPopup);
    }

    /// <summary>Without the server's date all times that are saved would be wrong.</summary>
    private IObservable<Unit> FetchDate() => internalTimer.FetchDateTimeFromServer().IgnoreElements().Concat(Observable.Defer(() =>
        internalTimer.GameLoadDate == default
            ? Observable.Throw<Unit>(new RequestException("The server's date is unknown."))
            : Observable.Empty<Unit>()));

    private void UpdateProgress() => loadingProgressStream.OnNext((float)finishedStreamsCount / endpoints.Length);

    private void ShowNoInternetPopup(Exception exception) => gameSystemPopups.ServerConnectionErrorPopup.ActivateConnectionErrorPopup(
        ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE.ToUpperInvariant(), exception, ReloadData);

    private void ReloadData()
    {
        gameSystemPopups.ServerConnectionErrorPopup.HideError();
        FetchData();
    }
}
