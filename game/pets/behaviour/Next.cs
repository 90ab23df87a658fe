namespace Sizzlecrest.Pets.Behaviour;

/// <summary>What a pet does next: the name of a state, or a way to choose one.</summary>
/// <param name="choose">Gives the name; null lets the pet go on with what it does.</param>
/// <param name="possible">All names that it may give.</param>
public sealed class Next(Func<string?> choose, params string[] possible)
{
    private static readonly WeightedRandomPicker Picker = new();

    public IReadOnlyList<string> Possible => possible;

    public static implicit operator Next(string state) => new(() => state, state);

    public static Next To(string state) => state;

    /// <summary>Each is as likely as the others.</summary>
    public static Next OneOf(params Next[] choices) =>
        new(() => choices[Stage.Current.Random.Next(choices.Length)].Choose(), [.. choices.SelectMany(one => one.Possible)]);

    /// <summary>The weights need not add up to 1.</summary>
    public static Next ByChance(params (float Weight, string State)[] states)
    {
        var weights = states.Select(state => state.Weight).ToList();
        return new(() => states[Picker.PickRandomElement(weights)].State, [.. states.Select(state => state.State)]);
    }

    /// <summary>Does something first.</summary>
    public Next After(Action first) => new(() =>
    {
        first();
        return choose();
    }, possible);

    public string? Choose() => choose();
}
