using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Popups;

/// <summary>
/// Knows whether a popup is open and tells those who follow it: its sound, the stack, its view, the features, in the order
/// in which they subscribed. To show or hide a popup, call this and nothing else.
/// </summary>
public abstract class BasePopupViewModel : IDisposable
{
    private const string OpenSound = "Audio/SFXSmall/popup_open";
    private const string CloseSound = "Audio/SFXSmall/popup_close";
    private readonly Subject<bool> popupActiveSubject = new();
    private readonly Subject<Unit> expectedSubject = new();
    private readonly Subject<Unit> contentsChangeSubject = new();
    private readonly Subject<Unit> popupShowAnimationEndSubject = new();
    private readonly Subject<Unit> popupHideAnimationEndSubject = new();

    protected readonly DisposeBag disposeBag = new();
    protected readonly IAudioManager audioManager;

    protected BasePopupViewModel(IAudioManager audioManager)
    {
        this.audioManager = audioManager;
        new OnActionBoolSfxCreator(audioManager, OpenSound, CloseSound).SetActivationStream(PopupActiveStream).AddToDisposeBag(disposeBag);
    }

    /// <summary>The popup is wanted open. Its view may still be on its way.</summary>
    public bool IsActive { get; private set; }

    /// <summary>From the opening until the show animation has ended.</summary>
    public bool IsOpening { get; private set; }

    /// <summary>The popup will open soon.</summary>
    public IObservable<Unit> ExpectedStream => expectedSubject.AsObservable();

    public IObservable<bool> PopupActiveStream => popupActiveSubject.AsObservable();

    /// <summary>The open popup was opened once more, maybe with other contents.</summary>
    public IObservable<Unit> ContentsChangeStream => contentsChangeSubject.AsObservable();

    public IObservable<Unit> PopupShowAnimationEndStream => popupShowAnimationEndSubject.AsObservable();

    public IObservable<Unit> PopupHideAnimationEndStream => popupHideAnimationEndSubject.AsObservable();

    /// <summary>Has its view made while the player still waits for something else, so that opening it is less work.</summary>
    public virtual void Expect() => expectedSubject.OnNext(Unit.Default);

    public virtual void OpenPopup()
    {
        if (IsActive)
        {
            contentsChangeSubject.OnNext(Unit.Default);
            return;
        }
        IsActive = true;
        IsOpening = true;
        popupActiveSubject.OnNext(true);
    }

    public virtual void HidePopup()
    {
        if (!IsActive)
            return;
        IsActive = false;
        popupActiveSubject.OnNext(false);
    }

    /// <summary>Lets the view show itself. If it can't, the popup closes: nobody else could, and a purchase would wait for that.</summary>
    public void ShowBy(Action view)
    {
        try
        {
            view();
        }
        catch
        {
            // By then, all have heard of the opening.
            Stage.Current.Post(HidePopup);
            throw;
        }
    }

    /// <summary>Called by the view.</summary>
    public void OnPopupShowAnimationEnd()
    {
        IsOpening = false;
        popupShowAnimationEndSubject.OnNext(Unit.Default);
    }

    /// <summary>Called by the view.</summary>
    public void OnPopupHideAnimationEnd() => popupHideAnimationEndSubject.OnNext(Unit.Default);

    protected ReactiveButtonViewModel ButtonThat(Action acts)
    {
        var button = new ReactiveButtonViewModel();
        button.ButtonTapStream.Subscribe(_ => acts()).AddToDisposeBag(disposeBag);
        return button;
    }

    public virtual void Dispose()
    {
        expectedSubject.OnCompleted();
        popupActiveSubject.OnCompleted();
        contentsChangeSubject.OnCompleted();
        popupShowAnimationEndSubject.OnCompleted();
        popupHideAnimationEndSubject.OnCompleted();
        disposeBag.ClearDisposables();
        GC.SuppressFinalize(this);
    }
}
