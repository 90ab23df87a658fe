namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>A ring of things to choose from: few places that show them one after the other, again and again.</summary>
public abstract class PaletteViewModel<TData>(IReadOnlyList<TData> data, int paletteSize)
{
    /// <summary>How many places there are. The middle one shows what is chosen.</summary>
    public int PaletteSize => paletteSize;

    public int Count => data.Count;

    public TData this[int index] => data[index];

    /// <summary>The place in the list, or -1.</summary>
    public int IndexOf(string id)
    {
        for (var index = 0; index < data.Count; index++)
        {
            if (IdOf(data[index]) == id)
                return index;
        }
        return -1;
    }

    public abstract string IdOf(TData item);

    /// <summary>What stands so many steps after something, as the ring closes.</summary>
    public int Next(int index, int steps = 1) => ((index + steps) % Count + Count) % Count;

    /// <summary>What each place shows when something is in the middle.</summary>
    public IEnumerable<int> Around(int focus) => Enumerable.Range(0, paletteSize).Select(place => Next(focus, place - (paletteSize - 1) / 2));
}

/// <summary>The pictures of what the chef can wear.</summary>
public sealed class TypesPaletteViewModel(IReadOnlyList<TypeImagePreviewData> images) : PaletteViewModel<TypeImagePreviewData>(images, 7)
{
    public override string IdOf(TypeImagePreviewData item) => item.Id;
}

/// <summary>The colours that it comes in.</summary>
public sealed class ColorsPaletteViewModel(IReadOnlyList<PaletteColorData> colors) : PaletteViewModel<PaletteColorData>(colors, 13)
{
    public override string IdOf(PaletteColorData item) => item.Id;
}
