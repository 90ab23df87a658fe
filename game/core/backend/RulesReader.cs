using System.Text.Json;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Keeps the rules that the loading screen has fetched, and reads them.</summary>
public sealed class RulesReader(IJsonConverter jsonConverter)
{
    private readonly HashSet<RulesFile> reported = [];
    private readonly Dictionary<RulesFile, string> fetched = [];

    /// <summary>The game plays by them as soon as it has read them.</summary>
    public void Keep(RulesFile file, string text) => fetched[file] = text;

    /// <summary>The file as a record that has a field for everything in it.</summary>
    /// <param name="file">One that was fetched.</param>
    /// <param name="mayBeOld">Whether the last rules stay in force when the new ones can't be read.</param>
    public T Read<T>(RulesFile file, bool mayBeOld = false)
    {
        if (!fetched.TryGetValue(file, out var rules))
            return Parse<T>(file, BinarySerializer.Load<string>(PathOf(file)) ?? throw new FileNotFoundException("The rules were never fetched.", file.Copy));
        try
        {
            var read = Parse<T>(file, rules);
            Store(file, rules);
            return read;
        }
        catch (JsonException fault) when (mayBeOld && Stored(file) is { } last && last != rules)
        {
            ErrorReporting.ReportException("Rules that can't be read", $"{file.Copy}: {fault.Message}");
            return Parse<T>(file, last);
        }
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
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            return null;
        }
    }
}
