using System.Net;
using System.Text.Json;

namespace Sizzlecrest.Core.Backend;

/// <summary>The backend refused a request, or couldn't be reached.</summary>
public sealed class RequestException(string message, HttpStatusCode? statusCode = null, string body = "", Exception? cause = null)
    : Exception(message, cause)
{
    /// <summary>None when no reply came back.</summary>
    public HttpStatusCode? StatusCode { get; } = statusCode;

    public bool HasResponse => StatusCode is not null;

    /// <summary>The reply's text.</summary>
    public string Body { get; } = body;

    /// <summary>The server's date at that moment; an answer is an answer.</summary>
    public string? Date { get; init; }

    /// <summary>With what the backend itself has refused. It gives a reason; a hotel's network that answers in its place doesn't, and knows nothing of the player.</summary>
    public HttpStatusCode? Refusal => Reason is null ? null : StatusCode;

    /// <summary>What the backend wants the player to read, if it says so.</summary>
    public string? Reason
    {
        get
        {
            try
            {
                return new JsonConverter().ObjectFromJson<ServerError>(Body).reason;
            }
            catch (JsonException)
            {
                return null;
            }
        }
    }

    /// <summary>The same where there is room for so many letters: what lies below has to stay on the screen, whatever a server says.</summary>
    public string? ReasonWithin(int letters) => (Reason?.Length > letters ? Reason[..letters] + "…" : Reason)?.ReplaceLineEndings(" ");
}

/// <summary>The body of a refusal, field by field.</summary>
public sealed class ServerError
{
    public bool error;
    public string? reason;
}
