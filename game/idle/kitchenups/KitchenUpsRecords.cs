namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>The kitchen-ups that all countries share. The names are part of the save format.</summary>
/// <param name="PowerBlenderRemainingTime">In seconds.</param>
public sealed record KitchenUpsSharedSaveLoadDataV1(
    float PowerBlenderRemainingTime,
    int VipBreakfastRemainingCloches,
    int NextBlenderLevel,
    bool BlenderActive,
    bool DoubleStarPurchased);

/// <summary>The kitchen-ups of one country. The names are part of the save format.</summary>
public sealed record KitchenUpsCountrySaveLoadDataV1(bool DoublePaycheckPurchased, bool ConstantInvestmentPurchased);
