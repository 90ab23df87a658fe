namespace Sizzlecrest.Collection.Restoration;

/// <summary>The restorations of one country. The names are part of the save format.</summary>
public sealed record RestorationSaveLoadDataV1(int TotalRestorationCount);

/// <summary>What was drawn for restorations. The names are part of the save format.</summary>
public sealed record RestorationItemsDataSourceSaveLoadData(
    List<int> UnlockedRestorationDecorationsIds,
    List<int> ClaimableRestorationDecorsIds,
    int AvailableRestorationItemDraws);
