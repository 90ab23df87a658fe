namespace Sizzlecrest.Events.Timers;

/// <summary>The Cookies of Fortune, as the restaurant sees them.</summary>
public interface ICofManager
{
    bool IsCookiesOfFortunePopupActive { get; }

    IObservable<bool> CookiesOfFortunePopupActiveStream { get; }
}
