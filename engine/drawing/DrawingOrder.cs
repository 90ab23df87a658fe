using System.Numerics;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>All running drawables in the order in which they are drawn: by layer, by order, then as in the tree.</summary>
internal sealed class DrawingOrder(Stage stage)
{
    private readonly List<Entry> entries = [];
    private readonly List<(Group Group, int Parent)> groups = [];
    private int seenVersion = -1;
    private int interfaceLayer;

    public readonly record struct Entry(Drawable Drawable, int Layer, int Order, int Place, int Group, bool IsInterface) : IComparable<Entry>
    {
        public int CompareTo(Entry other)
        {
            var byLayer = Layer.CompareTo(other.Layer);
            if (byLayer != 0)
                return byLayer;
            var byOrder = Order.CompareTo(other.Order);
            return byOrder != 0 ? byOrder : Place.CompareTo(other.Place);
        }

        public bool IsSeenBy(Camera camera)
        {
            if (camera.ShowsOnlyItsScene && camera.Owner.Scene != Drawable.Owner.Scene)
                return false;
            return camera.Layers?.Contains(Drawable.Owner.Layer) ?? !IsInterface;
        }
    }

    /// <summary>What the groups above a drawable do to it.</summary>
    public readonly record struct GroupState(Color Color, float Alpha, Rect? Clip);

    public ReadOnlySpan<Entry> Entries => CollectionsMarshal.AsSpan(entries);

    /// <summary>Sorts again if anything came, went or moved in the tree.</summary>
    public void Update()
    {
        if (seenVersion == stage.TreeVersion)
            return;
        seenVersion = stage.TreeVersion;
        entries.Clear();
        groups.Clear();
        interfaceLayer = stage.Screen.Layers.Count - 1;
        foreach (var root in stage.AllRoots())
            Collect(root, 0, 0, -1);
        entries.Sort();
    }

    public GroupState StateOf(in Entry entry, in Matrix3x2 view)
    {
        var state = new GroupState(Color.White, 1, null);
        for (var at = entry.Group; at >= 0; at = groups[at].Parent)
        {
            var group = groups[at].Group;
            var clip = group.ClipArea?.Transform(group.Owner.Matrix * view);
            state = new(state.Color * group.Color, state.Alpha * group.Alpha, clip is null ? state.Clip : state.Clip?.Cut(clip.Value) ?? clip);
        }
        return state;
    }

    private void Collect(SceneObject at, int layer, int order, int group)
    {
        if (!at.IsActive)
            return;
        if (at.OwnLayer is { } name)
            layer = stage.Screen.IndexOf(name);
        order = at.OwnOrder ?? order;
        foreach (var component in at.Components)
        {
            if (!component.IsRunning)
                continue;
            if (component is Group found)
            {
                groups.Add((found, group));
                group = groups.Count - 1;
            }
        }
        foreach (var component in at.Components)
        {
            if (component is Drawable { IsRunning: true } drawable)
                entries.Add(new(drawable, layer, order, entries.Count, group, layer == interfaceLayer));
        }
        foreach (var child in at.Children)
            Collect(child, layer, order, group);
    }
}
