namespace Sizzlecrest.Ui.Menu;

/// <summary>The screen on which the chef gets a new look.</summary>
public interface ICustomizationCanvasViewModel
{
    bool IsActive { get; }

    /// <summary>True when the screen is shown, false when it goes; changes only.</summary>
    IObservable<bool> VisibleStream { get; }

    /// <summary>Closes the screen and drops what was only tried on.</summary>
    void HideAndRestore();
}
