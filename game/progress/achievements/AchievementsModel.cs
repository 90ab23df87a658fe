using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>The achievements of one country, or of all, in the order of the menu.</summary>
/// <param name="country">None for all countries.</param>
/// <param name="icons">Where their pictures are, below "Menu/Achievements/Icons".</param>
public abstract class AchievementsModel(Country country, string icons)
{
    private readonly string names = (country == Country.none ? "GENERAL" : country.ToString().ToUpperInvariant()) + "/NAMES/";

    public abstract IEnumerable<Achievement> Build();

    /// <param name="identifier">Of the first level.</param>
    /// <param name="name">The name of the only level, or what stands before _1, _2 and so on.</param>
    /// <param name="unlocks">What is to be done.</param>
    /// <param name="icon">Its picture.</param>
    /// <param name="targets">One for each level.</param>
    protected AchievementTerms Terms(int identifier, string name, string unlocks, string icon, params double[] targets) => new(
        country, identifier, targets.Length == 1 ? [names + name] : [.. targets.Select((_, level) => $"{names}{name}_{level + 1}")],
        unlocks, $"Menu/Achievements/Icons/{icons}/{icon}", targets);

    /// <summary>One level each, about ever more of the same.</summary>
    protected IEnumerable<Achievement> Series(
        int identifier, string name, string unlocks, string secret, InternalEventType counted, Func<InternalEvent, bool>? concerns, params (double Target, string Icon)[] steps) =>
        steps.Select((step, index) => new Achievement(
            Terms(identifier + index, $"{name}_{index + 1}", unlocks, step.Icon, step.Target) with { Secret = index == 0 ? secret : $"{secret}_{index + 1}" }, counted)
        { Concerns = concerns });

    /// <summary>One for each of the first investments, in their order. The numbers behind are taken: any other gets a line of its own.</summary>
    protected IEnumerable<Achievement> Investments(int identifier, List<Investment> investments, params string[] names) =>
        names.Select((name, id) => UnitsOf(id, investments, identifier + 5 * id, name));

    /// <summary>Units of one investment, on five levels.</summary>
    protected Achievement UnitsOf(int id, List<Investment> investments, int identifier, string name) => id >= investments.Count
        ? throw new FormatException($"DataFiles/{country.Folder()}/investments has only {investments.Count} rows, and '{name}' is about investment {id + 1}.")
        : new InvestmentAchievement(Terms(identifier, name, "GENERAL/UNLOCKS/INVESTMENT", "", 1, 5, 10, 25, 50), investments, id);
}
