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
public sealed class DecorationsSharedSaveLoadDataV1(
    Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> currentDecorations)
{
    private readonly Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> currentDecorations = currentDecorations;

    public IReadOnlyDictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> CurrentDecorations => currentDecorations;
}

/// <summary>The decorations of one country. The names are part of the save format.</summary>
public sealed class DecorationsCountrySaveLoadDataV1(
    Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> currentDecorations,
    List<int> claimableCheferyDecorationsIds,
    List<int> claimableCofDecorationsIds,
    RestorationItemsDataSourceSaveLoadData restorationDecorationsDataSourceSaveLoadData)
{
    private readonly Dictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> currentDecorations = currentDecorations;
    private readonly List<int> claimableCheferyDecorationsIds = claimableCheferyDecorationsIds;
    private readonly List<int> claimableCofDecorationsIds = claimableCofDecorationsIds;
    private readonly RestorationItemsDataSourceSaveLoadData restorationDecorationsDataSourceSaveLoadData = restorationDecorationsDataSourceSaveLoadData;

    public IReadOnlyDictionary<DecorationPlacement, DecorationContainerSaveLoadDataV1> CurrentDecorations => currentDecorations;

    public IReadOnlyList<int> ClaimableCheferyDecorationsIds => claimableCheferyDecorationsIds;

    public IReadOnlyList<int> ClaimableCofDecorationsIds => claimableCofDecorationsIds;

    public RestorationItemsDataSourceSaveLoadData RestorationDecorationsDataSourceSaveLoadData => restorationDecorationsDataSourceSaveLoadData;
}
