using System.Globalization;
using Sizzlecrest.Engine;

namespace Sizzlecrest.Tests.Support;

/// <summary>A machine that a test owns: its uptime only moves when told, and its folder goes with it.</summary>
public sealed class FakeDevice : IDevice, IPreferences, IDisposable
{
    private readonly Dictionary<string, int> preferences = [];

    /// <summary>The programs speak English on every machine, and so do their tests, whatever the runner is told.</summary>
    public FakeDevice() => CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    public string Id { get; init; } = "test-device";

    public double Uptime { get; set; } = 1000;

    public string DataFolder { get => field ??= Directory.CreateTempSubdirectory("sizzlecrest-").FullName; init; }

    public string PicturesFolder { get => field ?? DataFolder; init; }

    public IPreferences Preferences => this;

    /// <summary>What the player's browser shows.</summary>
    public Uri? Page { get; private set; }

    public void Browse(Uri address) => Page = address;

    public bool Has(string key) => preferences.ContainsKey(key);

    public int GetInt(string key, int otherwise = 0) => preferences.GetValueOrDefault(key, otherwise);

    public void SetInt(string key, int value) => preferences[key] = value;

    public void Remove(string key) => preferences.Remove(key);

    public void Dispose() => Directory.Delete(DataFolder, recursive: true);
}
