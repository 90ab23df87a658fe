using System.Text.Json.Serialization;

namespace Sizzlecrest.Core.Backend;

/// <summary>By which the backend knows this installation: its answer, and the record that is saved. The names are part of both formats.</summary>
public sealed class InstallationToken
{
    [JsonInclude]
    private string? token = null;

    /// <summary>Null when the answer had none.</summary>
    public string? Value => token;
}
