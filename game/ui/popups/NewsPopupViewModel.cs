using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Tells of things that the player has earned: one after the other, each once nobody else has the restaurant.</summary>
public abstract class NewsPopupViewModel<T> : TwoOptionsPopupViewModel where T : class
{
    /// <summary>Whoever buys twenty levels at once hears of the last ones: the menu marks them all.</summary>
    private const int MostAtOnce = 3;

    private readonly Queue<T> waiting = [];
    private readonly Occupancy restaurant;

    protected NewsPopupViewModel(Occupancy restaurant, IAudioManager audioManager)
        : base(audioManager) => this.restaurant = restaurant;

    /// <summary>Who has the restaurant while these news can wait.</summary>
    protected virtual Occupant Others => Occupant.Undisturbed;

    /// <summary>What the popup tells of.</summary>
    public T? Unlocked { get; private set; }

    /// <param name="thing">What was earned.</param>
    /// <param name="isUrgent">Told even before another popup.</param>
    public void Announce(T thing, bool isUrgent = false)
    {
        if (isUrgent && !IsActive && !restaurant.Has(Others & ~(Occupant.Popup | Occupant.Card)))
        {
            Show(thing);
            return;
        }
        waiting.Enqueue(thing);
        if (waiting.Count > MostAtOnce)
            waiting.Dequeue();
        restaurant.WhenFree(Others | Occupant.Prize).Subscribe(_ => ShowNext()).AddToDisposeBag(disposeBag);
    }

    /// <summary>Without news there is nothing to tell.</summary>
    public override void OpenPopup()
    {
        if (Unlocked is not null)
            base.OpenPopup();
    }

    /// <summary>Whoever has found and claimed it meanwhile knows.</summary>
    protected abstract bool IsClaimed(T thing);

    private void ShowNext()
    {
        while (waiting.TryDequeue(out var thing))
        {
            if (IsClaimed(thing))
                continue;
            Show(thing);
            return;
        }
    }

    private void Show(T thing)
    {
        Unlocked = thing;
        OpenPopup();
    }
}
