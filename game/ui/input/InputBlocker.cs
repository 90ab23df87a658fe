/*
 * Holds the objects that currently block input, and limits play to one finger while a popup or
 * card is open. The two are independent: an open popup adds no blocker by itself.
 */
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Ui.Input;

/// <summary>Who keeps the player's fingers from the restaurant. While a popup is open, only one finger counts.</summary>
public sealed class InputBlocker : IDisposable
{
    private readonly List<SceneObject> blockers = [];
    private readonly IDisposable subscription;

    public InputBlocker(Occupancy restaurant)
    {
        var fingers = Stage.Current.Fingers;
        subscription = restaurant.Watch(Occupant.Popup | Occupant.Card).Subscribe(isOpen => fingers.AllowsSeveral = !isOpen);
    }

    public bool ShouldHandleInput => blockers.Count == 0;

    public void AddBlocker(SceneObject blocker)
    {
        // Each blocker is listed once, so one RemoveBlocker undoes any number of adds.
        if (!blockers.Contains(blocker))
            blockers.Add(blocker);
    }

    public void RemoveBlocker(SceneObject blocker) => blockers.Remove(blocker);

    public void ToggleBlocker(SceneObject blocker)
    {
        if (!blockers.Remove(blocker))
            blockers.Add(blocker);
    }

    public void Dispose() => subscription.Dispose();
}
