using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Progress.Tracking;

/// <summary>Hands on what has happened in the game to whoever counts it.</summary>
public interface IEventManager
{
    /// <summary>Something without a detail, in the current country.</summary>
    void ReportEventWithType(InternalEventType eventType, double value = 1);

    void ReportRegionChange(int id);

    void ReportInvestment(InternalEventType eventType, int investmentIndex, double value = 1);

    void ReportCkgOwn(CkgType ckgType);

    void ReportUnlockPuzzle(CofPuzzleType puzzleType);
}

public interface IEventTracker
{
    void ReportEvent(InternalEvent happened);
}

public sealed class EventManager : Component, IEventManager
{
    private IReadOnlyList<IEventTracker> trackers = [];
    private ITravelAgency travelAgency = null!;
    private ITutorialProgress tutorialProgress = null!;
    private bool isLoaded;

    private Country CurrentCountry => travelAgency.CurrentCountry;

    public void ConstructWithInjection(
        IEnumerable<IEventTracker> trackers, ITravelAgency travelAgency, ITutorialProgress tutorialProgress, IGameLoading gameLoading)
    {
        gameLoading.DataLoadingFinishedStream.Subscribe(_ => isLoaded = true);
        this.trackers = [.. trackers];
        this.travelAgency = travelAgency;
        this.tutorialProgress = tutorialProgress;
    }

    public void ReportEventWithType(InternalEventType eventType, double value = 1) => ReportEvent(new(eventType, value, CurrentCountry));

    public void ReportRegionChange(int id) => ReportEvent(new(InternalEventType.RegionChange, 1, CurrentCountry) { RegionId = id });

    public void ReportInvestment(InternalEventType eventType, int investmentIndex, double value = 1) =>
        ReportEvent(new(eventType, value, CurrentCountry) { InvestmentIndex = investmentIndex });

    public void ReportCkgOwn(CkgType ckgType) => ReportEvent(new(InternalEventType.CkgOwn, 1, CurrentCountry) { CkgType = ckgType });

    public void ReportUnlockPuzzle(CofPuzzleType puzzleType) =>
        ReportEvent(new(InternalEventType.PuzzleUnlock, 1, CurrentCountry) { PuzzleType = puzzleType });

    public void ReportEvent(InternalEvent happened)
    {
        // The first session asks for quick taps: they are no achievement yet.
        if (happened.Type == InternalEventType.TapFastEnd && !tutorialProgress.IsTutorialCompleted)
            return;
        foreach (var tracker in trackers)
            tracker.ReportEvent(happened);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isLoaded)
            ReportEventWithType(InternalEventType.Update);
    }
}
