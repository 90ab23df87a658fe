using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Tells of things that the player has earned: one after the other, each once nothing else is open and the chef is dressed.</summary>
public abstract class NewsPopupViewModel<T> : TwoOptionsPopupViewModel where T : class
{
    /// <summary>Whoever buys twenty levels at once hears of the last ones: the menu marks them all.</summary>
    private const int MostAtOnce = 3;

    private static readonly TimeSpan Breath = TimeSpan.FromSeconds(.2);
    private readonly Queue<T> waiting = [];
    private readonly IPopupsManager popupsManager;
    private readonly ICustomizationCanvasViewModel dressingRoom;

    protected NewsPopupViewModel(IPopupsManager popupsManager, ICustomizationCanvasViewModel dressingRoom, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.popupsManager, this.dressingRoom) = (popupsManager, dressingRoom);
        popupsManager.ActivePopupsStackPopulatedStream.Merge(dressingRoom.VisibleStream).Where(isBusy => !isBusy)
            .Delay(Breath, Stage.Current.Scheduler)
            .Where(_ => !popupsManager.IsPopupsStackPopulated && !dressingRoom.IsActive)
            .Subscribe(_ => ShowNext()).AddToDisposeBag(disposeBag);
    }

    /// <summary>What the popup tells of.</summary>
    public T? Unlocked { get; private set; }

    /// <param name="thing">What was earned.</param>
    /// <param name="isUrgent">Told even before another popup.</param>
    public void Announce(T thing, bool isUrgent = false)
    {
        waiting.Enqueue(thing);
        if (waiting.Count > MostAtOnce)
            waiting.Dequeue();
        if (!IsActive && !dressingRoom.IsActive && waiting.Count == 1 && (isUrgent || !popupsManager.IsPopupsStackPopulated))
            ShowNext();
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
            Unlocked = thing;
            OpenPopup();
            return;
        }
    }
}
