namespace Sizzlecrest.Ui.Popups;

/// <summary>The popups of the main scene: which are open, in which order, and how they close together.</summary>
public interface IPopupsManager
{
    bool IsPopupsStackPopulated { get; }

    /// <summary>Starts with the current value.</summary>
    IObservable<bool> ActivePopupsStackPopulatedStream { get; }

    /// <summary>
    /// Whether a popup lies over restaurant and menu, or several are closing or coming back: others wait until all have done so.
    /// Cards of the menu are none. Starts with the current value.
    /// </summary>
    IObservable<bool> WindowOpenStream { get; }

    /// <summary>Takes in a popup. Its view is made from the template when it first opens, or is expected.</summary>
    void AddPopup<T>(T popup, Func<SceneObject> template, PopupPlace? place = null) where T : BasePopupViewModel;

    /// <summary>Takes in a popup whose view its feature makes.</summary>
    void RegisterPopup<T>(T popup) where T : BasePopupViewModel;

    void DeregisterPopup<T>(T popup) where T : BasePopupViewModel;

    /// <summary>Whether <see cref="OpenPreviouslyActivePopups"/> would open anything.</summary>
    bool HasPreviouslyActivePopups(int numberOfPopupsToIgnore);

    void OpenPreviouslyActivePopups(int numberOfPopupsToIgnore);

    /// <summary>Closes every open popup, the newest first, then calls back.</summary>
    void CloseAllActivePopups(Action? onPopupsClosedAction);
}

public sealed class PopupsManager(IPopupViews views, IScreenBlocker screenBlocker) : IPopupsManager, IDisposable
{
    private readonly PopupsStackManager stack = new(screenBlocker);
    private readonly BehaviorSubject<int> openWindows = new(0);

    public bool IsPopupsStackPopulated => stack.IsPopupsStackPopulated;

    public IObservable<bool> ActivePopupsStackPopulatedStream => stack.ActivePopupsStackPopulatedStream;

    public IObservable<bool> WindowOpenStream => openWindows.CombineLatest(stack.MovingStream, (count, isMoving) => count > 0 || isMoving).DistinctUntilChanged();

    public void AddPopup<T>(T popup, Func<SceneObject> template, PopupPlace? place = null) where T : BasePopupViewModel
    {
        place ??= new();
        if (place.IsOnStack)
            stack.RegisterPopup(popup);
        popup.PopupActiveStream.Subscribe(isActive => openWindows.OnNext(openWindows.Value + (isActive ? 1 : -1)));
        views.MakeOnFirstOpening(popup, template, place);
    }

    public void RegisterPopup<T>(T popup) where T : BasePopupViewModel => stack.RegisterPopup(popup);

    public void DeregisterPopup<T>(T popup) where T : BasePopupViewModel => stack.DeregisterPopup(popup);

    public bool HasPreviouslyActivePopups(int numberOfPopupsToIgnore) => stack.HasPreviouslyActivePopups(numberOfPopupsToIgnore);

    public void OpenPreviouslyActivePopups(int numberOfPopupsToIgnore) => stack.OpenPreviouslyActivePopups(numberOfPopupsToIgnore);

    public void CloseAllActivePopups(Action? onPopupsClosedAction) => stack.CloseAllActivePopups(onPopupsClosedAction);

    public void Dispose() => stack.Dispose();
}
