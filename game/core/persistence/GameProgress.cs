using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Clock;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Core.Persistence;

/// <summary>All that is saved, and whose it is. The order in which the managers start matters: later ones ask earlier ones.</summary>
public sealed class GameProgress(TimeManager timeManager, Bank bank)
{
    /// <summary>The country whose state the managers hold: right after a travel began, the one being left.</summary>
    public Country SavedCountry => Country.italy;

    /// <summary>Hands the saved records to their managers; null means that nothing was saved.</summary>
    public void Load(SharedGameSaveV1? shared, CountrySaveV1? country)
    {
        timeManager.LoadSharedTimeData(shared?.TimeSaveLoadData);
        timeManager.LoadCountryTimeData(country?.TimeSaveLoadData);
        bank.LoadSharedBankData(shared?.BankSharedSaveLoadData);
        bank.LoadCountryBankData(country?.BankCountrySaveLoadData);
    }

    public void Initialize()
    {
        timeManager.Initialize();
        bank.Initialize();
    }

    public SharedGameSaveV1 SaveShared() => new()
    {
        TimeSaveLoadData = timeManager.SaveTimeSharedData(),
        BankSharedSaveLoadData = bank.SaveBankSharedData(),
    };

    public CountrySaveV1 SaveCountry() => new()
    {
        TimeSaveLoadData = timeManager.SaveTimeCountryData(),
        BankCountrySaveLoadData = bank.SaveBankCountryData(),
    };
}
