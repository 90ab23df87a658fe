using System.Net;
using System.Reactive.Linq;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Tests.Support;

/// <summary>The way to a real server, which answers one frame after it was asked. It can lose any request, or hold it back.</summary>
public sealed class ServerLine(Stage stage) : IWebClient, IDisposable
{
    private readonly HttpClient client = new();

    /// <summary>Whether the request to an address is lost.</summary>
    public Func<string, bool> Loses { get; set; } = _ => false;

    /// <summary>With what somebody in between refuses the requests that are lost, as a hotel's network may.</summary>
    public HttpStatusCode? Stranger { get; set; }

    /// <summary>Whether the request to an address is still on its way.</summary>
    public Func<string, bool> Holds { get; set; } = _ => false;

    /// <summary>The server hears the request, and its answer is what gets lost.</summary>
    public bool LosesAnswer { get; set; }

    public IObservable<WebReply> Get(string url, IReadOnlyDictionary<string, string>? headers = null) => Send(() => new(HttpMethod.Get, url), headers);

    public IObservable<WebReply> Post(string url, byte[] data, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(() => new(HttpMethod.Post, url) { Content = new ByteArrayContent(data) }, headers);

    public void Dispose() => client.Dispose();

    private IObservable<WebReply> Send(Func<HttpRequestMessage> make, IReadOnlyDictionary<string, string>? headers) => Observable.Create<WebReply>(observer =>
    {
        var isWanted = true;
        stage.Post(Answer);
        return () => isWanted = false;

        void Answer()
        {
            if (!isWanted)
                return;
            var request = make();
            if (Holds(request.RequestUri!.AbsolutePath))
            {
                stage.Post(Answer);
                return;
            }
            WebReply reply;
            try
            {
                reply = Ask(request, headers ?? new Dictionary<string, string>());
            }
            catch (RequestException fault)
            {
                observer.OnError(fault);
                return;
            }
            observer.OnNext(reply);
            observer.OnCompleted();
        }
    });

    private WebReply Ask(HttpRequestMessage request, IReadOnlyDictionary<string, string> headers)
    {
        var isLost = Loses(request.RequestUri!.AbsolutePath);
        if (isLost && !LosesAnswer)
            throw new RequestException("The request got lost.", Stranger, "<html>Please log in to the hotel's network.</html>");
        foreach (var (name, value) in headers)
            request.Headers.TryAddWithoutValidation(name, value);
        using var response = client.Send(request);
        using var body = new MemoryStream();
        response.Content.ReadAsStream().CopyTo(body);
        var text = System.Text.Encoding.UTF8.GetString(body.ToArray());
        return isLost ? throw new RequestException("The answer got lost.")
            : response.StatusCode < HttpStatusCode.BadRequest ? new(text, response.Headers.Date?.ToString("R"), response.StatusCode) { Body = body.ToArray() }
            : throw new RequestException("Refused", response.StatusCode, text);
    }
}
