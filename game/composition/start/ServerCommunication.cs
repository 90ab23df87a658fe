using System.Collections;
using System.Reactive.Disposables;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Fetches the server's date and the files of rules, one after another. After a failure the player starts all of it again.</summary>
public sealed class ServerCommunication(
    GameSystemPopups gameSystemPopups,
    IInternalTimer internalTimer,
    InstallationInfo installationInfo,
    IWebClient webClient,
    RulesReader rulesReader) : IDisposable
{
    private readonly EndpointFetcher[] endpoints = [.. RulesFile.All.Select(file => new EndpointFetcher(webClient, rulesReader, file))];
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
                ShowError);
    }

    /// <summary>Without the server's date all times that are saved would be wrong.</summary>
    private IObservable<Unit> FetchDate() => internalTimer.FetchDateTimeFromServer().IgnoreElements().Concat(Observable.Defer(() =>
        internalTimer.GameLoadDate == default
            ? Observable.Throw<Unit>(new RequestException("The server's date is unknown."))
            : Observable.Empty<Unit>()));

    private void UpdateProgress() => loadingProgressStream.OnNext((float)finishedStreamsCount / endpoints.Length);

    private void ShowError(Exception exception)
    {
        if (exception is UnreadableRulesException)
            gameSystemPopups.DiskErrorPopup.Tell(ScriptLocalization.POPUP_OPENING_FAILED.TITLE, ScriptLocalization.POPUP_OPENING_FAILED.SERVER_AT_FAULT, FetchData);
        else
            gameSystemPopups.ServerConnectionErrorPopup.ActivateConnectionErrorPopup(
                ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE.ToUpperInvariant(), exception, ReloadData);
    }

    private void ReloadData()
    {
        gameSystemPopups.ServerConnectionErrorPopup.HideError();
        FetchData();
    }
}
