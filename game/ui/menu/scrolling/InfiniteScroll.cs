using System.Collections;
using System.Numerics;

namespace Sizzlecrest.Ui.Menu.Scrolling;

/// <summary>
/// Makes an endless ribbon of a few items: whoever has left on one side comes back at the other, and its owner is told
/// to fill it anew.
/// </summary>
public sealed class InfiniteScroll : Component
{
    /// <summary>So many items wait out of sight on each side.</summary>
    private const int ItemsBeyondTheEdge = 2;

    private readonly Subject<SceneObject> firstObjectRecyclingSubject = new();
    private readonly Subject<SceneObject> lastObjectRecyclingSubject = new();
    private float lastScrollPositionX;
    private bool initialized;

    /// <summary>A view that scrolls sideways over a grid of one row.</summary>
    public ScrollView OverridenScroll { get; set; } = null!;

    public SceneObject? FirstObject { get; private set; }

    public SceneObject? LastObject { get; private set; }

    /// <summary>The first item becomes the last one.</summary>
    public IObservable<SceneObject> FirstObjectRecyclingStream => firstObjectRecyclingSubject.AsObservable();

    /// <summary>The last item becomes the first one.</summary>
    public IObservable<SceneObject> LastObjectRecyclingStream => lastObjectRecyclingSubject.AsObservable();

    private UiRect Content => OverridenScroll.Content!;

    private float ItemWidth
    {
        get
        {
            var grid = Content.Owner.Require<GridLayout>();
            return grid.CellSize.X + grid.Spacing.X;
        }
    }

    public void AddToScrollView(SceneObject item)
    {
        item.SetParent(Content.Owner);
        item.LocalScale = Vector2.One;
        item.Position = Owner.Position;
        TakeEnds();
    }

    public void SetScrollHorizontaPositionToFocusItem(int childIndex)
    {
        var items = Content.Owner.Children;
        var pivot = items[childIndex].Require<UiRect>().Pivot.X;
        OverridenScroll.NormalisedPosition = new((childIndex + pivot) / items.Count, 0);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (!initialized)
            StartRoutine(FollowNextFrame());
    }

    /// <summary>By then the items have been laid out.</summary>
    private IEnumerator FollowNextFrame()
    {
        yield return null;
        initialized = true;
        OverridenScroll.Moved += OnScrollMove;
    }

    private void OnScrollMove(Vector2 position)
    {
        // A quick finger passes several items within a frame.
        if (Content.AnchoredPosition.X > lastScrollPositionX)
        {
            while (!IsNear(Content.Owner.Children.Count - 1))
                Recycle(LastObject!, toIndex: 0, -ItemWidth, lastObjectRecyclingSubject);
        }
        else if (Content.AnchoredPosition.X < lastScrollPositionX)
        {
            while (!IsNear(0))
                Recycle(FirstObject!, toIndex: Content.Owner.Children.Count, ItemWidth, firstObjectRecyclingSubject);
        }
        lastScrollPositionX = Content.AnchoredPosition.X;
    }

    /// <summary>Reckons with the place that the item gets: those that were just recycled are laid out later.</summary>
    private bool IsNear(int index)
    {
        var band = Owner.Require<UiRect>().Area;
        var reach = ItemsBeyondTheEdge * ItemWidth;
        var x = Owner.ToLocal(Content.Owner.ToScene(new(Content.Area.X + (index + .5f) * ItemWidth, 0))).X;
        return x >= band.X - reach && x < band.Right + reach;
    }

    private void Recycle(SceneObject item, int toIndex, float shift, Subject<SceneObject> subject)
    {
        // The owner looks at its neighbour at the other end, which is still the last or the first one.
        subject.OnNext(item);
        item.SiblingIndex = toIndex;
        TakeEnds();
        // The layout moves every other item by one place; this keeps them where the player sees them.
        Content.AnchoredPosition += new Vector2(shift, 0);
    }

    private void TakeEnds()
    {
        var items = Content.Owner.Children;
        (FirstObject, LastObject) = (items[0], items[^1]);
    }
}
