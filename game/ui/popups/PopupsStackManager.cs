using System.Reactive.Disposables;

namespace Sizzlecrest.Ui.Popups;

/// <summary>
/// Knows the open popups in the order in which they opened, closes them all at once (the newest first, each after the
/// one before has gone, while nobody can touch the screen) and brings them back.
/// </summary>
public sealed class PopupsStackManager(IScreenBlocker screenBlocker) : IDisposable
{
    /// <summary>No popup takes longer to go or to come; whoever waits for one goes on after this.</summary>
    private static readonly TimeSpan LongestAnimation = TimeSpan.FromSeconds(3);

    private readonly BehaviorSubject<bool> activePopupsStackPopulatedSubject = new(false);
    private readonly BehaviorSubject<bool> movingSubject = new(false);
    private readonly List<BasePopupViewModel> activePopups = [];
    private readonly List<BasePopupViewModel> openedWhileClosing = [];
    private readonly Queue<Action?> closeRequests = [];
    private readonly Dictionary<BasePopupViewModel, IDisposable> popupSubscriptions = [];
    private readonly SerialDisposable hideWait = new();
    private readonly SerialDisposable showWait = new();
    private List<BasePopupViewModel> previouslyActivePopups = [];
    private bool arePopupsClosing;

    public int ActivePopupsCount => activePopups.Count;

    /// <summary>How many popups the last close-all has closed, without those that have come back.</summary>
    public int PreviouslyActivePopups => previouslyActivePopups.Count;

    public bool IsPopupsStackPopulated => ActivePopupsCount > 0;

    /// <summary>Starts with the latest value. During a close-all it stays true until the last popup has gone.</summary>
    public IObservable<bool> ActivePopupsStackPopulatedStream => activePopupsStackPopulatedSubject.AsObservable();

    /// <summary>Popups close together or come back, until what follows has opened. Starts with the latest value.</summary>
    public IObservable<bool> MovingStream => movingSubject.DistinctUntilChanged();

    public void RegisterPopup<T>(T popup) where T : BasePopupViewModel =>
        popupSubscriptions[popup] = popup.PopupActiveStream.Subscribe(isActive => OnPopupActive(popup, isActive));

    /// <summary>Follows the popup no longer. If it is open, it stays in the stack.</summary>
    public void DeregisterPopup<T>(T popup) where T : BasePopupViewModel
    {
        if (popupSubscriptions.Remove(popup, out var subscription))
            subscription.Dispose();
    }

    /// <summary>Waits for no popup any more: their views go with the scene.</summary>
    public void Dispose()
    {
        hideWait.Dispose();
        showWait.Dispose();
    }

    private void OnPopupActive(BasePopupViewModel popup, bool isActive)
    {
        if (!arePopupsClosing)
        {
            if (isActive)
                AddPopupToStack(popup);
            else
                RemovePopupFromStack(popup);
        }
        else if (isActive)
            openedWhileClosing.Add(popup);
    }

    private void AddPopupToStack(BasePopupViewModel popup)
    {
        if (activePopups.Contains(popup))
            return;
        if (activePopups.Count == 0)
            activePopupsStackPopulatedSubject.OnNext(true);
        activePopups.Add(popup);
    }

    private void RemovePopupFromStack(BasePopupViewModel popup)
    {
        if (activePopups.Count == 0)
            return;
        if (!activePopups.Remove(popup))
        {
            Log.Error($"Trying to close popup that wasn't opened properly? {popup.GetType()}");
            return;
        }
        if (activePopups.Count == 0)
            activePopupsStackPopulatedSubject.OnNext(false);
    }

    // ---- Closing all

    /// <summary>Closes every open popup, then calls back. Asked again meanwhile, it closes what has opened since, afterwards.</summary>
    public void CloseAllActivePopups(Action? onPopupsClosedAction)
    {
        closeRequests.Enqueue(onPopupsClosedAction);
        if (!arePopupsClosing)
            CloseForNextRequest();
    }

    private void CloseForNextRequest()
    {
        // Nobody comes back any more.
        showWait.Disposable = null;
        movingSubject.OnNext(activePopups.Count > 0);
        var popupsToClose = new Stack<BasePopupViewModel>(activePopups);
        activePopups.Clear();
        previouslyActivePopups = [];
        arePopupsClosing = true;
        screenBlocker.SetUiBlocking(true).Subscribe(_ => CloseNewest(popupsToClose));
    }

    private void CloseNewest(Stack<BasePopupViewModel> popupsToClose)
    {
        hideWait.Disposable = null;
        while (popupsToClose.TryPop(out var popup))
        {
            if (!popup.IsActive)
                continue;
            previouslyActivePopups.Add(popup);
            hideWait.Disposable = EndOf(popup.PopupHideAnimationEndStream, popup, shows: false).Subscribe(_ => CloseNewest(popupsToClose));
            if (popup is IAutomaticallyClosing closing)
                closing.DismissAutomatically();
            else
                popup.HidePopup();
            return;
        }
        EndClosing();
    }

    private void EndClosing()
    {
        activePopupsStackPopulatedSubject.OnNext(false);
        arePopupsClosing = false;
        var opened = openedWhileClosing.ToArray();
        openedWhileClosing.Clear();
        foreach (var popup in opened.Where(popup => popup.IsActive))
            AddPopupToStack(popup);

        var onPopupsClosedAction = closeRequests.Dequeue();
        try
        {
            screenBlocker.SetUiBlocking(false).Subscribe(_ => onPopupsClosedAction?.Invoke());
        }
        finally
        {
            if (!arePopupsClosing)
                movingSubject.OnNext(false);
        }
        if (!arePopupsClosing && closeRequests.Count > 0)
            CloseForNextRequest();
    }

    // ---- Bringing them back

    /// <summary>Whether <see cref="OpenPreviouslyActivePopups"/> would open anything.</summary>
    public bool HasPreviouslyActivePopups(int numberOfPopupsToIgnore) => previouslyActivePopups.Skip(numberOfPopupsToIgnore).Any(popup => popup is not IAutomaticallyClosing);

    /// <summary>Opens what the last close-all closed, the oldest first, without some of the newest.</summary>
    public void OpenPreviouslyActivePopups(int numberOfPopupsToIgnore)
    {
        var newest = Math.Clamp(numberOfPopupsToIgnore, 0, previouslyActivePopups.Count);
        previouslyActivePopups.RemoveRange(0, newest);
        movingSubject.OnNext(true);
        OpenOldest();
    }

    private void OpenOldest()
    {
        showWait.Disposable = null;
        while (previouslyActivePopups.Count > 0)
        {
            var popup = previouslyActivePopups[^1];
            previouslyActivePopups.RemoveAt(previouslyActivePopups.Count - 1);
            // What settled itself when it closed has nothing left to ask.
            if (popup.IsActive || popup is IAutomaticallyClosing)
                continue;
            showWait.Disposable = EndOf(popup.PopupShowAnimationEndStream, popup, shows: true).Subscribe(_ => OpenOldest());
            popup.OpenPopup();
            return;
        }
        movingSubject.OnNext(false);
    }

    /// <summary>The end of an animation. One that was turned round, or that never tells, isn't waited for.</summary>
    private static IObservable<Unit> EndOf(IObservable<Unit> animationEnd, BasePopupViewModel popup, bool shows) => Observable.Merge(
        animationEnd,
        popup.PopupActiveStream.Where(isActive => isActive != shows).Select(_ => Unit.Default),
        Observable.Timer(LongestAnimation, Stage.Current.Scheduler).Select(_ => Unit.Default)).Take(1);
}
