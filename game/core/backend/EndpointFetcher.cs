using System.Text.Json;

namespace Sizzlecrest.Core.Backend;

/// <summary>Fetches one file of rules and has it kept, as long as it is one.</summary>
public sealed class EndpointFetcher(IWebClient webClient, RulesReader rules, RulesFile file)
{
    /// <summary>Emits once they are kept.</summary>
    public IObservable<Unit> FetchDataFromServer(string installId) => webClient
        .Get($"{ConfigData.BaseUrl}/{file.Path}", SystemInformation.Headers(installId))
        .Select(reply =>
        {
            Check(reply.Text);
            rules.Keep(file, reply.Text);
            return Unit.Default;
        });

    /// <summary>Anything else, the login page of a hotel for example, would break the main scene.</summary>
    private void Check(string text)
    {
        using var json = JsonDocument.Parse(text);
        if (json.RootElement.ValueKind != JsonValueKind.Object || !file.RequiredKeys.All(key => json.RootElement.TryGetProperty(key, out _)))
            throw new JsonException($"The answer to {file.Path} is incomplete.");
    }
}
