using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Idle.Countries;

/// <summary>Plays the theme of the country, and lets it fade before a travel.</summary>
public sealed class MusicSwitcher(ITravelAgency travelAgency, IAudioManager audioManager) : IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public void Initialize()
    {
        PlayThemeForCountry(travelAgency.CurrentCountry);
        travelAgency.WillChangeCountryStream.Subscribe(_ => audioManager.MusicDimmObserver.OnNext(Unit.Default)).AddToDisposeBag(disposeBag);
    }

    /// <summary>Plays another theme whenever something else than the restaurant fills the screen.</summary>
    public void PlayDuring(IObservable<bool> activeStream, string theme) => activeStream.Subscribe(isActive =>
    {
        if (isActive)
            audioManager.MusicPlayingObserver.OnNext(new Sound(theme));
        else
            PlayThemeForCountry(travelAgency.CurrentCountry);
    }).AddToDisposeBag(disposeBag);

    public void Dispose() => disposeBag.ClearDisposables();

    private void PlayThemeForCountry(Country country) => audioManager.MusicPlayingObserver.OnNext(new Sound($"Audio/Music/theme_{country}"));
}
