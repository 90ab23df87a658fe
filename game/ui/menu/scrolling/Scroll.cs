using System.Numerics;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Ui.Menu.Scrolling;

public enum ScrollViewPosition
{
    Top = 0,
    Middle = 1,
    Bottom = 2,
}

/// <summary>Tells when the player drags a list, and moves the list so that something in it is seen.</summary>
public sealed class Scroll : Component
{
    /// <summary>As a share of the whole way.</summary>
    private const float MinScrollPositionChangeToTriggerSubject = .01f;

    private readonly Subject<Unit> scrollMoveSubject = new();
    private ScrollView? scrollRect;
    private Vector2 lastScrollPosition;
    private bool isDragging;

    /// <summary>The player drags; gliding on afterwards doesn't count.</summary>
    public IObservable<Unit> ScrollMoveStream => scrollMoveSubject.AsObservable();

    /// <summary>What is brought to the top stays so far below it: there the list melts into the panel.</summary>
    public float Margin { get; set; }

    private UiRect Viewport => scrollRect!.Rect;

    private UiRect Content => scrollRect!.Content!;

    /// <summary>May be called by every section.</summary>
    public void Initialize()
    {
        if (scrollRect is not null)
            return;
        scrollRect = Owner.Require<ScrollView>();
        scrollRect.DragStart += _ => isDragging = true;
        scrollRect.DragEnd += _ => isDragging = false;
        scrollRect.Moved += OnScrollMove;
    }

    /// <summary>Brings something to the top, the middle or the bottom of what is seen.</summary>
    public void SnapScrollViewTo(UiRect target, ScrollViewPosition position)
    {
        var (bottom, top) = Ends(target);
        var seen = Viewport.Area;
        Move(position switch
        {
            ScrollViewPosition.Top => seen.Top - Margin - top,
            ScrollViewPosition.Middle => seen.Centre.Y - (top + bottom) / 2,
            ScrollViewPosition.Bottom => seen.Y - bottom,
            _ => throw new ArgumentOutOfRangeException(nameof(position)),
        });
    }

    /// <summary>Moves no farther than it takes to show a cell whole; of one that is too tall, the top.</summary>
    public void ShowSectionElementFullyInViewport(SectionElementView element)
    {
        var (bottom, top) = Ends(element.VisiblePart);
        if (top > Viewport.Area.Top)
            SnapScrollViewTo(element.VisiblePart, ScrollViewPosition.Top);
        else if (bottom < Viewport.Area.Y)
            SnapScrollViewTo(element.VisiblePart, top - bottom > Viewport.Height ? ScrollViewPosition.Top : ScrollViewPosition.Bottom);
    }

    private void OnScrollMove(Vector2 position)
    {
        if (!isDragging || MathF.Abs(position.Y - lastScrollPosition.Y) < MinScrollPositionChangeToTriggerSubject)
            return;
        lastScrollPosition = position;
        scrollMoveSubject.OnNext(Unit.Default);
    }

    /// <summary>In the viewport's own units, whatever animation the card is in.</summary>
    private (float Bottom, float Top) Ends(UiRect target)
    {
        // It may have been made in this frame.
        target.LayOutNow();
        var corners = target.WorldCorners;
        return (Viewport.Owner.ToLocal(corners.LowerLeft).Y, Viewport.Owner.ToLocal(corners.UpperLeft).Y);
    }

    private void Move(float up)
    {
        scrollRect!.Velocity = default;
        Content.AnchoredPosition += new Vector2(0, up);
    }
}
