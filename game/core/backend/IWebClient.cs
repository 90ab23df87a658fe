using System.Net;

namespace Sizzlecrest.Core.Backend;

/// <summary>What the server answered, and its date at that moment.</summary>
public sealed record WebReply(string Text, string? Date, HttpStatusCode StatusCode = HttpStatusCode.OK)
{
    /// <summary>The answer as it came, for those that are no text.</summary>
    public byte[] Body { get; init; } = [];

    /// <summary>
    /// For requests that only want something done: then the backend has nothing to say. A page with a success comes from somebody in
    /// between, such as a hotel's network before one has logged in.
    /// </summary>
    public Unit Confirm() => StatusCode == HttpStatusCode.NoContent ? Unit.Default : throw new RequestException("Somebody else answered in the backend's place.");
}

/// <summary>
/// Asks the backend. Each subscriber sends a request of its own; the answer, or a <see cref="RequestException"/>,
/// arrives on the game's thread between two frames.
/// </summary>
public interface IWebClient
{
    IObservable<WebReply> Get(string url, IReadOnlyDictionary<string, string>? headers = null);

    IObservable<WebReply> Post(string url, byte[] data, IReadOnlyDictionary<string, string>? headers = null);
}
