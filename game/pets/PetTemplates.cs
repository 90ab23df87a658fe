using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Pets;

/// <summary>The pets, under the names that the rules give them.</summary>
public static class PetTemplates
{
    /// <summary>The name in the rules, the figure, and what it does when nothing happens.</summary>
    private static readonly (string Name, string Figure, string Idle)[] All =
    [
        ("brownie_panda", "BrowniePanda", "idle"),
        ("chocolate_bunny", "ChocolateBunny", "Idle"),
        ("fried_chicken", "FriedChicken", "Idle transfer"),
        ("fruit_dragon", "FruitDragon", "idle"),
        ("gastro-mech_droid", "Gastromech", "idle"),
        ("gingerbread_man", "Gingerbread", "Idle_wink"),
        ("hamster", "Hamster", "idle"),
        ("hot_dog", "HotDog", "idle"),
        ("low-fat_booted_cat", "LowFatBootedCat", "idle"),
        ("nutcracker", "Nutcracker", "Idle"),
        ("pasta_pinocchio", "Puppet", "Stand"),
        ("teacup_pig", "TeacupPig", "idle"),
        ("unicorn", "Unicorn", "idle"),
    ];

    public static void Register(Templates templates)
    {
        foreach (var (name, figure, idle) in All)
            templates.Register("CKG/Pets/" + name, () => Build(figure, idle));
    }

    private static SceneObject Build(string figure, string idle)
    {
        var pet = new SceneObject(figure);
        pet.Add<RigDrawing>().Use($"Rigs/{figure}/{figure.ToLowerInvariant()}");
        pet.Add<RigPlayer>().Play(idle);
        return pet;
    }
}
