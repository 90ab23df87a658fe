using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Persistence;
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
    private ITutorialProgress tutorialProgress = null!;

    /// <summary>Whose restaurant this is. It earns for a moment yet when the player has chosen another country.</summary>
    private Country country;

    public void ConstructWithInjection(
        IEnumerable<IEventTracker> trackers, ITravelAgency travelAgency, ITutorialProgress tutorialProgress, IGameLoading gameLoading)
    {
        gameLoading.DataLoadingFinishedStream.Subscribe(_ => country = travelAgency.CurrentCountry);
        this.trackers = [.. trackers];
        this.tutorialProgress = tutorialProgress;
    }

    public void ReportEventWithType(InternalEventType eventType, double value = 1) => ReportEvent(new(eventType, value, country));

    public void ReportRegionChange(int id) => ReportEvent(new(InternalEventType.RegionChange, 1, country) { RegionId = id });

    public void ReportInvestment(InternalEventType eventType, int investmentIndex, double value = 1) =>
        ReportEvent(new(eventType, value, country) { InvestmentIndex = investmentIndex });

    public void ReportCkgOwn(CkgType ckgType) => ReportEvent(new(InternalEventType.CkgOwn, 1, country) { CkgType = ckgType });

    public void ReportUnlockPuzzle(CofPuzzleType puzzleType) =>
        ReportEvent(new(InternalEventType.PuzzleUnlock, 1, country) { PuzzleType = puzzleType });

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
        if (country != Country.none)
            ReportEventWithType(InternalEventType.Update);
    }
}
