using System.Globalization;

namespace Sizzlecrest.Core.Backend;

/// <summary>What the backend is told about this game and device.</summary>
public static class SystemInformation
{
    public static string PlaftormName => new PlatformSourcing().Platform.ToString().ToLowerInvariant();

    public static string BuildNumber => ConfigData.BuildVersionNumber.ToString(CultureInfo.InvariantCulture);

    public static string Language => "en_EN";

    public static string DeviceId => Stage.Current.Device.Id;

    /// <summary>The headers of a request by an installation that has no token yet.</summary>
    public static Dictionary<string, string> Headers() => new()
    {
        ["x-platform"] = PlaftormName,
        ["x-app-version"] = BuildNumber,
        ["x-device-uuid"] = DeviceId,
        ["x-app-lang"] = Language,
    };

    /// <summary>The headers of every other request.</summary>
    public static Dictionary<string, string> Headers(string installationToken) => new(Headers()) { ["x-install-id"] = installationToken };
}
