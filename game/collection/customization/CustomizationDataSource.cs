using static Sizzlecrest.Collection.Customization.CustomizablePart;

namespace Sizzlecrest.Collection.Customization;

/// <summary>Finds what a chef can choose from.</summary>
public sealed class CustomizationDataSource
{
    /// <summary>Stands for the first item of a list.</summary>
    public const string FirstItem = "Default";

    private readonly CustomizationPackage package;
    private readonly List<PaletteColorData> palette;

    public CustomizationDataSource(IResourcesLoader resourcesLoader, IJsonConverter jsonConverter)
    {
        package = resourcesLoader.Read("DataFiles/Shared/customization", text => jsonConverter.ObjectFromJson<CustomizationPackage>(text));
        palette = [.. package.PreviewPackData.PaletteColorsData.OrderBy(swatch => swatch.SortIndex)];
    }

    /// <summary>The layers that change together. The first one tells what is worn.</summary>
    public static CustomizablePart[] GetCustomizablePartsForCustomizablePreviewPart(CustomizablePreviewPart part) => part switch
    {
        CustomizablePreviewPart.Hair => [HairTop, HairMiddle, HairSides, HairBottom],
        CustomizablePreviewPart.Skin => [SkinBody, SkinFace, SkinArmLeft, SkinArmRight, SkinForearmLeft, SkinForearmRight, Mouth],
        CustomizablePreviewPart.Cloth => [ClothBody, ClothSleeveLeft, ClothSleeveRight],
        CustomizablePreviewPart.Hat => [Hat],
        CustomizablePreviewPart.Glasses => [Glasses],
        CustomizablePreviewPart.FacialHair => [Moustache, Beard],
        CustomizablePreviewPart.Earrings => [Earrings],
        _ => [],
    };

    public List<CustomizationItemData> GetAllItemsDataForElement(Gender gender, CustomizablePart part) =>
        Both(gender, package.MaleCustomizationPackData, package.FemaleCustomizationPackData, package.UnisexCustomizationPackData, part);

    public List<TypeImagePreviewData> GetAllImagesDataForPart(Gender gender, CustomizablePreviewPart part)
    {
        var images = package.PreviewPackData;
        return Both(gender, images.MaleTypeImagesPreviewData, images.FemaleTypeImagesPreviewData, images.UnisexTypeImagesPreviewData, part);
    }

    /// <summary>The swatches in which an item can be worn, as the palette sorts them.</summary>
    public List<PaletteColorData> GetAvailableColorsDataForItem(Gender gender, CustomizablePreviewPart part, string itemId)
    {
        foreach (var layer in GetCustomizablePartsForCustomizablePreviewPart(part))
        {
            if (FindItem(gender, layer, itemId) is { } item
                && palette.FindAll(swatch => item.ColorPacks.Exists(pack => pack.Id == swatch.Id)) is { Count: > 0 } offered)
                return offered;
        }
        return [];
    }

    public CustomizationItemData? FindItem(Gender gender, CustomizablePart part, string id) =>
        GetAllItemsDataForElement(gender, part) is var items && id == FirstItem ? items.FirstOrDefault() : items.Find(item => item.Id == id);

    /// <summary>A gender's own ones, then those that are for both.</summary>
    private static List<TItem> Both<TPart, TItem>(
        Gender gender, Dictionary<TPart, List<TItem>> male, Dictionary<TPart, List<TItem>> female, Dictionary<TPart, List<TItem>> unisex, TPart part)
        where TPart : notnull
    {
        var own = gender switch
        {
            Gender.Male => male,
            Gender.Female => female,
            _ => [],
        };
        return [.. own.GetValueOrDefault(part, []), .. unisex.GetValueOrDefault(part, [])];
    }
}
