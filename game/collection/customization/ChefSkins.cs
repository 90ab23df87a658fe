using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Collection.Customization;

/// <summary>Which parts of the chef's figure each of its skins can dye.</summary>
public sealed class ChefSkins(IResourcesLoader resourcesLoader, IJsonConverter jsonConverter)
{
    private readonly ChefParts parts = resourcesLoader.Read("Rigs/Chef/parts", text => jsonConverter.ObjectFromJson<ChefParts>(text));

    /// <summary>What one layer consists of, the hindmost first.</summary>
    public IReadOnlyList<string> PartsOf(CustomizablePart layer) => parts.Slots.GetValueOrDefault(layer, []);

    public IEnumerable<string> DyedParts(string skin, CustomizablePart layer) =>
        parts.Items.TryGetValue(skin, out var dyed) ? PartsOf(layer).Where(dyed.ContainsKey) : [];

    /// <summary>The colours in which the skin comes.</summary>
    public IEnumerable<KeyValuePair<string, Color>> ColoursOf(string skin) =>
        parts.Items.GetValueOrDefault(skin, []).Select(dye => KeyValuePair.Create(dye.Key, Color.Parse(dye.Value)));

    /// <summary>The file beside the figure.</summary>
    private sealed class ChefParts
    {
        public Dictionary<CustomizablePart, string[]> Slots = [];
        public Dictionary<string, Dictionary<string, string>> Items = [];
    }
}
