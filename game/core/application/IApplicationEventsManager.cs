namespace Sizzlecrest.Core.Application;

public interface IApplicationEventsManager
{
    /// <summary>True when the game gains the focus, false when it loses it; changes only, beginning with a loss.</summary>
    IObservable<bool> ApplicationFocusStream { get; }

    IObservable<Unit> ApplicationQuitStream { get; }
}
