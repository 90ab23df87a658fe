using System.Runtime.Serialization;
using System.Text.Json;
using System.Text.Json.Serialization;
using JsonConverter = Sizzlecrest.Core.Common.JsonConverter;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Which version of the game's records a set of saves holds; the content of "saveInfo".</summary>
public sealed class GameSaveVersion
{
    [JsonInclude]
    private string? name;

    public GameSaveVersion(string name) => this.name = name;

    [JsonConstructor]
    private GameSaveVersion() { }

    public string Name => name!;

    public static GameSaveVersion Read(string path)
    {
        try
        {
            if (new JsonConverter().ObjectFromJson<GameSaveVersion>(File.ReadAllText(path)) is { name: not null } version)
                return version;
        }
        catch (JsonException fault)
        {
            throw new SerializationException("The version of the saves is unreadable.", fault);
        }
        throw new SerializationException("The version of the saves has no name.");
    }
}
