using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Gives or takes a share of the coins that the player has at that moment.</summary>
public sealed class BankStatementModifier(ModifierSaveLoadData data, IResourcesLoader resourcesLoader, IBank bank) : Modifier(data, resourcesLoader)
{
    private double? moved;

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

    protected override string GetNameWithValues() => Label.Name.Replace("Y", ValueWithBonus.ToString(CultureInfo.CurrentCulture));

    protected override string GetDescription() => Label.Description.Replace("#1", FractionalValueFormatter.Format(Value));
}

/// <summary>Pays some seconds of online income at once.</summary>
public sealed class BoilingCoinsModifier : Modifier
{
    private readonly IBank bank;
    private readonly IOnlineIncome onlineIncome;

    /// <summary>Isn't saved: whoever comes back later reads another amount.</summary>
    private double? appraisedSecond;

    public BoilingCoinsModifier(ModifierSaveLoadData data, IResourcesLoader resourcesLoader, IBank bank, IOnlineIncome onlineIncome)
        : base(data, resourcesLoader)
    {
        this.bank = bank;
        this.onlineIncome = onlineIncome;
        InlineIconTag = InlineIcons.Coin;
    }

    public override double ValueWithBonus => base.ValueWithBonus * (appraisedSecond ?? onlineIncome.WorthOfSecond);

    public override void Appraise() => appraisedSecond = onlineIncome.WorthOfSecond;

    /// <summary>One of several equal parts, each worth its share of what this is worth.</summary>
    public BoilingCoinsModifier Part(int parts)
    {
        var part = new BoilingCoinsModifier(Save() with { Value = Value / parts }, ResourcesLoader, bank, onlineIncome);
        part.appraisedSecond = appraisedSecond;
        return part;
    }

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        bank.AddReportedCoins(ValueWithBonus, ModifierType.ToString());
    }

    protected override string GetName() => WithSeconds(Label.Name);

    protected override string GetNameWithValues() => WithSeconds(Label.NameWithValues);

    protected override string GetDescription() => WithSeconds(Label.Description);

    private string WithSeconds(string template) => template.Replace("#1", base.ValueWithBonus.ToString(CultureInfo.CurrentCulture));
}

/// <summary>Gives or takes a fixed number of coins; bonuses don't count.</summary>
public sealed class CoinsChangeModifier : Modifier
{
    private readonly IBank bank;

    public CoinsChangeModifier(double value, IResourcesLoader resourcesLoader, IBank bank, bool isNegative = false)
        : base(new(), value, resourcesLoader, isNegative)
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
