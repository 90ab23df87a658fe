/*
 * Settles marked rectangles in rounds, fitting and arranging each one. A rectangle whose wish
 * changed marks the layout that places it, so changes climb the tree until wishes stop differing
 * or the rounds run out. Marks made during a round go to the other list, which leaves the one
 * being walked untouched.
 */
using System.Diagnostics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>Lays out the rectangles that changed, once a frame. At rest there is nothing to do.</summary>
public sealed class LayoutQueue
{
    /// <summary>Layouts settle in a few rounds; two that contradict each other are left as they are after this many.</summary>
    private const int MostRounds = 60;

    private List<UiRect> marked = [];
    private List<UiRect> running = [];

    internal LayoutQueue() { }

    internal void Mark(UiRect rect)
    {
        if (rect.IsMarked)
            return;
        rect.IsMarked = true;
        marked.Add(rect);
    }

    internal void RunNow(UiRect root)
    {
        MarkAll(root.Owner);
        Run();
    }

    private void MarkAll(SceneObject at)
    {
        // Children come first, so a parent later in the same round already sees their new wishes.
        foreach (var child in at.Children)
            MarkAll(child);
        if (at.Get<UiRect>() is { } rect)
            Mark(rect);
    }

    internal void Run()
    {
        for (var round = 0; round < MostRounds && marked.Count > 0; round++)
        {
            (marked, running) = (running, marked);
            foreach (var rect in running)
            {
                // Cleared before settling, so that a change made meanwhile can queue it again.
                rect.IsMarked = false;
                if (!rect.IsDestroyed)
                    Settle(rect);
            }
            running.Clear();
        }
        // Whatever is left stays marked for the next run.
        Debug.Assert(marked.Count == 0, $"These layouts never agree: {string.Join(", ", marked.Select(rect => rect.Owner))}.");
    }

    private void Settle(UiRect rect)
    {
        var fitter = rect.Owner.Get<SizeFitter>();
        var group = rect.Owner.Get<LayoutGroup>();
        // Width goes first because height can depend on it: a flexible grid counts its columns,
        // and so its rows, from the width.
        for (var axis = Axis.Horizontal; axis <= Axis.Vertical; axis++)
        {
            if (fitter is { IsEnabled: true })
                fitter.Fit(rect, axis);
            if (group is { IsEnabled: true })
                group.Arrange(axis);
        }
        if (rect.Placer is not { } placer)
            return;
        var wish = (rect.WishFor(Axis.Horizontal), rect.WishFor(Axis.Vertical));
        if (wish == rect.ToldWish)
            return;
        rect.ToldWish = wish;
        Mark(placer.Rect);
    }
}
