/*
 * Draws from a private copy of the list and holds each drawn element back in a queue, whose oldest
 * entry returns before a later draw.
 */
namespace Sizzlecrest.Core.Common;

/// <summary>Picks at random, but never the same element twice in a row.</summary>
public sealed class NonRepeatableRandomElementPicker<T>(List<T> pickableElements)
{
    private readonly List<T> pickableElements = [.. pickableElements];
    private readonly Queue<T> stash = [];
    /// <summary>
    /// With two or more elements a draw sits out only the next one: what came first can come again
    /// third. A lone element has to return at once, or the second draw would find an empty list.
    /// </summary>
    private readonly int stashSize = pickableElements.Count < 2 ? 1 : 2;

    public T PickRandomElement()
    {
        CheckStash();
        var picked = RandomExtension.RandomItemFromCollection(pickableElements);
        pickableElements.Remove(picked);
        stash.Enqueue(picked);
        return picked;
    }

    private void CheckStash()
    {
        if (stash.Count >= stashSize)
            pickableElements.Insert(RandomExtension.RandomIndexFromCollection(pickableElements), stash.Dequeue());
    }
}
