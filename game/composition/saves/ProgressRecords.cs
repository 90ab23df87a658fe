/*
 * Defines the two objects that progress is written to disk as: one for all countries, one for each
 * country. RecordOwners fills them and reads them back through references to their members, which
 * works for fields but not for properties. LoadedRecords reads the shared one first, because its
 * travel record tells which country's file comes next. A null field means that its manager has
 * nothing saved.
 */
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Fortune;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Missions;

namespace Sizzlecrest.Composition;

/// <summary>What all countries share. Names and order of the fields are the save format.</summary>
public sealed class SharedGameSaveV1
{
    public BankSharedSaveLoadDataV1? BankSharedSaveLoadData;
    public KitchenUpsSharedSaveLoadDataV1? KitchenUpsSharedSaveLoadData;
    public MicrowaveSaveLoadDataV1? MicrowaveSaveLoadData;
    public DailyStarsLimitSaveLoadDataV1? DailyStarsLimitSaveLoadData;
    public List<Dictionary<string, int>>? CkgData;
    public TimeSharedSaveLoadDataV1? TimeSaveLoadData;
    public StoreSaveLoadDataV1? StoreSaveLoadData;
    public CustomizationSaveLoadDataV1? CharacterCustomizationData;
    public WhatsCookingSaveLoadDataV1? WhatsCookingSaveLoadData;
    public ModifiersManagerSaveLoadDataV1? ModifiersManagerSaveLoadData;
    public CofSaveLoadDataV1? CofSaveLoadData;
    /// <summary>
    /// Holds CurrentCountry, which picks the country file to read. If this record is null,
    /// LoadedRecords falls back to the start country.
    /// </summary>
    public TravelAgencySaveLoadDataV1? TravelAgencySaveLoadData;

    /// <summary>Always null: investments belong to their country.</summary>
    public InvestmentsSaveLoadDataV1? InvestmentsSaveLoadData;

    public DecorationsSharedSaveLoadDataV1? DecorationsSaveLoadData;
    public MissionsSaveLoadDataV1? MissionsSaveLoadData;
    /// <summary>
    /// General achievement progress. CountrySaveV1 has a field of the same name and type for the
    /// country's own, so mixing up the two would still compile.
    /// </summary>
    public List<Dictionary<string, double>>? AchievementsData;
    public IInAppPurchaserRestorerSaveLoadDataV1? InAppPurchaseRestorerData;
}

/// <summary>What belongs to one country. Names and order of the fields are the save format.</summary>
public sealed class CountrySaveV1
{
    public BankCountrySaveLoadDataV1? BankCountrySaveLoadData;
    public KitchenUpsCountrySaveLoadDataV1? KitchenUpsCountrySaveLoadData;
    public InvestmentsSaveLoadDataV1? InvestmentsSaveLoadData;
    public RestorationSaveLoadDataV1? RestorationSaveLoadData;
    public DecorationsCountrySaveLoadDataV1? DecorationsSaveLoadData;
    /// <summary>
    /// CheferyLevel in it counts from zero: LoadedRecords.Glance reports a stored 0 as level 1, and
    /// HasBeenPlayed takes a value above 0 as a sign of earlier play.
    /// </summary>
    public CheferySaveLoadDataV1? CheferySaveLoadData;
    public List<Dictionary<string, double>>? AchievementsData;
    public TimeCountrySaveLoadDataV1? TimeSaveLoadData;
    public SpecialOrderSaveLoadDataV1? SpecialOrderSaveLoadData;

    /// <summary>By which a file under another country's name is found out.</summary>
    public Country Country;
}
