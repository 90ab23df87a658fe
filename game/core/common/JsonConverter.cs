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

    /// <summary>The same without those records of its lists that can't be read. Each of them is reported.</summary>
    T SoundPartsFromJson<T>(string json);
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

    private static readonly JsonSerializerOptions ForgivingFormat = new(Format) { Converters = { new SoundRecordsConverter(Format) } };

    public string ObjectToJson<T>(T objectToJson) => JsonSerializer.Serialize(objectToJson, Format);

    public T ObjectFromJson<T>(string json, bool mayHoldMore = true) => Read<T>(json, mayHoldMore ? Format : StrictFormat);

    public T SoundPartsFromJson<T>(string json) => Read<T>(json, ForgivingFormat);

    private static T Read<T>(string json, JsonSerializerOptions format) =>
        JsonSerializer.Deserialize<T>(json, format) ?? throw new JsonException($"The text holds no {typeof(T).Name}.");
}
