using System.Reactive;

namespace Sizzlecrest.Tutorial.Screen;

public enum TutorialPopupPlacement
{
    Top,
    Middle,
    Bottom,
}

/// <summary>What the little chef says.</summary>
public sealed class TutorialPopup
{
    public IObservable<Unit> ButtonTap => throw new NotImplementedException();

    /// <param name="placement">Where on the screen.</param>
    /// <param name="text">Translated; words between {1{ and }1} stand out.</param>
    /// <param name="button">Without it the player has something else to press.</param>
    /// <param name="header">A title above the text.</param>
    public TutorialExtra Tell(TutorialPopupPlacement placement, string text, string? button = null, string? header = null) => throw new NotImplementedException();
}
