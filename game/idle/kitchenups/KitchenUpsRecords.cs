namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>The kitchen-ups that all countries share. The names are part of the save format.</summary>
public sealed class KitchenUpsSharedSaveLoadDataV1(
    float powerBlenderRemainingTime,
    int vipBreakfastRemainingCloches,
    int nextBlenderLevel,
    bool blenderActive,
    bool doubleStarPurchased)
{
    private readonly float powerBlenderRemainingTime = powerBlenderRemainingTime;
    private readonly int vipBreakfastRemainingCloches = vipBreakfastRemainingCloches;
    private readonly int nextBlenderLevel = nextBlenderLevel;
    private readonly bool blenderActive = blenderActive;
    private readonly bool doubleStarPurchased = doubleStarPurchased;

    /// <summary>In seconds.</summary>
    public float PowerBlenderRemainingTime => powerBlenderRemainingTime;

    public int VipBreakfastRemainingCloches => vipBreakfastRemainingCloches;

    public int NextBlenderLevel => nextBlenderLevel;

    public bool BlenderActive => blenderActive;

    public bool DoubleStarPurchased => doubleStarPurchased;
}

/// <summary>The kitchen-ups of one country. The names are part of the save format.</summary>
public sealed class KitchenUpsCountrySaveLoadDataV1(bool doublePaycheckPurchased, bool constantInvestmentPurchased)
{
    private readonly bool doublePaycheckPurchased = doublePaycheckPurchased;
    private readonly bool constantInvestmentPurchased = constantInvestmentPurchased;

    public bool DoublePaycheckPurchased => doublePaycheckPurchased;

    public bool ConstantInvestmentPurchased => constantInvestmentPurchased;
}
