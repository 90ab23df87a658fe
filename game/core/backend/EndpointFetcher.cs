using System.Reactive;
using System.Reactive.Linq;
using System.Text.Json;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Fetches one file of rules and keeps it, as long as it is one.</summary>
public sealed class EndpointFetcher(IWebClient webClient, RulesFile file)
{
    private string Copy => Path.Combine(SavePaths.Data, file.Copy);

    /// <summary>Emits once the file is stored.</summary>
    public IObservable<Unit> FetchDataFromServer(string installId) => webClient
        .Get($"{ConfigData.BaseUrl}/{file.Path}", SystemInformation.Headers(installId))
        .Select(reply =>
        {
            Check(reply.Text);
            // The rules seldom change, and writing them takes longer than reading.
            if (Stored() != reply.Text)
                BinarySerializer.Save(Copy, reply.Text);
            return Unit.Default;
        });

    private string? Stored()
    {
        try
        {
            return BinarySerializer.Load<string>(Copy);
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            return null;
        }
    }

    /// <summary>Anything else, the login page of a hotel for example, would break the main scene.</summary>
    private void Check(string text)
    {
        using var json = JsonDocument.Parse(text);
        if (json.RootElement.ValueKind != JsonValueKind.Object || !file.RequiredKeys.All(key => json.RootElement.TryGetProperty(key, out _)))
            throw new JsonException($"The answer to {file.Path} is incomplete.");
    }
}
