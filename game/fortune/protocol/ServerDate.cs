using System.Globalization;

namespace Sizzlecrest.Fortune.Protocol;

internal static class ServerDate
{
    /// <summary>In universal time, which is also meant when the text names no zone. Anything else is a <see cref="FormatException"/>.</summary>
    public static DateTime Read(string? text) => DateTime.Parse(
        text ?? "", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
}
