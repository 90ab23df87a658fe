using System.Reactive.Disposables;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Popups;

/// <summary>Keeps the player from playing while progress is on its way: what happened now would be in no save.</summary>
public sealed class AccountAtWorkPopupViewModel(IAudioManager audioManager, IScreenBlocker screenBlocker) : BasePopupViewModel(audioManager)
{
    /// <summary>Mostly it's over sooner, and a popup would only flash.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(.6);

    private readonly SerialDisposable opening = new();
    private bool isAtWork;

    public void Begin()
    {
        SetAtWork(true);
        opening.Disposable = Observable.Timer(Patience, Stage.Current.Scheduler).Subscribe(_ => OpenPopup());
    }

    public void End()
    {
        opening.Disposable = null;
        HidePopup();
        SetAtWork(false);
    }

    public override void Dispose()
    {
        opening.Dispose();
        base.Dispose();
    }

    private void SetAtWork(bool value)
    {
        if (isAtWork == value)
            return;
        isAtWork = value;
        screenBlocker.SetUiBlocking(value).Subscribe();
    }
}

public sealed class AccountAtWorkPopupView : BasePopupView<AccountAtWorkPopupViewModel>
{
    public static SceneObject Build() => Popup(
            Scene("account").Breathing(),
            Column(Label(ScriptLocalization.POPUP_AUTHENTICATION_INFO.AT_WORK, Theme.Story)).Padded(new(0, 0, 0, 24)))
        .With<AccountAtWorkPopupView>();
}
