using Sizzlecrest.Core.Clock;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Core.Common.ObservableHelpers;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step awaits from the pots of Zori'z Ozuvodu.</summary>
public sealed class PotElements(IWhatsCookingManager pots, Occupancy restaurant, IUpdateBroadcaster frames)
{
    /// <summary>The curtain falls before the pots, and opens again.</summary>
    private static readonly TimeSpan CurtainOpening = TimeSpan.FromSeconds(.8);

    public IObservable<Unit> Begin() => pots.WhatsCookingActiveStream.Where(isActive => isActive && pots.IsChoosing).Take(1).Select(_ => Unit.Default);

    /// <summary>They stand on the stage. Without a game, or once a pot is open, there is nothing to wait for.</summary>
    public IObservable<Unit> AreShown() => Observable.Defer(() => pots.IsChoosing
        ? Begin().Delay(CurtainOpening, Stage.Current.Scheduler)
        : Observable.Return(Unit.Default));

    public IObservable<Unit> OneIsChosen() => frames.Until(() => !pots.IsChoosing);

    public IObservable<Unit> AreOver() => frames.Until(() => !pots.IsActive);

    /// <summary>Nothing else happens in the restaurant by itself until the player has time for it.</summary>
    public IObservable<Unit> HoldEvents() => Do(() => restaurant.Set(Occupant.Guide, true));
}
