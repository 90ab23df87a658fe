namespace Sizzlecrest.Collection.Restoration;

/// <summary>The restorations of one country. The names are part of the save format.</summary>
public sealed class RestorationSaveLoadDataV1(int totalRestorationCount)
{
    private readonly int totalRestorationCount = totalRestorationCount;

    public int TotalRestorationCount => totalRestorationCount;
}

/// <summary>What was drawn for restorations. The names are part of the save format.</summary>
public sealed class RestorationItemsDataSourceSaveLoadData(
    List<int> unlockedRestorationDecorationsIds,
    List<int> claimableRestorationDecorsIds,
    int availableRestorationItemDraws)
{
    private readonly List<int> unlockedRestorationDecorationsIds = unlockedRestorationDecorationsIds;
    private readonly List<int> claimableRestorationDecorsIds = claimableRestorationDecorsIds;
    private readonly int availableRestorationItemDraws = availableRestorationItemDraws;

    public IReadOnlyList<int> UnlockedRestorationDecorationsIds => unlockedRestorationDecorationsIds;

    public IReadOnlyList<int> ClaimableRestorationDecorsIds => claimableRestorationDecorsIds;

    public int AvailableRestorationItemDraws => availableRestorationItemDraws;
}
