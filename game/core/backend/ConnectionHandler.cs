namespace Sizzlecrest.Core.Backend;

/// <summary>An answer with the server's date.</summary>
public sealed record CofServerResponse(string Text, string? DateString);

/// <summary>Asks the game's own backend, which is told what game asks, and whose.</summary>
public interface IConnectionHandler
{
    /// <summary>Each subscriber sends a request of its own; the answer, or a <see cref="RequestException"/>, arrives between two frames.</summary>
    /// <param name="path">Below the backend's address, such as "api/v1/cof".</param>
    IObservable<WebReply> Get(string path);

    /// <inheritdoc cref="Get"/>
    IObservable<WebReply> Post(string path, byte[] data);

    /// <summary>The same with a whole address, as Cookies of Fortune asks for it.</summary>
    void GetWWW(string url, Action<CofServerResponse> response, Action onConnectionError, Action onServerError);

    void PostWWW(string url, byte[] data, Action<CofServerResponse> response, Action onConnectionError, Action onServerError);
}

public sealed class ConnectionHandler(InstallationInfo installationInfo, IWebClient webClient) : IConnectionHandler, IDisposable
{
    private readonly DisposeBag disposeBag = new();
    private Dictionary<string, string>? headers;

    public IObservable<WebReply> Get(string path) => WithHeaders(headers => webClient.Get(AddressOf(path), headers));

    public IObservable<WebReply> Post(string path, byte[] data) => WithHeaders(headers => webClient.Post(AddressOf(path), data, headers));

    public void GetWWW(string url, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        Answer(WithHeaders(headers => webClient.Get(url, headers)), response, onConnectionError, onServerError);

    public void PostWWW(string url, byte[] data, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        Answer(WithHeaders(headers => webClient.Post(url, data, headers)), response, onConnectionError, onServerError);

    public void Dispose() => disposeBag.ClearDisposables();

    private static string AddressOf(string path) => $"{ConfigData.BaseUrl}/{path}";

    /// <summary>The server has to know who asks.</summary>
    private IObservable<WebReply> WithHeaders(Func<Dictionary<string, string>, IObservable<WebReply>> ask) => Observable.Defer(() => headers is not null
        ? ask(headers)
        : installationInfo.GetInstallationToken().SelectMany(token => ask(headers = SystemInformation.Headers(token))));

    private void Answer(IObservable<WebReply> request, Action<CofServerResponse> response, Action onConnectionError, Action onServerError) =>
        request.Subscribe(
            reply => response(new(reply.Text, reply.Date)),
            fault =>
            {
                Log.Error(fault.Message);
                (fault is RequestException { HasResponse: true } ? onServerError : onConnectionError)();
            }).AddToDisposeBag(disposeBag);
}
