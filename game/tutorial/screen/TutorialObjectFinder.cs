using System.Collections;
using System.Reactive.Disposables;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Finds what the tutorial speaks of by its name.</summary>
public interface ITutorialObjectFinder
{
    /// <summary>The object arrives one frame later; until then nobody can touch the screen.</summary>
    IObservable<SceneObject> GetReference(string rootName, string? partName = null);
}

/// <summary>Looks anew each time, so that it never hands out what has been replaced meanwhile.</summary>
public sealed class TutorialObjectFinder(IScreenBlocker screenBlocker) : ITutorialObjectFinder
{
    /// <summary>Menu and popups are made bit by bit: what isn't there yet may come.</summary>
    private const double SecondsToWait = 3;

    public IObservable<SceneObject> GetReference(string rootName, string? partName = null) => Observable.Create<SceneObject>(observer =>
    {
        var block = screenBlocker.Block();
        var search = Stage.Current.Routines.Start(null, Search());
        return new CompositeDisposable(Disposable.Create(search.Stop), block);

        IEnumerator Search()
        {
            var end = Stage.Current.Time.UnscaledNow + SecondsToWait;
            SceneObject? found = null;
            while (found is null && Stage.Current.Time.UnscaledNow < end)
            {
                yield return null;
                found = Find(rootName, partName);
            }
            block.Dispose();
            if (found is null)
            {
                observer.OnError(new InvalidOperationException(FailureFor(rootName, partName)));
                yield break;
            }
            observer.OnNext(found);
            observer.OnCompleted();
        }
    });

    private static SceneObject? Find(string rootName, string? partName) =>
        partName is null ? FindRoot(rootName) : FindRoot(rootName) is { } root ? Below(root, partName).FirstOrDefault() : null;

    /// <summary>What is shown comes first, but the cells of a closed card are found, too.</summary>
    private static SceneObject? FindRoot(string name) =>
        Stage.Current.AllRoots().SelectMany(top => Below(top, name)).OrderByDescending(found => found.IsActive).FirstOrDefault();

    private static IEnumerable<SceneObject> Below(SceneObject top, string name) =>
        top.GetAllInChildren<UiRect>(alsoInactive: true).Where(rect => rect.Name == name).Select(rect => rect.Owner);

    private static string FailureFor(string rootName, string? partName) => partName is null || FindRoot(rootName) is null
        ? "Couldn't find reference to specified object: " + rootName
        : "Couldn't find reference to specified element: " + partName;
}
