using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Commentary;

/// <summary>Whoever wants the chef to say something.</summary>
public interface ICommentaryPopupViewModel
{
    IObservable<bool> PopupActiveStream { get; }

    /// <summary>Takes the place of what he is saying.</summary>
    void SetNewModel(string commentary);
}

/// <summary>The chef's speech bubble. It is no popup of the stack: it closes nothing, and the restaurant behind it can be played.</summary>
public sealed class CommentaryPopupViewModel : ICommentaryPopupViewModel, IDisposable
{
    private const double DisplaySeconds = 10;
    private const Occupant MakesRoomFor = Occupant.Popup | Occupant.Card;
    private readonly Subject<Unit> newModelSubject = new();
    private readonly Subject<Unit> typewriterTapSubject = new();
    private readonly Subject<Unit> typewritingFinishSubject = new();
    private readonly Subject<bool> popupActiveSubject = new();
    private readonly Subject<bool> asideSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly ITimer displayCommentaryTimer;
    private readonly Occupancy restaurant;
    private bool isTyped;
    private bool isMissed;
    private bool stays;

    public CommentaryPopupViewModel(ITimeManager timeManager, Occupancy restaurant, ISleepModeSystem? sleepModeSystem = null)
    {
        this.restaurant = restaurant;
        displayCommentaryTimer = timeManager.TimersHolder.DisplayCommentaryTimer;
        displayCommentaryTimer.Initialize(timeManager, DisplaySeconds, () => SetActive(false));
        // What he was saying when a popup came he says again when it has gone; what he had said already stays as long as it would have.
        restaurant.WatchAside(MakesRoomFor).Subscribe(SetAside).AddToDisposeBag(disposeBag);
        // Chops and orders are counted where his bubble hangs.
        restaurant.Watch(Occupant.Mirror | Occupant.Pots | Occupant.Sky | Occupant.Chops | Occupant.Ticket | Occupant.Order)
            .Merge(sleepModeSystem?.SleepModeActiveStream ?? Observable.Empty<bool>())
            .Where(isSilenced => isSilenced && IsActive).Subscribe(_ => SetActive(false)).AddToDisposeBag(disposeBag);
    }

    public bool IsActive { get; private set; }

    /// <summary>The bubble makes room for a popup or a card. What is typed meanwhile is typed unseen.</summary>
    public bool IsAside { get; private set; }

    /// <summary>Seconds between two letters.</summary>
    public float AppearingDelay => .017f;

    public string TextToDisplay { get; private set; } = "";

    public IObservable<Unit> NewModelStream => newModelSubject.AsObservable();

    /// <summary>Shows the whole line at once.</summary>
    public IObservable<Unit> TypewriterTapStream => typewriterTapSubject.AsObservable();

    public IObservable<Unit> TypewritingFinishStream => typewritingFinishSubject.AsObservable();

    public IObservable<bool> PopupActiveStream => popupActiveSubject.AsObservable();

    /// <summary>The bubble makes room, or comes back as it was.</summary>
    public IObservable<bool> AsideStream => asideSubject.AsObservable();

    public void SetNewModel(string commentary) => SetNewModel(commentary, stays: false);

    /// <param name="commentary">What he says.</param>
    /// <param name="stays">Until somebody closes it.</param>
    public void SetNewModel(string commentary, bool stays)
    {
        if (string.IsNullOrWhiteSpace(commentary))
            return;
        // A new remark has waited for its moment, and needn't wait for the return of an old one.
        IsAside = restaurant.Has(MakesRoomFor);
        (TextToDisplay, isTyped, isMissed, this.stays) = (commentary, false, IsAside, stays);
        SetActive(true);
        newModelSubject.OnNext(Unit.Default);
    }

    public void SetActive(bool isActive)
    {
        IsActive = isActive;
        displayCommentaryTimer.DisableCountdown();
        popupActiveSubject.OnNext(isActive);
    }

    /// <summary>The first tap finishes the line, the next one closes the bubble.</summary>
    public void OnTap()
    {
        var wasTyped = isTyped;
        typewriterTapSubject.OnNext(Unit.Default);
        if (wasTyped)
            SetActive(false);
    }

    /// <summary>Called by the view.</summary>
    public void NotifyTextAnimationWasFinished()
    {
        isTyped = true;
        typewritingFinishSubject.OnNext(Unit.Default);
        if (!stays)
            displayCommentaryTimer.StartCountdown();
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void SetAside(bool isAside)
    {
        displayCommentaryTimer.TriggerPause(isAside);
        if (IsAside == isAside)
            return;
        IsAside = isAside;
        isMissed |= isAside && !isTyped;
        if (!isAside && isMissed && IsActive)
            SetNewModel(TextToDisplay, stays);
        else
            asideSubject.OnNext(isAside);
    }
}
