/*
 * Turns a reward record into whole stars, which go to the bank, with their bonus, when the
 * modifier starts.
 */
using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;

namespace Sizzlecrest.Economy.Modifiers;

/// <summary>Pays stars, whole ones only.</summary>
public sealed class StarsModifier : Modifier
{
    private readonly IBank bank;

    public StarsModifier(ModifierSaveLoadData data, IResourcesLoader resourcesLoader, IBank bank) : base(data, resourcesLoader)
    {
        this.bank = bank;
        // The fraction goes before the bonus counts: 2.9 with a bonus of 1.5 becomes 2 and pays 3,
        // not 4.
        Value = (int)data.Value;
        InlineIconTag = InlineIcons.Star;
    }

    /// <summary>
    /// A bonus can bring a fraction back: 3 times 1.5 is 4.5, which pays 4.
    /// </summary>
    public override double ValueWithBonus => Math.Truncate(base.ValueWithBonus);

    public override void StartUsingModifier()
    {
        base.StartUsingModifier();
        bank.AddReportedStars(ValueWithBonus, ModifierType.ToString());
    }

    protected override string GetName() => WithStars(Label.Name);

    protected override string GetNameWithValues() => WithStars(Label.NameWithValues);

    /// <summary>
    /// Tells the amount before the bonus, while the two names tell it after.
    /// </summary>
    protected override string GetDescription() => Label.Description.Replace("#1", Value.ToString(CultureInfo.CurrentCulture));

    private string WithStars(string template) => template
        .Replace("#1", base.ValueWithBonus.ToString(CultureInfo.CurrentCulture))
        .Replace("#2", base.ValueWithBonus > 1 ? ScriptLocalization.GENERAL.STARS : ScriptLocalization.GENERAL.STAR);
}
