using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Tracking;

namespace Sizzlecrest.Collection.Objects;

/// <summary>Everything that the rules offer to collect. A record with a mistake is left out, and so is what only a newer game can show.</summary>
public sealed class CkgCatalogue
{
    private readonly Dictionary<int, CkgObject> things = [];

    public CkgCatalogue(CkgCollectionData data, IScriptLocalization texts, IAchievementsHintBuilder hints)
    {
        AddAll(CkgType.Hat, data.Hats);
        AddAll(CkgType.Knife, data.Knives);
        AddAll(CkgType.Glove, data.Gloves);
        AddAll(CkgType.Pet, data.Pets);
        Add(data.Cookbook.RecipesData, recipe => new Recipe(recipe, texts, hints));

        void AddAll(CkgType type, CkgObjectCollectionData records)
        {
            Add(records.Purchasables, thing => new CkgObjectPurchasable(type, thing, texts));
            Add(records.Unlockables, thing => new CkgObjectUnlockable(type, thing, texts, hints));
        }
    }

    /// <summary>In the order of their cells: what is for sale comes before what is earned.</summary>
    public IReadOnlyCollection<CkgObject> All => things.Values;

    public CkgObject? Find(int id) => things.GetValueOrDefault(id);

    private void Add<T>(List<T> records, Func<T, CkgObject> make) where T : CkgObjectData => records.MakeEach("Rules of the collection", record =>
    {
        var thing = make(record);
        if (WhatLacks(thing) is { } lacking)
            throw new ArgumentException($"This game has no {lacking} for it.");
        // Whoever pays would get both.
        if (thing is CkgObjectPurchasable { Price.Id: var price } && things.Values.OfType<CkgObjectPurchasable>().Any(other => other.Price.Id == price))
            throw new ArgumentException($"Another thing has the price id '{price}'.");
        things.Add(thing.Index, thing);
        return thing;
    }, record => $"{record.Id} {record.NameTag}");

    private static string? WhatLacks(CkgObject thing) =>
        thing.Name.Length == 0 ? "name"
        : !Stage.Current.Assets.Has(thing.IconPath, "svg") ? $"picture '{thing.IconPath}'"
        : !HasFigure(thing) ? $"figure '{thing.AssetPath}'"
        : null;

    private static bool HasFigure(CkgObject thing) => thing.Type switch
    {
        CkgType.Pet => Stage.Current.Templates.Has(thing.AssetPath),
        // The figure of the chef holds the first knife without a skin.
        CkgType.Hat or CkgType.Knife or CkgType.Glove =>
            thing.Index == CKGManager.DefaultKnifeId || Stage.Current.Assets.Rig("Rigs/Chef/chef").Skins.Contains(thing.Skin),
        _ => true,
    };
}
