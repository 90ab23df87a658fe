/*
 * Maps names to functions that make pets, and registers one template for each. Register makes no
 * pet itself: the constructor and Build run when the registered function is called.
 */
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>The pets, under the names that the rules give them.</summary>
public static class PetTemplates
{
    /// <summary>
    /// Holds functions, so that each call gives a new pet with states and fields of its own. A name
    /// entered twice raises no error here: the later entry replaces the earlier.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Func<PetController>> All = new Dictionary<string, Func<PetController>>
    {
        ["brownie_panda"] = () => new BrowniePanda(),
        ["chocolate_bunny"] = () => new ChocolateBunny(),
        ["fried_chicken"] = () => new FriedChicken(),
        ["fruit_dragon"] = () => new FruitDragon(),
        ["gastro-mech_droid"] = () => new Gastromech(),
        ["gingerbread_man"] = () => new Gingerbread(),
        ["hamster"] = () => new Hamster(),
        ["hot_dog"] = () => new HotDog(),
        ["low-fat_booted_cat"] = () => new LowFatBootedCat(),
        ["nutcracker"] = () => new Nutcracker(),
        ["pasta_pinocchio"] = () => new Puppet(),
        ["teacup_pig"] = () => new TeacupPig(),
        ["unicorn"] = () => new Unicorn(),
    };

    public static void Register(Templates templates)
    {
        foreach (var (name, pet) in All)
            templates.Register("CKG/Pets/" + name, () => pet().Build());
    }
}
