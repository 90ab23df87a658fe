namespace Sizzlecrest.Collection.Customization;

/// <summary>Unisex marks what both can wear. Saved: the values stay.</summary>
public enum Gender
{
    Male = 0,
    Female = 1,
    Unisex = 2,
}

/// <summary>The layers of the chef's figure. Saved: the values stay.</summary>
public enum CustomizablePart
{
    HairTop = 0,
    HairMiddle = 1,
    HairSides = 2,
    HairBottom = 3,
    SkinFace = 4,
    Beard = 5,
    Moustache = 6,
    SkinBody = 7,
    ClothBody = 8,
    ClothSleeveLeft = 9,
    ClothSleeveRight = 10,
    SkinArmLeft = 11,
    SkinArmRight = 12,
    SkinForearmLeft = 13,
    SkinForearmRight = 14,
    Glasses = 15,
    Earrings = 16,
    Hat = 17,
    Knife = 18,
    Glove = 19,
    Eyes = 20,
    Legs = 21,
    BodyShadow = 22,
    None = 23,
    Mouth = 24,
}

/// <summary>What the chef wears on one part, and in which colours. The names are part of the save format.</summary>
public sealed record CustomizableElementSaveLoadData(string ElementId, string ColorPackId);

/// <summary>The chef's name and look. The names are part of the save format.</summary>
/// <param name="IsDefault">Until the first customisation is finished or skipped.</param>
public sealed record CustomizationSaveLoadDataV1(
    string PlayerName,
    Gender Gender,
    bool IsDefault,
    Dictionary<CustomizablePart, CustomizableElementSaveLoadData> ElementsData);
