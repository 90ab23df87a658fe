/*
 * Ties each saved field to the manager that fills and reads it, and keeps the order in which the
 * managers start. The constructor builds two tables of records, shared and country, and a list of
 * start actions; the other methods just run through these. Load hands out the shared records, then
 * the country's, and only then starts the managers, so that they start with their state in place.
 * Saving runs the same tables the other way, and ProgressSaver writes the results to disk.
 */
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Commentary;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Fortune;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;

namespace Sizzlecrest.Composition;

/// <summary>All that is saved, and whose it is: a line for each record, and one for each manager that starts with the game.</summary>
public sealed class RecordOwners
{
    /// <summary>
    /// Each table serves both directions, so a record added once is both saved and loaded.
    /// </summary>
    private readonly Records<SharedGameSaveV1> shared;
    private readonly Records<CountrySaveV1> country;
    /// <summary>
    /// Run from first to last by Start. The entries for chef and commentary are lambdas because
    /// both may be null: the check happens when they are called, while a plain method reference
    /// would need the object already when the list is built.
    /// </summary>
    private readonly Action[] starts;
    private readonly TravelAgency travelAgency;

    public RecordOwners(
        TimeManager timeManager,
        TravelAgency travelAgency,
        Bank bank,
        CheferyManager cheferyManager,
        InvestmentsManager investmentsManager,
        MusicSwitcher musicSwitcher,
        RestorationManager restorationManager,
        AchievementManager achievementManager,
        DecorationManager decorationManager,
        CustomizationManager customizationManager,
        CKGManager ckgManager,
        MissionsManager missionsManager,
        ModifiersManager modifiersManager,
        KitchenUpsManager kitchenUpsManager,
        Store store,
        PurchasableManager purchasableManager,
        InAppProductRestorer inAppProductRestorer,
        DailyStarsLimitManagement dailyStarsLimit,
        ServingPlatterManager servingPlatterManager,
        SpecialOrderManager specialOrderManager,
        PhoneManager phoneManager,
        MicrowaveManager microwaveManager,
        WhatsCookingManager whatsCookingManager,
        CofManager cofManager,
        Chef? chef = null,
        CharacterCommentary? characterCommentary = null)
    {
        this.travelAgency = travelAgency;
        // The order of these lines is the order in which managers are asked and told, not the
        // order in the file, which follows the fields of SharedGameSaveV1. A field of that class
        // without a line here stays null in the save and is ignored on loading.
        shared = new Records<SharedGameSaveV1>()
            .Add(save => ref save.TimeSaveLoadData, timeManager.SaveTimeSharedData, timeManager.LoadSharedTimeData)
            .Add(save => ref save.TravelAgencySaveLoadData, travelAgency.SaveTravelAgencyData, travelAgency.LoadTravelAgencyData)
            .Add(save => ref save.BankSharedSaveLoadData, bank.SaveBankSharedData, bank.LoadSharedBankData)
            .Add(save => ref save.ModifiersManagerSaveLoadData, modifiersManager.SaveModifiersData, modifiersManager.LoadModifiersData)
            .Add(save => ref save.AchievementsData, achievementManager.SaveGeneralAchievementProgress, achievementManager.LoadGeneralAchievementProgress)
            .Add(save => ref save.DecorationsSaveLoadData, decorationManager.SaveSharedDecorationsData, decorationManager.LoadSharedDecorationsData)
            .Add(save => ref save.CharacterCustomizationData, customizationManager.SaveCustomizationData, customizationManager.LoadCustomizationData)
            .Add(save => ref save.CkgData, ckgManager.SaveCkgProgress, ckgManager.LoadCkgProgressData)
            .Add(save => ref save.MissionsSaveLoadData, missionsManager.SaveMissionsData, missionsManager.LoadMissionsData)
            .Add(save => ref save.KitchenUpsSharedSaveLoadData, kitchenUpsManager.SaveSharedKitchenUps, kitchenUpsManager.LoadSharedKitchenUpsData)
            .Add(save => ref save.DailyStarsLimitSaveLoadData, dailyStarsLimit.SaveStatisticsData, dailyStarsLimit.LoadStatisticsData)
            .Add(save => ref save.StoreSaveLoadData, store.SaveStoreData, store.LoadStoreData)
            .Add(save => ref save.InAppPurchaseRestorerData, inAppProductRestorer.SaveInAppPurchaseRestorerData, inAppProductRestorer.LoadInAppPurchaserRestorerData)
            .Add(save => ref save.MicrowaveSaveLoadData, microwaveManager.SaveMicrowaveData, microwaveManager.LoadMicrowaveData)
            .Add(save => ref save.WhatsCookingSaveLoadData, whatsCookingManager.SaveWhatsCookingData, whatsCookingManager.LoadWhatsCookingData)
            .Add(save => ref save.CofSaveLoadData, cofManager.SaveData, cofManager.LoadData);
        // Managers with a shared and a country part, such as bank or decorations, have a line in
        // each table. Their methods differ by name only slightly, so check that a Save and its
        // Load belong to the same half.
        country = new Records<CountrySaveV1>()
            .Add(save => ref save.TimeSaveLoadData, timeManager.SaveTimeCountryData, timeManager.LoadCountryTimeData)
            .Add(save => ref save.BankCountrySaveLoadData, bank.SaveBankCountryData, bank.LoadCountryBankData)
            .Add(save => ref save.InvestmentsSaveLoadData, investmentsManager.SaveInvestmentsData, investmentsManager.LoadInvestmentsData)
            .Add(save => ref save.AchievementsData, achievementManager.SaveCountryAchievementProgress, achievementManager.LoadCountryAchievementProgress)
            .Add(save => ref save.DecorationsSaveLoadData, decorationManager.SaveDecorationsCountryData, decorationManager.LoadCountryDecorationsData)
            .Add(save => ref save.RestorationSaveLoadData, restorationManager.SaveRestorationData, restorationManager.LoadRestorationData)
            .Add(save => ref save.CheferySaveLoadData, cheferyManager.Save, cheferyManager.LoadCheferyData)
            .Add(save => ref save.KitchenUpsCountrySaveLoadData, kitchenUpsManager.SaveCountryKitchenUps, kitchenUpsManager.LoadCountryKitchenUpsData)
            .Add(save => ref save.SpecialOrderSaveLoadData, specialOrderManager.SaveCountryData, specialOrderManager.LoadCountryData);

        // Later ones ask earlier ones.
        starts =
        [
            timeManager.Initialize, travelAgency.Initialize, bank.Initialize, customizationManager.Initialize, cheferyManager.Initialize, investmentsManager.Initialize,
            musicSwitcher.Initialize, restorationManager.Initialize, travelAgency.UnlockAtLevel, modifiersManager.Initialize, kitchenUpsManager.Initialize,
            store.Initialize, purchasableManager.Initialize, dailyStarsLimit.Initialize, servingPlatterManager.Initialize,
            specialOrderManager.Initialize, phoneManager.Initialize, microwaveManager.Initialize,
            cofManager.Initialize, achievementManager.Initialize, missionsManager.Initialize,
            decorationManager.Initialize, ckgManager.Initialize,
            // An open pot names its coins at once, with all that raises the income.
            whatsCookingManager.Initialize,
            // Without a screen he isn't there.
            () => chef?.Initialize(), () => characterCommentary?.Initialize(),
        ];
    }

    /// <summary>The country whose state the managers hold: right after a travel began, the one being left.</summary>
    public Country SavedCountry => travelAgency.PreviousCountry;

    /// <summary>
    /// ProgressSaver asks this when a scene has been unloaded, to save once more only if the player
    /// is leaving for another country.
    /// </summary>
    public bool IsTravelling => travelAgency.IsTravelling;

    /// <summary>Hands the records to their managers and starts these.</summary>
    public void Load(LoadedRecords loaded)
    {
        // Both calls reach every manager in their tables even when the save is null: a new game
        // passes null twice, a first visit to a country passes null only for the second.
        shared.Load(loaded.Shared);
        country.Load(loaded.CountrySave);
        Start();
    }

    /// <summary>Starts the managers with the records that they have.</summary>
    public void Start()
    {
        // An exception from one manager ends the loop and leaves the later ones unstarted. It is
        // passed on to the caller; ProgressSaver catches what reaches it and then counts the game
        // as not loaded, so that nothing is overwritten.
        foreach (var start in starts)
            start();
    }

    public SharedGameSaveV1 SaveShared() => shared.Save();

    public CountrySaveV1 SaveCountry()
    {
        var saved = country.Save();
        // No manager owns this field, so it is set here and not through the table. ProgressSaver
        // names the file after the same SavedCountry, so stamp and file name agree: on leaving A
        // for B, both say A.
        saved.Country = SavedCountry;
        return saved;
    }

    /// <summary>The fields of one save, each with who fills it and who reads it.</summary>
    private sealed class Records<TSave> where TSave : class, new()
    {
        /// <summary>
        /// Both lists grow together in Add, one entry each per record. The type of the single
        /// record is hidden inside the lambdas, which lets records of different types share a list.
        /// </summary>
        private readonly List<Action<TSave>> save = [];
        private readonly List<Action<TSave?>> load = [];

        /// <summary>
        /// Returns a reference to the field itself and not its value, so that one lambda is enough
        /// for writing and reading. Func cannot return by reference, hence a delegate of its own.
        /// </summary>
        public delegate ref T? Field<T>(TSave save);

        /// <param name="field">Its place in the save.</param>
        /// <param name="write">Gives the record as it is now.</param>
        /// <param name="read">Takes what was saved; null means nothing.</param>
        public Records<TSave> Add<T>(Field<T> field, Func<T> write, Action<T?> read) where T : class
        {
            // Assigns through the returned reference. For the bank's shared line this amounts to
            // saved.BankSharedSaveLoadData = bank.SaveBankSharedData().
            save.Add(saved => field(saved) = write());
            // The save is checked before the field is touched, as the field lambda would fail on
            // null. A missing save and an empty field thus look the same to the manager: both
            // arrive as null.
            load.Add(saved => read(saved is null ? null : field(saved)));
            // Returning the table itself allows the chained calls in the constructor.
            return this;
        }

        public TSave Save()
        {
            // A new object each time, so nothing from an earlier save is carried over; the
            // managers are asked at this moment, one after the other.
            var saved = new TSave();
            save.ForEach(write => write(saved));
            return saved;
        }

        public void Load(TSave? saved) => load.ForEach(read => read(saved));
    }
}
