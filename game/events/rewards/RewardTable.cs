using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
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
    public static List<DrawableModifier> ReadRows<T>(IEnumerable<T> rules, Func<T, DrawableModifier> read)
    {
        var rows = new List<DrawableModifier>();
        foreach (var rule in rules)
        {
            try
            {
                var row = read(rule);
                if (row.ChanceOnDraw is not (>= 0 and < float.PositiveInfinity))
                    throw new ArgumentException($"{row.ChanceOnDraw} is no chance.");
                if (row.ChanceOnDraw > 0)
                    rows.Add(row);
            }
            catch (ArgumentException fault)
            {
                ErrorReporting.ReportException("Reward left out", fault.Message, fault.StackTrace ?? "");
            }
        }
        return rows;
    }
}
