using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;

namespace Sizzlecrest.Tutorial;

/// <summary>Notes how far the player has been led, and tells whoever waits for it.</summary>
/// <param name="progress">As it was loaded, and as it will be saved.</param>
/// <param name="timeManager">When it happened.</param>
public sealed class TutorialProgressManager(TutorialProgressDataV1 progress, ITimeManager timeManager) : ITutorialProgress
{
    private readonly ReplaySubject<Unit> afterMissionsSubject = new(1);
    private readonly ReplaySubject<Unit> freeModeSubject = new(1);
    private readonly ReplaySubject<Unit> completedSubject = new(1);
    private readonly Subject<Unit> stepSubject = new();

    public bool AreMissionsOver => progress.AreTutorialMissionsOver;

    public bool IsTutorialInFreeMode => progress.IsTutorialFreeMode;

    public bool IsTutorialCompleted => progress.IsTutorialCompleted;

    /// <summary>The step that began last; null before the first.</summary>
    public string? CurrentStepId => progress.CurrentStepId;

    public IObservable<Unit> TutorialAfterMissionStream => afterMissionsSubject.AsObservable();

    public IObservable<Unit> TutorialFreeModeStream => freeModeSubject.AsObservable();

    public IObservable<Unit> TutorialCompletedStream => completedSubject.AsObservable();

    public IObservable<Unit> OnStepEndStream => stepSubject.AsObservable();

    /// <summary>Whoever goes back to a step has not ended the one that they left.</summary>
    public void ResumeAt(TutorialStep step) => progress.CurrentStepId = step.Identifier;

    public void OnStepBegin(TutorialStep step)
    {
        if (!string.IsNullOrEmpty(CurrentStepId) && CurrentStepId != step.Identifier)
            AnalyticsEventReportingSystem.ReportAnalyticsEvent(new TutorialStepEndAnalyticsEvent(CurrentStepId, timeManager.TimeSpentInGame));
        stepSubject.OnNext(Unit.Default);
        progress.CurrentStepId = step.Identifier;
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new TutorialStepStartAnalyticsEvent(step.Identifier, timeManager.TimeSpentInGame));
    }

    public void AfterMissionsOver()
    {
        progress.AreTutorialMissionsOver = true;
        Announce(afterMissionsSubject);
    }

    public void EnterFreeMode()
    {
        progress.IsTutorialFreeMode = true;
        Announce(freeModeSubject);
    }

    public void CompleteTutorial()
    {
        progress.IsTutorialCompleted = true;
        Announce(completedSubject);
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new TutorialEndAnalyticsEvent(timeManager.TimeSpentInGame));
    }

    private static void Announce(ReplaySubject<Unit> subject)
    {
        subject.OnNext(Unit.Default);
        subject.OnCompleted();
    }
}
