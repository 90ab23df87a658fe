namespace Sizzlecrest.Engine;

/// <summary>What happens to the application as a whole.</summary>
public enum ApplicationEvent
{
    /// <summary>Frames go on.</summary>
    FocusGained,

    /// <summary>Frames may go on, but nobody is there to answer.</summary>
    FocusLost,

    /// <summary>The window was put away.</summary>
    Minimised,

    /// <summary>The window was brought back.</summary>
    Restored,

    /// <summary>The last chance to save; the program ends when all have answered.</summary>
    Quitting,
}
