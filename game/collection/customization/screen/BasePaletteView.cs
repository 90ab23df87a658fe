/*
 * Shows a view model's entries on a horizontal ring made of a fixed set of item views that are
 * refilled as they are recycled. SetViewModel makes the items the first time, Focus fills them
 * around the chosen entry, and from then on each movement of the scroll runs Arrange, which poses
 * them and publishes the id in the middle when it has changed. The list of containers is kept in
 * the order of the places, so that an index in it can be compared with the scroll's middle.
 */
using System.Numerics;
using Sizzlecrest.Ui.Menu.Scrolling;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>How things stand so many places from the middle of a ring.</summary>
public readonly record struct RingPlace(float Scale, float X, float Y);

/// <summary>An endless ring that turns under the finger. Whatever comes to its middle is chosen.</summary>
public abstract class BasePaletteView<TData, TItem> : Component where TItem : BasePaletteItemView<TData>
{
    private readonly Subject<string> selectedItemChangeSubject = new();
    private readonly List<TItem> containers = [];
    /// <summary>
    /// The id last focused or published. Arrange compares with it, so that a choice is told once
    /// and not on each movement.
    /// </summary>
    private string? chosen;

    public InfiniteScroll InfiniteScroll { get; set; } = null!;

    public SnappingScroll SnappingScroll { get; set; } = null!;

    /// <summary>What is seen while there is something to choose from.</summary>
    public SceneObject PartOnAvailable { get; set; } = null!;

    public Func<SceneObject> PaletteItemPrefab { get; set; } = null!;

    /// <summary>From the middle outwards.</summary>
    public IReadOnlyList<RingPlace> Places { get; set; } = [];

    public PaletteViewModel<TData> ViewModel { get; private set; } = null!;

    /// <summary>The id of what has come to the middle by itself or by the player.</summary>
    public IObservable<string> SelectedItemChangeStream => selectedItemChangeSubject.AsObservable();

    /// <summary>Offers something else, with the chosen one in the middle.</summary>
    public void SetViewModel(PaletteViewModel<TData> viewModel, string chosenId)
    {
        ViewModel = viewModel;
        // The items are made once, as many as the first view model's PaletteSize, and reused
        // afterwards. A later view model must not give more indexes from Around than there are
        // items.
        if (containers.Count == 0)
            CreateContainers();
        Focus(chosenId);
    }

    /// <summary>Turns to something. What isn't offered leaves the choice to the ring.</summary>
    public void Focus(string id)
    {
        PartOnAvailable.SetActive(ViewModel.Count > 0);
        if (ViewModel.Count == 0)
            return;
        var (focus, place, middle) = (ViewModel.IndexOf(id), 0, (ViewModel.PaletteSize - 1) / 2);
        foreach (var index in ViewModel.Around(focus))
        {
            // A single thing is no ring.
            containers[place].Owner.SetActive(ViewModel.Count > 1 || place == middle);
            containers[place++].Show(index, ViewModel[index]);
        }
        InfiniteScroll.OverridenScroll.IsEnabled = ViewModel.Count > 1;
        InfiniteScroll.SetScrollHorizontaPositionToFocusItem(middle);
        // Set before Arrange: an offered id that lies in the middle is then no news and stays
        // silent, while one that isn't offered differs from what lies there, which gets published
        // instead.
        chosen = id;
        Arrange();
    }

    public void Disable() => PartOnAvailable.SetActive(false);

    private void CreateContainers()
    {
        for (var place = 0; place < ViewModel.PaletteSize; place++)
        {
            var made = PaletteItemPrefab();
            var item = made.Require<TItem>();
            containers.Add(item);
            // The place is looked up at the tap, because recycling moves items within the list and
            // a remembered number would go stale.
            made.Require<TouchArea>().Click += _ => SnappingScroll.GoTo(containers.IndexOf(item));
            InfiniteScroll.AddToScrollView(made);
        }
        InfiniteScroll.FirstObjectRecyclingStream.Subscribe(_ => Recycle(from: 0, to: containers.Count - 1, ViewModel.Next(containers[^1].Index)));
        InfiniteScroll.LastObjectRecyclingStream.Subscribe(_ => Recycle(from: containers.Count - 1, to: 0, ViewModel.Next(containers[0].Index, -1)));
        InfiniteScroll.OverridenScroll.Moved += _ => Arrange();
    }

    /// <summary>
    /// Moves the item at one end to the other and gives it the next entry there. The target counts
    /// after the removal: of 7 items, the first is taken out, 6 remain, and inserting at 6 puts it
    /// last.
    /// </summary>
    private void Recycle(int from, int to, int index)
    {
        var item = containers[from];
        containers.RemoveAt(from);
        containers.Insert(to, item);
        item.Show(index, ViewModel[index]);
    }

    /// <summary>
    /// Way is the signed distance from the middle in places, with fractions during a scroll. The
    /// scroll has already set the items one ItemWidth apart, so that distance is subtracted and the
    /// x from Places, mirrored on the left, takes its stead. Approach gets 1 in the middle and 0
    /// from one place away.
    /// </summary>
    private void Arrange()
    {
        var middle = SnappingScroll.MiddleItem;
        for (var place = 0; place < containers.Count; place++)
        {
            var way = place - middle;
            var (scale, x, y) = PlaceAt(MathF.Abs(way));
            containers[place].Face.Pose = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(MathF.CopySign(x, way) - way * SnappingScroll.ItemWidth, y);
            containers[place].Approach(Math.Clamp(1 - MathF.Abs(way), 0, 1));
        }
        var id = ViewModel.IdOf(ViewModel[containers[Math.Clamp((int)MathF.Round(middle), 0, containers.Count - 1)].Index]);
        if (id == chosen)
            return;
        chosen = id;
        selectedItemChangeSubject.OnNext(id);
    }

    /// <summary>
    /// Blends the two nearest places: a way of 1.25 gives a quarter of the step from Places[1] to
    /// Places[2]. Beyond the last place the last step is carried on, so with 4 places a way of 3.5
    /// uses the last pair with a share of 1.5. Places needs at least two entries before anything is
    /// arranged.
    /// </summary>
    private RingPlace PlaceAt(float way)
    {
        var inner = Math.Min((int)way, Places.Count - 2);
        var (from, to, share) = (Places[inner], Places[inner + 1], way - inner);
        return new(float.Lerp(from.Scale, to.Scale, share), float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));
    }
}

public sealed class TypesPaletteView : BasePaletteView<TypeImagePreviewData, TypeItemView>;

public sealed class ColorsPaletteView : BasePaletteView<PaletteColorData, PaletteItemView>;
