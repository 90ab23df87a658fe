using Sizzlecrest.Core.Analytics;

namespace Sizzlecrest.Core.Persistence;

/// <summary>The step from one version of the saves to the next. Each one is bound beside <see cref="MigrationSupervisor"/>.</summary>
/// <param name="From">The name of the older version.</param>
/// <param name="To">The name of the next.</param>
/// <param name="NewNames">What replaces a class of records, both by name. The fields that both have are kept.</param>
public sealed record MigrationData(string From, string To, IReadOnlyDictionary<string, string> NewNames);

/// <summary>Carries saves of an older version over to this build's, before anybody reads them.</summary>
public sealed class MigrationSupervisor(SaveSet saveSet, MigrationData[] migrations)
{
    /// <summary>All files are replaced at once. If one can't be, they stay as they are, and don't count as usable.</summary>
    public void Migrate()
    {
        if (!File.Exists(SavePaths.InSaves(SavePaths.VersionFile)))
            return;
        try
        {
            var chain = ChainFrom(GameSaveVersion.Read(SavePaths.InSaves(SavePaths.VersionFile)));
            if (chain.Count > 0)
                Replace(name => chain.Aggregate(name, (current, migration) => migration.NewNames.GetValueOrDefault(current, current)));
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            ErrorReporting.ReportException("Migration Fail", fault.Message, fault.StackTrace ?? "");
        }
    }

    private List<MigrationData> ChainFrom(string? version)
    {
        var chain = new List<MigrationData>();
        while (Array.Find(migrations, migration => migration.From == version) is { } next)
        {
            chain.Add(next);
            version = next.To;
        }
        return chain;
    }

    private void Replace(Func<string, string> newName)
    {
        // The rest, such as the token, is the same in all versions, and the set takes it along.
        var records = Disk.Files(SavePaths.Saves).Select(path => Path.GetFileName(path))
            .Where(name => name is not (SavePaths.VersionFile or SavePaths.TokenFile or SavePaths.CountFile))
            .Select(name => (name, BinarySerializer.Write(BinarySerializer.Read<object>(File.ReadAllBytes(SavePaths.InSaves(name)), newName))));
        saveSet.Replace([.. records, (SavePaths.VersionFile, GameSaveVersion.Write())]);
    }
}
