/*
 * Checks that what the game saves is filled, comes back unchanged, and may also be missing.
 * PlayWithEverything takes a game through many of its features, in an order that matters, and Save
 * then reads the written files back as a flat list of named values. AssertSame compares two such
 * lists, one from before a new start or a new main scene and one from after. Two more tests follow
 * offline income through the popups of the next morning and start a game on records whose fields
 * hold nothing.
 */
using System.Runtime.CompilerServices;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Stars;
using Sizzlecrest.Fortune;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Composition;

public sealed class SavedRecordsTests : IDisposable
{
    /// <summary>What <see cref="PlayWithEverything"/> leaves empty, because another test fills it or nothing ever does.</summary>
    private static readonly string[] Unused =
    [
        // WhatsCookingTests leaves in the middle of a game with the pots.
        "shared/WhatsCookingSaveLoadData/whatsCookingProgressData/revealPurchased", "shared/WhatsCookingSaveLoadData/whatsCookingProgressData/skipDoublePurchased",
        "shared/WhatsCookingSaveLoadData/whatsCookingProgressData/advertisementWatched",
        // SpecialOrderTests leaves with a tip on the table.
        "country/SpecialOrderSaveLoadData/uncollectedTip",
        // These stay empty.
        "shared/MissionsSaveLoadData/countryMissionsData/rewardData/isNegative",
        "shared/InvestmentsSaveLoadData", "country/InvestmentsSaveLoadData/timeToDoubleOfflineInvestmentsIncome",
        "shared/CharacterCustomizationData/isDefault", "shared/MicrowaveSaveLoadData/chosenModifier/isNegative",
        "shared/ModifiersManagerSaveLoadData/waitingCutValueModifiersData/isNegative",
        // CofManagerTests leaves in the middle of a game of cookies.
        "shared/CofSaveLoadData/rewardsToClaim", "shared/CofSaveLoadData/hasLastMoveFailed",
    ];

    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Theory]
    [InlineData("the next start")]
    [InlineData("the next main scene")]
    public void Everything_that_is_saved_is_filled_and_there_again_after(string next)
    {
        // The USA, because Save reads the file of that country.
        using var game = TestGame.New(device, Country.usa);
        PlayWithEverything(game);
        var saved = Save(game);
        // A field that occurs several times, as in a list, is empty only if none of its values is
        // filled.
        var empty = saved.GroupBy(value => value.Field).Where(values => values.All(value => value.IsEmpty)).Select(values => values.Key).ToList();
        AssertNone("is empty", empty.Except(Unused));
        // Checked both ways, so that a field which gets filled by now has to leave the list of
        // unused ones.
        AssertNone("is used by now", Unused.Except(empty));

        if (next == "the next start")
        {
            game.Stage.Quit();
            using var again = TestGame.New(device);
            AssertSame(saved, Save(again));
        }
        else
        {
            game.Get<IScenesManagementCenter>().LoadSceneAsync(Scenes.MainSceneName);
            game.Run(1);
            AssertSame(saved, Save(game));
        }
    }

    [Theory]
    [InlineData("collected", 607)]
    [InlineData("doubled", 1215)]
    [InlineData("skipped", 607)]
    public void What_was_earned_over_night_is_offered_in_the_morning(string end, double coins)
    {
        using (var evening = TestGame.New(device))
        {
            // What the purchase leaves of the 30 coins has to stay within the 12 that the checks
            // below tolerate.
            evening.Get<ICreditBank>().AddCoins(30);
            evening.Get<IInvestmentsDataSource>().BuyOnlineInvestment(0);
            evening.Stage.Quit();
        }
        using var morning = TestGame.Unstarted(device);
        // Nine hours are 32400 seconds, far more than the 1500 that are paid, so the amount does
        // not hang on the exact time. The date has to be set before Open.
        morning.Backend.Date += TimeSpan.FromHours(9);
        morning.Open();
        morning.RunUntil(() => morning.Stage.Find("OfflineInvestmentCollectPopup") is not null);
        morning.Run(1);
        // One espresso machine: 0.9 coins a second, of which 45 % offline, for 1500 seconds.
        Assert.Contains("607", morning.TextOf("OfflineInvestmentCollectPopup/Amount"));
        if (end == "collected")
            morning.Tap("OfflineInvestmentCollectPopup/CollectButton");
        else
        {
            morning.Tap("OfflineInvestmentCollectPopup/DoubleButton");
            morning.RunUntil(() => morning.Stage.Find("PretendAdvertCard") is not null);
            if (end == "skipped")
                morning.Tap("SkipButton");
            // A skipped advert is closed by the tap; otherwise this waits until it has run out by
            // itself.
            morning.RunUntil(() => morning.Stage.Find("PretendAdvertCard") is null);
            morning.Run(1);
            // Nothing is paid before the last button is tapped: about 607.5 after a skipped
            // advert, twice that, 1215, after a whole one.
            Assert.Equal(0, morning.Get<IBank>().Coins, 12.0);
            morning.Tap(end == "doubled" ? "DoubledRewardPopup/CollectButton" : "AdUnavailablePopup/Button");
        }
        Assert.Equal(coins, morning.Get<IBank>().Coins, 12.0);
    }

    [Fact]
    public void Records_without_any_of_their_values_are_no_obstacle()
    {
        using (var yesterday = TestGame.New(device, Country.italy))
        {
            yesterday.Get<IGameSaving>().Save();
            var (shared, country) = (Emptied<SharedGameSaveV1>(), Emptied<CountrySaveV1>());
            // Besides records with empty fields, the next start also meets one that is missing
            // altogether.
            shared.TravelAgencySaveLoadData = null;
            yesterday.Get<SaveSet>().Replace(
                (SavePaths.SharedFile, BinarySerializer.Write(shared)), (SavePaths.FileOf(Country.italy), BinarySerializer.Write(country)));
        }
        using var game = TestGame.New(device);
        game.Run(20, .1);
        Assert.True(game.Get<IGameSaving>().Save());
        Assert.Empty(game.Reports.Errors);

        // As they are read when all their fields came later.
        static T Emptied<T>() where T : new()
        {
            var save = new T();
            // GetUninitializedObject runs no constructor or initializer, so lists in the record
            // are null and numbers 0. Fields of a generic type are passed over and keep what the
            // constructor gave them.
            foreach (var field in typeof(T).GetFields().Where(field => !field.FieldType.IsGenericType))
                field.SetValue(save, RuntimeHelpers.GetUninitializedObject(field.FieldType));
            return save;
        }
    }

    private static void CookSpecialOrder(TestGame game)
    {
        while (game.Get<ICheferyManager>().CheferyLevel < 4)
            game.Get<ICheferyManager>().UpgradeCheferyLevel();
        game.RunUntil(() => game.Stage.Find("SpecialOrder") is not null);
        game.Run(.5);
        game.TapWorld(game.Find("SpecialOrder").Position);
        // The number of taps that cooking takes is left open, so it goes on until the reward popup
        // is active.
        while (!game.Get<CollectSpecialOrderRewardPopupViewModel>().IsActive)
            game.TapWorld(new(0, 0));
        game.Run(.5);
        game.Tap("CollectSpecialOrderRewardPopup/Button");
    }

    /// <summary>What is cooked next leads the second mission on.</summary>
    private static void RestoreAndTakeMissions(TestGame game)
    {
        game.Get<IRestorationManager>().Restore(startOver: true);
        var missions = game.Get<MissionsManager>();
        while (missions.CurrentMission is not OwnInvestmentsMission)
            missions.SkipMission();
        // Two loops, because the tapping mission wanted is the first one after the investments
        // mission; an earlier one would end a single loop too soon.
        while (missions.CurrentMission is not TapMission)
            missions.SkipMission();
        missions.CurrentMission.UpdateMissionHistory();
        // Whoever restores has what all levels bring, and is told.
        for (var news = 0; news < 5; news++)
        {
            // Gives popups a second to appear before they are closed, five times over, as one may
            // follow another.
            game.Run(1);
            game.ClosePopups();
        }
    }

    private static void FindStars(TestGame game)
    {
        var random = game.Stage.Random;
        // Replaces chance for this search alone; the old source goes back below, so the later
        // steps do not run on fixed luck.
        game.Stage.Random = new Lucky();
        game.Get<IServingPlatterManager>().CommenceVipBreakfast(1);
        game.RunUntil(() => game.Get<IDailyStarsLimitManagement>().DailyStarsReceived > 0);
        game.Stage.Random = random;
    }

    private static void PlayWithEverything(TestGame game)
    {
        // Restoring starts over, so it comes before anything that is to be found in the save.
        RestoreAndTakeMissions(game);
        CookSpecialOrder(game);
        FindStars(game);
        game.Get<CofManager>().UnlockCof();
        game.Get<CofPuzzlesDataSource>().Puzzles[0].UnlockPuzzle();
        // Pays for the investments below and for the purchase in the chefery cell.
        game.Get<ICreditBank>().AddCoins(1e5);
        game.Get<ICreditBank>().AddStars(20);
        game.Get<IInvestmentsDataSource>().BuyOnlineInvestment(0);
        game.Get<IInvestmentsDataSource>().BuyOfflineInvestment(0);
        // Leaves out three: VipBreakfast is activated further down, after the game has run for a
        // while, the other two not at all.
        foreach (var kitchenUp in game.Get<IKitchenUpsManager>().KitchenUps.Where(kitchenUp => kitchenUp is not (SliceAndDice or HornOfPlenty or VipBreakfast)))
            kitchenUp.ActivateKitchenUp();
        // The first brings a bonus besides its stars, the other waits until the player is in China.
        game.Get<InAppProductRestorer>().RestoreProduct("stars_pack_300");
        game.Get<InAppProductRestorer>().RestoreProduct("thing_china");
        game.Get<InAppProductRestorer>().RestoreProduct("kitchen_ninja");
        AddModifier("boost", 2, isNegative: false);
        AddModifier("strike", 0, isNegative: true);
        // The pack brings a pet.
        game.Run(1);
        game.TapText("LATER");
        game.Get<FocusingCenter>().FocusMenuItem(FocusableElementType.Cell, FocusableMenuSection.Business, 0);
        game.Run(1);
        game.Tap("CheferyCell/BuyButton");
        game.Run(30, .1);
        game.Get<IKitchenUpsManager>().KitchenUps.OfType<VipBreakfast>().Single().ActivateKitchenUp();
        // What was earned meanwhile is offered, and not collected.
        game.Leave(300);
        game.Run(1);
        game.Get<MicrowavePopupViewModel>().OpenPopup();
        game.Get<IMicrowaveManager>().InitializeFreeSpinTimer(600);
        // Spun but not run any further, so the chosen modifier is still there when the game is
        // saved.
        game.Get<MicrowavePopupViewModel>().Spin(MicrowaveSpinType.Free);
        // The player is asked about these.
        AddModifier("chops", 20, isNegative: false, ModifierType.CutValue);

        // Builds the modifier from a saved record, the way it would come back from a file; one
        // name serves for each of its four texts.
        void AddModifier(string name, double value, bool isNegative, ModifierType type = ModifierType.InvestmentsIncome) => game.Get<IModifiersManager>().AddModifier(
            game.Get<ModifiersFactory>().CreateModifier(new PeriodicalModifierSaveLoadData(
                name, name, name, name, value, 1, type, isNegative, 600, 600, MultiplicationSource.Microwave))!,
            InGameEvent.None, startModifierInManager: true);
    }

    private static List<SavedValue> Save(TestGame game)
    {
        // Looks at what has reached the disk and not at what the game holds in memory. The country
        // file is that of the USA, so a game played elsewhere cannot be checked with this.
        game.Get<IGameSaving>().Save();
        return
        [
            .. SavedValue.In("shared", BinarySerializer.Load<SharedGameSaveV1>(SavePaths.InSaves(SavePaths.SharedFile))),
            .. SavedValue.In("country", BinarySerializer.Load<CountrySaveV1>(SavePaths.InSaves(SavePaths.FileOf(Country.usa)))),
        ];
    }

    /// <summary>
    /// Pairs values by position, so both lists have to be in the same order; IsNear rather than
    /// equality decides.
    /// </summary>
    private static void AssertSame(List<SavedValue> expected, List<SavedValue> actual) =>
        AssertNone("has changed", expected.Zip(actual).Where(pair => !pair.First.IsNear(pair.Second)).Select(pair => $"{pair.First} -> {pair.Second}"));

    private static void AssertNone(string fault, IEnumerable<string> found) => Assert.True(!found.Any(), $"{fault}: {string.Join('\n', found)}");

    /// <summary>The rarest rewards come last.</summary>
    private sealed class Lucky : Random
    {
        /// <summary>
        /// NextSingle stays below 1, so this is close to its upper end. Other methods of Random
        /// keep their chance.
        /// </summary>
        public override float NextSingle() => .9999f;
    }
}
