using System.Reactive.Disposables;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Reports for how many whole seconds a popup was open, each time it closes. It lives as long as the popup.</summary>
public sealed class TimeInPopupTracker
{
    private const float TimeTick = 1;
    private readonly SerialDisposable timeTracker = new();
    private readonly string popupName;
    private float timeSpentInPopup;

    public TimeInPopupTracker(string popupName, BasePopupViewModel trackedPopup)
    {
        this.popupName = popupName;
        trackedPopup.PopupActiveStream.Subscribe(isActive =>
        {
            if (isActive)
                StartCounting();
            else
                StopCounting();
        }, timeTracker.Dispose);
    }

    private void StartCounting()
    {
        timeSpentInPopup = 0;
        timeTracker.Disposable = Observable.Interval(TimeSpan.FromSeconds(TimeTick), Stage.Current.Scheduler)
            .Subscribe(_ => timeSpentInPopup += TimeTick);
    }

    private void StopCounting()
    {
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new UITimeSpentInPopupAnalyticsEvent(popupName, timeSpentInPopup));
        timeTracker.Disposable = null;
    }
}
