using System.Runtime.Serialization;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Tutorial;

namespace Sizzlecrest.Composition;

/// <summary>The player's progress as it was read for a main scene.</summary>
/// <param name="Shared">Null for a new game.</param>
/// <param name="CurrentCountry">Where the player is.</param>
/// <param name="CountrySave">Null for a country that was never played.</param>
/// <param name="Staging">Null when nothing was being bought.</param>
/// <param name="Tutorial">The one that is saved, too.</param>
public sealed record LoadedRecords(
    SharedGameSaveV1? Shared, Country CurrentCountry, CountrySaveV1? CountrySave, TransactionStagingData? Staging, TutorialProgressDataV1 Tutorial)
{
    /// <param name="start">The country of a new game.</param>
    /// <param name="isGuided">Whether a new game begins with the tutorial.</param>
    public static LoadedRecords Read(SaveSet saveSet, DamagedSaves damagedSaves, Country start, bool isGuided)
    {
        saveSet.TemporaryMoveFilesFromDataToSave(SavePaths.StagingFile);
        while (true)
        {
            try
            {
                return Read(start, isGuided);
            }
            catch (UnreadableFile fault)
            {
                // What the start could not see.
                ErrorReporting.ReportException("Saves can't be read", fault.Message, fault.StackTrace ?? "");
                damagedSaves.Refuse(fault.Path);
            }
        }
    }

    /// <summary>Where the player is, and at which chefery level, before a main scene reads all; null if the saves don't tell.</summary>
    public static (Country Country, int CheferyLevel)? Glance()
    {
        try
        {
            return Load<SharedGameSaveV1>(SavePaths.SharedFile)?.TravelAgencySaveLoadData is { CurrentCountry: var country }
                && ReadCountry(country)?.CheferySaveLoadData is { } chefery
                    ? (country, chefery.CheferyLevel + 1)
                    : null;
        }
        catch (UnreadableFile)
        {
            return null;
        }
    }

    private static LoadedRecords Read(Country start, bool isGuided)
    {
        var shared = Load<SharedGameSaveV1>(SavePaths.SharedFile);
        var country = shared?.TravelAgencySaveLoadData?.CurrentCountry ?? start;
        if (!TravelAgency.AllCountries.Contains(country))
            throw new UnreadableFile(SavePaths.SharedFile, $"The saves are of no country: {country}.");
        return new(shared, country, ReadCountry(country), ReadStaging(), ReadTutorial(isGuided));
    }

    private static CountrySaveV1? ReadCountry(Country country) => Load<CountrySaveV1>(SavePaths.FileOf(country));

    /// <summary>Older games know no tutorial. Nobody who has come further is led back to the first tap.</summary>
    private static TutorialProgressDataV1 ReadTutorial(bool isGuided) =>
        Load<TutorialProgressDataV1>(SavePaths.TutorialFile)
        ?? (isGuided && !TravelAgency.AllCountries.Exists(country => HasBeenPlayed(ReadCountry(country))) ? new() : TutorialProgressDataV1.Completed);

    private static bool HasBeenPlayed(CountrySaveV1? country) =>
        country?.CheferySaveLoadData?.CheferyLevel > 0
        || country?.InvestmentsSaveLoadData?.OnlineInvestmentsCount.Any(count => count > 0) == true
        || country?.RestorationSaveLoadData?.TotalRestorationCount > 0;

    /// <summary>One purchase that can't be read is no reason to refuse all progress.</summary>
    private static TransactionStagingData? ReadStaging()
    {
        try
        {
            return BinarySerializer.Load<TransactionStagingData>(SavePaths.InSaves(SavePaths.StagingFile));
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            ErrorReporting.ReportException("The staged transaction can't be read", fault.Message, fault.StackTrace ?? "");
            return null;
        }
    }

    private static T? Load<T>(string file) where T : class
    {
        try
        {
            return BinarySerializer.Load<T>(SavePaths.InSaves(file));
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            throw new UnreadableFile(file, fault.Message);
        }
    }

    private sealed class UnreadableFile(string file, string reason) : SerializationException($"{file}: {reason}")
    {
        public string Path => SavePaths.InSaves(file);
    }
}
