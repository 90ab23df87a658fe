using System.Reactive.Linq;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Core.Backend;

/// <summary>An answer with the server's date.</summary>
public sealed record CofServerResponse(string Text, string? DateString);

/// <summary>Sends the requests of Cookies of Fortune.</summary>
public interface IConnectionHandler
{
    void GetWWW(string url, Action<CofServerResponse> response, Action onConnectionError, Action onServerError);

    void PostWWW(string url, byte[] data, Action<CofServerResponse> response, Action onConnectionError, Action onServerError);
}

public sealed class ConnectionHandler(InstallationInfo installationInfo, IWebClient webClient) : IConnectionHandler, IDisposable
{
    private readonly DisposeBag disposeBag = new();
    private Dictionary<string, string>? headers;

    public void GetWWW(string url, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        Answer(WithHeaders(headers => webClient.Get(url, headers)), response, onConnectionError, onServerError);

    public void PostWWW(string url, byte[] data, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        Answer(WithHeaders(headers => webClient.Post(url, data, headers)), response, onConnectionError, onServerError);

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>The server has to know who asks.</summary>
    private IObservable<WebReply> WithHeaders(Func<Dictionary<string, string>, IObservable<WebReply>> ask) => headers is not null
        ? ask(headers)
        : installationInfo.GetInstallationToken().SelectMany(token => ask(headers = SystemInformation.Headers(token)));

    private void Answer(IObservable<WebReply> request, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        request.Subscribe(
            reply => response(new(reply.Text, reply.Date)),
            fault =>
            {
                Log.Error(fault.Message);
                (fault is RequestException { HasResponse: true } ? onServerError : onConnectionError)();
            }).AddToDisposeBag(disposeBag);
}
