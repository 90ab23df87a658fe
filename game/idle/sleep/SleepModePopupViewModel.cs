using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Sleep;

/// <summary>Covers the restaurant while it sleeps; its button wakes it.</summary>
public sealed class SleepModePopupViewModel : InfoPopupViewModel
{
    private readonly Subject<Unit> wakeUpButtonTapSubject = new();
    private readonly ISleepModeSystem sleepModeSystem;

    public SleepModePopupViewModel(IAudioManager audioManager, ISleepModeSystem sleepModeSystem, PiniataPopupViewModel piniata) : base(audioManager)
    {
        this.sleepModeSystem = sleepModeSystem;
        sleepModeSystem.SleepModeActiveStream.Where(isAsleep => isAsleep).Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
        // Whoever took long in the shop is back.
        piniata.ReadyToShowStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
    }

    public IObservable<Unit> WakeUpButtonTapStream => wakeUpButtonTapSubject.AsObservable();

    public override void HidePopup()
    {
        // Nobody could wake the restaurant any more.
        if (sleepModeSystem.SleepModeActive)
            sleepModeSystem.DisableSleepMode();
        base.HidePopup();
    }

    protected override void OnButtonTap()
    {
        wakeUpButtonTapSubject.OnNext(Unit.Default);
        sleepModeSystem.DisableSleepMode();
    }
}
