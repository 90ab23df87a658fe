/*
 * Moves a saved game into its managers, starts them, and gathers their state again for the next
 * save. Load only hands records over and starts nothing; Initialize is a separate call that does
 * so. The two save methods ask the same managers for fresh records, split into what all countries
 * share and what belongs to one.
 */
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>All that is saved, and whose it is. The managers start in a fixed order: later ones ask earlier ones.</summary>
public sealed class GameProgress(
    TimeManager timeManager,
    TravelAgency travelAgency,
    Bank bank,
    CheferyManager cheferyManager,
    InvestmentsManager investmentsManager,
    PopupsManager popupsManager,
    MusicSwitcher musicSwitcher,
    RestorationManager restorationManager,
    ModifiersManager modifiersManager,
    Chef chef)
{
    /// <summary>The country whose state the managers hold: right after a travel began, the one being left.</summary>
    public Country SavedCountry => travelAgency.PreviousCountry;

    /// <summary>Hands the saved records to their managers; null means that nothing was saved.</summary>
    public void Load(SavedGame saved)
    {
        // With no shared save, the ?. turns each argument into null, so the managers are still
        // called and learn that they have nothing to go on from.
        var shared = saved.Shared;
        timeManager.LoadSharedTimeData(shared?.TimeSaveLoadData);
        travelAgency.LoadTravelAgencyData(shared?.TravelAgencySaveLoadData);
        bank.LoadSharedBankData(shared?.BankSharedSaveLoadData);
        modifiersManager.LoadModifiersData(shared?.ModifiersManagerSaveLoadData);

        // Time and bank keep a shared and a country part and so are loaded twice. The country part
        // can be null while the shared one is not, as in a country never played before.
        var country = saved.CountrySave;
        timeManager.LoadCountryTimeData(country?.TimeSaveLoadData);
        bank.LoadCountryBankData(country?.BankCountrySaveLoadData);
        investmentsManager.LoadInvestmentsData(country?.InvestmentsSaveLoadData);
        restorationManager.LoadRestorationData(country?.RestorationSaveLoadData);
        cheferyManager.LoadCheferyData(country?.CheferySaveLoadData);
    }

    /// <summary>
    /// Starts more managers than Load fills: popups, music and chef have no record here. A new
    /// manager belongs after those that it asks while starting.
    /// </summary>
    public void Initialize()
    {
        timeManager.Initialize();
        travelAgency.Initialize();
        bank.Initialize();
        cheferyManager.Initialize();
        investmentsManager.Initialize();
        popupsManager.Initialize();
        musicSwitcher.Initialize();
        restorationManager.Initialize();
        modifiersManager.Initialize();
        chef.Initialize();
    }

    public SharedGameSaveV1 SaveShared() => new()
    {
        TimeSaveLoadData = timeManager.SaveTimeSharedData(),
        BankSharedSaveLoadData = bank.SaveBankSharedData(),
        ModifiersManagerSaveLoadData = modifiersManager.SaveModifiersData(),
        TravelAgencySaveLoadData = travelAgency.SaveTravelAgencyData(),
    };

    /// <summary>
    /// The result describes SavedCountry, not always the country the player is heading for: right
    /// after leaving A for B it still holds A's state and belongs in A's file.
    /// </summary>
    public CountrySaveV1 SaveCountry() => new()
    {
        TimeSaveLoadData = timeManager.SaveTimeCountryData(),
        BankCountrySaveLoadData = bank.SaveBankCountryData(),
        InvestmentsSaveLoadData = investmentsManager.SaveInvestmentsData(),
        RestorationSaveLoadData = restorationManager.SaveRestorationData(),
        CheferySaveLoadData = cheferyManager.Save(),
    };
}
