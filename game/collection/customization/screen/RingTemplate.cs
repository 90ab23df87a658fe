using Sizzlecrest.Ui.Menu.Scrolling;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>What both rings are made of.</summary>
internal static class RingTemplate
{
    /// <summary>An endless row keeps two items out of sight at each end. Here these are seen as well, so its window is narrower.</summary>
    private const int ItemsBeyondTheWindow = 4;

    public static SceneObject Build<TData, TItem, TRing>(
        out TRing ring, int size, float itemWidth, float height, RingPlace[] places, Func<SceneObject> item, SceneObject behind, SceneObject before)
        where TItem : BasePaletteItemView<TData>
        where TRing : BasePaletteView<TData, TItem>, new()
    {
        var items = Grid(size, new(itemWidth, height)).Sized(size * itemWidth, height);
        var window = Box(Box().Named("Touched").With<TouchArea>().Sized(Canvas.Width, height), items).Named("Scroll").Sized((size - ItemsBeyondTheWindow) * itemWidth, height)
            .With<ScrollView>(scroll => (scroll.Content, scroll.ScrollsAcross, scroll.ScrollsUp) = (items.Require<UiRect>(), true, false)).With<ScrollView>(out var scroll)
            .With<SnappingScroll>(snapping => snapping.ItemWidth = itemWidth).With<SnappingScroll>(out var snapping)
            .With<InfiniteScroll>(endless => endless.OverridenScroll = scroll).With<InfiniteScroll>(out var endless);
        var made = Box(behind.At(Align.Centre), window, before.Filling()).Sized(Canvas.Width, height);
        ring = new() { InfiniteScroll = endless, SnappingScroll = snapping, PartOnAvailable = made, PaletteItemPrefab = item, Places = places };
        made.Attach(ring);
        return made;
    }

    /// <summary>The face moves and grows, while the row holds its place still.</summary>
    public static SceneObject Item<TData>(SceneObject face, BasePaletteItemView<TData> view)
    {
        view.Face = face;
        var made = Box(face.At(Align.Centre)).Named("Item").With<TouchArea>(area => area.ComesByTaps = true);
        made.Attach(view);
        return made;
    }
}
