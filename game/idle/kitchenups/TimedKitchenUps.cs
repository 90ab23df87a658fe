/*
 * Holds the kitchen-ups that work for a limited time, each with its own way of applying the
 * effect. SliceAndDice holds a multiplicator from activation until its end, PowerBlender sets a
 * rate on the shared Blender when the modifier starts and clears it when it ends, and HornOfPlenty
 * adds a separate income modifier for each purchase. All of them hand a modifier to the modifiers
 * manager under the KitchenUps event.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>Makes chops worth much more for a moment.</summary>
public sealed class SliceAndDice(
    KitchenUpModel model,
    IResourcesLoader resourcesLoader,
    IMultiplicationManager multiplicationManager,
    IModifiersManager modifiersManager,
    IPopupsManager popupsManager) : KitchenUp(model, KitchenUpBehaviourType.Periodical, resourcesLoader)
{
    private readonly HeldMultiplicator multiplyingValue = new(multiplicationManager, MultiplicationSource.KitchenUp, MultiplicationTarget.CutValue);

    public override bool IsChopBoost => true;

    public override void ActivateKitchenUp()
    {
        TimeLeft = Duration;
        // Takes it off sale until EndUsingModifier clears the flag.
        Purchased = true;
        // The effect begins here and not in an override of StartUsingModifier, and Release in
        // EndUsingModifier is its counterpart. Without that the chops would keep their higher
        // value.
        multiplyingValue.Hold(ValueWithBonus);
        modifiersManager.AddModifier(this, InGameEvent.KitchenUps, startModifierInManager: false);
        popupsManager.CloseAllActivePopups(null);
    }

    public override void EndUsingModifier()
    {
        Purchased = false;
        base.EndUsingModifier();
        multiplyingValue.Release();
    }

    /// <summary>
    /// The duration stays in seconds here, while the other two descriptions divide it by 60.
    /// </summary>
    protected override string GetDescription() => Fill(Label.Description, Value, Duration);
}

/// <summary>Lets the blender run faster for a while, or run at all.</summary>
public sealed class PowerBlender : KitchenUp
{
    private readonly Blender blender;
    private readonly IModifiersManager modifiersManager;
    private readonly IPopupsManager popupsManager;

    public PowerBlender(
        KitchenUpModel model, IResourcesLoader resourcesLoader, Blender blender, IModifiersManager modifiersManager, IPopupsManager popupsManager)
        : base(model, KitchenUpBehaviourType.Periodical, resourcesLoader)
    {
        this.blender = blender;
        this.modifiersManager = modifiersManager;
        this.popupsManager = popupsManager;
        ModifierType = ModifierType.PowerBlender;
    }

    /// <summary>
    /// Follows the remaining time, so there is no flag to set or reset: it is for sale again once
    /// TimeLeft is down to zero.
    /// </summary>
    public override bool Purchased => TimeLeft > 0;

    public override void ActivateKitchenUp()
    {
        Run(Duration);
        popupsManager.CloseAllActivePopups(null);
    }

    /// <summary>Goes on with the seconds that were left.</summary>
    public void Run(float seconds)
    {
        // The time is set before the manager gets the modifier, so a resumed run has its remaining
        // seconds from the start.
        TimeLeft = seconds;
        modifiersManager.AddModifier(this, InGameEvent.KitchenUps, startModifierInManager: true);
    }

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        // The cast drops any fraction: 7.9 becomes 7.
        blender.SetPowerBlendRate((int)Value);
    }

    public override void EndUsingModifier()
    {
        base.EndUsingModifier();
        // Clears only the power rate. The rate that LevelableBlender sets through SetBlendRate is
        // left alone.
        blender.SetPowerBlendRate(0);
    }

    /// <summary>
    /// In minutes: 300 seconds read as 5, and 90 as 1.5.
    /// </summary>
    protected override string GetDescription() => Fill(Label.Description, Value, Duration / 60);
}

/// <summary>Sells a boost of the investments' income. The boost is a reward like others: it is saved with them, and they add up.</summary>
public sealed class HornOfPlenty(
    KitchenUpModel model,
    IResourcesLoader resourcesLoader,
    IMultiplicationManager multiplicationManager,
    IModifiersManager modifiersManager,
    IInvestmentsManager investmentsManager) : KitchenUp(model, KitchenUpBehaviourType.PeriodicalExtendable, resourcesLoader)
{
    public override bool IsOfUse => Investments.BoughtInvestmentsCount > 0;

    /// <summary>
    /// Passes on the first value and then only a flip of IsOfUse. Investment counts of 0, 0, 1 and
    /// 2 emit twice, at the first 0 and at the 1.
    /// </summary>
    public override IObservable<Unit> ChangeStream => Investments.RecalculateOnlineValueStream.Select(_ => IsOfUse).DistinctUntilChanged().Select(_ => Unit.Default);

    private IInvestmentsDataSource Investments => investmentsManager.InvestmentsDataSource;

    /// <summary>
    /// Each purchase makes a new modifier that carries the value and duration. The kitchen-up
    /// itself doesn't run or become Purchased, so it can be bought again at once.
    /// </summary>
    public override void ActivateKitchenUp() => modifiersManager.AddModifier(
        new InvestmentsIncomeModifier(
            RewardLabel.InvestmentsIncome.Boost(ModifierType.InvestmentsIncome, ValueWithBonus, Duration, MultiplicationSource.KitchenUp),
            ResourcesLoader, multiplicationManager, investmentsManager),
        InGameEvent.KitchenUps, startModifierInManager: false);

    /// <summary>
    /// Without an investment the text tells why it can't be bought, and still gets both numbers.
    /// </summary>
    protected override string GetDescription() => Fill(
        IsOfUse ? Label.Description : ScriptLocalization.KITCHEN_UPS_DESCRIPTIONS.HORN_WITHOUT_INVESTMENT, Value, Duration / 60);
}
