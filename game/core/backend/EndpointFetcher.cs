using System.Reactive;
using System.Reactive.Linq;
using System.Text.Json;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Fetches one file of rules and keeps it, as long as it is one.</summary>
/// <param name="webClient">Asks the backend.</param>
/// <param name="binarySerializer">Keeps the answer in the data folder.</param>
/// <param name="path">The path below the backend's address.</param>
/// <param name="fileName">The file in which the rules are kept.</param>
/// <param name="requiredKeys">What every such file holds at its top.</param>
public sealed class EndpointFetcher(
    IWebClient webClient, IBinarySerializer binarySerializer, string path, string fileName, params string[] requiredKeys)
{
    /// <summary>Emits once the file is stored.</summary>
    public IObservable<Unit> FetchDataFromServer(string installId) => webClient
        .Get($"{ConfigData.BaseUrl}/{path}", SystemInformation.Headers(installId))
        .Select(reply =>
        {
            Check(reply.Text);
            // The rules seldom change, and writing them takes longer than reading.
            if (Stored() != reply.Text)
                binarySerializer.SaveFile(fileName, reply.Text);
            return Unit.Default;
        });

    private string? Stored()
    {
        try
        {
            return binarySerializer.LoadFile<string>(fileName);
        }
        catch (Exception fault) when (SaveFaults.IsDamage(fault))
        {
            return null;
        }
    }

    /// <summary>Anything else, the login page of a hotel for example, would break the main scene.</summary>
    private void Check(string text)
    {
        using var json = JsonDocument.Parse(text);
        if (json.RootElement.ValueKind != JsonValueKind.Object || !requiredKeys.All(key => json.RootElement.TryGetProperty(key, out _)))
            throw new JsonException($"The answer to {path} is incomplete.");
    }
}
