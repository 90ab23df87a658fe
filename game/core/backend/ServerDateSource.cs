using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Core.Backend;

/// <summary>The date of the backend: every answer has one, refusals as well.</summary>
public sealed class ServerDateSource(IWebClient webClient) : IServerDateSource
{
    public IObservable<string?> RequestDate() => webClient.Get(ConfigData.BaseUrl)
        .Select(reply => reply.Date)
        .Catch((RequestException fault) => fault.HasResponse ? Observable.Return(fault.Date) : Observable.Throw<string?>(fault));
}
