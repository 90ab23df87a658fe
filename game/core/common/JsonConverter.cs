using System.Text.Json;
using System.Text.Json.Serialization;

namespace Sizzlecrest.Core.Common;

/// <summary>Records as JSON, field by field, whatever the case of their names. Fields that the text lacks keep their defaults.</summary>
public interface IJsonConverter
{
    string ObjectToJson<T>(T objectToJson);

    /// <summary>A new record. Text that is no such record is a <see cref="JsonException"/>.</summary>
    /// <param name="json">The text.</param>
    /// <param name="mayHoldMore">Whether it may have fields that the record lacks.</param>
    T ObjectFromJson<T>(string json, bool mayHoldMore = true);
}

public sealed class JsonConverter : IJsonConverter
{
    private static readonly JsonSerializerOptions Format = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        PropertyNameCaseInsensitive = true,
    };

    private static readonly JsonSerializerOptions StrictFormat = new(Format) { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow };

    public string ObjectToJson<T>(T objectToJson) => JsonSerializer.Serialize(objectToJson, Format);

    public T ObjectFromJson<T>(string json, bool mayHoldMore = true) =>
        JsonSerializer.Deserialize<T>(json, mayHoldMore ? Format : StrictFormat) ?? throw new JsonException($"The text holds no {typeof(T).Name}.");
}
