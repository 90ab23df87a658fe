namespace Sizzlecrest.Ui.Popups;

/// <summary>A popup with good news of its own: other good news waits until it has closed.</summary>
public interface ICelebration
{
    IObservable<bool> PopupActiveStream { get; }
}
