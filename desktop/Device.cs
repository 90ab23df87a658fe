using System.ComponentModel;
using System.Diagnostics;
using System.Text;
using System.Text.Json;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Desktop;

/// <summary>This computer: its uptime, and the player's data folder with the small settings in it.</summary>
public sealed class Device : IDevice, IPreferences
{
    /// <summary>In seconds. A usual disk needs less, and what a virus scanner holds is written beside the frames.</summary>
    private const double LongestWait = .015;

    private readonly string file;
    private readonly Dictionary<string, int> preferences;
    private Task writing = Task.CompletedTask;

    public Device(string? dataFolder = null)
    {
        DataFolder = Path.GetFullPath(dataFolder ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Sizzlecrest"));
        CreateForPlayerAlone(DataFolder, isGamesOwn: dataFolder is null);
        file = Path.Combine(DataFolder, "preferences.json");
        preferences = Read(file);
        Id = ReadId();
    }

    public string Id { get; }

    public double Uptime => SystemClock.Uptime;

    public string DataFolder { get; }

    public string PicturesFolder => Environment.GetFolderPath(Environment.SpecialFolder.MyPictures) is { Length: > 0 } pictures ? pictures : DataFolder;

    public IPreferences Preferences => this;

    public void Browse(Uri address)
    {
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true });
        }
        catch (Win32Exception)
        {
            Sdl.ShowMessage("Sizzlecrest", $"No browser was found. The page is here:\n{address.AbsoluteUri}");
        }
    }

    public bool Has(string key) => preferences.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) => preferences.GetValueOrDefault(key, otherwise);

    public void SetInt(string key, int value)
    {
        if (preferences.TryGetValue(key, out var old) && old == value)
            return;
        preferences[key] = value;
        WritePreferences();
    }

    public void Remove(string key)
    {
        if (preferences.Remove(key))
            WritePreferences();
    }

    /// <summary>Waits until all settings are on the disk.</summary>
    public void Finish() => writing.Wait();

    /// <summary>Others could read what was paid, and keep the game shut. A folder that was there before the game keeps its rights.</summary>
    private static void CreateForPlayerAlone(string folder, bool isGamesOwn)
    {
        var isNew = !Directory.Exists(folder);
        Directory.CreateDirectory(folder);
        if (OperatingSystem.IsWindows() || !(isNew || isGamesOwn))
            return;
        try
        {
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Some disks know no rights.
        }
    }

    private void WritePreferences()
    {
        var text = JsonSerializer.Serialize(preferences);
        writing = writing.ContinueWith(_ => TryToWrite(text), TaskScheduler.Default);
        writing.Wait(TimeSpan.FromSeconds(LongestWait));
    }

    private void TryToWrite(string text)
    {
        try
        {
            Write(file, text);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // On a full disk a switch still has to switch; it is only forgotten at the end.
            Console.Error.WriteLine(fault.Message);
        }
    }

    private string ReadId()
    {
        var idFile = Path.Combine(DataFolder, "device-id");
        // A power cut can leave anything in a file. The game's own backend takes the new id for the old one's.
        if (File.Exists(idFile) && Guid.TryParseExact(File.ReadAllText(idFile).Trim(), "N", out var known))
            return known.ToString("N");
        var id = Guid.NewGuid().ToString("N");
        Write(idFile, id);
        return id;
    }

    private static Dictionary<string, int> Read(string file)
    {
        try
        {
            return File.Exists(file) ? JsonSerializer.Deserialize<Dictionary<string, int>>(File.ReadAllText(file)) ?? [] : [];
        }
        catch (JsonException)
        {
            // Settings that can't be read are worth less than a game that starts.
            return [];
        }
    }

    /// <summary>Replaces the file as a whole, so that a crash leaves the old or the new one.</summary>
    private static void Write(string file, string text)
    {
        var fresh = file + ".new";
        Disk.WriteAll(fresh, Encoding.UTF8.GetBytes(text));
        Disk.Move(fresh, file, overwrite: true);
    }
}
