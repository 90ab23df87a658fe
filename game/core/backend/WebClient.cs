using System.Net;
using System.Reactive.Disposables;

namespace Sizzlecrest.Core.Backend;

public sealed class WebClient(Stage stage, IWebProxy? proxy = null) : IWebClient, IDisposable
{
    // A server that doesn't answer counts as one that can't be reached; nobody waits for ever.
    // A redirect counts as a refusal: wherever it leads, the keys to the player's progress would be sent along.
    private readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false, Proxy = new ProxyToOthers(proxy) }) { Timeout = TimeSpan.FromSeconds(15), MaxResponseContentBufferSize = 20_000_000 };

    public IObservable<WebReply> Get(string url, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(() => new HttpRequestMessage(HttpMethod.Get, url), headers);

    public IObservable<WebReply> Post(string url, byte[] data, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(() => new HttpRequestMessage(HttpMethod.Post, url) { Content = new ByteArrayContent(data) }, headers);

    public void Dispose() => client.Dispose();

    private IObservable<WebReply> Send(Func<HttpRequestMessage> makeRequest, IReadOnlyDictionary<string, string>? headers) =>
        Observable.Create<WebReply>(observer =>
        {
            var isWanted = new BooleanDisposable();
            // The first request sets up the network, which would hold up the game's thread.
            _ = Task.Run(Run);
            return isWanted;

            async Task Run()
            {
                var (reply, fault) = await Ask(makeRequest, headers).ConfigureAwait(false);
                stage.Post(() =>
                {
                    if (isWanted.IsDisposed)
                        return;
                    if (reply is null)
                        observer.OnError(fault!);
                    else
                    {
                        observer.OnNext(reply);
                        observer.OnCompleted();
                    }
                });
            }
        });

    private async Task<(WebReply? Reply, RequestException? Fault)> Ask(
        Func<HttpRequestMessage> makeRequest, IReadOnlyDictionary<string, string>? headers)
    {
        try
        {
            using var request = makeRequest();
            foreach (var (name, value) in headers ?? new Dictionary<string, string>())
                request.Headers.TryAddWithoutValidation(name, value);
            using var response = await client.SendAsync(request).ConfigureAwait(false);
            var text = await response.Content.ReadAsStringAsync().ConfigureAwait(false);
            var date = response.Headers.TryGetValues("Date", out var dates) ? dates.FirstOrDefault() : null;
            return response.IsSuccessStatusCode
                ? (new(text, date, response.StatusCode) { Body = await response.Content.ReadAsByteArrayAsync().ConfigureAwait(false) }, null)
                : (null, new($"The server answered {(int)response.StatusCode}.", response.StatusCode, text) { Date = date });
        }
        catch (Exception fault)
        {
            // Whatever it is, somebody waits for an answer.
            return (null, new(fault.Message, cause: fault));
        }
    }

    /// <summary>The system's proxy, or another one; but none to this machine, where the game's own backend is.</summary>
    private sealed class ProxyToOthers(IWebProxy? given) : IWebProxy
    {
        private IWebProxy Proxy => given ?? HttpClient.DefaultProxy;

        public ICredentials? Credentials { get => Proxy.Credentials; set => Proxy.Credentials = value; }

        public Uri? GetProxy(Uri destination) => IsBypassed(destination) ? null : Proxy.GetProxy(destination);

        public bool IsBypassed(Uri host) => host.IsLoopback || Proxy.IsBypassed(host);
    }
}
