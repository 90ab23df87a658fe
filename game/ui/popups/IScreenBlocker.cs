using System.Reactive;

namespace Sizzlecrest.Ui.Popups;

/// <summary>An invisible layer that swallows every touch while somebody wants it to.</summary>
public interface IScreenBlocker
{
    /// <summary>Taps on the layer while it blocks.</summary>
    IObservable<Unit> InputOnScreenBlockerStream { get; }

    /// <summary>Blocks once more, or once less. It acts when the stream is subscribed, not before.</summary>
    IObservable<Unit> SetUiBlocking(bool uiBlocking);
}
