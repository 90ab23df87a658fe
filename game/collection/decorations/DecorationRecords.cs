using Sizzlecrest.Collection.Restoration;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>The places of the restaurant that can be decorated. Saved: the values stay.</summary>
public enum DecorationPlacement
{
    City = 0,
    WallCenter = 1,
    WallLeft = 2,
    WallRight = 3,
    Table = 4,
    FloorCenter = 5,
    FloorLeft = 6,
    FloorRight = 7,
    Pet = 8,
    Vegetable = 9,
}

/// <summary>What stands in one place. The names that the compiler gives to the fields of these properties are part of the save format.</summary>
public sealed class DecorationContainerSaveLoadDataV1(int decorationId, bool isVisible)
{
    /// <summary>-1 for what was there from the beginning, or for an empty place.</summary>
    public int DecorationId { get; } = decorationId;

    public bool IsVisible { get; } = isVisible;
}

/// <summary>The places that look the same in all countries. The names are part of the save format.</summary>
public sealed record DecorationsSharedSaveLoadDataV1(Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> CurrentDecorations);

/// <summary>The decorations of one country. The names are part of the save format.</summary>
public sealed record DecorationsCountrySaveLoadDataV1(
    Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> CurrentDecorations,
    List<int> ClaimableCheferyDecorationsIds,
    List<int> ClaimableCofDecorationsIds,
    RestorationItemsDataSourceSaveLoadData RestorationDecorationsDataSourceSaveLoadData);
