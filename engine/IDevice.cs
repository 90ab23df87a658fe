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

    /// <summary>Where the player looks for pictures.</summary>
    string PicturesFolder { get; }

    /// <summary>Small settings, kept beside the progress.</summary>
    IPreferences Preferences { get; }

    /// <summary>Shows a page of the web in the player's browser.</summary>
    void Browse(Uri address);
}

/// <summary>Small settings that are not part of the progress.</summary>
public interface IPreferences
{
    /// <summary>Whether a value was ever set.</summary>
    bool Has(string key);

    /// <summary>The value, or another one where none was set.</summary>
    int GetInt(string key, int otherwise = 0);

    /// <summary>Keeps a value; it is on the disk when the call returns.</summary>
    void SetInt(string key, int value);

    /// <summary>Forgets a value.</summary>
    void Remove(string key);
}
