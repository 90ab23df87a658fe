using System.Numerics;

namespace Sizzlecrest.Engine.Ui;

/// <summary>Places the rectangles that hang directly below it.</summary>
public abstract class LayoutGroup : Component, ILayoutWish
{
    private readonly List<UiRect> members = [];
    private bool membersAreStale = true;
    private Padding padding;
    private Vector2 alignment = Align.Centre;

    /// <summary>Space kept free inside the edges.</summary>
    public Padding Padding { get => padding; set => Change(ref padding, value); }

    /// <summary>Where the contents lie when there is space left.</summary>
    public Vector2 Alignment { get => alignment; set => Change(ref alignment, value); }

    /// <summary>What the contents are placed in.</summary>
    public UiRect Rect => field ??= Owner.Require<UiRect>();

    /// <inheritdoc/>
    public abstract Wish? WishFor(Axis axis);

    internal abstract void Arrange(Axis axis);

    /// <summary>The rectangles to place: switched on, and not ignoring the layout.</summary>
    protected List<UiRect> Members
    {
        get
        {
            if (!membersAreStale)
                return members;
            members.Clear();
            foreach (var child in Owner.Children)
            {
                if (child.ActiveSelf && child.Get<UiRect>() is { } rect && child.Get<LayoutElement>() is not { IgnoresLayout: true })
                    members.Add(rect);
            }
            if (members.Exists(static member => PlaceholderOf(member) is not null))
                members.Sort(static (one, other) => PlaceOf(one).CompareTo(PlaceOf(other)));
            membersAreStale = false;
            return members;
        }
    }

    internal void MembersChanged()
    {
        membersAreStale = true;
        Mark();
    }

    protected override void OnCreate() => membersAreStale = true;

    protected override void OnEnable() => MembersChanged();

    protected override void OnChildrenChange() => MembersChanged();

    /// <summary>Sets a field, and lays out anew if it is another value.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Mark();
    }

    private static SceneObject? PlaceholderOf(UiRect member) => member.Owner.Get<LayoutElement>()?.Placeholder;

    private static int PlaceOf(UiRect member) => (PlaceholderOf(member) ?? member.Owner).SiblingIndex;

    private void Mark() => Owner.Get<UiRect>()?.MarkLayout();
}
