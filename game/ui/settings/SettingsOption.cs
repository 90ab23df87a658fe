namespace Sizzlecrest.Ui.Settings;

/// <summary>One switch of the settings.</summary>
/// <param name="Name">The key under which its value is kept.</param>
/// <param name="Icons">Its pictures.</param>
/// <param name="EnabledOnDefault">Holds until the player first changes it.</param>
public sealed record SettingsOption(string Name, ActivenessDependantSprite Icons, PlatformDependantBool EnabledOnDefault)
{
    public const string Music = "MusicOptions";
    public const string Sound = "SoundOptions";
    public const string Notifications = "NotificationsOptions";

    /// <summary>All switches, in the order in which the player sees them.</summary>
    public static SettingsOption[] All() =>
        [OnByDefault(Music, "UI/Icons/music"), OnByDefault(Sound, "UI/Icons/sound"), OnByDefault(Notifications, "UI/Icons/bell")];

    private static SettingsOption OnByDefault(string name, string icon)
    {
        var assets = Stage.Current.Assets;
        return new(
            name,
            new(new(true, assets.Picture(icon)), new(false, assets.Picture(icon + "_off"))),
            new(new(Platform.iOS, true), new(Platform.Android, true)));
    }
}
