using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Collection;

public sealed class CollectionTests : IDisposable
{
    private const int ItalysFlower = 101, WoollyCap = 402, BaseballCap = 401, UtilityKnife = 501, NinjaBlade = 518, RedJelly = 609, Bunny = 301, Hamster = 313;

    private TestRestaurant restaurant = Restaurant(Rules());

    private CKGManager Collection => restaurant.Get<CKGManager>();

    public void Dispose() => restaurant.Dispose();

    [Fact]
    public void Everything_to_collect_has_a_picture_a_name_a_remark_and_a_place_on_the_chef()
    {
        restaurant.Open();
        var assets = restaurant.Stage.Assets;
        string[] skins = [.. assets.Rig("Rigs/Chef/chef").Skins];
        var things = All().ToList();
        Assert.InRange(things.Count, 30 + 30 + 12 + 13 + 20, int.MaxValue);
        Assert.Empty(things.Where(thing => !assets.Has(thing.IconPath, "svg")).Select(thing => thing.IconPath));
        Assert.DoesNotContain(things.SelectMany(thing => new[] { thing.NameTag, "COMMENTARY/" + thing.NameTag }), term => Translations.Find(term) is null);
        Assert.Empty(things.Where(thing => thing.Type <= CkgType.Glove && !skins.Contains(thing.Skin)).Select(thing => thing.Skin));
        Assert.Empty(restaurant.Reports.Errors);
    }

    [Fact]
    public void A_new_chef_has_a_knife_and_is_never_without_one()
    {
        restaurant.Open();
        Assert.Equal([CKGManager.DefaultKnifeId], Displayed());

        Thing(UtilityKnife).SetUnlocked();
        Thing(UtilityKnife).SetDisplayed(true);
        Assert.Equal([UtilityKnife], Displayed());

        Thing(UtilityKnife).SetDisplayed(false);
        Assert.Equal([CKGManager.DefaultKnifeId], Displayed());
        Assert.Equal((1, All().Count(thing => thing.Type == CkgType.Knife)), (Collection.PopupModels[1].OwnedItemsCount, Collection.PopupModels[1].TotalItemsCount));
    }

    [Fact]
    public void Of_each_kind_one_is_worn_at_a_time()
    {
        restaurant.Open();
        var told = new List<string>();
        Collection.CkgObjectActivationStream.Subscribe(thing => told.Add("on " + thing.Skin));
        Collection.CkgObjectDeactivationStream.Subscribe(thing => told.Add("off " + thing.Skin));
        foreach (var id in new[] { WoollyCap, RedJelly, BaseballCap })
            Thing(id).SetDisplayed(true);
        Assert.Equal(["on WOOL-KNIT_CAP", "on RED_JELLY", "off WOOL-KNIT_CAP", "on BASEBALL_CAP"], told);
    }

    /// <summary>What is owned, and the factors of online and offline income, of a chop and of coins under cloches.</summary>
    [Theory]
    [InlineData(new[] { WoollyCap, BaseballCap }, 1, 1, 1, 1.06)]
    [InlineData(new[] { UtilityKnife, NinjaBlade }, 1.04, 1, 1, 1)]
    [InlineData(new[] { RedJelly }, 1, 1.05, 1, 1)]
    [InlineData(new[] { Bunny }, 1.02, 1, 1.02, 1)]
    [InlineData(new[] { 701, 702, 703 }, 1.04, 1.03, 1.02, 1)]
    public void What_is_owned_pays_once_now_and_after_the_next_start(int[] owned, double online, double offline, double chop, double cloches)
    {
        restaurant.Open();
        foreach (var id in owned)
            Thing(id).SetUnlocked();
        AssertFactors();

        var saved = Collection.SaveCkgProgress();
        saved.Add(new() { ["CkgObjectIndexTag"] = 9999, ["CKGObjectUnlockedTag"] = 1 });
        restaurant.Dispose();
        restaurant = Restaurant(Rules());
        Collection.LoadCkgProgressData(saved);
        restaurant.Open();
        AssertFactors();
        Assert.DoesNotContain(restaurant.Reports.Events, told => told.GetType().Name.StartsWith("Unlock"));
        // Rules may forget something for a while.
        Assert.Equal(saved, Collection.SaveCkgProgress());

        void AssertFactors()
        {
            var multipliers = restaurant.Multipliers;
            double[] factors =
            [
                multipliers.InvestmentsOnlineMultiplier.FactorWithConstantMultipliers, multipliers.InvestmentsOfflineMultiplier.FactorWithConstantMultipliers,
                multipliers.CutValueMultiplier.FactorWithConstantMultipliers, multipliers.CoinsFromClochesMultiplier.FactorWithConstantMultipliers,
            ];
            Assert.Equal([online, offline, chop, cloches], factors.Select(factor => Math.Round(factor, 6)));
        }
    }

    [Fact]
    public void Things_to_earn_wait_to_be_claimed_once_their_rule_is_met()
    {
        restaurant.Open();
        var earned = new List<int>();
        Collection.UnlockedCkgStream.Subscribe(thing => earned.Add(thing.Index));
        while (restaurant.Chefery.CheferyLevel < 20)
            restaurant.Chefery.UpgradeCheferyLevel();
        // Level 15 brings a hat in each country, and the player is in Italy.
        Assert.Equal([415], earned);
        Assert.True(Thing(415) is { IsAvailable: true, IsUnlocked: false });
        Assert.Equal(1, Claimable(0));

        restaurant.ProgressReset.ResetProgress();
        Thing(415).SetUnlocked();
        while (restaurant.Chefery.CheferyLevel < 20)
            restaurant.Chefery.UpgradeCheferyLevel();
        Assert.Equal([415], earned);
        Assert.Equal(0, Claimable(0));

        int Claimable(int category)
        {
            var count = -1;
            using (Collection.PopupModels[category].AvailableCkgObjectsStream.Subscribe(now => count = now))
                return count;
        }
    }

    [Theory]
    [InlineData(1, "won_hat")]
    [InlineData(6, "won_knife")]
    [InlineData(225, "won_glove")]
    [InlineData(244, "won_pet")]
    [InlineData(122, "won_recipe")]
    [InlineData(48, "locked_colored")]
    public void An_achievement_to_claim_shows_what_comes_with_it_until_the_player_has_it(int identifier, string picture)
    {
        restaurant.Open();
        var achievement = restaurant.Get<AchievementManager>().Find(identifier)!;
        var level = identifier - achievement.Identifiers.First();
        achievement.Load(new Dictionary<string, double> { ["AchievementCurrentLevelTag"] = level, ["AchievementDidShowBannerTag"] = level });
        var cell = new AchievementCellViewModel(
            0, achievement, restaurant.Get<IAchievementPrizes>(), restaurant.Get<IResourcesLoader>(), new FocusingCenter(), restaurant.Get<IAudioManager>());
        Assert.EndsWith("menu_achievements_icon_" + picture, cell.Icon!.Path);
        // Nobody is told to collect what pays nothing.
        Assert.Equal(picture.StartsWith("won", StringComparison.Ordinal) ? "Collect" : "Hang it up", cell.ClaimText);

        foreach (var thing in All().OfType<CkgObjectUnlockable>().Where(thing => thing.UnlockRule.Value == identifier))
            thing.SetUnlocked();
        Assert.DoesNotContain("won", cell.Icon!.Path);
    }

    [Fact]
    public void The_best_deal_brings_the_hamster_also_to_those_who_took_it_long_ago()
    {
        restaurant.Get<Store>().LoadStoreData(new(true));
        restaurant.Open();
        Assert.True(Thing(Hamster).IsAvailable);
    }

    [Fact]
    public void Records_with_mistakes_are_left_out_and_reported()
    {
        restaurant.Open();
        var all = CountThings();
        restaurant.Dispose();
        var rules = Rules();
        rules.Hats.Purchasables[0].PriceData.Currency = "real";
        rules.Hats.Purchasables[1].Id = rules.Hats.Purchasables[2].Id;
        rules.Hats.Unlockables[0].UnlockRule.source = "luck";
        rules.Hats.Unlockables[1].UnlockRule.country = "atlantis";
        rules.Pets.Unlockables[0].UnlockRule.country = "atlantis";
        rules.Pets.Unlockables[1].Id = rules.Pets.Unlockables[2].Id;
        rules.Pets.Unlockables[3].Id = ItalysFlower;
        rules.Pets.Unlockables[4].UnlockRule = null!;
        rules.Pets.Unlockables[5].AssetPath = "CKG/Pets/dodo";
        rules.Knives.Purchasables[1].AssetPath = null!;
        rules.Knives.Purchasables[2].PriceData = null!;
        rules.Gloves.Unlockables[0] = null!;
        // What only a newer game has.
        rules.Gloves.Unlockables[1].NameTag = "CKG/GLOVES/MOON";
        rules.Gloves.Unlockables[2].IconPath = "Menu/Upgrades/CKG/Gloves/moon";
        rules.Gloves.Unlockables[3].AssetPath = "CKG/Gloves/moon";
        restaurant = Restaurant(rules);
        restaurant.Open();
        // Hats, knives, gloves and pets.
        Assert.Equal([4, 2, 4, 4], all.Zip(CountThings(), (before, now) => before - now));
        Assert.Equal(14, restaurant.Reports.Errors.Count(error => error.Contains("Rules of the collection")));

        List<int> CountThings() => [.. Collection.PopupModels.Select(model => model.TotalItemsCount)];
    }

    [Theory]
    [InlineData(Country.italy)]
    [InlineData(Country.usa)]
    public void The_cookbook_says_what_it_brings_everywhere(Country country)
    {
        restaurant.TravelAgency.LoadTravelAgencyData(new(country, country, Country.italy, Country.italy, true));
        restaurant.Open();
        foreach (var id in new[] { 701, 702, 703, 710 })
            Thing(id).SetUnlocked();
        var cookbook = Collection.CookbookModel;
        Assert.Equal((.06, .03, .04), (cookbook.OnlineInvestmentsBonus(), cookbook.OfflineInvestmentsBonus(), cookbook.ChopValueBonus()));
        Assert.Equal(1.04, restaurant.Get<IMultiplicationManager>().CutValueMultiplier.FactorWithConstantMultipliers, 9);
    }

    internal static CkgCollectionData Rules() =>
        new JsonConverter().ObjectFromJson<CkgCollectionData>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", "ckg.json")), mayHoldMore: false);

    [Fact]
    public void What_the_rules_had_forgotten_is_not_worn_beside_what_was_put_on_instead()
    {
        restaurant.Open();
        Thing(UtilityKnife).SetUnlocked();
        Thing(UtilityKnife).SetDisplayed(true);
        foreach (var isForgotten in new[] { true, false })
        {
            var rules = Rules();
            if (isForgotten)
                rules.Knives.Purchasables.RemoveAll(knife => knife.Id == UtilityKnife);
            var saved = Collection.SaveCkgProgress();
            restaurant.Dispose();
            restaurant = Restaurant(rules);
            Collection.LoadCkgProgressData(saved);
            restaurant.Open();
        }
        Assert.Equal([UtilityKnife], Displayed());
    }

    private static TestRestaurant Restaurant(CkgCollectionData rules) => new(replace: bind => bind.Instance(rules));

    private CkgObject Thing(int id) => Collection.FindCkgById(id)!;

    private IEnumerable<CkgObject> All() => Collection.PopupModels.SelectMany(model => model.CkgObjects).Concat(Collection.CookbookModel.Recipes);

    private List<int> Displayed() => [.. All().Append(Thing(CKGManager.DefaultKnifeId)).Where(thing => thing.IsDisplayed).Select(thing => thing.Index)];
}
