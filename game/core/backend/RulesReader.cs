using System.Text.Json;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>
/// Reads the rules that the loading screen has fetched. They replace the stored ones once a restaurant stands with them; until then, those
/// are there for new ones that can't be read or used.
/// </summary>
public sealed class RulesReader(IJsonConverter jsonConverter)
{
    private readonly HashSet<RulesFile> reported = [];
    private readonly Dictionary<RulesFile, string> fetched = [];
    private readonly Dictionary<RulesFile, string> inForce = [];
    private readonly HashSet<string> refused = [];

    /// <summary>The game plays by them as soon as it has read them.</summary>
    public void Keep(RulesFile file, string text) => fetched[file] = text;

    /// <summary>Whether there are any to play by.</summary>
    public bool Has(RulesFile file) => fetched.ContainsKey(file) || Stored(file) is not null;

    /// <summary>The file as a record that has a field for everything in it.</summary>
    public T Read<T>(RulesFile file)
    {
        var last = Stored(file);
        var rules = fetched.GetValueOrDefault(file) ?? last ?? throw new FileNotFoundException("The rules were never fetched.", file.Copy);
        if (last is not null && refused.Contains(rules))
            rules = last;
        try
        {
            var read = Parse<T>(file, rules);
            inForce[file] = rules;
            return read;
        }
        catch (JsonException fault)
        {
            ErrorReporting.ReportException("Rules that can't be read", $"{file.Copy}: {fault.Message}");
            inForce.Remove(file);
            return last is null || last == rules ? ReadSoundParts<T>(rules) : Parse<T>(file, last);
        }
    }

    /// <summary>The restaurant stands: from now on these are the last rules that worked.</summary>
    public void Store()
    {
        foreach (var (file, rules) in inForce)
            Store(file, rules);
    }

    /// <summary>The restaurant doesn't stand: new rules may be the cause, and give way to the last ones that worked.</summary>
    /// <returns>Whether there are any new ones with others to take their place.</returns>
    public bool Refuse()
    {
        var untried = inForce.Where(rules => Stored(rules.Key) is { } last && last != rules.Value).Select(rules => rules.Value).ToList();
        refused.UnionWith(untried);
        return untried.Count > 0;
    }

    private static string PathOf(RulesFile file) => Path.Combine(SavePaths.Data, file.Copy);

    /// <summary>The game goes on even when the disk doesn't take them.</summary>
    private static void Store(RulesFile file, string text)
    {
        try
        {
            // The rules seldom change, and writing them takes longer than reading.
            if (Stored(file) != text)
                BinarySerializer.Save(PathOf(file), text);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            ErrorReporting.ReportException("Rules can't be stored", fault.Message, fault.StackTrace ?? "");
        }
    }

    private T ReadSoundParts<T>(string rules)
    {
        try
        {
            return jsonConverter.SoundPartsFromJson<T>(rules);
        }
        catch (JsonException fault)
        {
            throw new UnreadableRulesException(fault);
        }
    }

    private T Parse<T>(RulesFile file, string rules)
    {
        try
        {
            return jsonConverter.ObjectFromJson<T>(rules, mayHoldMore: false);
        }
        catch (JsonException fault)
        {
            // A misspelt field, or rules that are newer than this build: it plays by those that it knows.
            var known = jsonConverter.ObjectFromJson<T>(rules);
            if (reported.Add(file))
                ErrorReporting.ReportException("Rules that nobody reads", $"{file.Copy}: {fault.Message}");
            return known;
        }
    }

    private static string? Stored(RulesFile file)
    {
        try
        {
            return BinarySerializer.Load<string>(PathOf(file));
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault) || fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
