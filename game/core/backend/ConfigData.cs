namespace Sizzlecrest.Core.Backend;

/// <summary>The configuration of this build, for everyone who asks.</summary>
public static class ConfigData
{
    public const int BuildVersionNumber = 797;

    private sealed class Holder
    {
        public GameSettings Settings = GameSettings.Default;
    }

    private static readonly PerRun<Holder> Run = new();

    public static AppEnvironment Environment => Run.Value.Settings.Environment;

    /// <summary>The backend's address, without a slash at the end.</summary>
    public static string BaseUrl =>
        Run.Value.Settings.Servers.TryGetValue(Environment, out var address)
            ? address
            : throw new InvalidOperationException($"Environment {Environment} not found");

    /// <summary>Where the game's own backend leaves letters to players; null with one elsewhere.</summary>
    public static string? Outbox => Run.Value.Settings.Outbox;

    /// <summary>Adverts are pretended outside production.</summary>
    public static bool AdsTestMode => Environment != AppEnvironment.Production;

    public static string AdsGameId => Run.Value.Settings.AdsGameId;

    public static IReadOnlyList<SocialService> SocialServices => Run.Value.Settings.SocialServices;

    internal static byte[] SaveKey => Run.Value.Settings.SaveKey;

    internal static byte[] PackageKey => Run.Value.Settings.PackageKey;

    /// <summary>Replaces the settings of this run.</summary>
    public static void Use(GameSettings settings) => Run.Value.Settings = settings;
}
