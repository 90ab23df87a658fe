namespace Sizzlecrest.Core.Persistence;

/// <summary>Where everything lies that is kept between runs. The names of the files are part of the save format.</summary>
public static class SavePaths
{
    public const string SharedFile = "sharedGameSave";
    public const string StagingFile = "staging";
    public const string TutorialFile = "tutorialSave";
    public const string VersionFile = "saveInfo";
    public const string CountFile = "savesValidation";
    public const string TokenFile = "installation_token.dat";

    /// <summary>Those that nobody can make anew.</summary>
    public static readonly IReadOnlyList<string> ProgressFiles = [SharedFile, .. Playable.Countries.Select(FileOf)];

    /// <summary>Those that every set has, whatever was played. One that isn't always there belongs to <see cref="SetFiles"/> alone.</summary>
    public static readonly IReadOnlyList<string> CommonFiles = [VersionFile, TutorialFile, StagingFile, TokenFile, CountFile];

    /// <summary>All that the game writes into a set. What others put beside it is theirs: it is neither counted nor moved.</summary>
    public static readonly IReadOnlyList<string> SetFiles = [.. ProgressFiles, .. CommonFiles];

    /// <summary>The folder of this player, with the rules in it.</summary>
    public static string Data => Stage.Current.Device.DataFolder;

    public static string Saves => Path.Combine(Data, "Saves");

    /// <summary>Where the next set of saves is written.</summary>
    public static string Next => Path.Combine(Saves, "Temp");

    /// <summary>Where the last set waits until the next one is complete.</summary>
    public static string Backup => Path.Combine(Saves, "Backup");

    /// <summary>The set before the last one.</summary>
    public static string Previous => Path.Combine(Saves, "Previous");

    /// <summary>Another set that is about to replace all of this one. As long as the folder is there, only its files count.</summary>
    public static string Incoming => Path.Combine(Saves, "Incoming");

    /// <summary>Where a set from elsewhere is looked at first.</summary>
    public static string Unpacked => Path.Combine(Data, "TempSaves");

    /// <summary>A set on its way from the player's account.</summary>
    public static string Package => Path.Combine(Data, "temp_saves_package");

    /// <summary>Damaged sets, each in a folder of its own.</summary>
    public static string Refused => Path.Combine(Data, "RefusedSaves");

    public static string InSaves(string file) => Path.Combine(Saves, file);

    public static string FileOf(Country country) => country == Country.none ? throw new ArgumentException("You must specify country.") : $"{country}Save";
}
