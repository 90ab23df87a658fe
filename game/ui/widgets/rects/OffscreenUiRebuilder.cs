using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>
/// Lets a new popup or card settle where nobody sees it: its widgets wake up, texts are measured, pictures painted.
/// It stays below its parent, whose size it needs.
/// </summary>
public sealed class OffscreenUiRebuilder : Component
{
    private const int Frames = 4;
    private static readonly Vector2 FarAway = new(9999);

    /// <summary>Ends when the object is back in its place, switched off and ready to be animated.</summary>
    public static IObservable<Unit> Settle(SceneObject made)
    {
        var animator = made.Require<Animator>();
        animator.IsEnabled = false;
        return made.Add<OffscreenUiRebuilder>().Rebuild().Do(_ => { }, () => animator.IsEnabled = true);
    }

    private IObservable<Unit> Rebuild()
    {
        var rebuildSubject = new AsyncSubject<Unit>();
        Stage.Routines.Start(null, Rebuild(rebuildSubject));
        return rebuildSubject;
    }

    private IEnumerator Rebuild(AsyncSubject<Unit> rebuildSubject)
    {
        var rect = Owner.Require<UiRect>();
        var objectCachedPosition = rect.AnchoredPosition;
        rect.AnchoredPosition += FarAway;
        Owner.SetActive(true);
        for (var frame = 0; frame < Frames; frame++)
            yield return null;
        if (!IsDestroyed)
        {
            rect.LayOutNow();
            rect.AnchoredPosition = objectCachedPosition;
            Owner.SetActive(false);
            Remove();
        }
        rebuildSubject.OnCompleted();
    }
}
