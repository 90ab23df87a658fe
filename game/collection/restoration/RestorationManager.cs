namespace Sizzlecrest.Collection.Restoration;

/// <summary>Keeps count of the current country's restorations.</summary>
public sealed class RestorationManager : IRestorationManager
{
    private RestorationSaveLoadDataV1? loadedRestorationData;

    public int RestorationsTotalCount { get; private set; }

    public void LoadRestorationData(RestorationSaveLoadDataV1? restorationSaveLoadData) => loadedRestorationData = restorationSaveLoadData;

    public void Initialize() => RestorationsTotalCount = loadedRestorationData?.TotalRestorationCount ?? 0;

    public RestorationSaveLoadDataV1 SaveRestorationData() => new(RestorationsTotalCount);
}
