using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with a decoration, and awaits from it.</summary>
public sealed class DecorationElements(
    IDecorationManager decorations, IRestaurantDecorDataDelayer unlockedDecorations, PopupElements popups, IUpdateBroadcaster frames)
{
    /// <summary>The first to be earned, and its place in the menu: every country has a plant for its second level.</summary>
    public (int Id, int Element) First()
    {
        var (_, id, element) = decorations.RestaurantDecors.Decorations.Select((decor, element) => (decor.UnlockLevel, decor.Id, element)).Min();
        return (id, element);
    }

    /// <summary>Lets it be announced, which waited until now. It waits as long as anything else is open.</summary>
    public IObservable<Unit> Announce(int decorationId) => popups.CloseAll().Do(_ =>
    {
        unlockedDecorations.ForceShowingDecoration(decorationId);
        unlockedDecorations.ShowNextDecoration();
    });

    public IObservable<Unit> IsClaimed(int decorationId) => frames.Until(() => !decorations.RestaurantDecors.ClaimableIds.Contains(decorationId));

    public IObservable<Unit> IsPlaced(int decorationId) => frames.Until(() => decorations.IsDecorationActive(decorationId));
}
