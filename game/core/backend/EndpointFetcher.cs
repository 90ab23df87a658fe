using System.Text.Json;
using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Core.Backend;

/// <summary>The server sends rules that can't be read, and there are no others.</summary>
public sealed class UnreadableRulesException(Exception cause) : Exception(cause.Message, cause);

/// <summary>Fetches one file of rules and has it kept, as long as it is one.</summary>
public sealed class EndpointFetcher(IWebClient webClient, RulesReader rules, RulesFile file)
{
    /// <summary>Emits once they are kept, or others that worked before can take their place.</summary>
    public IObservable<Unit> FetchDataFromServer(string installId) => webClient
        .Get($"{ConfigData.BaseUrl}/{file.Path}", SystemInformation.Headers(installId))
        .Select(reply =>
        {
            try
            {
                Check(reply.Text);
                rules.Keep(file, reply.Text);
            }
            // Somebody's page was never meant to be rules: the player isn't connected yet.
            catch (JsonException fault) when (!reply.Text.TrimStart().StartsWith('<'))
            {
                ErrorReporting.ReportException("Rules that can't be read", $"{file.Copy}: {fault.Message}");
                if (!rules.Has(file))
                    throw new UnreadableRulesException(fault);
            }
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
