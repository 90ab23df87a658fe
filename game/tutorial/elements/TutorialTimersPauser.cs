using System.Reactive.Linq;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>
/// Holds what would come by itself while the player is shown around: from the start until free mode, and once more while the
/// first pots are explained.
/// </summary>
public sealed class TutorialTimersPauser : IDisposable
{
    private readonly ITimer[] timersToPause;
    private readonly DisposeBag timerPausingSubscriptions = new();
    private readonly DisposeBag disposeBag = new();
    private bool isPaused;

    public TutorialTimersPauser(ITimeManager timeManager, ITutorialProgress tutorialProgress)
    {
        var timers = timeManager.TimersHolder;
        timersToPause = [timers.InactivityTimer, timers.SleepModeTimer, timers.WhatsCookingTimer, timers.ServingPlatterTimer, timers.PhoneTimer];
        KeepTimersPaused();
        tutorialProgress.TutorialFreeModeStream.Merge(tutorialProgress.TutorialCompletedStream).Subscribe(_ => UnpauseTimers()).AddToDisposeBag(disposeBag);
    }

    public void KeepTimersPaused()
    {
        if (isPaused)
            return;
        isPaused = true;
        foreach (var timer in timersToPause)
        {
            timer.TriggerPause(true);
            // Whoever else held it releases it without asking.
            timer.TimerPausedStream.Where(isStillPaused => !isStillPaused).Subscribe(_ => timer.TriggerPause(true)).AddToDisposeBag(timerPausingSubscriptions);
        }
    }

    public void Dispose()
    {
        timerPausingSubscriptions.ClearDisposables();
        disposeBag.ClearDisposables();
    }

    private void UnpauseTimers()
    {
        if (!isPaused)
            return;
        isPaused = false;
        timerPausingSubscriptions.ClearDisposables();
        foreach (var timer in timersToPause)
            timer.TriggerPause(false);
    }
}
