/*
 * Turns the entries of the rules into kitchen-up objects, ready for the menu. Build first makes a
 * model of each entry through MakeModel, with its texts translated and its price fetched for the
 * current country, and groups the models by type. Each type then goes to the constructor of its
 * own class together with the services that class needs. Nothing is activated or sold here: the
 * caller does that with the list it gets.
 */
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Economy.Deals;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Idle.Kitchenups;

/// <summary>Makes the kitchen-ups of the current country from the rules. What these don't have, or sell for no price here, isn't there.</summary>
public sealed class KitchenUpsBuilder(
    KitchenUpDataCollection data,
    Rules rules,
    IResourcesLoader resourcesLoader,
    ITravelAgency travelAgency,
    IPopupsManager popupsManager,
    IModifiersManager modifiersManager,
    IMultiplicationManager multiplicationManager,
    IInvestmentsManager investmentsManager,
    IBank bank,
    IPriceFetcher priceFetcher,
    IPlatformSourcing platformSourcing,
    ITutorialProgress tutorialProgress,
    IServingPlatterManager servingPlatterManager,
    IStarsLimit starsLimit)
{
    /// <summary>In the order of the menu.</summary>
    public List<KitchenUp> Build(Blender blender, int nextBlenderLevel)
    {
        // A lookup rather than a dictionary, since the blender has one entry for each level, and
        // since asking it for a missing type gives an empty sequence instead of an exception.
        var models = data.KitchenUpsData.MakeEach("Kitchen-up left out", MakeModel, entry => entry.type, model => model.Price.Id).ToLookup(model => model.Type);
        // The place in this list is the level that the progress counts, so the order must hold.
        // Values 8, 2 and 5 become 2, 5, 8, and with nextBlenderLevel 1 the one for sale is 5.
        var levels = models[KitchenUpType.blender].OrderBy(level => level.ModifierRules.value).ToList();
        var investments = investmentsManager.InvestmentsDataSource;
        // The blender goes around Make because it takes all its levels at once. Its constructor
        // reads the first of them, so an empty list must not reach it.
        KitchenUp?[] made =
        [
            Make(KitchenUpType.paycheck, model => new DoublePaycheck(model, resourcesLoader, multiplicationManager)),
            Make(KitchenUpType.stars, model => new DoubleStar(model, resourcesLoader, rules.dailyStarsLimit)),
            levels.Count == 0 ? null : new LevelableBlender(levels, nextBlenderLevel, resourcesLoader, blender, tutorialProgress),
            Make(KitchenUpType.constant_investment, model => new ConstantInvestment(model, resourcesLoader, investments)),
            Make(KitchenUpType.coffee_boost, model => new CoffeeBoost(model, resourcesLoader, bank, investments)),
            Make(KitchenUpType.power_blender, model => new PowerBlender(model, resourcesLoader, blender, modifiersManager, popupsManager)),
            Make(KitchenUpType.vip_breakfast, model => new VipBreakfast(model, resourcesLoader, popupsManager, servingPlatterManager, starsLimit)),
            Make(KitchenUpType.slice_and_dice, model => new SliceAndDice(model, resourcesLoader, multiplicationManager, modifiersManager, popupsManager)),
            Make(KitchenUpType.horn_of_plenty, model =>
                new HornOfPlenty(model, resourcesLoader, multiplicationManager, modifiersManager, investmentsManager)),
            Make(KitchenUpType.debug_stars, model => new MCBoost(model, resourcesLoader, bank)),
            Make(KitchenUpType.debug_coins, model => new DebugBoost(model, resourcesLoader, bank)),
        ];
        // OfType drops the nulls and keeps the order.
        return [.. made.OfType<KitchenUp>()];

        // Uses the first model of a type and ignores further ones; without any, the result is
        // null.
        KitchenUp? Make(KitchenUpType type, Func<KitchenUpModel, KitchenUp> make) => models[type].FirstOrDefault() is { } model ? make(model) : null;
    }

    /// <summary>
    /// Country and language are read at this moment, so the models keep the price and the texts
    /// they had when Build ran.
    /// </summary>
    private KitchenUpModel MakeModel(KitchenUpData entry) => new(
        StringToEnumParser.GetEnumFromString<KitchenUpType>(entry.type), Translations.Get(entry.nameTag), Translations.Get(entry.descriptionTag),
        entry.iconPath, entry.prices.GetPrice(travelAgency.CurrentCountry, priceFetcher, platformSourcing), entry.modifierRules, entry.available);
}
