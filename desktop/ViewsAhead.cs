using System.Collections;
using Sizzlecrest.Engine;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Desktop;

/// <summary>Makes the views of popups before anybody opens them, as most are more work than a frame should have.</summary>
public static class ViewsAhead
{
    /// <summary>Many frames lie between two of them, so that the memory is never cleaned up for all at once.</summary>
    private const float Pause = .1f;

    /// <summary>Makes one after the other in moments when nothing happens.</summary>
    /// <param name="popups">All that there are.</param>
    /// <param name="isQuiet">Says whether nothing is on the screen that opens, closes or is looked at.</param>
    public static IEnumerator Make(IEnumerable<BasePopupViewModel> popups, Func<bool> isQuiet)
    {
        foreach (var popup in popups)
        {
            do
                yield return Wait.RealSeconds(Pause);
            while (!isQuiet() || Stage.Current.Fingers.Down.Count > 0);
            popup.Expect();
        }
    }
}
