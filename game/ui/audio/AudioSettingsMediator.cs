using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Ui.Audio;

/// <summary>Has the sound service follow the player's switches.</summary>
public sealed class AudioSettingsMediator(IAudioActivator audioActivator, ISizzlecrestSettings settings)
{
    public void Initialize()
    {
        Connect(SettingsOption.Music, audioActivator.MusicActivationObserver);
        Connect(SettingsOption.Sound, audioActivator.SFXActivationObserver);
    }

    private void Connect(string optionKey, IObserver<bool> channel)
    {
        settings.OptionValueChangedStream.Where(change => change.Key == optionKey).Subscribe(change => channel.OnNext(change.Value));
        channel.OnNext(settings.GetOptionValue(optionKey));
    }
}
