using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Idle.Investments;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>Bought once and for good.</summary>
public abstract class EternalKitchenUp(KitchenUpModel model, IResourcesLoader resourcesLoader)
    : KitchenUp(model, KitchenUpBehaviourType.Eternal, resourcesLoader)
{
    public override void ActivateKitchenUp()
    {
        if (Purchased)
            return;
        Purchased = true;
        Begin();
        StartUsingModifier();
    }

    /// <summary>Happens once in each game.</summary>
    protected virtual void Begin() { }
}

/// <summary>Doubles whatever the country earns.</summary>
public sealed class DoublePaycheck(KitchenUpModel model, IResourcesLoader resourcesLoader, IMultiplicationManager multiplicationManager)
    : EternalKitchenUp(model, resourcesLoader)
{
    private const double Factor = 2;

    protected override void Begin() => multiplicationManager.AddMultiplier(
        new(Factor, MultiplicationSource.KitchenUp, MultiplicationTarget.AllIncome, MultiplicatorType.Permanent));
}

/// <summary>Raises the limit of the stars that a day has under its cloches. Whoever keeps the limit asks for it.</summary>
public sealed class DoubleStar(KitchenUpModel model, IResourcesLoader resourcesLoader, int baseStarsLimit) : EternalKitchenUp(model, resourcesLoader)
{
    protected override string GetDescription() => Fill(Label.Description, baseStarsLimit * (int)Value);
}

/// <summary>Keeps the country's offline levels when it starts over.</summary>
public sealed class ConstantInvestment(KitchenUpModel model, IResourcesLoader resourcesLoader, IInvestmentsDataSource investmentsDataSource)
    : EternalKitchenUp(model, resourcesLoader)
{
    protected override void Begin() => investmentsDataSource.EnableConstantOfflineInvestments();
}
