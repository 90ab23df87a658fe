using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

public enum CofCookiesViewState
{
    Hidden = 0,
    Show = 1,
    Hide = 2,
}

public enum CofCookieSmallViewState
{
    /// <summary>The one that was taken.</summary>
    Hidden = 0,
    Disabled = 1,
    Active = 2,
}

/// <summary>The cookies on their plates.</summary>
/// <param name="state">Whether they are there, come or go.</param>
/// <param name="audioManager">Plays the plates' arrival.</param>
/// <param name="acceptsTaps">Asked at every tap: at times the player's hands are wanted elsewhere.</param>
public sealed class CofCookiesViewModel(CofCookiesViewState state, IAudioManager audioManager, Func<bool>? acceptsTaps = null)
{
    private readonly Subject<int> cookieTappedSubject = new();

    /// <summary>Emits once, at once.</summary>
    public IObservable<CofCookiesViewState> StateStream => Observable.Return(state);

    /// <summary>Which cookie was taken, from 0.</summary>
    public IObservable<int> CookieTappedStream => cookieTappedSubject.AsObservable();

    public CofCookieSmallViewModel CreateCookieSmallViewModel(int index, CofCookieSmallViewState state)
    {
        var cookie = new CofCookieSmallViewModel(index, state);
        cookie.CookieTappedStream.Where(_ => acceptsTaps?.Invoke() ?? true).Subscribe(cookieTappedSubject.OnNext);
        return cookie;
    }

    public void PlayOnCookieShow() => audioManager.SfxPlayingObserver.OnNext(new Sound("Audio/SFXSmall/cookies_hand_in"));
}

/// <summary>One cookie on a plate.</summary>
public sealed class CofCookieSmallViewModel(int index, CofCookieSmallViewState state)
{
    private readonly Subject<int> cookieTappedSubject = new();

    /// <summary>Emits once, at once.</summary>
    public IObservable<CofCookieSmallViewState> StateStream => Observable.Return(state);

    public IObservable<int> CookieTappedStream => cookieTappedSubject.AsObservable();

    /// <summary>Its place, from 0.</summary>
    public int Index { get; } = index;

    public ReactiveButtonViewModel CreateButtonViewModel()
    {
        var button = new ReactiveButtonViewModel();
        button.ButtonTapStream.Subscribe(_ => OnCookieTap());
        return button;
    }

    public void OnCookieTap() => cookieTappedSubject.OnNext(Index);
}
