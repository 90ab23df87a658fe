using System.Text;

namespace Sizzlecrest.Core.Persistence;

/// <summary>Which version of the game's records a set of saves holds. The field's name is part of the save format.</summary>
public sealed class GameSaveVersion
{
    /// <summary>The one that this build reads and writes.</summary>
    public const string Current = "Version1";

    public string? name;

    public static byte[] Write() => Encoding.UTF8.GetBytes(new JsonConverter().ObjectToJson(new GameSaveVersion { name = Current }));

    /// <summary>Null when the file says nothing of it.</summary>
    public static string? Read(string path) => new JsonConverter().ObjectFromJson<GameSaveVersion>(File.ReadAllText(path)).name;
}
