using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Shows;

/// <summary>What can lie before the restaurant, so that nobody sees what happens there.</summary>
public sealed class RestaurantCovers(IPopupsManager popupsManager, IWhatsCookingManager whatsCookingManager, IGuiController guiController)
{
    public bool HasPopup { get; private set; }

    /// <summary>The pots have the stage.</summary>
    public bool HasCurtain { get; private set; }

    public bool HasDressingRoom { get; private set; }

    /// <summary>One of them has come or gone. They are followed as long as anybody listens, and once for all.</summary>
    public IObservable<Unit> ChangeStream => field ??=
        Follow(popupsManager.ActivePopupsStackPopulatedStream, isThere => HasPopup = isThere)
            .Merge(Follow(whatsCookingManager.WhatsCookingActiveStream, isThere => HasCurtain = isThere))
            .Merge(Follow(guiController.CustomizationCanvasViewModel?.VisibleStream, isThere => HasDressingRoom = isThere))
            .Replay(1).RefCount();

    private static IObservable<Unit> Follow(IObservable<bool>? cover, Action<bool> change) =>
        (cover ?? Observable.Empty<bool>()).Do(change).Select(_ => Unit.Default);
}
