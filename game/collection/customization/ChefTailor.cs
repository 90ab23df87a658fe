using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Collection.Customization;

/// <summary>Makes clothes for the chef's figure from a look, and from what he wears of his collection.</summary>
public sealed class ChefTailor(CustomizationDataSource data, ChefSkins skins)
{
    public ChefClothes Make(Gender gender, IReadOnlyDictionary<CustomizablePart, CustomizableElementSaveLoadData> look, IReadOnlyList<CustomizableCkgObject> collected)
    {
        var chosen = new List<string>();
        var colours = new Dictionary<string, Color>();
        // Hats come last: they hide hair.
        foreach (var (layer, element) in look.OrderBy(element => element.Key == CustomizablePart.Hat))
        {
            if (collected.Any(thing => thing.CustomizablePart == layer) || ItemFor(gender, layer, element) is not { } item)
                continue;
            if (!chosen.Contains(item.Skin))
                chosen.Add(item.Skin);
            foreach (var (part, colour) in skins.DyedParts(item.Skin, layer).Zip(item.ColoursOf(element.ColorPackId)))
                colours[part] = colour;
        }
        foreach (var thing in collected)
        {
            chosen.Add(thing.Skin);
            foreach (var (part, colour) in skins.ColoursOf(thing.Skin))
                colours[part] = colour;
        }
        return new(chosen, colours);
    }

    /// <summary>A saved look may name what is no longer there: nobody loses his head for it.</summary>
    private CustomizationItemData? ItemFor(Gender gender, CustomizablePart layer, CustomizableElementSaveLoadData element) =>
        data.FindItem(gender, layer, element.ElementId) ?? data.FindItem(gender, layer, CustomizationDataSource.FirstItem);
}
