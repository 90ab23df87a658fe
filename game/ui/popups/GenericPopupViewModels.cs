using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Popups;

/// <summary>A popup with one button.</summary>
public abstract class InfoPopupViewModel(IAudioManager audioManager) : BasePopupViewModel(audioManager)
{
    public ReactiveButtonViewModel CreateViewModelForConfirmButton() => ButtonThat(OnButtonTap);

    protected virtual void OnButtonTap() => HidePopup();
}

/// <summary>A popup with one button, after which the game goes on: once, whoever closes it, for each who has opened it.</summary>
public abstract class InfoPopupWithSequelViewModel(IAudioManager audioManager) : InfoPopupViewModel(audioManager), IAutomaticallyClosing
{
    private Action? sequel;

    public override void HidePopup()
    {
        base.HidePopup();
        var next = sequel;
        sequel = null;
        next?.Invoke();
    }

    public void DismissAutomatically() => HidePopup();

    protected void OpenPopup(Action? sequel)
    {
        this.sequel += sequel;
        OpenPopup();
    }
}

/// <summary>A popup that asks: accept or decline. By the time the answer is heard, the popup is already hidden.</summary>
public abstract class TwoOptionsPopupViewModel(IAudioManager audioManager) : BasePopupViewModel(audioManager)
{
    private readonly Subject<bool> acceptSubject = new();

    public IObservable<bool> AcceptStream => acceptSubject.AsObservable();

    public ReactiveButtonViewModel CreateViewModelForAcceptButton() => ButtonThat(() => PushResponse(true));

    public ReactiveButtonViewModel CreateViewModelForDeclineButton() => ButtonThat(() => PushResponse(false));

    protected virtual void OnAccept() => HidePopup();

    protected virtual void OnDecline() => HidePopup();

    /// <summary>Answers in the player's place, or for a button.</summary>
    protected void PushResponse(bool accepted)
    {
        if (accepted)
            OnAccept();
        else
            OnDecline();
        acceptSubject.OnNext(accepted);
    }
}

/// <summary>A popup before a dimmed background; a press on that background closes it.</summary>
public abstract class BasePopupWithDisablingLayerViewModel(IAudioManager audioManager) : BasePopupViewModel(audioManager)
{
    public DisablingLayerViewModel CreateViewModelForDisablingLayer()
    {
        var layer = new DisablingLayerViewModel();
        layer.TapOnDisalingLayerStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
        return layer;
    }
}
