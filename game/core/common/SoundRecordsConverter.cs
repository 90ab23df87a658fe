using System.Text.Json;
using System.Text.Json.Serialization;
using Converter = System.Text.Json.Serialization.JsonConverter;

namespace Sizzlecrest.Core.Common;

/// <summary>Reads lists of records and leaves out those with a mistake. A list within a record has to be sound as a whole: others may count its places.</summary>
/// <param name="format">How each record is read.</param>
internal sealed class SoundRecordsConverter(JsonSerializerOptions format) : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsGenericType
        && typeToConvert.GetGenericTypeDefinition() == typeof(List<>) && typeToConvert.GenericTypeArguments[0] is { IsClass: true } record && record != typeof(string);

    public override Converter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (Converter)Activator.CreateInstance(typeof(Reader<>).MakeGenericType(typeToConvert.GenericTypeArguments), format)!;

    private sealed class Reader<T>(JsonSerializerOptions format) : JsonConverter<List<T>>
    {
        public override List<T> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<List<JsonElement>>(ref reader, format)!
                .MakeEach("Record left out", record => record.Deserialize<T>(format) ?? throw new JsonException($"There is no {typeof(T).Name}."));

        public override void Write(Utf8JsonWriter writer, List<T> value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value, format);
    }
}
