using System.Text.Json;

namespace Sizzlecrest.Core.Common;

/// <summary>Records as JSON, field by field: unknown keys are ignored, missing ones keep their defaults.</summary>
public interface IJsonConverter
{
    string ObjectToJson<T>(T objectToJson);

    /// <summary>A new record. Text that is no such record is a <see cref="JsonException"/>.</summary>
    T ObjectFromJson<T>(string json);
}

public sealed class JsonConverter : IJsonConverter
{
    private static readonly JsonSerializerOptions Format = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    public string ObjectToJson<T>(T objectToJson) => JsonSerializer.Serialize(objectToJson, Format);

    public T ObjectFromJson<T>(string json) =>
        JsonSerializer.Deserialize<T>(json, Format) ?? throw new JsonException($"The text holds no {typeof(T).Name}.");
}
