using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Follows a popup's view-model: switches its own object on and off and plays the coming and going.</summary>
public abstract class BasePopupView<T> : SubscribingComponent where T : BasePopupViewModel
{
    protected const string ShowState = "Show";
    private readonly Subject<bool> activeSubject = new();

    protected Animator animator = null!;
    protected IPopupAnimationPlayer animationPlayer = null!;

    public T ViewModel { get; private set; } = null!;

    /// <summary>True when the view has opened, false when it starts hiding.</summary>
    public IObservable<bool> ActiveStream => activeSubject.AsObservable();

    /// <summary>Follows a view-model from now on, and no earlier one.</summary>
    public virtual void SetViewModel(T viewModel)
    {
        disposeBag.ClearDisposables();
        ViewModel = viewModel;
        viewModel.PopupActiveStream.Subscribe(SetActive).AddToDisposeBag(disposeBag);
        viewModel.ContentsChangeStream.Subscribe(_ => ShowContents()).AddToDisposeBag(disposeBag);
        animator = Owner.Require<Animator>();
        SetupAnimations();
    }

    public void SetActive(bool isActive)
    {
        if (isActive)
            ViewModel.ShowBy(OpenPopup);
        else
            HidePopup();
    }

    protected void BringToFront() => Owner.SiblingIndex = int.MaxValue;

    protected virtual void SetupAnimations() => Use(new OpenOnlyPopupAnimationPlayer(animator, ShowState));

    protected void Use(IPopupAnimationPlayer player)
    {
        animationPlayer = player;
        player.OpenAnimationEndStream.Subscribe(_ => NotifyAboutShowAnimationEnd()).AddToDisposeBag(disposeBag);
        player.CloseAnimationEndStream.Subscribe(_ => NotifyAboutHideAnimationEnd()).AddToDisposeBag(disposeBag);
    }

    /// <summary>Writes what the view-model says now: at each opening, and when an open popup is given something else.</summary>
    protected virtual void ShowContents() { }

    /// <summary>Comes before the others of its layer, of which one may still be on its way down.</summary>
    protected virtual void OpenPopup()
    {
        BringToFront();
        ShowContents();
        Owner.SetActive(true);
        PlayShowAnimation();
        activeSubject.OnNext(true);
    }

    protected virtual void PlayShowAnimation() => animationPlayer.PlayOpenAnimation();

    protected virtual void HidePopup()
    {
        activeSubject.OnNext(false);
        PlayHideAnimation();
    }

    protected virtual void PlayHideAnimation() => animationPlayer.PlayCloseAnimation();

    protected void NotifyAboutShowAnimationEnd() => ViewModel.OnPopupShowAnimationEnd();

    protected void NotifyAboutHideAnimationEnd()
    {
        Owner.SetActive(false);
        ViewModel.OnPopupHideAnimationEnd();
    }
}
