using System.Text.Json;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Reads the rules that the loading screen has fetched.</summary>
public sealed class RulesReader(IJsonConverter jsonConverter)
{
    private readonly HashSet<RulesFile> reported = [];

    /// <summary>The file as a record that has a field for everything in it.</summary>
    public T Read<T>(RulesFile file)
    {
        var rules = BinarySerializer.Load<string>(Path.Combine(SavePaths.Data, file.Copy))
            ?? throw new FileNotFoundException("The rules were never fetched.", file.Copy);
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
}
