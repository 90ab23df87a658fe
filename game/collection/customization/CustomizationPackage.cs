using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Collection.Customization;

/// <summary>The parts of the look that the player chooses. Each is drawn in one or more layers of the figure.</summary>
public enum CustomizablePreviewPart
{
    Undefined = 0,
    Hair = 1,
    Skin = 2,
    Cloth = 3,
    Hat = 4,
    Glasses = 5,
    FacialHair = 6,
    Earrings = 7,
}

/// <summary>All that the chef can look like, as the file "customization" lists it.</summary>
public sealed class CustomizationPackage
{
    public Dictionary<CustomizablePart, List<CustomizationItemData>> MaleCustomizationPackData = [];
    public Dictionary<CustomizablePart, List<CustomizationItemData>> FemaleCustomizationPackData = [];
    public Dictionary<CustomizablePart, List<CustomizationItemData>> UnisexCustomizationPackData = [];
    public PreviewPackData PreviewPackData = new();
}

/// <summary>What the chef can wear on one layer.</summary>
public sealed class CustomizationItemData
{
    /// <summary>Saved.</summary>
    public string Id = "";

    /// <summary>The figure, and its skin.</summary>
    public string PrefabPath = "";

    public List<ColorPackData> ColorPacks = [];

    /// <summary>There's nothing to see, and nothing to colour.</summary>
    public static bool IsNothing(string id) => id.Contains("_none", StringComparison.Ordinal);

    public static bool LookAlike(CustomizableElementSaveLoadData? one, CustomizableElementSaveLoadData? other) =>
        one?.ElementId == other?.ElementId && (one is null || one.ColorPackId == other!.ColorPackId || IsNothing(one.ElementId));

    public string Skin => Assets.NameOf(PrefabPath);

    /// <summary>A saved look may hold colours that are no longer offered: the first ones stand in.</summary>
    public IEnumerable<Color> ColoursOf(string packId) =>
        (ColorPacks.Find(pack => pack.Id == packId) ?? ColorPacks.FirstOrDefault())?.HexColors.Select(Color.Parse) ?? [];
}

public sealed class ColorPackData
{
    /// <summary>Saved; a swatch of the palette has the same one.</summary>
    public string Id = "";

    /// <summary>One for each picture of the layer that can be dyed, the hindmost first.</summary>
    public string[] HexColors = [];
}

/// <summary>What the two rings of the screen show.</summary>
public sealed class PreviewPackData
{
    public List<PaletteColorData> PaletteColorsData = [];
    public Dictionary<CustomizablePreviewPart, List<TypeImagePreviewData>> MaleTypeImagesPreviewData = [];
    public Dictionary<CustomizablePreviewPart, List<TypeImagePreviewData>> FemaleTypeImagesPreviewData = [];
    public Dictionary<CustomizablePreviewPart, List<TypeImagePreviewData>> UnisexTypeImagesPreviewData = [];
}

/// <summary>A colour to choose.</summary>
public sealed class PaletteColorData
{
    public string Id = "";
    public int SortIndex;
    public string ColorHex = "";

    public Color GetColor() => Color.Parse(ColorHex);
}

/// <summary>The picture of an item.</summary>
public sealed class TypeImagePreviewData
{
    public string Id = "";
    public string SpritePath = "";
}
