namespace Sizzlecrest.Ui.Settings;

/// <summary>The player's switches.</summary>
public interface ISizzlecrestSettings
{
    SettingsOption[] SettingsOptions { get; }

    /// <summary>Every setting of a switch, also to the value it had.</summary>
    IObservable<(string Key, bool Value)> OptionValueChangedStream { get; }

    void ChangeOptionValue(string optionKey, bool optionValue);

    /// <summary>False for a key that nobody knows.</summary>
    bool GetOptionValue(string optionKey);
}

/// <summary>Keeps the switches in the preferences of this device; what the player never changed isn't written.</summary>
public sealed class SizzlecrestSettings : ISizzlecrestSettings
{
    private readonly Subject<(string Key, bool Value)> optionValueChangedSubject = new();
    private readonly Dictionary<string, bool> optionsState = [];

    public SizzlecrestSettings(IPlatformSourcing platformSourcing)
    {
        foreach (var option in SettingsOptions)
        {
            optionsState.Add(option.Name, Preferences.Has(option.Name)
                ? Preferences.GetInt(option.Name) != 0
                : option.EnabledOnDefault.GetOptionForPlatform(platformSourcing.Platform));
        }
    }

    public SettingsOption[] SettingsOptions { get; } = SettingsOption.All();

    public IObservable<(string Key, bool Value)> OptionValueChangedStream => optionValueChangedSubject.AsObservable();

    private static IPreferences Preferences => Stage.Current.Device.Preferences;

    public void ChangeOptionValue(string optionKey, bool optionValue)
    {
        optionsState[optionKey] = optionValue;
        Preferences.SetInt(optionKey, optionValue ? 1 : 0);
        optionValueChangedSubject.OnNext((optionKey, optionValue));
    }

    public bool GetOptionValue(string optionKey) => optionsState.GetValueOrDefault(optionKey);
}
