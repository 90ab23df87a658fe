using System.Numerics;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>All running drawables in the order in which they are drawn: by layer, by order, then as in the tree.</summary>
internal sealed class DrawingOrder(Stage stage)
{
    private readonly List<Entry> entries = [];
    private readonly List<(Group Group, int Parent)> groups = [];
    private GroupState[] states = [GroupState.None];
    private bool[] seenLayers = [];
    private Scene? seenScene;
    private int seenVersion = -1;

    public readonly record struct Entry(Drawable Drawable, int Layer, int Order, int Place, int Group) : IComparable<Entry>
    {
        public int CompareTo(Entry other)
        {
            var byLayer = Layer.CompareTo(other.Layer);
            if (byLayer != 0)
                return byLayer;
            var byOrder = Order.CompareTo(other.Order);
            return byOrder != 0 ? byOrder : Place.CompareTo(other.Place);
        }
    }

    /// <summary>What the groups above a drawable do to it.</summary>
    public readonly record struct GroupState(Color Color, float Alpha, Rect? Clip)
    {
        public static readonly GroupState None = new(Color.White, 1, null);
    }

    public ReadOnlySpan<Entry> Entries => CollectionsMarshal.AsSpan(entries);

    /// <summary>Sorts again if anything came, went or moved in the tree.</summary>
    public void Update()
    {
        if (seenVersion == stage.TreeVersion)
            return;
        seenVersion = stage.TreeVersion;
        entries.Clear();
        groups.Clear();
        foreach (var root in stage.AllRoots())
            Collect(root, 0, 0, 0);
        entries.Sort();
        if (states.Length <= groups.Count)
            states = new GroupState[groups.Count * 2];
    }

    /// <summary>Works out once for a camera which layers it shows and what each group does.</summary>
    public void Look(Camera camera, in Matrix3x2 view)
    {
        var layers = stage.Screen.Layers;
        if (seenLayers.Length != layers.Count)
            seenLayers = new bool[layers.Count];
        for (var i = 0; i < layers.Count; i++)
            seenLayers[i] = camera.Layers?.Contains(layers[i]) ?? i < layers.Count - 1;
        seenScene = camera.ShowsOnlyItsScene ? camera.Owner.Scene : null;

        // Outer groups come first, so each finds its parent's state ready. Number 0 stands for no group.
        states[0] = GroupState.None;
        for (var i = 0; i < groups.Count; i++)
        {
            var (group, parent) = groups[i];
            ref readonly var outer = ref states[parent];
            var clip = group.ClipArea?.Transform(group.Owner.Matrix * view);
            states[i + 1] = new(outer.Color * group.Color, outer.Alpha * group.Alpha, clip is null ? outer.Clip : outer.Clip?.Cut(clip.Value) ?? clip);
        }
    }

    public bool IsSeen(in Entry entry) => seenLayers[entry.Layer] && (seenScene is null || entry.Drawable.Owner.Scene == seenScene);

    public ref readonly GroupState GroupOf(in Entry entry) => ref states[entry.Group];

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
                group = groups.Count;
            }
        }
        foreach (var component in at.Components)
        {
            if (component is Drawable { IsRunning: true } drawable)
                entries.Add(new(drawable, layer, order, entries.Count, group));
        }
        foreach (var child in at.Children)
            Collect(child, layer, order, group);
    }
}
