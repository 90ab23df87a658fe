using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Rewards;

/// <summary>Rewards with their chances. It never changes; each draw makes a new reward.</summary>
public sealed class RewardTable(IModifiersFactory modifiersFactory, IReadOnlyList<DrawableModifier> rows)
{
    private readonly WeightedRandomPicker weightedRandomPicker = new();

    public IReadOnlyList<DrawableModifier> Rows { get; } = rows;

    /// <param name="isAllowed">Which rewards may come this time; all unless given.</param>
    public Modifier Draw(Func<ModifierSaveLoadData, bool>? isAllowed = null)
    {
        var candidates = isAllowed is null ? Rows : [.. Rows.Where(row => isAllowed(row.ModifierData))];
        var index = weightedRandomPicker.PickRandomElement([.. candidates.Select(row => row.ChanceOnDraw)]);
        // Nobody opens anything for nothing.
        var drawn = index < 0 ? RewardRows.BoilingCoins(30) : candidates[index].ModifierData;
        return modifiersFactory.CreateModifier(drawn) ?? throw new InvalidOperationException($"Nobody makes rewards of the kind {drawn.ModifierType}.");
    }

    /// <summary>Makes rows from rules. One that makes no sense is reported and left out: the others still bring joy.</summary>
    public static List<DrawableModifier> ReadRows<T>(IEnumerable<T> rules, Func<T, DrawableModifier> read) =>
        rules.MakeEach("Reward left out", rule => Checked(read(rule))).FindAll(row => row.ChanceOnDraw > 0);

    private static DrawableModifier Checked(DrawableModifier row)
    {
        if (row.ChanceOnDraw is not (>= 0 and < float.PositiveInfinity))
            throw new ArgumentException($"{row.ChanceOnDraw} is no chance.");
        var amount = row.ModifierData is PeriodicalModifierSaveLoadData boost ? Math.Min(boost.Value, boost.Duration) : row.ModifierData.Value;
        if (row.ChanceOnDraw > 0 && amount is not (> 0 and < double.PositiveInfinity))
            throw new ArgumentException($"{amount} is no amount of {row.ModifierData.ModifierType}.");
        return row;
    }
}
