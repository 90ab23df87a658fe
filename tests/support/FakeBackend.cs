using System.Globalization;
using System.Net;
using System.Reactive.Concurrency;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Tests.Support;

/// <summary>A backend without a network: it answers with the real rules, one frame after it was asked.</summary>
public sealed class FakeBackend(Stage stage) : IWebClient
{
    private const string Base = "http://backend";

    /// <summary>The server's date; it only moves when told.</summary>
    public DateTimeOffset Date { get; set; } = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    /// <summary>The paths that were asked for.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>Answers in the place of this backend, or null; may throw a <see cref="RequestException"/>.</summary>
    public Func<string, string?>? Answer { get; set; }

    /// <summary>Seconds until it answers.</summary>
    public double Delay { get; set; }

    public static GameSettings Settings => GameSettings.Default.WithServer(Base);

    public IObservable<WebReply> Get(string url, IReadOnlyDictionary<string, string>? headers = null) => Send(url, HttpStatusCode.OK);

    public IObservable<WebReply> Post(string url, byte[] data, IReadOnlyDictionary<string, string>? headers = null) => Send(url, HttpStatusCode.NoContent);

    private IObservable<WebReply> Send(string url, HttpStatusCode success) => Observable.Create<WebReply>(observer =>
    {
        var replies = new Subject<WebReply>();
        stage.Post(() => stage.Scheduler.Schedule(TimeSpan.FromSeconds(Delay), () =>
        {
            var path = url[Base.Length..].Trim('/');
            Requests.Add(path);
            var date = Date.ToString("R", CultureInfo.InvariantCulture);
            try
            {
                replies.OnNext(new(Answer?.Invoke(path) ?? Text(path), date, success));
                replies.OnCompleted();
            }
            catch (RequestException fault)
            {
                replies.OnError(new RequestException(fault.Message, fault.StatusCode, fault.Body) { Date = fault.HasResponse ? date : null });
            }
        }));
        return replies.Subscribe(observer);
    });

    private static string Text(string path) => path switch
    {
        "" or "api/v1/security_check" => "",
        "api/v1/install" => """{"token":"0123456789abcdef0123456789abcdef"}""",
        "api/v1/install/migrate" => """{"possible":true,"timestamp":"2026-03-01T12:00:00Z"}""",
        _ when path.StartsWith("api/v1/rules/") => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", Path.GetFileName(path) + ".json")),
        _ => throw new RequestException("Not found", HttpStatusCode.NotFound, """{"error":true,"reason":"Nobody answers here."}"""),
    };
}
