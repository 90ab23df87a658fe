using System.Text.Json.Serialization;

namespace Sizzlecrest.Core.Backend;

/// <summary>By which the backend knows this installation: its answer, and the record that is saved. The names are part of both formats.</summary>
public sealed class InstallationToken
{
    private const int Longest = 500;

    [JsonInclude]
    private string? token = null;

    /// <summary>Null when the answer had none, or one that no request could carry.</summary>
    public string? Value => token is { Length: > 0 and <= Longest } && token.All(letter => letter is > ' ' and <= '~') ? token : null;
}
