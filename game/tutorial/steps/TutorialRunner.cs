using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Tutorial.Sections;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Core.Common.ObservableHelpers;

namespace Sizzlecrest.Tutorial;

/// <summary>Leads a new player through the script, step by step, and goes on where they left.</summary>
public sealed class TutorialRunner : IDisposable
{
    private readonly TutorialCast cast;
    private readonly TutorialProgressManager progress;
    private readonly Intermission intermission;
    private readonly Occupancy restaurant;
    private readonly IDisposable run;

    public TutorialRunner(
        TutorialCast cast,
        TutorialProgressManager progress,
        Intermission intermission,
        Occupancy restaurant,
        IGameLoading gameLoading,
        IScenesManagementCenter scenes)
    {
        (this.cast, this.progress, this.intermission, this.restaurant) = (cast, progress, intermission, restaurant);
        // Nobody hops in behind the loading screen.
        var isVisible = scenes.LoadingStateStream.Where(state => state == SceneLoadingState.Unloaded);
        // A step that fails stays the current one, so that the next start tries it again.
        run = gameLoading.DataLoadingFinishedStream.Take(1).Do(_ => Rehearse()).SelectMany(_ => isVisible.Take(1)).SelectMany(_ => Run()).Subscribe(_ => { }, Report);
    }

    public void Dispose() => run.Dispose();

    /// <summary>Popups are made while nobody looks: a slow machine would show their words before their panels.</summary>
    private void Rehearse()
    {
        foreach (var popup in (BasePopupViewModel[])[cast.Mission, cast.MissionCompleted, cast.DecorationUnlocked])
            popup.Expect();
    }

    private IObservable<Unit> Run()
    {
        var script = new TutorialScript(cast);
        var left = StepsFrom(progress.CurrentStepId, script.Steps);
        if (left is [var first, ..])
            progress.ResumeAt(first);
        var stillNeeded = InOrder(script.Steps.Except(left).SelectMany(step => step.LongTermRequirements));
        return stillNeeded.Merge(Observable.Concat(
            Play(script.Missions.Intersect(left)), Do(progress.AfterMissionsOver),
            Play(script.Decoration.Intersect(left)), Do(progress.EnterFreeMode),
            Play(script.Cooking.Intersect(left)), Do(progress.CompleteTutorial)));
    }

    /// <summary>All of them for a new player, none behind a step that nobody knows any more.</summary>
    private static List<TutorialStep> StepsFrom(string? identifier, List<TutorialStep> steps)
    {
        if (string.IsNullOrEmpty(identifier))
            return steps;
        var first = steps.FindIndex(step => step.Identifier == identifier);
        if (first < 0)
            return [];
        return steps[(steps[first].ResumesOneEarlier ? first - 1 : first)..];
    }

    private IObservable<Unit> Play(IEnumerable<TutorialStep> steps) => InOrder(steps.Select(Play));

    private IObservable<Unit> Play(TutorialStep step) => Observable.Defer(() =>
    {
        progress.OnStepBegin(step);
        var shown = new List<TutorialExtra>();
        var guidance = Observable.Defer(() =>
        {
            // What is lit can be used before the last word about it is said. Whoever was so quick isn't told any more.
            var isMet = false;
            var showing = ByPriority(step.Extras, extra => isMet ? Observable.Empty<Unit>() : Do(() => shown.Add(extra)).Concat(extra.Show)).Replay();
            return Observable.Using(showing.Connect, _ => Observable.Concat(
                InOrder(step.Conditions).TakeUntil(showing).Do(_ => { }, () => isMet = true),
                Blocked(showing.Concat(Observable.Defer(() => HideAll(shown))))));
        });
        return Blocked(InOrder(step.Requirements.Select(intermission.IsOver.IgnoreElements().Concat))).Concat(Observable.Defer(() => IsDone(step) ? Observable.Empty<Unit>() : guidance))
            .Catch((Exception fault) => HideAll(shown).Catch(Observable.Empty<Unit>()).Concat(Observable.Throw<Unit>(fault)));
    });

    /// <summary>Nobody is told to do what they have done already.</summary>
    private static bool IsDone(TutorialStep step)
    {
        var isDone = false;
        InOrder(step.Conditions).Subscribe(_ => { }, () => isDone = true).Dispose();
        return isDone;
    }

    /// <summary>Nobody can touch the screen meanwhile.</summary>
    private IObservable<Unit> Blocked(IObservable<Unit> work) => Observable.Using(intermission.Block, _ => work);

    private static IObservable<Unit> InOrder(IEnumerable<IObservable<Unit>> parts) => Observable.Concat(parts).IgnoreElements();

    /// <summary>Nobody lingers: whoever has tapped wants to go on.</summary>
    private static IObservable<Unit> HideAll(IEnumerable<TutorialExtra> extras) => extras.Select(extra => extra.Hide).Merge().IgnoreElements();

    /// <summary>Those of one priority together.</summary>
    private static IObservable<Unit> ByPriority(IEnumerable<TutorialExtra> extras, Func<TutorialExtra, IObservable<Unit>> part) =>
        InOrder(extras.GroupBy(extra => extra.Priority).OrderByDescending(group => group.Key).Select(group => Observable.Defer(() => group.Select(part).Merge())));

    private void Report(Exception fault)
    {
        ErrorReporting.ReportException("Tutorial failed", $"{progress.CurrentStepId}: {fault.Message}", fault.StackTrace ?? "");
        // Whoever only had the pots explained goes on without that.
        if (progress.IsTutorialInFreeMode)
            restaurant.Set(Occupant.Guide, false);
    }
}
