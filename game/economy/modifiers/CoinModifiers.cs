using System.Globalization;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Gives or takes a share of the coins that the player has at that moment.</summary>
public sealed class BankStatementModifier : Modifier
{
    private readonly IBank bank;
    private double? moved;

    public BankStatementModifier(
        string name, string nameWithValues, string description, double value, string iconPath, IResourcesLoader resourcesLoader, IBank bank, bool isNegative)
        : base(name, nameWithValues, description, value, iconPath, resourcesLoader, isNegative)
    {
        this.bank = bank;
        ModifierType = ModifierType.BankStatement;
    }

    /// <summary>Stays the same once it is paid or taken, though the balance doesn't.</summary>
    public override double ValueWithBonus => moved ?? base.ValueWithBonus * bank.Coins;

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        moved = ValueWithBonus;
        if (IsNegative)
            bank.RemoveReportedCoins(ValueWithBonus, ModifierType.ToString());
        else
            bank.AddReportedCoins(ValueWithBonus, ModifierType.ToString());
    }

    protected override string GetNameWithValues() => Templates.Name.Replace("Y", ValueWithBonus.ToString(CultureInfo.CurrentCulture));

    protected override string GetDescription() => Templates.Description.Replace("#1", FractionalValueFormatter.Format(Value));
}

/// <summary>Pays some seconds of online income at once; an income below one coin a second counts as one.</summary>
public sealed class BoilingCoinsModifier : Modifier
{
    private readonly IBank bank;
    private readonly IOnlineIncome onlineIncome;

    public BoilingCoinsModifier(
        string name,
        string nameWithValue,
        string description,
        double value,
        string iconPath,
        IResourcesLoader resourcesLoader,
        IBank bank,
        IOnlineIncome onlineIncome)
        : base(name, nameWithValue, description, value, iconPath, resourcesLoader, isNegative: false)
    {
        this.bank = bank;
        this.onlineIncome = onlineIncome;
        ModifierType = ModifierType.BoilingCoins;
        InlineIconTag = InlineIcons.Coin;
    }

    public override double ValueWithBonus => base.ValueWithBonus * Math.Max(1, onlineIncome.RealOnlineInvestmentsIncome);

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        bank.AddReportedCoins(ValueWithBonus, ModifierType.ToString());
    }

    protected override string GetName() => WithSeconds(Templates.Name);

    protected override string GetNameWithValues() => WithSeconds(Templates.NameWithValues);

    protected override string GetDescription() => WithSeconds(Templates.Description);

    private string WithSeconds(string template) => template.Replace("#1", base.ValueWithBonus.ToString(CultureInfo.CurrentCulture));
}

/// <summary>Gives or takes a fixed number of coins; bonuses don't count.</summary>
public sealed class CoinsChangeModifier : Modifier
{
    private readonly IBank bank;

    public CoinsChangeModifier(
        string name, string nameWithValues, string description, double value, string iconPath, IResourcesLoader resourcesLoader, IBank bank, bool isNegative)
        : base(name, nameWithValues, description, value, iconPath, resourcesLoader, isNegative)
    {
        this.bank = bank;
        ModifierType = ModifierType.ChangeCoins;
    }

    public override double ValueWithBonus => Value;

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        if (IsNegative)
            bank.RemoveReportedCoins(Value, ModifierType.ToString());
        else
            bank.AddReportedCoins(Value, ModifierType.ToString());
    }
}
