using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Composition;

/// <summary>The player's progress as it was read for a main scene.</summary>
/// <param name="Shared">Null for a new game.</param>
/// <param name="CurrentCountry">Where the player is.</param>
/// <param name="CountrySave">Null for a country that was never played.</param>
public sealed record LoadedRecords(SharedGameSaveV1? Shared, Country CurrentCountry, CountrySaveV1? CountrySave)
{
    /// <param name="start">The country of a new game.</param>
    public static LoadedRecords Read(SaveSet saveSet, Country start)
    {
        saveSet.TemporaryMoveFilesFromDataToSave(Constants.StagingFileName);
        while (true)
        {
            try
            {
                return Read(start);
            }
            catch (Exception fault) when (SaveFaults.IsDamage(fault))
            {
                // What the start could not see. The set before comes next, and without one a new game.
                ErrorReporting.ReportException("Saves can't be read", fault.Message, fault.StackTrace ?? "");
                saveSet.Refuse();
            }
        }
    }

    public static string FileOf(Country country) => country switch
    {
        Country.italy => Constants.ItalySaveFileName,
        Country.usa => Constants.UsaSaveFileName,
        Country.china => Constants.ChinaSaveFileName,
        _ => throw new ArgumentException("You must specify country."),
    };

    private static LoadedRecords Read(Country start)
    {
        var shared = SaveLoadExtensions.LoadBinarySaveWithMigations<SharedGameSaveV1>(Constants.SharedGameSaveFileName, []);
        var country = shared?.TravelAgencySaveLoadData?.CurrentCountry ?? start;
        return new(shared, country, SaveLoadExtensions.LoadBinarySaveWithMigations<CountrySaveV1>(FileOf(country), []));
    }
}
