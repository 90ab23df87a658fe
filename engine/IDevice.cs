namespace Sizzlecrest.Engine;

/// <summary>What the game asks of the machine it runs on.</summary>
public interface IDevice
{
    /// <summary>Stays the same for this installation.</summary>
    string Id { get; }

    /// <summary>Seconds since the machine was started. It goes on while the machine sleeps, and nobody can set it.</summary>
    double Uptime { get; }

    /// <summary>The folder for everything that is kept between runs.</summary>
    string DataFolder { get; }

    IPreferences Preferences { get; }
}

/// <summary>Small settings that are not part of the progress.</summary>
public interface IPreferences
{
    bool Has(string key);

    int GetInt(string key, int otherwise = 0);

    void SetInt(string key, int value);

    void Remove(string key);
}
