using System.Reactive.Disposables;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Boosts that begin with the player's yes. Asks about one after the other, and about the next one when the chops of the last are over.</summary>
public sealed class BoostsInWaiting : IDisposable
{
    private readonly Queue<(Modifier Boost, Action Start)> boosts = [];
    private readonly SerialDisposable nextQuestion = new();
    private readonly DisposeBag disposeBag = new();
    private readonly CoffeeTimePopupViewModel popup;
    private readonly IInteractionDetector interactions;
    private readonly Occupancy restaurant;

    public BoostsInWaiting(CoffeeTimePopupViewModel popup, IInteractionDetector interactions, Occupancy restaurant)
    {
        (this.popup, this.interactions, this.restaurant) = (popup, interactions, restaurant);
        nextQuestion.AddToDisposeBag(disposeBag);
        // Whoever leaves hasn't answered.
        popup.PopupActiveStream.Where(isActive => !isActive).Subscribe(_ => AskWhenTouched()).AddToDisposeBag(disposeBag);
        popup.AcceptStream.Subscribe(isAccepted =>
        {
            if (!isAccepted)
                boosts.TryDequeue(out _);
            AskAfter(restaurant.WhenFree(Occupant.Chops));
        }).AddToDisposeBag(disposeBag);
    }

    public IEnumerable<Modifier> Boosts => boosts.Select(waiting => waiting.Boost);

    /// <summary>One that was just won.</summary>
    public void Add(Modifier boost, Action start)
    {
        boosts.Enqueue((boost, start));
        // Who is about to leave is asked in the next country.
        AskAfter(restaurant.WhenFree(Occupant.Chops | Occupant.Sky));
    }

    /// <summary>One that was won before the game was left.</summary>
    public void Restore(Modifier boost, Action start)
    {
        boosts.Enqueue((boost, start));
        AskWhenTouched();
    }

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>Keys don't count: Escape leads out of the question.</summary>
    private void AskWhenTouched() => AskAfter(interactions.InteractionDetectionStream.Where(_ => !Stage.Current.Keyboard.WasUsed).Take(1)
        .SelectMany(_ => restaurant.WhenFree()));

    private void AskAfter(IObservable<Unit> moment) => nextQuestion.Disposable = boosts.Count == 0 ? null : moment.Subscribe(_ => Ask());

    private void Ask() => popup.OpenPopup((int)boosts.Peek().Boost.ValueWithBonus, () =>
    {
        if (boosts.TryDequeue(out var next))
            next.Start();
    });
}
